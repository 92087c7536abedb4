import { hashKey, useQueryClient } from '@tanstack/react-query'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { listSitePages, sitePagesQuery } from '../pages/sitePagesQuery'
import { CHANGED_FRAME, changedSiteQuestion, frameOf, publishQuestion } from '../shared/changedSite'
import { useSupportSession } from '../shared/supportSession'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import { readWebsiteSettings, useMergeSettings, websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { useRefreshPublicSite } from './useRefreshPublicSite'

interface Options {
  /** Publishes the settings by a save of their own, before the site. */
  settingsFirst?: boolean
  successText?: string | ((result: unknown, live: boolean) => string)
  /** The draft's pages as the screen shows them, where it keeps a list of its own. */
  pages?: EditedPage[]
}

/** `run(true)` publishes the draft; `run(false)` takes the site offline and keeps the draft. */
export function usePublishing(companyId: number, { settingsFirst, successText, pages }: Options = {}) {
  const merge = useMergeSettings(companyId)
  const refresh = useRefreshPublicSite(companyId)
  const queryClient = useQueryClient()
  const isSupport = Boolean(useSupportSession())

  /** After each step: what it changed for visitors holds, even when the next one fails. */
  async function take(answer: SiteSettings | null) {
    merge(answer)
    await refresh(answer?.branding_published_at)
  }

  /** The pages count where the screen shows them. */
  async function questionIfChanged(live: boolean) {
    if (!live) return null
    const latest = await readWebsiteSettings(companyId)
    const settings = queryClient.getQueryData(websiteSettingsQuery(companyId).queryKey)
    const question = publishQuestion(settings ?? {}, latest, isSupport)
    const shown = pages ?? queryClient.getQueryData(sitePagesQuery(companyId).queryKey)
    if (question || !shown || latest.has_unpublished_changes === false) return question
    const stored = await listSitePages(companyId)
    const storedAs = (page: EditedPage) => stored.find(({ id }) => id === page.id)
    const deleted = shown.filter((page) => !storedAs(page))
    const changed = shown.filter((page) => storedAs(page) && hashKey([storedAs(page)]) !== hashKey([page]))
    const named = settings && frameOf(settings) !== frameOf(latest) ? [...changed, CHANGED_FRAME] : changed
    return deleted.length || named.length ? changedSiteQuestion(named, deleted) : null
  }

  return useAction({
    changedMeanwhile: (live) => questionIfChanged(live).catch(() => null),
    async mutationFn(live: boolean) {
      if (settingsFirst) await take(await bodyOf(websiteBuilderApi.saveSettings(companyId, {}, { publish: true })))
      await take({ is_live: live, ...(await bodyOf(websiteBuilderApi.publish(companyId, live))) })
    },
    successText,
  })
}
