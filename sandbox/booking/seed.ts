/*
 * Fills the booking area of the demo with data: checkout rules first, then catalog, shop, free
 * slots, bookings, client records and barbers.
 */
import { SUNRISE_ID } from '../business/companies'
import { weeklyHours } from '../business/demo/sunriseTeam'
import { isProvider } from '../business/staff'
import type { Backend } from '../core/backend'
import { defaultRules } from './data'
import { seedBarbers } from './demo/barbers'
import { seedBookings } from './demo/bookings'
import { seedCatalog } from './demo/catalog'
import { seedClientLife } from './demo/clientLife'
import { seedShop } from './demo/shop'
import { seedSlots } from './demo/slots'

export function seedBookingArea(backend: Backend) {
  // These values override the defaults for the demo company, for example to turn card payments on.
  backend.store.table('checkout_rules').insert({
    ...defaultRules(SUNRISE_ID),
    enable_stripe_payments: true,
    stripe_publishable_key: 'pk_test_sandbox',
    review_redirect_url: 'https://www.google.com/maps/search/?api=1&query=Sunrise+Studio+Toronto',
    cancellation_window_hours: 24,
    max_cancels_per_month: 3,
    delivery_methods: ['pickup', 'shipping', 'local_delivery'],
  })
  seedCatalog(backend)
  seedShop(backend)
  // A provider without an entry in weeklyHours gets an empty week instead of stopping the seed.
  for (const member of backend.store.table('staff').list(isProvider))
    seedSlots(backend, member, weeklyHours.get(member.id) ?? {})
  // The older stretch, -365 to -31, is added by afterSeeds of the booking area, so the two ranges
  // meet without overlapping.
  seedBookings(backend, -30, 30)
  seedClientLife(backend)
  seedBarbers(backend)
}
