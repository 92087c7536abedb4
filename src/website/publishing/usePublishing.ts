import { useQueryClient } from '@tanstack/react-query'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { publishingTexts } from '@/core/i18n/resources/en/management.publishing'
import { useTexts } from '@/core/i18n/useTexts'
import { isSame } from '@/core/merge/merged'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { listSitePages, sitePagesQuery } from '../pages/sitePagesQuery'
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
  const texts = useTexts(publishingTexts)
  const merge = useMergeSettings(companyId)
  const refresh = useRefreshPublicSite(companyId)
  const queryClient = useQueryClient()
  const isSupport = Boolean(useSupportSession())

  /** Whether somebody else has saved or deleted a page since this screen, which may list them, has read it. */
  async function hasNewerPages() {
    const lists = queryClient.getQueriesData(sitePagesQuery(companyId))
    const shown = lists.flatMap(([, held]) => listIn<EditedPage>(held, 'pages'))
    const stored = shown.length ? await listSitePages(companyId).catch(() => shown) : shown
    const isStored = (held: EditedPage) => stored.some(({ id }) => id === held.id)
    return !shown.every(isStored) || !stored.every((page) => shown.some((held) => isSame(held, page)))
  }

  /** After each step: what it changed for visitors holds, even when the next one fails. */
  async function take(answer: SiteSettings | null) {
    merge(answer)
    await refresh(answer?.branding_published_at)
  }

  return useAction({
    read: async (live: boolean) => (live ? readWebsiteSettings(companyId) : null),
    async questionBefore(_live, latest) {
      const shown = queryClient.getQueryData(websiteSettingsQuery(companyId).queryKey)
      const isOthersDraft = isSupport || (latest?.has_unpublished_changes && (await hasNewerPages()))
      return publishQuestion(shown ?? {}, latest, Boolean(isOthersDraft), texts)
    },
    async mutationFn(live: boolean) {
      if (settingsFirst) await take(await bodyOf(websiteBuilderApi.saveSettings(companyId, {}, { publish: true })))
      await take({ is_live: live, ...(await bodyOf(websiteBuilderApi.publish(companyId, live))) })
      if (live) void queryClient.invalidateQueries(sitePagesQuery(companyId))
    },
    successText,
  })
}
