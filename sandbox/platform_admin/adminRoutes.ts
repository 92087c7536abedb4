import type { Context, Hono } from 'hono'
import type { PlatformAdminRole } from '@/platform_admin/common/platformAdminUser'
import type { Account } from '../business/companies'
import { jsonBody } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse, requireAccount } from '../core/session'
import type { Row, TableName, Tables } from '../core/store'
import { type AuditDetails, isoNow, writeAudit } from './data'

export const ADMIN_BASE = '/platform-admin'

/** For `adminRoutes`: those who keep the team and assign tickets. */
export const STAFF_MANAGERS: PlatformAdminRole[] = ['platform_owner', 'platform_admin']

export const roleOf = ({ platform_role }: Account) => platform_role ?? 'platform_support'

export interface AdminRequest<Body = Record<string, unknown>> {
  me: Account
  params: Record<string, string | undefined>
  query: Record<string, string | undefined>
  /** The JSON body; empty when there is none. */
  body: Partial<Body>
  /** The present as an ISO instant. */
  now: string
  context: Context
  /** Refuses with 404 when there is none. */
  find: <Name extends TableName>(name: Name, id: unknown) => Tables[Name] & Row
  /** Writes into the audit log that the caller did this to a record. */
  audit: (action: string, type: string, id: number, details?: AuditDetails) => void
}

/** The signed-in member of the platform's staff; refuses everybody else, and other roles than the named ones. */
export function requireAdmin(context: Context, backend: Backend, ...roles: PlatformAdminRole[]): Account {
  const me = requireAccount(context, backend, 'admin')
  return !roles.length || roles.includes(roleOf(me)) ? me : refuse(403, 'You are not allowed to do this.')
}

/**
 * Routes of the admin console, under its base path. A handler returns the answer's JSON (`{ ok: true }` when it returns
 * nothing) or a `Response`:
 *
 *     const staff = adminRoutes(app, backend)
 *     staff.post('/notes/:id/pin', ({ find, params, audit }) => audit('note.pin', 'note', find('notes', params.id).id))
 */
export function adminRoutes(app: Hono, backend: Backend, ...roles: PlatformAdminRole[]) {
  const route =
    (method: string) =>
    <Body = Record<string, unknown>>(path: string, handle: (request: AdminRequest<Body>) => unknown) =>
      void app.on(method, ADMIN_BASE + path, async (context) => {
        const me = requireAdmin(context, backend, ...roles)
        const answer = await handle({
          me,
          params: context.req.param(),
          query: context.req.query(),
          body: await jsonBody<Body>(context),
          now: isoNow(backend),
          context,
          find: (name, id) => backend.store.table(name).get(Number(id)) ?? refuse(404, 'Not found.'),
          audit: (action, type, id, details) =>
            writeAudit(backend, action, type, id, { admin_email: me.email, ...details }),
        })
        return answer instanceof Response ? answer : Response.json(answer ?? { ok: true })
      })
  return { get: route('GET'), post: route('POST'), put: route('PUT'), patch: route('PATCH'), delete: route('DELETE') }
}
