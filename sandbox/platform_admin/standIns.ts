/*
 * Lets platform staff use a tenant's routes without that tenant's login. Both middlewares find the
 * manager of the business and store the account as `standInFor` before the route runs. One goes by
 * the support session named in a header, the other by a staff token on the domain tests. Requests
 * that fit neither go on untouched and must bring their own login.
 */
import type { Hono, MiddlewareHandler } from 'hono'
import { jsonBody } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { accountOf, refuse } from '../core/session'
import { requireAdmin } from './adminRoutes'
import { type StoredTicket, writeAudit } from './data'
import { aboutTicket, sessionStatus } from './tickets'

/**
 * Matched as beginnings, so '/api/website' also covers '/api/website/settings'.
 */
const SUPPORT_SESSION_PATHS = [
  '/api/website',
  '/admin/website',
  '/api/domains',
  '/api/chatbot/settings',
  '/admin/company-profile',
]

const DOMAIN_TEST_PATHS = ['/api/domains/diagnose', '/api/domains/ssl/retry']

/**
 * Takes the first manager found, and a business without one cannot be stood in for.
 */
const managerOf = ({ store }: Backend, companyId: number) =>
  store.table('accounts').find(({ company_id, role }) => company_id === companyId && role === 'manager') ??
  refuse(404, 'There is no such business.')

/** A live support session opens the website tools' paths, and no others; what it changes goes into the audit log. */
const bySupportSession =
  (backend: Backend): MiddlewareHandler =>
  async (context, next) => {
    const { store } = backend
    const { method, path } = context.req
    const id = context.req.header('X-Support-Session')
    // On other paths the header is ignored rather than refused, so the route answers as if it had
    // not been sent, with 401 when there is no login.
    if (!id || !SUPPORT_SESSION_PATHS.some((start) => path.startsWith(start))) return next()

    const session = store.table('support_sessions').get(id)
    // Looked up anew on every request, so ending the session or disabling the agent takes effect
    // at once.
    const isLive =
      session &&
      sessionStatus(backend, session) === 'active' &&
      !store.table('accounts').get(session.agent_id)?.disabled
    if (!isLive || store.table('companies').get(session.company_id)?.disabled)
      refuse(403, 'This support session is not active.')
    const asked = context.req.header('X-Company-Id')
    if (asked && Number(asked) !== session.company_id) refuse(403, 'This support session is for another business.')

    context.set('standInFor', managerOf(backend, session.company_id))
    await next()
    // The log is written after the route has answered, because only then is it known whether a
    // change went through. Reads and refused changes leave no entry.
    if (method === 'GET' || !context.res.ok) return
    const ticket = store.table('support_tickets').get(session.ticket_id) as StoredTicket
    const details = { ...aboutTicket(backend, ticket, session), payload: { method, path } }
    writeAudit(backend, 'support_session.change', 'ticket', ticket.id, details)
  }

/** The console may test any tenant's domain with the staff token. */
const byStaffToken =
  (backend: Backend): MiddlewareHandler =>
  async (context, next) => {
    // Other callers pass through, since tenants use these paths too. For staff the business comes
    // from the body; without a `company_id` the number is NaN, which equals no id, and the answer
    // is 404.
    if (accountOf(context, backend)?.role === 'admin') {
      requireAdmin(context, backend)
      context.set('standInFor', managerOf(backend, Number((await jsonBody(context)).company_id)))
    }
    return next()
  }

/** The two ways in which platform staff act in a manager's place; `requireAccount` then answers with that manager. */
export function standIns(app: Hono, backend: Backend) {
  for (const path of DOMAIN_TEST_PATHS) app.use(path, byStaffToken(backend))
  app.use('*', bySupportSession(backend))
}
