import { hashKey, useQueryClient } from '@tanstack/react-query'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { listSitePages, sitePagesQuery } from '../pages/sitePagesQuery'
import { changedParts, changedSiteQuestion, publishQuestion, type SiteStep } from '../shared/changedSite'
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

interface ShownSite {
  settings: SiteSettings | undefined
  pages: readonly EditedPage[]
}

/** Names what somebody else has made of the draft since a screen loaded it; null when that is nothing. */
export async function changedDraftQuestion(
  companyId: number,
  { settings, pages }: ShownSite,
  latest: SiteSettings,
  words?: SiteStep,
) {
  const stored = await listSitePages(companyId)
  const pageIn = (list: readonly EditedPage[], { id }: EditedPage) => list.find((page) => page.id === id)
  const deleted = pages.filter((page) => !pageIn(stored, page))
  const changed = stored
    .filter((page) => hashKey([pageIn(pages, page)]) !== hashKey([page]))
    .map((page) => pageIn(pages, page) ?? page)
  const named = settings ? [...changed, ...changedParts(settings, latest)] : changed
  return deleted.length || named.length ? changedSiteQuestion(named, deleted, words) : null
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
    return changedDraftQuestion(companyId, { settings, pages: shown }, latest)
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
