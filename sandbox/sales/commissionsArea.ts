import type { SandboxArea } from '../core/area'
import { commissionAdminRoutes } from './commissionAdminRoutes'
import { invitationPage } from './invitationPage'
import { repAdminRoutes } from './repAdminRoutes'
import { seedCommissions, seedReps } from './seedCommissions'

/** The reps, their deals, and the money that follows from them, as the console keeps it. */
export const salesCommissions: SandboxArea = {
  seed(backend) {
    backend.store.seedOnUse(['sales_deals', 'commission_rules', 'commission_ledger', 'payout_batches'], () =>
      seedCommissions(backend),
    )
  },
  // Last, so that the reps' accounts take no id that a tenant's demo data counts on.
  afterSeeds: seedReps,
  routes(app, backend) {
    repAdminRoutes(app, backend)
    commissionAdminRoutes(app, backend)
    invitationPage(app, backend)
  },
}
