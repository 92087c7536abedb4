// The saved accrual runs, which the settings post and the reports read.
import type { Hono } from 'hono'
import type { LeaveAccrualRun } from '@/leave/shared/leaveAccrualsApi'
import { staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { pageOf } from '../core/lists'
import type { OfTenant } from '../core/store'

export interface StoredAccrualRun extends OfTenant, LeaveAccrualRun {}

declare module '../core/store' {
  interface Tables {
    leave_accrual_runs: StoredAccrualRun
  }
}

/** Payroll reads the list too: it is a filter of the reports. */
export function accrualRunListRoute(app: Hono, backend: Backend) {
  const readers = staffRoutes(app, backend, 'can_manage_onboarding', 'can_manage_payroll')
  readers.get('/manager/leave-balance-accruals/runs', ({ rows, query }) => ({
    runs: pageOf(rows('leave_accrual_runs').reverse(), query).items.map(({ rows: _, ...run }) => run),
  }))
}
