import type { SandboxArea } from '../core/area'
import { availabilityRoutes } from './availabilityRoutes'
import { bookingRoutes } from './bookingRoutes'
import { catalogueRoutes } from './catalogueRoutes'
import { checkoutRoutes } from './checkoutRoutes'
import { seedBookingArea } from './seed'

/** The catalogue, the calendar, and the road from a free time to a paid booking. */
export const booking: SandboxArea = {
  seed: seedBookingArea,
  routes(app, backend) {
    catalogueRoutes(app, backend)
    availabilityRoutes(app, backend)
    bookingRoutes(app, backend)
    checkoutRoutes(app, backend)
  },
}
