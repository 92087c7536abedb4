import type { Hono } from 'hono'
import type { SandboxArea } from '../core/area'
import type { Backend } from '../core/backend'
import { mentions, within } from '../core/lists'
import { dayOf } from '../core/zoneDay'
import { SALES_ZONE } from '../sales/crm/data'
import { ADMIN_BASE, adminRoutes } from './adminRoutes'
import { deskRoutes } from './deskRoutes'
import { seedPlatformStaff, seedTenantHistory, seedTickets } from './seed'
import { bulkOnDemand } from './seedBulk'
import { standIns } from './standIns'
import { adminAuthRoutes, teamRoutes } from './teamRoutes'
import { tenantRoutes } from './tenantRoutes'
import { tenantTicketRoutes } from './tenantTicketRoutes'
import { traceUsers } from './userTraces'

function auditRoutes(app: Hono, backend: Backend) {
  // The date filter compares calendar days in the sales zone, so an entry made late in the evening
  // there counts for that day even if it is already the next one in UTC.
  adminRoutes(app, backend).get('/audit-logs', ({ query }) => {
    const logs = backend.store.table('audit_log').list((entry) => {
      const { action, target_type, target_id, company_name, admin_email, support_agent_email, manager_email } = entry
      return (
        within(dayOf(Date.parse(entry.created_at), SALES_ZONE).date, query.created_from, query.created_to) &&
        mentions(
          query.q,
          action,
          `${target_type} #${target_id}`,
          company_name,
          admin_email,
          support_agent_email,
          manager_email,
        )
      )
    })
    // The sort is stable, so reversing first puts the later of two entries with equal times on
    // top. Sorting is still needed, because seeded entries can be inserted with dates long past.
    return { logs: logs.reverse().sort((a, b) => Date.parse(b.created_at) - Date.parse(a.created_at)) }
  })
}

/** What the console must see of other areas' requests before they are answered, so it stands first among the areas. */
export const platformGate: SandboxArea = {
  routes(app, backend) {
    app.use(`${ADMIN_BASE}/*`, bulkOnDemand(backend))
    standIns(app, backend)
    traceUsers(app, backend)
  },
}

/** The admin console and the support desk. */
export const platformAdmin: SandboxArea = {
  // Last, so that the staff's accounts take no id that a tenant's demo data counts on.
  afterSeeds(backend) {
    const { store } = backend
    seedPlatformStaff(backend)
    // These tables share one seeding function because a ticket brings its messages, session and
    // audit entries with it. It looks up the agent's account, so the staff must be seeded before
    // it runs.
    store.seedOnUse(['support_tickets', 'ticket_messages', 'support_sessions', 'audit_log'], () => seedTickets(backend))
    store.seedOnUse(['user_traces', 'tenant_notes'], () => seedTenantHistory(backend))
  },
  routes(app, backend) {
    for (const add of [adminAuthRoutes, teamRoutes, tenantRoutes, deskRoutes, tenantTicketRoutes, auditRoutes])
      add(app, backend)
  },
}
