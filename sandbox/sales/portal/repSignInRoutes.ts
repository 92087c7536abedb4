/*
 * Signs reps in, resets their passwords, and shows and accepts the agreement. These routes sit
 * directly on the app because repRoutes turns away a rep who has not accepted yet, who could then
 * never reach the agreement.
 */
import type { Hono } from 'hono'
import { jsonBody } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import {
  accountByEmail,
  platformLogin,
  redeemPasswordLink,
  sendPasswordLink,
} from '../../platform_admin/platformAccounts'
import { AGREEMENT, acceptAgreement, hasAccepted } from './agreement'
import { requireRepAccount } from './repRoutes'

type Body = Record<'email' | 'password' | 'token' | 'version', string>

export function repSignInRoutes(app: Hono, backend: Backend) {
  app.post('/sales/auth/login', async (context) => {
    const { account, token } = platformLogin(backend, 'rep', await jsonBody<Body>(context))
    // Signing in succeeds without acceptance; the flag tells the portal to show the agreement
    // first.
    return context.json({ token, agreement_required: !hasAccepted(backend, account) })
  })

  app.post('/sales/auth/forgot', async (context) => {
    const account = accountByEmail(backend, (await jsonBody<Body>(context)).email, 'rep')
    // The answer is the same for an unknown or disabled account, so it does not reveal which
    // addresses exist.
    if (account && !account.disabled) sendPasswordLink(backend, account)
    return context.json({ ok: true })
  })

  app.post('/sales/auth/reset', async (context) => {
    const { token, password } = await jsonBody<Body>(context)
    redeemPasswordLink(backend, 'rep', token, password)
    return context.json({ ok: true })
  })

  app.get('/sales/agreement', (context) => {
    requireRepAccount(context, backend)
    return context.json(AGREEMENT)
  })

  app.post('/sales/agreement/accept', async (context) => {
    const account = requireRepAccount(context, backend)
    // The client names the version it showed, so an outdated page cannot accept a text the rep has
    // not seen.
    if ((await jsonBody<Body>(context)).version !== AGREEMENT.version) refuse(400, 'invalid_version')
    acceptAgreement(backend, account)
    return context.json({ ok: true })
  })
}
