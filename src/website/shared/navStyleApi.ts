import { type ApiRequestOptions, apiClient, companyIdHeader, putWithMethodOverride } from '@/core/http/apiClient'
import { bodyOf, type CompanyId, pathSegment } from '@/core/http/requestParts'
import type { NavStyle } from '@/public_site/shared/navStyle'
import type { NavOverrides, SitePage } from '@/public_site/shared/siteRecords'

const get = <T>(companyId: CompanyId, path: string, options?: ApiRequestOptions) =>
  bodyOf(apiClient.get<T>(path, { ...companyIdHeader(companyId), ...options }))
const put = <T>(companyId: CompanyId, path: string, body: unknown, options?: ApiRequestOptions) =>
  bodyOf(putWithMethodOverride<T>(path, body, { ...companyIdHeader(companyId), ...options }))

/** The record under its name, unless the caller has already put it there. */
const under = (name: string, record: unknown) =>
  (record as Record<string, unknown> | null)?.[name] ? record : { [name]: record }

/** The look of the site's menu and what it lists. */
export const navStyleApi = {
  getStyle: (companyId: CompanyId, options?: ApiRequestOptions) =>
    get<Partial<NavStyle> | null>(companyId, '/admin/website/nav-style', options),
  updateStyle: (companyId: CompanyId, style: unknown, options?: ApiRequestOptions) =>
    put<Partial<NavStyle> | null>(companyId, '/admin/website/nav-style', under('style', style), options),
  getOverrides: (companyId: CompanyId, options?: ApiRequestOptions) =>
    get<NavOverrides | null>(companyId, '/admin/website/nav-overrides', options),
  updateOverrides: (companyId: CompanyId, overrides: unknown, options?: ApiRequestOptions) =>
    put<NavOverrides | null>(companyId, '/admin/website/nav-overrides', under('overrides', overrides), options),
  listPages: (companyId: CompanyId, options?: ApiRequestOptions) =>
    get<SitePage[]>(companyId, '/admin/pages/nav', options),
  updatePage: async (companyId: CompanyId, pageId: string | number, payload: unknown, options?: ApiRequestOptions) =>
    put<SitePage | null>(companyId, `/admin/pages/${pathSegment(pageId)}/nav`, payload, options),
}
