import type { SandboxArea } from '../../core/area'
import { bookingRoutes } from './bookingRoutes'
import { seedCards, seedDeskVisits, seedPaymentLinks } from './demo'
import { moneyRoutes } from './moneyRoutes'
import { moveRoutes } from './moveRoutes'
import { paymentLinkRoutes } from './paymentLinkRoutes'

/** Bookings and money as the staff handle them: by phone, at the counter and in the back office. */
export const frontDesk: SandboxArea = {
  afterSeeds(backend) {
    backend.store.seedOnUse(['saved_cards'], () => seedCards(backend))
    backend.store.seedOnUse(['bookings', 'payments', 'clients', 'payment_links'], () => {
      seedDeskVisits(backend)
      seedPaymentLinks(backend)
    })
  },
  routes(app, backend) {
    bookingRoutes(app, backend)
    moveRoutes(app, backend)
    moneyRoutes(app, backend)
    paymentLinkRoutes(app, backend)
  },
}
