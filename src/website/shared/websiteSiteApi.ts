/*
 * Sends the requests that concern a company's site as a whole: its themes, settings, publication
 * and domain. The optional company id travels through `companyIdHeader` into the request's
 * options, not into the path or the body. The list of themes is the one answer that is reshaped
 * here; the others hand the client's promise straight to the caller, so a failed request rejects
 * there.
 */
import { apiClient, companyIdHeader, putWithMethodOverride } from '@/core/http/apiClient'
import type { CompanyOption } from '@/core/http/requestParts'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import type { DomainCheck, SiteThemeChoice } from './websiteRecords'

/** The site as a whole. Each operation resolves to the full response. */
export const websiteSiteApi = {
  async listThemes({ companyId }: CompanyOption = {}): Promise<{ data: SiteThemeChoice[] }> {
    const { data } = await apiClient.get<SiteThemeChoice[] | { items?: SiteThemeChoice[] }>(
      '/admin/website/themes',
      companyIdHeader(companyId),
    )
    // The answer may be a bare array or an object with `items`. Null, `{}` or another shape gives
    // an empty list, so callers can iterate without a check: `{ items: [a] }` becomes `{ data: [a]
    // }`.
    const list = Array.isArray(data) ? data : data?.items
    return { data: Array.isArray(list) ? list : [] }
  },
  saveSettings: (settings: SiteSettings, { companyId }: CompanyOption = {}) =>
    putWithMethodOverride<SiteSettings | null>('/api/website/settings', settings, companyIdHeader(companyId)),
  /** Puts the published site on line; with `live` off, takes it off line and keeps the draft. */
  publish: (live: unknown = true, { companyId }: CompanyOption = {}) =>
    live
      ? apiClient.post<SiteSettings | null>('/admin/website/publish', {}, companyIdHeader(companyId))
      : apiClient.put<SiteSettings | null>(
          '/api/website/settings',
          { is_live: false, _draft_only: true, _publish_now: false },
          companyIdHeader(companyId),
        ),
  connectDomain: (domain: string, { companyId }: CompanyOption = {}) =>
    apiClient.post<DomainCheck | null>(
      '/admin/website/connect-domain',
      { custom_domain: domain },
      companyIdHeader(companyId),
    ),
  verifyDomain: ({ companyId }: CompanyOption = {}) =>
    apiClient.get<DomainCheck | null>('/admin/website/verify-domain', companyIdHeader(companyId)),
}
