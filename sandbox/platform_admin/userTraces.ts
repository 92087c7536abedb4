/*
 * Wraps the sign-in and ping routes so that what users do there leaves a row in user_traces. Both
 * wrappers let the route answer first and then judge by its response. In Hono they run only if
 * they are registered before the handlers they wrap.
 */
import type { Context, Hono } from 'hono'
import type { Account } from '../business/companies'
import { jsonBody } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { accountOf } from '../core/session'
import { isoNow, type UserTrace } from './data'
import { accountByEmail } from './platformAccounts'

/** Notes the sign-ins and page reports of tenants' users, which the console shows. */
export function traceUsers(app: Hono, backend: Backend) {
  // An unknown user, or an account that belongs to no company, leaves no trace.
  function trace(
    context: Context,
    account: Account | undefined,
    fields: Pick<UserTrace, 'kind' | 'source' | 'outcome' | 'page'>,
  ) {
    if (!account?.company_id) return
    backend.store.table('user_traces').insert({
      ...fields,
      company_id: account.company_id,
      account_id: account.id,
      timestamp: isoNow(backend),
      // The sandbox listens on loopback only, which is no place.
      ip_masked: '127.0.x.x',
      user_agent: context.req.header('User-Agent') ?? '',
    })
  }

  // A failed sign-in has no session, so the account is looked up by the e-mail address that was
  // sent.
  app.use('/login', async (context, next) => {
    await next()
    const account = accountByEmail(backend, String((await jsonBody(context)).email))
    trace(context, account, { kind: 'login', source: 'password', outcome: context.res.ok ? 'success' : 'failure' })
  })

  // Only pings that were answered well are noted, under the account of the request.
  app.use('/telemetry/ping', async (context, next) => {
    await next()
    const { source, page } = await jsonBody<Record<'source' | 'page', string>>(context)
    if (context.res.ok) trace(context, accountOf(context, backend), { kind: 'ping', source: source ?? '', page })
  })
}
