import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { isRecord } from '@/core/isRecord'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { SitePage } from '@/public_site/shared/siteRecords'
import { mergeNavStyleIntoSettings, type SiteSettings } from '@/public_site/shared/websiteSettings'
import { listDraftPages } from '@/website/shared/listDraftPages'
import { navStyleApi } from '@/website/shared/navStyleApi'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import { readyPage } from '../draft/pageChanges'

export interface LoadedSite {
  settings: SiteSettings
  pages: EditedPage[]
  companySlug: string
}

/** A list may carry only the outline of a page; saved like that, the page would lose its sections. */
async function wholePage(companyId: number, listed: SitePage): Promise<SitePage> {
  if (Array.isArray(listed.content?.sections) || listed.id === undefined) return listed
  return (await bodyOf(websiteBuilderApi.getPage(companyId, listed.id))) || listed
}

export const wholePages = async (companyId: number) =>
  Promise.all((await listDraftPages(companyId)).map((page) => wholePage(companyId, page)))

/** The tenant's slug, for settings that do not name it; empty when the profile cannot be read. */
async function profileSlug(): Promise<string> {
  type Profile = { slug?: string; company?: { slug?: string } } | null
  const profile = await bodyOf(apiClient.get<Profile>('/admin/company-profile')).catch(() => null)
  return profile?.slug || profile?.company?.slug || ''
}

export async function loadSite(companyId: number): Promise<LoadedSite> {
  const [stored, pages, nav_style] = await Promise.all([
    bodyOf(websiteBuilderApi.getSettings(companyId)),
    wholePages(companyId),
    // The settings carry a copy of it.
    navStyleApi.getStyle(companyId).catch(() => null),
  ])
  const settings = mergeNavStyleIntoSettings(isRecord(stored) ? stored : {}, { nav_style }) ?? {}
  return {
    settings,
    pages: pages.map(readyPage),
    companySlug: stored?.company?.slug || (await profileSlug()),
  }
}
