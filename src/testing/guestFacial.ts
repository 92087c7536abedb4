import type { Booking } from '@sandbox/business/bookings'
import type { Sandbox } from '@sandbox/createSandbox'

/** A guest's facial with Amira for 95 dollars, still to be paid; its links carry the token "secret". */
export function bookGuestFacial(sandbox: Sandbox, details: Pick<Booking, 'start' | 'end' | 'status' | 'created_at'>) {
  sandbox.store.table('bookings').insert({
    id: 9000,
    company_id: 1,
    service_id: 8,
    provider_id: 4,
    account_id: null,
    client_name: 'Vera Guest',
    client_email: 'vera@guests.test',
    busy_until: details.end,
    payment_status: 'unpaid',
    client_package_id: null,
    addon_ids: [],
    coupon_code: null,
    price: 95,
    discount: 0,
    tip: 0,
    paid: 0,
    token: 'secret',
    group: null,
    ...details,
  })
}
