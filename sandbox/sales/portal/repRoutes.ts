import type { Context, Hono } from 'hono'
import type { Account } from '../../business/companies'
import { jsonBody } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { accountOf, refuse } from '../../core/session'
import type { StoredRep } from '../data'
import { repOfAccount } from '../reps'
import { hasAccepted } from './agreement'

export interface RepRequest<Body = Record<string, unknown>> {
  rep: StoredRep
  params: Record<string, string | undefined>
  query: Record<string, string | undefined>
  body: Partial<Body>
}

/** Anybody but an active rep is not signed in here, so that the portal leads them to its own sign-in. */
export function requireRepAccount(context: Context, backend: Backend): Account {
  const account = accountOf(context, backend)
  return account?.role === 'rep' && !account.disabled ? account : refuse(401, 'Please sign in.')
}

/** Routes of the reps' portal, for reps who have accepted the agreement. A handler returns the answer's JSON. */
export function repRoutes(app: Hono, backend: Backend) {
  const route =
    (method: string) =>
    <Body = Record<string, unknown>>(path: string, handle: (request: RepRequest<Body>) => unknown) =>
      void app.on(method, `/sales${path}`, async (context) => {
        const account = requireRepAccount(context, backend)
        if (!hasAccepted(backend, account)) refuse(403, 'agreement_required')
        const rep = repOfAccount(backend, account) ?? refuse(401, 'Please sign in.')
        const request = {
          rep,
          params: context.req.param(),
          query: context.req.query(),
          body: await jsonBody<Body>(context),
        }
        return Response.json(handle(request) ?? { ok: true })
      })
  return { get: route('GET'), post: route('POST') }
}
