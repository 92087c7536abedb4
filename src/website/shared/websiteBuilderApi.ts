/*
 * Gathers what the website editors do: settings, publishing, themes, pages, checkpoints, uploads
 * and the public view of a site. Settings requests go through a wrapper that can try a second
 * path, and a save first shapes its body so that the same values are found at each level.
 * Publishing, themes and uploads are passed on to the sibling APIs. Where a helper gives a bare
 * body, it is wrapped as `{ data }`, so callers can read it like the other answers.
 */
import { type ApiError, type ApiResponse, apiClient, companyIdHeader } from '@/core/http/apiClient'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { sanitizeForJson } from '@/core/http/json'
import { type CompanyId, pathSegment } from '@/core/http/requestParts'
import type { PublicSiteShell, SitePage } from '@/public_site/shared/siteRecords'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { websiteContentApi } from './websiteContentApi'
import type { CheckpointRestore, CheckpointRestoreAnswer, SiteCheckpoint } from './websiteRecords'
import { websiteSiteApi } from './websiteSiteApi'

type Id = string | number
type Fields = Record<string, unknown>

interface SettingsPayload extends Fields {
  settings?: Fields | null
  website?: Fields | null
}
interface SaveSettingsOptions {
  publish?: boolean | null
  /**
   * When absent, the opposite of `publish`; when given, it is sent whatever `publish` says.
   */
  draftOnly?: boolean
  schemaVersion?: string | number
}

/** Settings that older readers look for beside the nested `settings` and `website`. */
const SHARED_SETTINGS = [
  'nav_style',
  'nav_overrides',
  'layout_lab_preset',
  'theme_overrides',
  'is_live',
  'theme_id',
  'header',
  'footer',
]

/** The body of a settings save: every setting at the top, in `settings` and in `website`, wherever the payload has it. */
function settingsBody(payload: SettingsPayload, options: SaveSettingsOptions = {}): Fields {
  // `??` keeps an explicit false; null and undefined both mean publishing.
  const publish = options.publish ?? true
  // Each member is cleaned by itself: the cleaning keeps one copy of a record, and members may share theirs.
  const members = Object.entries(payload)
    .map(([name, value]) => [name, sanitizeForJson(value)])
    .filter(([, value]) => value !== undefined)
  // Undefined members are gone by now, so `footer: undefined` at the top cannot wipe out a footer
  // held in `settings`.
  const { settings: givenSettings, website: givenWebsite, ...extras } = Object.fromEntries(members) as SettingsPayload
  // The top level wins: `{ title: 'A', settings: { title: 'B' } }` saves `A`.
  const settings: Fields = { ...givenSettings, ...extras }
  // Read from the merged settings, so a `header` given only inside `settings` is copied out as
  // well. A null is a value here and is copied too.
  const shared = Object.fromEntries(
    SHARED_SETTINGS.filter((name) => settings[name] !== undefined).map((name) => [name, settings[name]]),
  )
  // The order of the spreads decides. In `website`, `shared` only fills what `givenWebsite` lacks,
  // while `extras` override both: a footer found only in `settings` leaves the website's own
  // footer alone, but one at the top replaces it.
  return {
    ...shared,
    ...extras,
    settings,
    website: { ...shared, ...givenWebsite, ...extras },
    _publish_now: Boolean(publish),
    _draft_only: Boolean(options.draftOnly ?? !publish),
    ...(options.schemaVersion === undefined ? {} : { _schema_version: options.schemaVersion }),
  }
}

/** Back ends without the administration's path keep the settings under the site's own. */
async function onSettingsPath<T>(send: (path: string) => Promise<ApiResponse<T>>): Promise<ApiResponse<T>> {
  try {
    // Without `await` the rejection would leave the function directly and never reach the `catch`.
    return await send('/admin/website/settings')
  } catch (error) {
    // An error without a response counts as status 0 and is thrown on, like a 500, so a save is
    // repeated only after an answer of 404 or 405.
    if (![404, 405].includes((error as ApiError).response?.status ?? 0)) throw error
    return send('/api/website/settings')
  }
}

const asData = async <T>(body: Promise<T>) => ({ data: await body })
/**
 * An empty id makes this throw, so the operations that build an address with it, or with
 * `checkpoint`, are `async` and reject instead.
 */
const page = (id: Id) => `/api/website/pages/${pathSegment(id)}`
const checkpoint = (id: Id) => `/api/website/checkpoints/${pathSegment(id)}`

/** The website as its editors see it. Each operation resolves to a response, or to a record with the same `data`. */
export const websiteBuilderApi = {
  // `_ts` makes the address differ from one moment to the next, so a cached answer is not reused.
  // It is read inside the callback, anew for each path tried.
  getSettings: (companyId?: CompanyId) =>
    onSettingsPath((path) =>
      apiClient.get<SiteSettings | null>(path, { ...companyIdHeader(companyId), params: { _ts: Date.now() } }),
    ),
  saveSettings(companyId: CompanyId, payload: SettingsPayload, options?: SaveSettingsOptions) {
    // Built once, outside the callback, so both paths are sent the same body.
    const body = settingsBody(payload, options)
    return onSettingsPath((path) => apiClient.put<SiteSettings | null>(path, body, companyIdHeader(companyId)))
  },
  publish: (companyId: CompanyId, live: unknown = true) => websiteSiteApi.publish(live, { companyId }),
  listThemes: (companyId?: CompanyId) => websiteSiteApi.listThemes({ companyId }),

  listPages: (companyId: CompanyId, { locale }: { locale?: string } = {}) =>
    apiClient.get<SitePage[] | { items?: SitePage[] }>('/api/website/pages', {
      ...companyIdHeader(companyId),
      params: { locale: locale || undefined, _ts: Date.now(), company_id: companyId },
    }),
  getPage: async (companyId: CompanyId, pageId: Id) =>
    apiClient.get<SitePage | null>(page(pageId), companyIdHeader(companyId)),
  createPage: (companyId: CompanyId, record: Partial<SitePage>) =>
    apiClient.post<SitePage | null>('/api/website/pages', record, companyIdHeader(companyId)),
  updatePage: async (companyId: CompanyId, pageId: Id, record: Partial<SitePage>) =>
    apiClient.put<SitePage | null>(page(pageId), record, companyIdHeader(companyId)),
  deletePage: async (companyId: CompanyId, pageId: Id) => apiClient.delete(page(pageId), companyIdHeader(companyId)),

  listCheckpoints: (companyId: CompanyId, { limit = 20 }: { limit?: number } = {}) =>
    apiClient.get<{ checkpoints?: SiteCheckpoint[] }>('/api/website/checkpoints', {
      ...companyIdHeader(companyId),
      params: { limit },
    }),
  createCheckpoint: (companyId: CompanyId, payload: Pick<SiteCheckpoint, 'name' | 'note'> = {}) =>
    apiClient.post<{ checkpoint?: SiteCheckpoint }>('/api/website/checkpoints', payload, companyIdHeader(companyId)),
  getCheckpoint: async (companyId: CompanyId, id: Id) =>
    apiClient.get<{ checkpoint?: SiteCheckpoint }>(checkpoint(id), companyIdHeader(companyId)),
  restoreCheckpoint: async (companyId: CompanyId, id: Id, payload: CheckpointRestore = {}) =>
    apiClient.post<CheckpointRestoreAnswer | null>(`${checkpoint(id)}/restore`, payload, companyIdHeader(companyId)),
  deleteCheckpoint: async (companyId: CompanyId, id: Id) =>
    apiClient.delete(checkpoint(id), companyIdHeader(companyId)),

  // With null or an empty list this resolves to `{ data: { items: [] } }` and sends nothing.
  mediaUpload: (companyId: CompanyId, files: Blob | ArrayLike<Blob> | null) =>
    asData(websiteContentApi.uploadMedia(files, { companyId })),
  publicBySlug: (slug: string) => asData(publicSiteApi.getBySlug<PublicSiteShell>(slug)),
}
