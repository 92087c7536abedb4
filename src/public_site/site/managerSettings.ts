/*
 * Fetches a site's settings and its navigation style at the same time and merges them into one
 * record, or null when the merge yields nothing.
 */
import { navStyleApi } from '@/website/shared/navStyleApi'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import type { NavStyle } from '../shared/navStyle'
import { mergeNavStyleIntoSettings, type SiteSettings } from '../shared/websiteSettings'

async function loadNavStyle(companyId: number | undefined): Promise<Partial<NavStyle> | null> {
  try {
    return await navStyleApi.getStyle(companyId)
  } catch (failure) {
    console.error('Failed to load navigation style', (failure as Error).message)
    return null
  }
}

/** The site as its manager is working on it. */
export async function loadManagerSettings(companyId: number | undefined): Promise<SiteSettings | null> {
  // Only the settings request can make this wait reject, since loadNavStyle turns its own failure
  // into null.
  const [settings, nav_style] = await Promise.all([websiteBuilderApi.getSettings(companyId), loadNavStyle(companyId)])
  return mergeNavStyleIntoSettings(settings.data, { nav_style }) ?? null
}
