/*
 * Wraps the domain endpoints of the back end in one object of calls. Reads carry the company id as
 * a query parameter and writes carry it in the body; both also send the header built from the same
 * id. The two helpers hand their request to bodyOf, while remove returns what the client's delete
 * gives.
 */
import { apiClient, companyIdHeader } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { ConnectStart, DomainConnectSession, DomainStatus, Verification } from './domainStatus'

/** An answer without a body is the empty text. */
type Answer<Body> = Promise<Body | '' | null>

const get = <Body>(companyId: number, path: string): Answer<Body> =>
  bodyOf(
    apiClient.get<Body>(`/api/domains/${path}`, { ...companyIdHeader(companyId), params: { company_id: companyId } }),
  )
/**
 * The fields are spread after company_id, so a field of that name would win over the first
 * argument.
 */
const post = <Body>(companyId: number, path: string, fields?: object): Answer<Body> =>
  bodyOf(apiClient.post<Body>(`/api/domains/${path}`, { company_id: companyId, ...fields }, companyIdHeader(companyId)))

/** The tenant's custom domain. */
export const domainsApi = {
  status: (companyId: number) => get<DomainStatus>(companyId, 'status'),
  request: (companyId: number, domain: string) => post<DomainStatus>(companyId, 'request', { domain }),
  verify: (companyId: number) => post<Verification>(companyId, 'verify'),
  diagnose: (companyId: number) => post<DomainStatus>(companyId, 'diagnose'),
  sslRetry: (companyId: number) => post<DomainStatus>(companyId, 'ssl/retry'),
  notify: (companyId: number, enabled: boolean) => post(companyId, 'notify', { notify_email_enabled: enabled }),
  // A delete has no body argument, so the body goes into the config as `data`.
  remove: (companyId: number) =>
    apiClient.delete('/api/domains', { ...companyIdHeader(companyId), data: { company_id: companyId } }),
  connectStart: (companyId: number, connection: { domain: string; registrar: string }) =>
    post<ConnectStart>(companyId, 'connect/start', connection),
  // Being async, a throw while the path is built becomes a rejected promise. By its type the
  // answer is the session itself or holds it under `session`.
  connectSession: async (companyId: number, sessionId: string) =>
    get<DomainConnectSession & { session?: DomainConnectSession }>(
      companyId,
      `connect/session/${pathSegment(sessionId)}`,
    ),
}
