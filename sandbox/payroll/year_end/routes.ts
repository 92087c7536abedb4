/*
 * Registers the year-end routes: records of employment, T4 slips, W-2 forms and the audit history
 * ask for 'can_manage_payroll', while some T4 routes use a second set made without that
 * permission.
 */
import type { Hono } from 'hono'
import { staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { roeRoutes } from './roeRoutes'
import { t4Routes } from './t4Routes'
import { w2Routes } from './w2Routes'

export function yearEndRoutes(app: Hono, backend: Backend) {
  const payroll = staffRoutes(app, backend, 'can_manage_payroll')
  roeRoutes(payroll)
  t4Routes(payroll, staffRoutes(app, backend))
  w2Routes(payroll)
  payroll.get('/audit/history', ({ rows, query: { action } }) =>
    rows('year_end_audit', ({ record }) => !action || record === action).reverse(),
  )
}
