/*
 * Gives the website editor one set of operations for settings, pages, checkpoints, templates and
 * media. Most call `apiClient` directly with the company header and resolve to its response; those
 * borrowed from the content and public APIs resolve to bare bodies, which `asData` wraps so that
 * callers can read `data` everywhere. Settings take a path of their own: `settingsBody` spreads
 * each value over the places where readers look, and `onSettingsPath` tries a second address when
 * the first does not exist.
 */
import { type ApiError, type ApiResponse, apiClient, companyIdHeader } from '../apiClient'
import { sanitizeForJson } from '../json'
import { type CompanyId, pathSegment } from '../requestParts'
import { publicSiteApi } from './publicSiteApi'
import { websiteContentApi } from './websiteContentApi'
import { websiteSiteApi } from './websiteSiteApi'

type Id = string | number
type Fields = Record<string, unknown>

/**
 * Members other than `settings` and `website` are settings too, and they win over a nested one of
 * the same name.
 */
export interface SettingsPayload extends Fields {
  settings?: Fields | null
  website?: Fields | null
}
export interface SaveSettingsOptions {
  /**
   * Left out or null means true: a plain save also publishes.
   */
  publish?: boolean | null
  /**
   * When left out, it is the opposite of `publish`; when given, it stands whatever `publish` says.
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
export function settingsBody(payload: SettingsPayload, options: SaveSettingsOptions = {}): Fields {
  // `??` rather than `||`, so that an explicit false is kept.
  const publish = options.publish ?? true
  // Each member is cleaned by itself: the cleaning keeps one copy of a record, and members may share theirs.
  const members = Object.entries(payload)
    .map(([name, value]) => [name, sanitizeForJson(value)])
    .filter(([, value]) => value !== undefined)
  const { settings: givenSettings, website: givenWebsite, ...extras } = Object.fromEntries(members) as SettingsPayload
  // For `{ settings: { theme_id: 1 }, theme_id: 2 }` the result is 2, here as well as at the top
  // and in `website`.
  const settings: Fields = { ...givenSettings, ...extras }
  // Taken from the merged settings, so a value that was given only inside `settings` also reaches
  // the top level and `website`. Null is copied like any other value; only undefined is left out.
  const shared = Object.fromEntries(
    SHARED_SETTINGS.filter((name) => settings[name] !== undefined).map((name) => [name, settings[name]]),
  )
  // The order of the spreads decides who wins. In `website`, a shared setting gives way to the
  // payload's own `website`, and both give way to the extras. The underscored flags come last, so
  // a payload member of the same name cannot replace them.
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
    // The `await` is needed: without it a rejection would leave the function without passing
    // through the `catch`.
    return await send('/admin/website/settings')
  } catch (error) {
    // Only 404 and 405 lead to the second path. A failure without a response counts as status 0
    // and is thrown on, as is a 500, so a save that may have been carried out is not sent again
    // elsewhere.
    if (![404, 405].includes((error as ApiError).response?.status ?? 0)) throw error
    return send('/api/website/settings')
  }
}

const asData = async <T>(body: Promise<T>) => ({ data: await body })
const page = (id: Id) => `/api/website/pages/${pathSegment(id)}`
const checkpoint = (id: Id) => `/api/website/checkpoints/${pathSegment(id)}`

/** The website as its editors see it. Each operation resolves to a response, or to a record with the same `data`. */
export const websiteBuilderApi = {
  // `_ts` makes each address unique, so no HTTP cache can answer with older settings. It is
  // computed inside the callback and thus anew for the second path.
  getSettings: <T = unknown>(companyId?: CompanyId) =>
    onSettingsPath((path) => apiClient.get<T>(path, { ...companyIdHeader(companyId), params: { _ts: Date.now() } })),
  saveSettings<T = unknown>(companyId: CompanyId, payload: SettingsPayload, options?: SaveSettingsOptions) {
    // Built once, before sending, so both paths would receive the same body.
    const body = settingsBody(payload, options)
    return onSettingsPath((path) => apiClient.put<T>(path, body, companyIdHeader(companyId)))
  },
  // The company comes first here but last in `websiteSiteApi`, hence the swapped arguments. A
  // falsy `live` takes the site off line.
  publish: <T = unknown>(companyId: CompanyId, live: unknown = true) => websiteSiteApi.publish<T>(live, { companyId }),
  listThemes: <T = unknown>(companyId?: CompanyId) => websiteSiteApi.listThemes<T>({ companyId }),

  // An empty locale becomes undefined, the same as one that was not given. The company goes into
  // the query as well as into the header.
  listPages: <T = unknown>(companyId: CompanyId, { locale }: { locale?: string } = {}) =>
    apiClient.get<T>('/api/website/pages', {
      ...companyIdHeader(companyId),
      params: { locale: locale || undefined, _ts: Date.now(), company_id: companyId },
    }),
  // `async` because `page(pageId)` runs before the request: if building the path throws, the
  // caller gets a rejection. The other operations that put an id into their path do the same.
  getPage: async <T = unknown>(companyId: CompanyId, pageId: Id) =>
    apiClient.get<T>(page(pageId), companyIdHeader(companyId)),
  createPage: <T = unknown>(companyId: CompanyId, record: unknown) =>
    apiClient.post<T>('/api/website/pages', record, companyIdHeader(companyId)),
  updatePage: async <T = unknown>(companyId: CompanyId, pageId: Id, record: unknown) =>
    apiClient.put<T>(page(pageId), record, companyIdHeader(companyId)),
  deletePage: async <T = unknown>(companyId: CompanyId, pageId: Id) =>
    apiClient.delete<T>(page(pageId), companyIdHeader(companyId)),
  applyPageStyleToAll: <T = unknown>(companyId: CompanyId, payload: unknown) =>
    apiClient.post<T>('/api/website/pages/apply-style', payload, companyIdHeader(companyId)),

  listCheckpoints: <T = unknown>(companyId: CompanyId, { limit = 20 }: { limit?: number } = {}) =>
    apiClient.get<T>('/api/website/checkpoints', { ...companyIdHeader(companyId), params: { limit } }),
  createCheckpoint: <T = unknown>(companyId: CompanyId, payload: unknown = {}) =>
    apiClient.post<T>('/api/website/checkpoints', payload, companyIdHeader(companyId)),
  getCheckpoint: async <T = unknown>(companyId: CompanyId, id: Id) =>
    apiClient.get<T>(checkpoint(id), companyIdHeader(companyId)),
  restoreCheckpoint: async <T = unknown>(companyId: CompanyId, id: Id, payload: unknown = {}) =>
    apiClient.post<T>(`${checkpoint(id)}/restore`, payload, companyIdHeader(companyId)),
  deleteCheckpoint: async <T = unknown>(companyId: CompanyId, id: Id) =>
    apiClient.delete<T>(checkpoint(id), companyIdHeader(companyId)),

  // From here on the borrowed operations return a body alone, so the result has `data` but neither
  // status nor headers.
  listTemplates: <T = unknown>() => asData(websiteContentApi.listTemplates<T>()),
  getTemplate: <T = unknown>(key: string, version?: string | number | null) =>
    asData(websiteContentApi.getTemplate<T>(key, version)),
  importTemplate: <T = unknown>(companyId: CompanyId, payload: unknown) =>
    asData(websiteContentApi.importTemplate<T>(payload, { companyId })),
  mediaList: (companyId: CompanyId, { offset = 0, limit = 50 }: { offset?: number; limit?: number } = {}) =>
    asData(websiteContentApi.listMedia({ offset, limit, companyId })),
  // The files are passed on untouched, null included; what becomes of them is up to `uploadMedia`.
  mediaUpload: (companyId: CompanyId, files: Blob | ArrayLike<Blob> | null) =>
    asData(websiteContentApi.uploadMedia(files, { companyId })),
  publicBySlug: <T = unknown>(slug: string) => asData(publicSiteApi.getBySlug<T>(slug)),
}
