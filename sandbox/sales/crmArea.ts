/*
 * Joins the sales part of the sandbox into one area, with its seed data and its routes. Seeding is
 * registered per group of tables, and the routes are added from one list.
 */
import type { SandboxArea } from '../core/area'
import { aiSdrRoutes } from './crm/aiSdrRoutes'
import { leadActionRoutes } from './crm/leadActionRoutes'
import { leadImportRoutes } from './crm/leadImportRoutes'
import { leadListRoutes } from './crm/leadListRoutes'
import { seedLeads } from './crm/seedLeads'
import { repEarningsRoutes } from './portal/repEarningsRoutes'
import { repPhoneRoutes } from './portal/repPhoneRoutes'
import { repQueueRoutes } from './portal/repQueueRoutes'
import { repSignInRoutes } from './portal/repSignInRoutes'
import { seedInboundCalls, seedRouting } from './telephony/seedInbound'
import { switchboardLines } from './telephony/switchboard'
import { switchboardPage } from './telephony/switchboardPage'
import { telephonyAdminRoutes } from './telephony/telephonyAdminRoutes'

const LEAD_TABLES = [
  'sales_leads',
  'lead_assignments',
  'lead_activity',
  'lead_import_batches',
  'ai_sdr_calls',
  'voice_calls',
] as const

/**
 * Every entry takes the app and the backend. Hono tries handlers in the order they were added, so
 * the order matters as soon as two paths overlap.
 */
const ROUTES = [
  leadListRoutes,
  leadActionRoutes,
  leadImportRoutes,
  aiSdrRoutes,
  telephonyAdminRoutes,
  switchboardLines,
  switchboardPage,
  repSignInRoutes,
  repEarningsRoutes,
  repQueueRoutes,
  repPhoneRoutes,
]

/** Leads and calls: the console's CRM, the reps' portal, and the telephone network between them. */
export const salesCrm: SandboxArea = {
  seed(backend) {
    backend.store.seedOnUse(['inbound_departments', 'inbound_mappings'], () => seedRouting(backend))
    // One callback serves all six tables, because leads, their activity and their calls are seeded
    // together; the leads come before the inbound calls.
    backend.store.seedOnUse(LEAD_TABLES, () => {
      seedLeads(backend)
      seedInboundCalls(backend)
    })
  },
  routes(app, backend) {
    for (const add of ROUTES) add(app, backend)
  },
}
