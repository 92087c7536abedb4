/*
 * Assembles shift planning into one sandbox area: it supplies demo templates for a single company
 * and registers the shift, template, time-off and planner routes on the same app and backend.
 * Seeding is passed to the store as a callback tied to the template table.
 */
import { SUNRISE_ID } from '../business/companies'
import type { SandboxArea } from '../core/area'
import type { Backend } from '../core/backend'
import type { StoredShiftTemplate } from './data'
import { plannerRoutes } from './plannerRoutes'
import { shiftRoutes } from './shiftRoutes'
import { blankTemplate, templateRoutes } from './templateRoutes'
import { timeOffRoutes } from './timeOffRoutes'

const WORKDAYS = [1, 2, 3, 4, 5]

/**
 * Entries state only what differs from the blank template; a field left out, such as the role of
 * "Closing", takes the blank value.
 */
const demoTemplates: Partial<StoredShiftTemplate>[] = [
  {
    name: 'Opening',
    start_time: '08:00',
    end_time: '16:00',
    days: WORKDAYS,
    role: 'greeter',
    template_type: 'default',
    break_start: '12:00',
    break_end: '12:30',
    break_minutes: 30,
    break_policy: { mode: 'fixed', start_time: '12:00', end_time: '12:30', length_minutes: 30, paid: false },
  },
  {
    name: 'Closing',
    start_time: '13:00',
    end_time: '21:00',
    days: WORKDAYS,
    template_type: 'team',
    break_minutes: 30,
    break_policy: { mode: 'stagger', window_start: '16:00', window_end: '18:00', length_minutes: 30, shuffle: true },
  },
  { name: 'Weekend morning', start_time: '09:00', end_time: '13:00', days: [6, 0] },
  { name: 'Night cleaning', start_time: '22:00', end_time: '04:00', days: [0], break_minutes: 15, break_paid: true },
]

function seedTemplates({ store }: Backend) {
  // Later spreads win: the demo values replace the blank ones, and the company id comes last so
  // that neither can override it.
  for (const template of demoTemplates)
    store.table('shift_templates').insert({ ...blankTemplate, ...template, company_id: SUNRISE_ID })
}

/** Planning shifts by hand and from templates, and turning them into time off. */
export const scheduling: SandboxArea = {
  seed: (backend) => backend.store.seedOnUse(['shift_templates'], () => seedTemplates(backend)),
  routes(app, backend) {
    shiftRoutes(app, backend)
    templateRoutes(app, backend)
    timeOffRoutes(app, backend)
    plannerRoutes(app, backend)
  },
}
