/*
 * Shows the state of a payment account with a few buttons, and turns the pressed one into the
 * account's next stage. The token in the path picks the account, and each form post looks it up
 * anew. Some button names are also stage names, so a post compares the action with the stages it
 * allows before calling setAccountStage. Onboarding then sends the browser back to the
 * application, the dashboard back to itself.
 */
import type { Context, Hono } from 'hono'
import { outsidePage } from '../../booking/links/outsidePage'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { type ConnectAccount, setAccountStage } from './accounts'

export const providerPageUrl = ({ apiOrigin }: Backend, page: 'onboarding' | 'dashboard', { token }: ConnectAccount) =>
  `${apiOrigin}/connect-provider/${token}/${page}`

/**
 * The first two keys are stages of an account. The last two are not: they leave the account as it
 * was and differ only in where the browser goes next.
 */
const ONBOARDING_BUTTONS = {
  ready: 'Finish onboarding',
  payoutsPending: 'Finish without a bank account',
  later: 'Save for later',
  expired: 'Let the link expire',
}

function describe({ error, charges_enabled, payouts_enabled }: ConnectAccount) {
  if (error) return 'This account is closed.'
  return `Charges are ${charges_enabled ? 'enabled' : 'disabled'}; payouts are ${payouts_enabled ? 'enabled' : 'paused'}.`
}

/** Plays the provider's onboarding and dashboard. */
export function providerPages(app: Hono, backend: Backend) {
  const { store } = backend
  const accountOf = (context: Context) =>
    store.table('connect_accounts').find(({ token }) => token === context.req.param('token')) ??
    refuse(404, 'This link is no longer valid.')
  const titleOf = (page: string, { id }: ConnectAccount) => `${page}: ${store.table('companies').get(id)?.name}`
  const pressed = async (context: Context) => (await context.req.formData()).get('action')

  app.get('/connect-provider/:token/onboarding', (context) => {
    const account = accountOf(context)
    return context.html(outsidePage(titleOf('Payment onboarding', account), describe(account), ONBOARDING_BUTTONS))
  })
  app.post('/connect-provider/:token/onboarding', async (context) => {
    const account = accountOf(context)
    const action = await pressed(context)
    if (action === 'ready' || action === 'payoutsPending') setAccountStage(backend, account.id, action)
    // Any action but 'expired' ends on the return route, even a form without an action.
    const route = action === 'expired' ? 'refresh' : 'return'
    // A 303 makes the browser follow with a GET, so reloading the next page does not post the form
    // again.
    return context.redirect(`${account.return_origin}/settings/payments/stripe/${route}`, 303)
  })

  app.get('/connect-provider/:token/dashboard', (context) => {
    const account = accountOf(context)
    const buttons = { ready: 'Enable payouts', payoutsPending: 'Remove the bank account', closed: 'Close the account' }
    return context.html(
      outsidePage(titleOf('Payments dashboard', account), describe(account), account.error ? {} : buttons),
    )
  })
  app.post('/connect-provider/:token/dashboard', async (context) => {
    const account = accountOf(context)
    const action = await pressed(context)
    // A page opened before the account was closed can still post its buttons. Without this check,
    // setAccountStage would overwrite the closed row with an open stage.
    if (!account.error && (action === 'ready' || action === 'payoutsPending' || action === 'closed'))
      setAccountStage(backend, account.id, action)
    // The link still works after a change of stage, because setAccountStage keeps the token.
    return context.redirect(providerPageUrl(backend, 'dashboard', account), 303)
  })
}
