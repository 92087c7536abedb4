import type { SandboxArea } from '../core/area'
import { availabilityRoutes } from './availabilityRoutes'
import { bookingRoutes } from './bookingRoutes'
import { catalogRoutes } from './catalogRoutes'
import { checkoutRoutes } from './checkoutRoutes'
import { seedBookingArea } from './seed'

/** The catalog, the calendar, and the road from a free time to a paid booking. */
export const booking: SandboxArea = {
  seed: seedBookingArea,
  routes(app, backend) {
    catalogRoutes(app, backend)
    availabilityRoutes(app, backend)
    bookingRoutes(app, backend)
    checkoutRoutes(app, backend)
  },
}
