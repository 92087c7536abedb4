/*
 * Mounts the requests by which staff connect, check and remove a tenant's domain, and seeds the
 * domains of demo tenants. The keeper first catches up, then a handler acts through it or reads
 * the tables. Steps wrapped in "reported" answer with a report made after the step, while the
 * website editor's two routes give a shorter summary of the same stored domain. Domains and
 * companies share their ids, so the company of the request is enough to find its domain.
 */
import { randomUUID } from 'node:crypto'
import type { Hono } from 'hono'
import type { DomainCheck } from '@/website/shared/websiteRecords'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { domainKeeper } from './domainKeeper'
import { CNAME_TARGET, isAtRegistrar, type StoredDomain } from './domainRecords'
import { registrarPages } from './domainRegistrar'
import { domainReport, instructionsOf } from './domainReport'

/** Back to the website manager, within the support session if the request came from one. */
function returnAddress({ context, company }: StaffRequest, { appOrigin }: Backend, sessionId: string) {
  const support_session = context.req.header('X-Support-Session')
  // Spreading an absent header adds nothing, so company_id travels only along with a support
  // session.
  const query = new URLSearchParams({
    ...(support_session && { support_session, company_id: String(company.id) }),
    domain_connect_session: sessionId,
  })
  // The request's own origin wins over the configured one, so the browser returns to the address
  // it came from.
  return `${context.req.header('Origin') ?? appOrigin}/manager/website?${query}`
}

function routes(app: Hono, backend: Backend) {
  const domains = backend.store.table('domains')
  const companies = backend.store.table('companies')
  const keeper = domainKeeper(backend)
  const manager = staffRoutes(app, backend)

  // Hono runs handlers in the order of registration, so this must stay above the routes for the
  // keeper to catch up before they answer.
  app.use('*', (_context, next) => {
    keeper.catchUp()
    return next()
  })
  registrarPages(app, backend)

  /** A step that is answered with the whole report. */
  const reported = (path: string, act: (companyId: number, request: StaffRequest) => unknown) =>
    manager.post(`/api/domains/${path}`, (request) => {
      // The result is not awaited, so a step must finish its work before it returns, or the report
      // would show the earlier state.
      act(request.company.id, request)
      return domainReport(backend, request.company.id)
    })

  manager.get('/api/domains/status', ({ company }) => domainReport(backend, company.id))
  reported('request', (id, { body }) => keeper.request(id, body.domain))
  // The keeper's functions are passed bare here and below, so they must not depend on "this".
  reported('diagnose', keeper.probe)
  reported('ssl/retry', keeper.retryCertificate)
  manager.delete('/api/domains', ({ company }) => keeper.remove(company.id))
  manager.post('/api/domains/verify', ({ company }) => {
    const { status, verified_at } = keeper.verify(company.id)
    return { verified: Boolean(verified_at), status }
  })
  manager.post('/api/domains/notify', ({ company, body }) => {
    companies.update(company.id, { notify_domain_live: Boolean(body.notify_email_enabled) })
  })

  reported('connect/start', (companyId, request) => {
    // String turns a missing domain into "undefined", which fails the test and is refused instead
    // of throwing.
    if (!isAtRegistrar(String(request.body.domain))) refuse(422, 'This domain is not held at GoDaddy.')
    // The request comes before the session is stored, because the update addresses the domain's
    // row by the company's id and that row must exist by then.
    keeper.request(companyId, request.body.domain)
    const id = randomUUID()
    const return_to = returnAddress(request, backend, id)
    domains.update(companyId, { session: { id, state: 'pending', created_at: request.now, return_to } })
  })
  manager.get('/api/domains/connect/session/:id', ({ company, params }) => {
    // The session is sought only on the company's own domain, so the id of another company's
    // session gets the same 404 as an unknown one.
    const session = domains.get(company.id)?.session
    return session?.id === params.id ? { session } : refuse(404, 'There is no such Domain Connect session.')
  })

  // The website editor's short way to the same domain.
  const checkOf = (domain: StoredDomain): DomainCheck => ({
    custom_domain: domain.host,
    status: domain.status,
    connected: Boolean(domain.verified_at),
    records: instructionsOf(domain),
  })
  manager.post('/admin/website/connect-domain', ({ company, body }) =>
    checkOf(keeper.request(company.id, body.custom_domain)),
  )
  manager.get('/admin/website/verify-domain', ({ company }) => checkOf(keeper.verify(company.id)))
}

/** A demo tenant that comes with a domain has been live on it for months. */
function seed(backend: Backend) {
  const { store } = backend
  const verified_at = backend.now().minus({ days: 140 }).toISO()
  for (const { id, slug, custom_domain: host } of store.table('companies').list()) {
    // Without a row in domains, the settings and the report of such a company say 'none'.
    if (!host) continue
    const token = `korvanta-verify-${slug}`
    const settled = {
      status: 'verified',
      verified_at,
      due_at: null,
      retry_at: 0,
      replaced: null,
      session: null,
    } as const
    store.table('domains').insert({ id, requested: host, host, token, ...settled })
    // The zone repeats the token and the target that lookUpRecords compares, so both records match
    // from the start.
    store.table('dns_zones').insert({
      name: host,
      txt: token,
      cname: CNAME_TARGET,
      forward: `https://${host}`,
      forbids_certificates: false,
      has_route: true,
    })
  }
}

/** Tenants' own domains, with the DNS, the registrar and the certificates behind them. */
export const customDomains: SandboxArea = { routes, seed }
