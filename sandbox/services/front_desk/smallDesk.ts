import { addBooking, type Booking } from '../../business/bookings'
import { BLANK_ID, SUNRISE_ID } from '../../business/companies'
import { hire } from '../../business/staff'
import type { Backend } from '../../core/backend'
import { setAccountStage } from '../connect/accounts'

/** The moment at which the tests of the desk happen: a Monday morning in Toronto. */
export const DESK_NOW = '2026-03-02T14:00:00Z'
export const [DESK_BOOKING, NINA, OMAR, MASSAGE] = [90_001, 9001, 9002, 9001]

/**
 * For tests: turns the blank tenant into one that bills in US dollars, with Nina (who works today from 10 to 17) and
 * Omar, and with one massage at 14:30 for Pia, who has a card on file.
 */
export function smallDesk(backend: Backend, booking: Partial<Booking> = {}) {
  const { store } = backend
  const company_id = BLANK_ID
  store.table('companies').update(company_id, { currency: 'USD', country_code: 'US' })
  setAccountStage(backend, company_id, 'ready')
  const model = store.table('services').find((row) => row.company_id === SUNRISE_ID && row.booking_mode !== 'group')
  const massage = { id: MASSAGE, company_id, name: 'Massage', base_price: 80, duration: 60, cooling_time: 0 }
  if (model) store.table('services').insert({ ...model, ...massage, department_id: null })
  for (const [id, first_name] of [
    [NINA, 'Nina'],
    [OMAR, 'Omar'],
  ] as const) {
    const person = { id, company_id, first_name, last_name: 'Vale', email: `${first_name.toLowerCase()}@desk.test` }
    hire(backend, { ...person, service_ids: [MASSAGE], can_collect_payments_self: true }, backend.password)
  }
  store
    .table('availability_slots')
    .insert({ company_id, recruiter_id: NINA, date: '2026-03-02', start_time: '10:00', end_time: '17:00' })
  const pia = { company_id, account_id: null, client_email: 'pia@desk.test' }
  store.table('saved_cards').insert({ ...pia, brand: 'visa', last4: '4242', checkout_id: null, is_removed: false })
  return addBooking(backend, {
    ...pia,
    id: DESK_BOOKING,
    service_id: MASSAGE,
    provider_id: NINA,
    client_name: 'Pia Holm',
    start: '2026-03-02T19:30:00.000Z',
    end: '2026-03-02T20:30:00.000Z',
    busy_until: '2026-03-02T20:30:00.000Z',
    status: 'booked',
    payment_status: 'unpaid',
    price: 80,
    token: 'desk',
    created_at: '2026-03-01T12:00:00.000Z',
    ...booking,
  })
}

/** The ledger of the small desk's tenant, as "type cents". */
export const deskLedger = ({ store }: Backend) =>
  store
    .table('payments')
    .list(({ company_id }) => company_id === BLANK_ID)
    .map(({ type, bucket, amount_cents }) => [type, bucket, amount_cents].filter(Boolean).join(' '))
