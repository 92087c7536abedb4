/*
 * Bundles the portal's demo data and its four groups of routes into one area, each group being
 * registered on the same app and working on the same backend.
 */
import type { SandboxArea } from '../../core/area'
import { accountRoutes } from './accountRoutes'
import { clientBookingRoutes } from './clientBookingRoutes'
import { orderRoutes } from './orderRoutes'
import { reviewRoutes } from './reviewRoutes'
import { seedClientPortal } from './seed'

/** What a signed-in client sees after booking. */
export const clientPortal: SandboxArea = {
  seed: seedClientPortal,
  routes(app, backend) {
    clientBookingRoutes(app, backend)
    orderRoutes(app, backend)
    accountRoutes(app, backend)
    reviewRoutes(app, backend)
  },
}
