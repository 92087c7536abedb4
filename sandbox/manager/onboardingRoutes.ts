/*
 * Keeps a tenant's rollout checklist in onboarding_tasks and serves it to the workspace. ROLLOUT
 * is the fixed template; generatePlan turns it into rows for one company, and the routes read
 * those rows, rebuild them or mark one as done. Progress lives only in each row's status, so
 * rebuilding the plan starts it afresh.
 */
import type { OnboardingTask } from '@/manager/onboarding/onboardingPlan'
import { type StaffRoutes, type TenantTable, tenantTables } from '../business/staffRoutes'
import type { Backend } from '../core/backend'

declare module '../core/store' {
  interface Tables {
    onboarding_tasks: OfTenant & Omit<OnboardingTask, 'id'>
  }
}

/**
 * The day is an offset that is stored as due_day_offset, not a date. A step without doneWith
 * starts open and is closed through the complete route.
 */
type Step = [category: string, day: number, title: string, description: string, doneWith?: TenantTable]

/** A step is done from the start when the tenant already has records of its kind. */
const ROLLOUT: Step[] = [
  ['team', 0, 'Create your departments', 'Most lists and reports can be narrowed to one.', 'departments'],
  ['bookings', 1, 'List your services', 'Give each a length and a price, and assign it to its providers.', 'services'],
  ['bookings', 3, 'Publish availability', 'Clients can only book the hours that you open.', 'availability_slots'],
  ['scheduling', 5, 'Plan next week’s shifts', 'Start from a template and adjust the exceptions.', 'shifts'],
  [
    'team',
    6,
    'Grant supervisor and payroll access',
    'Let others approve hours and run payroll without full admin rights.',
  ],
  ['scheduling', 8, 'Have everybody clock in once', 'A trial day shows who still needs their sign-in.'],
  ['website', 10, 'Review your website', 'Check the pictures, the prices and the opening hours before you share it.'],
  ['website', 12, 'Connect your own domain', 'The certificate can take a few hours.'],
  ['payroll', 15, 'Check hourly rates and deductions', 'They are taken from each employee’s profile.'],
  ['payroll', 18, 'Preview your first payroll', 'Compare it with your last one before you finalize it.'],
]

/** Replaces a tenant's rollout plan. */
export function generatePlan(backend: Backend, companyId: number) {
  const { rows, add, remove } = tenantTables(backend, companyId)
  // Looks in the shared store, which holds the rows of several tenants, so the company has to be
  // compared here.
  const hasAny = (table: TenantTable) => backend.store.table(table).find((row) => row.company_id === companyId)
  // The old rows go first, or a second run would leave the tenant with two plans. Steps that were
  // completed by hand come back as open unless their doneWith table has rows.
  for (const { id } of rows('onboarding_tasks')) remove('onboarding_tasks', id)
  return ROLLOUT.map(([category, due_day_offset, title, description, doneWith]) =>
    add('onboarding_tasks', {
      category,
      due_day_offset,
      title,
      description,
      status: doneWith && hasAny(doneWith) ? 'done' : 'open',
    }),
  )
}

export function onboardingRoutes(manager: StaffRoutes, backend: Backend) {
  manager.get('/api/onboarding/plan', ({ rows }) => {
    const tasks = rows('onboarding_tasks')
    // A tenant without tasks gets a null plan, not an empty list, so the two can be told apart.
    return { plan: tasks.length ? { tasks } : null }
  })
  manager.post('/api/onboarding/plan/generate', ({ company }) => ({
    plan: { tasks: generatePlan(backend, company.id) },
  }))
  manager.post('/api/onboarding/tasks/:id/complete', ({ change, params }) =>
    change('onboarding_tasks', params.id, { status: 'done' }),
  )
}
