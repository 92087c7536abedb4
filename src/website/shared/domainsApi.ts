/*
 * Sends the requests about a tenant's custom domain and resolves each to the body of its answer.
 * The two local helpers name the company twice, through `companyIdHeader` and as `company_id` in
 * the query or the body. The removal fits neither helper and does the same by hand.
 */
import { apiClient, companyIdHeader } from '@/core/http/apiClient'
import { bodyOf, type CompanyId, pathSegment } from '@/core/http/requestParts'

type Fields = Record<string, unknown>

const get = <T>(companyId: CompanyId, path: string) =>
  bodyOf(apiClient.get<T>(`/api/domains/${path}`, { ...companyIdHeader(companyId), params: { company_id: companyId } }))
/**
 * `fields` is spread last, so a `company_id` among them would replace the one given here.
 */
const post = <T>(companyId: CompanyId, path: string, fields?: Fields) =>
  bodyOf(apiClient.post<T>(`/api/domains/${path}`, { company_id: companyId, ...fields }, companyIdHeader(companyId)))

/** The tenant's custom domain. */
export const domainsApi = {
  status: <T = unknown>(companyId: CompanyId) => get<T>(companyId, 'status'),
  request: <T = unknown>(companyId: CompanyId, domain: string, extra?: Fields) =>
    post<T>(companyId, 'request', { domain, ...extra }),
  verify: <T = unknown>(companyId: CompanyId) => post<T>(companyId, 'verify'),
  remove: <T = unknown>(companyId: CompanyId) =>
    bodyOf(apiClient.delete<T>('/api/domains', { ...companyIdHeader(companyId), data: { company_id: companyId } })),
  connectStart: <T = unknown>(companyId: CompanyId, extra?: Fields) => post<T>(companyId, 'connect/start', extra),
  // `async` turns an exception thrown by `pathSegment` into a rejected promise, so callers handle
  // it like a failed request.
  connectSession: async <T = unknown>(companyId: CompanyId, sessionId: string | number) =>
    get<T>(companyId, `connect/session/${pathSegment(sessionId)}`),
  notify: <T = unknown>(companyId: CompanyId, enabled: unknown) =>
    post<T>(companyId, 'notify', { notify_email_enabled: Boolean(enabled) }),
  diagnose: <T = unknown>(companyId: CompanyId) => post<T>(companyId, 'diagnose'),
  sslRetry: <T = unknown>(companyId: CompanyId) => post<T>(companyId, 'ssl/retry'),
}
