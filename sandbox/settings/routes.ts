/*
 * Gathers the settings routes and their seed into one area for the sandbox, and adds the list of
 * integration activity, which needs the payroll permission.
 */
import type { IntegrationActivityEntry } from '@/settings/activity/integrationActivity'
import { staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { within } from '../core/lists'
import { dayOf } from '../core/zoneDay'
import { calendarRoutes } from './calendarRoutes'
import { embedRoutes } from './embedRoutes'
import { policyRoutes } from './policyRoutes'
import { profileRoutes } from './profileRoutes'
import { reviewApprovals } from './reviews'
import { seedSettings } from './seed'

/**
 * Each is both a query parameter and a field of an entry. One that is missing or empty in the
 * query filters nothing.
 */
const FILTERS = ['provider', 'object_type', 'status'] as const

/** The settings hub, the company profile and the staff's calendar connections. */
export const settings: SandboxArea = {
  seed: seedSettings,
  routes(app, backend) {
    policyRoutes(app, backend)
    profileRoutes(app, backend)
    embedRoutes(app, backend)
    calendarRoutes(app, backend)
    reviewApprovals(app, backend)

    staffRoutes(app, backend, 'can_manage_payroll').get('/integrations/activity', ({ rows, query, company }) => {
      // Dates are compared on the company's clock: an entry of 02:00 UTC falls on the previous day
      // for a tenant five hours behind. Entries of the same moment are ordered by falling id.
      const results: IntegrationActivityEntry[] = rows(
        'integration_activity',
        (entry) =>
          FILTERS.every((name) => !query[name] || entry[name] === query[name]) &&
          within(dayOf(Date.parse(entry.created_at), company.timezone).date, query.start_date, query.end_date),
      ).sort((a, b) => Date.parse(b.created_at) - Date.parse(a.created_at) || b.id - a.id)
      // A limit that is missing, 0 or not a number gives 50.
      return { results: results.slice(0, Number(query.limit) || 50) }
    })
  },
}
