/*
 * Adds a second client account, then hands the demo client to the seeds for visits, orders and
 * account life.
 */
import { SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'
import { seedAccountLife } from './demo/accountLife'
import { seedOrders } from './demo/orders'
import { seedReviews } from './demo/reviews'
import { seedVisits } from './demo/visits'
import { REGULAR } from './longHistory'

/** Fills the demo client's account with what years at the studio leave behind. */
export function seedClientPortal(backend: Backend) {
  const { store, password } = backend
  // Gets no bookings here; giveLongHistory recognises the account by this address and makes them
  // later.
  store.table('accounts').insert({
    email: REGULAR,
    password,
    first_name: 'Rosa',
    last_name: 'Lindgren',
    phone: '+1 416 555 0177',
    role: 'client',
    company_id: SUNRISE_ID,
    timezone: 'America/Toronto',
  })
  const client = store.table('accounts').find(({ email }) => email === 'client@demo.test')
  if (!client) return
  // Reads the guests' bookings, which must therefore exist before this seed runs.
  seedReviews(backend)
  seedVisits(backend, client)
  seedOrders(backend, client)
  seedAccountLife(backend, client)
}
