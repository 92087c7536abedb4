/*
 * Reads and stores the company's retirement plan for U.S. payroll. Reading is open to more staff
 * than writing, hence the two sets of routes on one path. A post replaces the fields of the stored
 * plan, or adds the first one.
 */
import type { Hono } from 'hono'
import type { RetirementPlan } from '@/payroll/shared/retirementPlan'
import { staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import type { Tenant } from './data'

const PATH = '/automation/retirement/plan'

const planOf = ({ rows }: Tenant, country: unknown) => rows('retirement_plans', (plan) => plan.country === country)[0]

/**
 * An empty field becomes null, which keeps "not set" apart from 0. Text that is no number turns
 * into NaN, fails both comparisons and is refused too. With most at 100, 100 passes and 100.5 does
 * not.
 */
function readAmount(value: unknown, most = Number.POSITIVE_INFINITY): number | null {
  if (value === null || value === undefined || value === '') return null
  const amount = Number(value)
  return amount >= 0 && amount <= most ? amount : refuse(400, 'Amounts cannot be negative, nor percentages above 100.')
}

/** The company's 401(k) plan. Whoever edits an employee's election may read it. */
export function planRoutes(app: Hono, backend: Backend) {
  staffRoutes(app, backend, 'can_manage_payroll', 'can_manage_onboarding').get(
    PATH,
    (request) => planOf(request, request.query.country) ?? {},
  )

  staffRoutes(app, backend, 'can_manage_payroll').post<RetirementPlan & { country: string }>(PATH, (request) => {
    const { body } = request
    if (body.country !== 'us') refuse(400, 'Only U.S. payroll has a company plan.')
    // The amounts are read before anything is written, so one bad amount leaves the stored plan as
    // it was.
    const fields = {
      country: 'us' as const,
      plan_type: body.plan_type || '401k_traditional',
      employee_contrib_method: body.employee_contrib_method ?? 'percent',
      employee_contrib_percent_default: readAmount(body.employee_contrib_percent_default, 100),
      employee_contrib_flat_default: readAmount(body.employee_contrib_flat_default),
      annual_employee_limit: readAmount(body.annual_employee_limit),
      enable_ytd_caps: Boolean(body.enable_ytd_caps),
      employer_match_percent: readAmount(body.employer_match_percent, 100),
    }
    const stored = planOf(request, 'us')
    return stored ? request.change('retirement_plans', stored.id, fields) : request.add('retirement_plans', fields)
  })
}
