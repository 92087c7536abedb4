/*
 * Assembles the leave area of the sandbox: `seed` fills the Sunrise tenant with policies, accrual
 * runs and cases to review, `seedChain` does the lighter equivalent for the chain, and `routes`
 * registers the endpoints. Settings and entitlements are registered through the
 * `can_manage_onboarding` routes, while requests, reports and accruals receive the plain `app`, so
 * that check does not reach them from here.
 */
import { CHAIN_ID, SUNRISE_ID } from '../business/companies'
import { staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { accrualRoutes } from './accrualRuns'
import { reportRoutes } from './reports/reportRoutes'
import { seedChainLedger, seedReviewCases } from './requests/demoRequests'
import { requestRoutes } from './requests/requestRoutes'
import { seedAccrualRuns, seedLeavePolicies } from './settings/demoSettings'
import { entitlementRoutes } from './settings/entitlements'
import { settingsRoutes } from './settings/settingsRoutes'

/** The manager's review of requests, the settings with their grants and accruals, the reports and the carryover. */
export const leavePage: SandboxArea = {
  seed(backend) {
    seedLeavePolicies(backend, SUNRISE_ID)
    seedAccrualRuns(backend)
    seedReviewCases(backend)
  },
  seedChain(backend) {
    seedLeavePolicies(backend, CHAIN_ID)
    seedChainLedger(backend)
  },
  routes(app, backend) {
    const hr = staffRoutes(app, backend, 'can_manage_onboarding')
    requestRoutes(app, backend)
    reportRoutes(app, backend)
    settingsRoutes(hr, backend)
    entitlementRoutes(hr, backend)
    accrualRoutes(app, backend)
  },
}
