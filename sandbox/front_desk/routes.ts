import type { ServiceAssignment } from '@/services/shared/serviceAssignment'
import { staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { byId, only } from '../core/lists'
import { bookingRoutes } from './bookingRoutes'
import { seedCards, seedDeskVisits, seedPaymentLinks } from './demo'
import { moneyRoutes } from './moneyRoutes'
import { moveRoutes } from './moveRoutes'
import { paymentLinkRoutes } from './paymentLinkRoutes'

/** Bookings and money as the staff handle them: by phone, at the counter and in the back office. */
export const frontDesk: SandboxArea = {
  afterSeeds(backend) {
    backend.store.seedOnUse(['saved_cards'], () => seedCards(backend))
    backend.store.seedOnUse(['bookings', 'payments', 'clients'], () => seedDeskVisits(backend))
    backend.store.seedOnUse(['payment_links'], () => seedPaymentLinks(backend))
  },
  routes(app, backend) {
    bookingRoutes(app, backend)
    moveRoutes(app, backend)
    moneyRoutes(app, backend)
    paymentLinkRoutes(app, backend)

    // Who gives what. Nobody has a price or a duration of their own yet.
    staffRoutes(app, backend, 'employee').get('/booking/employee-services', ({ rows }): ServiceAssignment[] => {
      const services = byId(rows('services'))
      return rows('staff').flatMap((member) =>
        member.service_ids.flatMap((id) => {
          const service = services.get(id)
          if (!service) return []
          return {
            id: member.id * 10_000 + id,
            recruiter: only(member, ['id', 'full_name', 'department_id']),
            service: only(service, ['id', 'name', 'base_price', 'duration', 'cooling_time']),
            price_override: null,
          }
        }),
      )
    })
  },
}
