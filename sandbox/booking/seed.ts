import type { Backend } from '../core/backend'
import { SUNRISE_ID } from '../sign_in/data'
import { defaultRules } from './data'
import { seedBarbers } from './demo/barbers'
import { seedBookings } from './demo/bookings'
import { seedCatalog } from './demo/catalog'
import { seedClientLife } from './demo/clientLife'
import { seedShop } from './demo/shop'

export function seedBookingArea(backend: Backend) {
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
  seedBookings(backend)
  seedClientLife(backend)
  seedBarbers(backend)
}
