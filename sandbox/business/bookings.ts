import type { Backend } from '../core/backend'
import { round, sum, toCents } from '../core/lists'
import type { OfTenant } from '../core/store'
import type { Company } from './companies'
import type { StaffRequest } from './staffRoutes'

export interface PricedAddon {
  id: number
  name: string
  price: number
}

export interface Client extends OfTenant {
  account_id: number | null
  full_name: string
  /** In lower case; one client an address and tenant. */
  email: string
  phone: string
  created_at: string
}

export interface Booking extends OfTenant {
  service_id: number
  /** The staff member who gives the service. */
  provider_id: number
  /** Set by `addBooking`. */
  client_id?: number
  /** The client's account, when there is one. */
  account_id: number | null
  client_name: string
  client_email: string
  /** ISO instants; the provider is busy until `busy_until`, which includes the cooling time. */
  start: string
  end: string
  busy_until: string
  status: 'booked' | 'completed' | 'cancelled' | 'no_show'
  payment_status:
    | 'paid'
    | 'deposit_paid'
    | 'unpaid'
    | 'covered_by_package'
    | 'card_on_file'
    | 'partially_refunded'
    | 'refunded'
  client_package_id: number | null
  addon_ids: number[]
  /** As they were sold. Set by `addBooking`. */
  addons?: PricedAddon[]
  coupon_code: string | null
  /** Major units: service with add-ons, what was taken off, the tip, and what has been paid and not refunded. */
  price: number
  /** Of this, what the service itself cost when it was booked. Set by `addBooking`. */
  service_price?: number
  discount: number
  tip: number
  paid: number
  /** What refunds have forgiven of the price: nobody is asked for it again. */
  returned?: number
  /** What was added to the price when it was paid online. */
  tax?: number
  /** The tenant's when it was booked. Set by `addBooking`. */
  currency?: string
  /** Opens the booking without a session, from its e-mails. */
  token: string
  /** The same for all appointments that were booked together. */
  group: string | null
  created_at: string
}

/** One movement of money. Every figure about revenue, tips and refunds is summed from these. */
export interface Payment extends OfTenant {
  /** Null for money that no booking asked for, such as an invoice of its own. */
  booking_id: number | null
  /** Set without a booking, whose client would hold. */
  client_id?: number
  currency?: string
  type: 'service' | 'deposit' | 'product' | 'no_show' | 'tip' | 'refund'
  /** Of a refund: which part it returns. */
  bucket?: 'service' | 'tip'
  /** Of a refund: how much of the price the client need not pay again. */
  forgiven_cents?: number
  /** Never negative: the type says which way it went. */
  amount_cents: number
  provider: 'stripe' | 'manual'
  /** Shared by the movements of one charge and its refunds. */
  provider_ref: string
  method: string
  note?: string
  created_at: string
}

declare module '../core/store' {
  interface Tables {
    clients: Client
    bookings: Booking
    payments: Payment
  }
}

/** What a booking costs altogether. */
export const totalOf = ({ price, discount, tip, tax = 0 }: Pick<Booking, 'price' | 'discount' | 'tip' | 'tax'>) =>
  round(price - discount + tip + tax)

/** The tenant may sell in another currency by now. */
export const currencyOf = ({ currency }: Booking, company: Company | undefined) => currency ?? company?.currency

export const CARD = { provider: 'stripe', method: 'Visa •••• 4242' } as const

/** The add-ons at their present prices. */
export const pricedAddons = ({ store }: Backend, ids: number[]): PricedAddon[] =>
  ids.flatMap((id) => {
    const addon = store.table('service_addons').get(id)
    return addon ? { id, name: addon.name, price: addon.base_price } : []
  })

const clientIds = new WeakMap<object, Map<string, number>>()

/** The tenant's client of an address, added when there is none yet. */
export function clientFor(
  { store, now }: Backend,
  fields: Pick<Client, 'company_id' | 'full_name' | 'email'> & Partial<Client>,
): Client {
  const clients = store.table('clients')
  const ids = clientIds.get(store) ?? new Map<string, number>()
  clientIds.set(store, ids)
  const email = fields.email.trim().toLowerCase()
  const key = `${fields.company_id} ${email || fields.full_name}`
  const client =
    clients.get(ids.get(key)) ??
    clients.insert({
      account_id: null,
      phone: '',
      ...fields,
      email,
      created_at: fields.created_at ?? now().toISO() ?? '',
    })
  ids.set(key, client.id)
  return client
}

/** A visit booked alone, at its plain price, of which nothing is paid yet. */
const plainVisit = () => ({
  client_package_id: null,
  addon_ids: [],
  coupon_code: null,
  discount: 0,
  tip: 0,
  paid: 0,
  group: null,
})

type Plain = keyof ReturnType<typeof plainVisit>
type NewBooking = Omit<Booking, 'id' | Plain> & Partial<Pick<Booking, 'id' | Plain>>

/** Stores a booking with its client, and enters what it says has been paid, or paid and refunded, into the ledger. */
export function addBooking(backend: Backend, given: NewBooking): Booking {
  const fields = { ...plainVisit(), ...given }
  const { company_id, account_id, client_name, client_email, created_at, payment_status, paid } = fields
  const client = clientFor(backend, { company_id, account_id, full_name: client_name, email: client_email, created_at })
  const { addons = pricedAddons(backend, fields.addon_ids) } = fields
  const extras = sum(addons, ({ price }) => price)
  const currency = backend.store.table('companies').get(company_id)?.currency
  const returned = payment_status === 'refunded' ? fields.price - fields.discount : 0
  const booking = backend.store.table('bookings').insert({
    service_price: round(fields.price - extras),
    currency,
    returned,
    ...fields,
    addons,
    client_id: client.id,
  })
  const movement = { ...CARD, company_id, booking_id: booking.id, currency, provider_ref: `pi_sandbox_${booking.id}` }
  const enter = (type: Payment['type'], amount: number, more?: Partial<Payment>) => {
    // Visits that are over were paid at the desk; the others when they were booked.
    const paidAt = fields.status === 'completed' ? fields.end : created_at
    if (amount > 0)
      backend.store
        .table('payments')
        .insert({ ...movement, type, amount_cents: toCents(amount), created_at: paidAt, ...more })
  }
  const isDeposit = payment_status === 'deposit_paid'
  const tip = Math.min(fields.tip, paid)
  enter(isDeposit ? 'deposit' : 'service', paid - tip + returned)
  enter('tip', tip)
  enter('refund', returned, { bucket: 'service' })
  return booking
}

export const paymentsOf = ({ store }: Backend, { id }: Booking) =>
  store.table('payments').list(({ booking_id }) => booking_id === id)

/** What is left of the service's and of the tips' money after refunds, in cents. */
export function heldCents(payments: readonly Payment[]) {
  const signed = ({ type, amount_cents }: Payment) => (type === 'refund' ? -amount_cents : amount_cents)
  const tip = sum(
    payments.filter(({ type, bucket }) => type === 'tip' || bucket === 'tip'),
    signed,
  )
  return { service: sum(payments, signed) - tip, tip }
}

/** The movements in the tenant's own currency, which alone can be summed. */
export const ledgerOf = ({ rows, company }: Pick<StaffRequest, 'rows' | 'company'>) =>
  rows('payments', ({ currency = company.currency }) => currency === company.currency)

/** Enters a movement into the ledger, and keeps the booking's `paid`, `tip` and `payment_status` in step with it. */
export function recordPayment(
  backend: Backend,
  { id }: Booking,
  fields: Pick<Payment, 'type' | 'amount_cents'> & Partial<Payment>,
) {
  const { store, now } = backend
  const booking = store.table('bookings').get(id) as Booking
  if (fields.amount_cents <= 0) return undefined
  const { company_id, currency } = booking
  const created_at = now().toISO() ?? ''
  const provider_ref = `pi_sandbox_${id}_${paymentsOf(backend, booking).length + 1}`
  const { returned = 0 } = booking
  // Until the price is paid in full, and above it, money is only given back: a deposit, say, or after a cheaper service.
  const paidAbove = toCents(booking.paid) + toCents(returned) - toCents(totalOf(booking))
  const isForgiving = fields.type === 'refund' && fields.bucket !== 'tip' && paidAbove >= 0
  const forgiven_cents = isForgiving ? Math.max(0, fields.amount_cents - paidAbove) : 0
  const own = { company_id, currency, booking_id: id, provider_ref, created_at, forgiven_cents }
  const payment = store.table('payments').insert({ ...CARD, ...own, ...fields })
  const payments = paymentsOf(backend, booking)
  const held = heldCents(payments)
  const isToCome = booking.status === 'booked' && Date.parse(booking.start) > now().toMillis()
  // All was given back before the visit: it was taken for the wrong one, say, and is owed again.
  const isUndone = isToCome && payment.type === 'refund' && !held.service
  if (isUndone) for (const one of payments) store.table('payments').update(one.id, { forgiven_cents: 0 })
  const paidCents = toCents(booking.paid) + (payment.type === 'refund' ? -1 : 1) * payment.amount_cents
  const statuses: Partial<Record<Payment['type'], Booking['payment_status']>> = {
    service: 'paid',
    deposit: 'deposit_paid',
    refund: paidCents > 0 ? 'partially_refunded' : 'refunded',
  }
  store.table('bookings').update(id, {
    paid: paidCents / 100,
    payment_status: statuses[payment.type] ?? booking.payment_status,
    returned: isUndone ? 0 : round(returned + forgiven_cents / 100),
    ...((payment.type === 'tip' || payment.bucket === 'tip') && { tip: held.tip / 100 }),
  })
  return payment
}

/** A movement as the screens' `PaymentTransaction`. */
export const transactionView = (
  { company_id: _, amount_cents, forgiven_cents, ...payment }: Payment,
  currency: string | undefined,
) => ({
  ...payment,
  amount: amount_cents / 100,
  forgiven: forgiven_cents === undefined ? undefined : forgiven_cents / 100,
  currency,
  status: payment.type === 'refund' ? 'refunded' : 'paid',
  timestamp: payment.created_at,
})
