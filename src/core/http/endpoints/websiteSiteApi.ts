/*
 * Handles a company's site as a whole: themes, settings, going on or off line, and the custom
 * domain. Each call sends one request with the company header and hands back the response, except
 * that the theme list is first brought into one shape. Going off line is no call of its own but a
 * settings save with the live flag off.
 */
import { apiClient, companyIdHeader, putWithMethodOverride } from '../apiClient'
import type { CompanyOption } from '../requestParts'

/** The site as a whole. Each operation resolves to the full response. */
export const websiteSiteApi = {
  async listThemes<T = unknown>({ companyId }: CompanyOption = {}): Promise<{ data: T[] }> {
    const { data } = await apiClient.get<T[] | { items?: T[] }>('/admin/website/themes', companyIdHeader(companyId))
    // The list may come bare or under `items`: `[a]` and `{ items: [a] }` both give `[a]`.
    // Anything else, a null body included, gives an empty list, so callers can loop without
    // checking.
    const list = Array.isArray(data) ? data : data?.items
    return { data: Array.isArray(list) ? list : [] }
  },
  getSettings: <T = unknown>({ companyId }: CompanyOption = {}) =>
    apiClient.get<T>('/api/website/settings', companyIdHeader(companyId)),
  saveSettings: <T = unknown>(settings: unknown, { companyId }: CompanyOption = {}) =>
    putWithMethodOverride<T>('/api/website/settings', settings, companyIdHeader(companyId)),
  /** Puts the published site on line; with `live` off, takes it off line and keeps the draft. */
  publish: <T = unknown>(live: unknown = true, { companyId }: CompanyOption = {}) =>
    live
      ? apiClient.post<T>('/admin/website/publish', {}, companyIdHeader(companyId))
      : apiClient.put<T>(
          '/api/website/settings',
          { is_live: false, _draft_only: true, _publish_now: false },
          companyIdHeader(companyId),
        ),
  connectDomain: <T = unknown>(domain: string, { companyId }: CompanyOption = {}) =>
    apiClient.post<T>('/admin/website/connect-domain', { custom_domain: domain }, companyIdHeader(companyId)),
  verifyDomain: <T = unknown>({ companyId }: CompanyOption = {}) =>
    apiClient.get<T>('/admin/website/verify-domain', companyIdHeader(companyId)),
}
