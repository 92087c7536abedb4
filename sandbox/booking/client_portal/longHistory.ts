/*
 * Gives one particular account 2000 past bookings, one a day, going back from 31 days ago.
 * Services, hours, providers and cancellations follow from the visit's number, so no chance is
 * involved.
 */
import { addBooking } from '../../business/bookings'
import { type Account, SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'
import { dayOf, daysLater, iso, minutes, zoneDay } from '../../core/zoneDay'

export const REGULAR = 'regular@demo.test'
const VISITS = 2000

/** The most faithful client's bookings. They are made when first asked for, so that no other start has to wait for them. */
export function giveLongHistory(account: Account, backend: Backend) {
  const { store, now } = backend
  const bookings = store.table('bookings')
  // Any booking of this account ends the call, so asking again adds nothing. Other accounts leave
  // before the table is searched.
  if (account.email !== REGULAR || bookings.find(({ account_id }) => account_id === account.id)) return
  const services = store.table('services').list(({ company_id }) => company_id === SUNRISE_ID)
  const today = dayOf(now().toMillis(), 'America/Toronto')
  for (let visit = 0; visit < VISITS; visit++) {
    // With no services the remainder is NaN and the entry undefined, which ends the loop at once.
    const service = services[visit % services.length]
    if (!service) return
    // Hours run from 8:30 to 16:30 and start over: visit 9 is at 8:30 again, 40 days ago.
    const start = zoneDay(daysLater(today.date, -31 - visit), today.zone).at(`${8 + (visit % 9)}:30`)
    const end = iso(start + minutes(service.duration))
    // Cancels visits 5, 22, 39 and so on.
    const isCancelled = visit % 17 === 5
    addBooking(backend, {
      company_id: SUNRISE_ID,
      account_id: account.id,
      client_name: `${account.first_name} ${account.last_name}`,
      client_email: account.email,
      service_id: service.id,
      provider_id: 1 + (visit % 7),
      start: iso(start),
      end,
      busy_until: end,
      status: isCancelled ? 'cancelled' : 'completed',
      payment_status: isCancelled ? 'unpaid' : 'paid',
      price: service.base_price,
      paid: isCancelled ? 0 : service.base_price,
      token: `demo-regular-${visit}`,
      created_at: iso(start - minutes(24 * 60 * 5)),
    })
  }
}
