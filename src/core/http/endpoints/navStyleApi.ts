/*
 * Reads and writes the navigation data of one company's website: the menu's style, its overrides
 * and the page entries. Each operation goes through `get` or `put`, which add the company header
 * and pass the pending response to `bodyOf`. Style and overrides are first wrapped by `under`,
 * while a page's payload is sent exactly as the caller gave it.
 */
import { type ApiRequestOptions, apiClient, companyIdHeader, putWithMethodOverride } from '../apiClient'
import { bodyOf, type CompanyId, pathSegment } from '../requestParts'

/**
 * The caller's options are spread last, so a member given there replaces the company's member of
 * the same name as a whole; the two are not merged.
 */
const get = <T>(companyId: CompanyId, path: string, options?: ApiRequestOptions) =>
  bodyOf(apiClient.get<T>(path, { ...companyIdHeader(companyId), ...options }))
const put = <T>(companyId: CompanyId, path: string, body: unknown, options?: ApiRequestOptions) =>
  bodyOf(putWithMethodOverride<T>(path, body, { ...companyIdHeader(companyId), ...options }))

/** The record under its name, unless the caller has already put it there. */
const under = (name: string, record: unknown) =>
  (record as Record<string, unknown> | null)?.[name] ? record : { [name]: record }

/** The look of the site's menu and what it lists. */
export const navStyleApi = {
  getStyle: <T = unknown>(companyId: CompanyId, options?: ApiRequestOptions) =>
    get<T>(companyId, '/admin/website/nav-style', options),
  // `{ color: 'red' }` goes out as `{ style: { color: 'red' } }`, whereas `{ style: { color: 'red'
  // } }` stays as it is.
  updateStyle: <T = unknown>(companyId: CompanyId, style: unknown, options?: ApiRequestOptions) =>
    put<T>(companyId, '/admin/website/nav-style', under('style', style), options),
  getOverrides: <T = unknown>(companyId: CompanyId, options?: ApiRequestOptions) =>
    get<T>(companyId, '/admin/website/nav-overrides', options),
  updateOverrides: <T = unknown>(companyId: CompanyId, overrides: unknown, options?: ApiRequestOptions) =>
    put<T>(companyId, '/admin/website/nav-overrides', under('overrides', overrides), options),
  listPages: <T = unknown>(companyId: CompanyId, options?: ApiRequestOptions) =>
    get<T>(companyId, '/admin/pages/nav', options),
  // Being `async`, it turns anything thrown while the path is built into a rejected promise, so
  // callers handle one kind of failure.
  updatePage: async <T = unknown>(
    companyId: CompanyId,
    pageId: string | number,
    payload: unknown,
    options?: ApiRequestOptions,
  ) => put<T>(companyId, `/admin/pages/${pathSegment(pageId)}/nav`, payload, options),
}
