/*
 * Seeds two companies with a ready payment account and gives managers the routes to start
 * onboarding, open the dashboard and reset. Starting and refreshing share one helper, which
 * creates the account on first use and returns the link to its page. A reset removes the row, so
 * the next start begins at the first stage with a new token.
 */
import { type StripeConnectStatus, stripeConnectStatusDefaults } from '@/services/shared/stripeConnect'
import { CHAIN_ID, SUNRISE_ID } from '../../business/companies'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { SandboxArea } from '../../core/area'
import { refuse } from '../../core/session'
import { setAccountStage } from './accounts'
import { providerPages, providerPageUrl } from './providerPages'

/** The tenants' accounts with the payment provider. */
export const connect: SandboxArea = {
  seed: (backend) => void setAccountStage(backend, SUNRISE_ID, 'ready'),
  seedChain: (backend) => void setAccountStage(backend, CHAIN_ID, 'ready'),
  routes(app, backend) {
    const accounts = backend.store.table('connect_accounts')
    const manager = staffRoutes(app, backend)
    providerPages(app, backend)

    function onboardingUrl({ company, context }: StaffRequest) {
      // An existing account keeps its stage, so asking for a fresh link does not undo onboarding
      // that is partly done.
      const account = accounts.get(company.id) ?? setAccountStage(backend, company.id, 'started')
      if (account.error) refuse(409, account.error)
      // Noted on each request, so that onboarding returns to the application that asked last.
      accounts.update(account.id, { return_origin: context.req.header('Origin') ?? backend.appOrigin })
      return providerPageUrl(backend, 'onboarding', account)
    }

    staffRoutes(app, backend, 'employee').get('/connect/status', ({ company }): StripeConnectStatus => {
      const account = accounts.get(company.id)
      if (!account) return stripeConnectStatusDefaults
      // The token is held back because it alone opens the provider's pages, and this route also
      // answers employees.
      const { id: _, token: __, return_origin: ___, ...status } = account
      return status
    })
    manager.post(['/connect/start', '/connect/refresh-link'], (request) => ({ url: onboardingUrl(request) }))
    manager.post('/connect/dashboard-login', (request) => {
      const account = accounts.get(request.company.id)
      // The stages payoutsPending and ready set details_submitted. Before that the answer is a 412
      // with an onboarding link, and building the link creates the account if there is none.
      if (account?.details_submitted) return { url: providerPageUrl(backend, 'dashboard', account) }
      return refuse(412, {
        code: 'STRIPE_ONBOARDING_INCOMPLETE',
        error: 'Finish the Stripe onboarding first.',
        onboarding_url: onboardingUrl(request),
      })
    })
    manager.post('/connect/reset', ({ company }) => void accounts.remove(company.id))
  },
}
