import { staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { seedChainPayrolls, seedPayTerms, seedSunrisePayrolls } from './demo/seed'
import { expenseReport } from './expenseReport'
import { exportRoutes } from './exportRoutes'
import { planRoutes } from './planRoutes'
import { runRoutes } from './runRoutes'
import { FIRST_DRAFT_ID } from './runs'
import { workflowRoutes } from './workflowRoutes'

/** Calculating, finalizing and exporting payroll. */
export const payroll: SandboxArea = {
  seed(backend) {
    const { store } = backend
    store.table('payroll_drafts').numberFrom(FIRST_DRAFT_ID)
    seedPayTerms(backend)
    store.seedOnUse(['finalized_payrolls'], () => seedSunrisePayrolls(backend))
  },
  seedChain: (backend) => backend.store.seedOnUse(['finalized_payrolls'], () => seedChainPayrolls(backend)),
  routes(app, backend) {
    const routes = staffRoutes(app, backend, 'can_manage_payroll')
    runRoutes(routes, backend)
    exportRoutes(routes)
    workflowRoutes(routes)
    planRoutes(app, backend)
    routes.get('/automation/payroll/company-expense-report', expenseReport)
  },
}
