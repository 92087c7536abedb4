import { useSupportQuerySuffix } from '../shared/supportSession'

/** Where the website tools are; during a support session each address keeps the session and its company. */
export function useToolPaths(companyId?: number | null) {
  const suffix = useSupportQuerySuffix(companyId)
  return {
    manager: `/manager/website${suffix}`,
    editor: `/manager/website/editor${suffix}`,
    templates: `/manager/website/templates${suffix}`,
    builder: `/manage/website/builder${suffix}`,
  }
}
