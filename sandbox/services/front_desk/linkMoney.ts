import { CARD, heldCents, type Payment } from '../../business/bookings'
import type { Backend } from '../../core/backend'
import type { PaymentLink } from './data'

/** Marks a link's movements in the ledger. */
export const referenceOf = ({ id }: PaymentLink) => `pi_link_${id}`

/** What is left of a link's money after refunds, wherever they were made. */
export const heldOf = ({ store }: Backend, link: PaymentLink) =>
  heldCents(store.table('payments').list(({ provider_ref }) => provider_ref === referenceOf(link))).service

/** Enters the money of a link without a booking into the ledger. */
export function enterLinkMoney(
  { store, now }: Backend,
  link: PaymentLink,
  movement: Pick<Payment, 'type' | 'amount_cents'> & Partial<Payment>,
) {
  const { company_id, client_id, currency } = link
  const own = { company_id, client_id, currency, booking_id: null, provider_ref: referenceOf(link) }
  store.table('payments').insert({ ...CARD, ...own, created_at: now().toISO() ?? '', ...movement })
}
