import type { SandboxArea } from '../core/area'
import { availabilityRoutes } from './availabilityRoutes'
import { bookingRoutes } from './bookingRoutes'
import { catalogRoutes } from './catalogRoutes'
import { checkoutRoutes } from './checkoutRoutes'
import { seedBookings } from './demo/bookings'
import { seedBookingArea } from './seed'

/** The catalog, the calendar, and the road from a free time to a paid booking. */
export const booking: SandboxArea = {
  seed: seedBookingArea,
  afterSeeds: (backend) =>
    backend.store.seedOnUse(['bookings', 'payments', 'clients'], () => seedBookings(backend, -365, -31)),
  routes(app, backend) {
    catalogRoutes(app, backend)
    availabilityRoutes(app, backend)
    bookingRoutes(app, backend)
    checkoutRoutes(app, backend)
  },
}
