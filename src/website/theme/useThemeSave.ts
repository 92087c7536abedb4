import { queryOptions } from '@tanstack/react-query'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import { loadedOnce, useMergeSettings } from '../shared/websiteSettingsQuery'
import { storedThemeId } from './themeChoice'

export const themesQuery = (companyId: number) =>
  queryOptions({
    queryKey: ['website', companyId, 'themes'],
    queryFn: async () => (await websiteBuilderApi.listThemes(companyId)).data,
    ...loadedOnce,
  })

/** Saves the theme alone, as a draft: it neither publishes the site nor takes it offline. */
export function useThemeSave(companyId: number, successText?: string) {
  const merge = useMergeSettings(companyId)
  return useAction({
    async mutationFn(id: string) {
      const theme_id = storedThemeId(id)
      const answer = await bodyOf(websiteBuilderApi.saveSettings(companyId, { theme_id }, { publish: false }))
      // The held `theme` is read before `theme_id`, and is the former one.
      merge({ theme: null, theme_id, ...answer })
    },
    successText,
  })
}
