/*
 * Joins the payroll area to the sandbox: two methods supply demo data and one registers the
 * endpoints. The seed functions are passed as callbacks beside the names of the tables they belong
 * to, while pay terms are seeded directly. Most route groups share one staffRoutes object made for
 * managing payroll; the others take the app and backend and set up their own access.
 */
import { staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { attendanceCalendar } from './attendance'
import { auditRoutes } from './auditRoutes'
import { billingRoutes } from './billing/routes'
import { seedChainPayrolls, seedPayTerms, seedSunrisePayrolls } from './demo/seed'
import { seedChainSlips, seedSunriseForms, seedSunriseInvoices } from './demo/seedPapers'
import { expenseReport } from './expenseReport'
import { exportRoutes } from './exportRoutes'
import { planRoutes } from './planRoutes'
import { portalRoutes } from './portalRoutes'
import { previewRoutes } from './previewRoutes'
import { runRoutes } from './runRoutes'
import { FIRST_DRAFT_ID } from './runs'
import { workflowRoutes } from './workflowRoutes'
import { yearEndRoutes } from './year_end/routes'

/** Calculating, finalizing and exporting payroll, and the papers that follow from it. */
export const payroll: SandboxArea = {
  seed(backend) {
    const { store } = backend
    // Drafts and finalized payrolls appear in one history list by id, so the draft numbers have to
    // start well above the others before any draft is added.
    store.table('payroll_drafts').numberFrom(FIRST_DRAFT_ID)
    seedPayTerms(backend)
    store.seedOnUse(['finalized_payrolls'], () => seedSunrisePayrolls(backend))
    store.seedOnUse(['tax_forms', 'records_of_employment', 'year_end_audit'], () => seedSunriseForms(backend))
    store.seedOnUse(['billing_recipients', 'billing_invoices'], () => seedSunriseInvoices(backend))
  },
  seedChain(backend) {
    backend.store.seedOnUse(['finalized_payrolls'], () => seedChainPayrolls(backend))
    backend.store.seedOnUse(['tax_forms'], () => seedChainSlips(backend))
  },
  routes(app, backend) {
    const routes = staffRoutes(app, backend, 'can_manage_payroll')
    runRoutes(routes, backend)
    exportRoutes(routes)
    workflowRoutes(routes)
    previewRoutes(routes)
    auditRoutes(routes)
    billingRoutes(routes)
    portalRoutes(app, backend)
    yearEndRoutes(app, backend)
    // The calendar gets a staffRoutes object of its own because it names a second permission, for
    // shifts, which must not extend to the shared routes.
    staffRoutes(app, backend, 'can_manage_payroll', 'can_manage_shifts').get(
      '/payroll/attendance-calendar',
      attendanceCalendar,
    )
    planRoutes(app, backend)
    routes.get('/automation/payroll/company-expense-report', expenseReport)
  },
}
