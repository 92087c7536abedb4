import type { SandboxArea } from '../core/area'
import { accrualRunListRoute } from './accrualRuns'
import { reportRoutes } from './reports/reportRoutes'
import { seedChainLedger, seedReviewCases } from './requests/demoRequests'
import { requestRoutes } from './requests/requestRoutes'

/** The manager's review of requests, the adjustment of balances, the reports and the year-end carryover. */
export const leavePage: SandboxArea = {
  seed: seedReviewCases,
  seedChain: seedChainLedger,
  routes(app, backend) {
    requestRoutes(app, backend)
    reportRoutes(app, backend)
    accrualRunListRoute(app, backend)
  },
}
