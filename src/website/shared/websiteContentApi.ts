/*
 * Handles the content that fills a site: templates, media files, the draft preview and the default
 * page style. Each call resolves to a body rather than a response. Media answers also pass through
 * one normalizing step, so listing and uploading give items of the same form. Calls that take a
 * company send it through `companyIdHeader`; the others name none.
 */
import { apiClient, companyIdHeader, putWithMethodOverride } from '@/core/http/apiClient'
import { type MediaItem, normalizeMediaItem } from '@/core/http/endpoints/mediaItem'
import { toJsonParam } from '@/core/http/json'
import { bodyOf, type CompanyId, type CompanyOption, pathSegment } from '@/core/http/requestParts'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import type { ThemeOverrides } from '@/public_site/shared/siteRecords'
import type { SiteTemplate, SiteTemplateDetail, TemplateImport, TemplateImportAnswer } from './websiteRecords'

interface MediaList {
  items: MediaItem[]
  [field: string]: unknown
}

interface DefaultPageStyle {
  pageStyle?: PageStyle | null
}

/**
 * Anything but an array counts as an empty list, and entries that cannot be normalized are
 * dropped, so the result can be shorter than what the server sent. The company is needed for the
 * address of an item: for company 7, a bare `stored_name` of `a.png` ends in `/7/a.png`.
 */
const normalizeItems = (items: unknown, companyId: CompanyId) =>
  (Array.isArray(items) ? items : []).map((item) => normalizeMediaItem(item, companyId)).filter((item) => item !== null)

export const websiteContentApi = {
  listTemplates: () => bodyOf(apiClient.get<SiteTemplate[]>('/api/website/templates')),
  // An empty, null or zero version is treated as none given.
  getTemplate: async (key: string, version?: string | number | null) =>
    bodyOf(
      apiClient.get<SiteTemplateDetail>(`/api/website/templates/${pathSegment(key)}`, {
        params: { version: version || undefined },
      }),
    ),
  importTemplate: (payload: TemplateImport, { companyId }: CompanyOption = {}) =>
    bodyOf(
      apiClient.post<TemplateImportAnswer | null>('/api/website/templates/import', payload, {
        ...companyIdHeader(companyId),
        params: { company_id: companyId || undefined },
      }),
    ),

  async listMedia({
    offset = 0,
    limit = 30,
    companyId,
  }: CompanyOption & { offset?: number; limit?: number } = {}): Promise<MediaList> {
    const body = await bodyOf(
      apiClient.get<Partial<MediaList>>('/api/website/media', {
        ...companyIdHeader(companyId),
        params: { offset, limit },
      }),
    )
    // `items` comes after the spread so that the normalized list replaces the raw one; other
    // fields of the answer are kept.
    return { ...body, items: normalizeItems(body?.items, companyId) }
  },
  /** Uploads one file: of a list, the first. */
  async uploadMedia(files: Blob | ArrayLike<Blob> | null, { companyId }: CompanyOption = {}): Promise<MediaList> {
    // A single `Blob` has no index, so it is told apart first. Null and an empty list both give
    // undefined here and end without a request.
    const file = files instanceof Blob ? files : files?.[0]
    if (!file) return { items: [] }
    const form = new FormData()
    form.append('file', file)
    const body = await bodyOf(
      apiClient.post<Partial<MediaList>>('/api/website/media', form, companyIdHeader(companyId)),
    )
    // Unlike `listMedia`, this passes on nothing but the items.
    return { items: normalizeItems(body?.items, companyId) }
  },
  deleteMedia: async (id: string | number, { companyId }: CompanyOption = {}) =>
    bodyOf(apiClient.delete(`/api/website/media/${pathSegment(id)}`, companyIdHeader(companyId))),

  /** A page of the draft as HTML, in a theme that is not saved yet. */
  preview: ({
    page,
    theme_overrides,
    companyId,
  }: CompanyOption & { page?: string | null; theme_overrides?: ThemeOverrides } = {}) =>
    bodyOf(
      apiClient.get<string | { html?: unknown } | null>('/api/website/preview', {
        ...companyIdHeader(companyId),
        params: {
          page: page || undefined,
          theme_overrides: theme_overrides ? toJsonParam(theme_overrides) : undefined,
        },
      }),
    ),

  getSitePageStyleDefault: () => bodyOf(apiClient.get<DefaultPageStyle | null>('/api/website/style/default')),
  // The style is wrapped as `{ pageStyle }`, the same form in which the default is read back.
  putSitePageStyleDefault: (pageStyle: PageStyle) =>
    bodyOf(putWithMethodOverride<DefaultPageStyle | null>('/api/website/style/default', { pageStyle })),
}
