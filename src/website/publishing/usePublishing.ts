import { useQueryClient } from '@tanstack/react-query'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { publishQuestion } from '../shared/publishQuestion'
import { useSupportSession } from '../shared/supportSession'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import { readWebsiteSettings, useMergeSettings, websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { useRefreshPublicSite } from './useRefreshPublicSite'

interface Options {
  /** Publishes the settings by a save of their own, before the site. */
  settingsFirst?: boolean
  successText?: string | ((result: unknown, live: boolean) => string)
}

/** `run(true)` publishes the draft; `run(false)` takes the site offline and keeps the draft. */
export function usePublishing(companyId: number, { settingsFirst, successText }: Options = {}) {
  const merge = useMergeSettings(companyId)
  const refresh = useRefreshPublicSite(companyId)
  const queryClient = useQueryClient()
  const isSupport = Boolean(useSupportSession())

  /** After each step: what it changed for visitors holds, even when the next one fails. */
  async function take(answer: SiteSettings | null) {
    merge(answer)
    await refresh(answer?.branding_published_at)
  }

  return useAction({
    read: async (live: boolean) => (live ? readWebsiteSettings(companyId) : null),
    questionBefore(_live, latest) {
      const shown = queryClient.getQueryData(websiteSettingsQuery(companyId).queryKey)
      return publishQuestion(shown ?? {}, latest, isSupport)
    },
    async mutationFn(live: boolean) {
      if (settingsFirst) await take(await bodyOf(websiteBuilderApi.saveSettings(companyId, {}, { publish: true })))
      await take({ is_live: live, ...(await bodyOf(websiteBuilderApi.publish(companyId, live))) })
    },
    successText,
  })
}
