import { workspaceTabTexts } from '@/core/i18n/resources/en/recruiter.tabs'
import { useTexts } from '@/core/i18n/useTexts'
import { useWorkspaceAccess } from './useWorkspaceAccess'
import { workspaceTabs } from './workspaceTabs'

/** The tabs that the user may open, with their labels; none until their access is known. */
export function useWorkspaceTabs() {
  const { allowHrAccess, isLoading } = useWorkspaceAccess()
  const texts = useTexts(workspaceTabTexts)
  if (isLoading) return []
  return workspaceTabs
    .filter(({ hrOnly }) => allowHrAccess || !hrOnly)
    .map((tab) => ({ ...tab, label: texts[tab.label] }))
}
