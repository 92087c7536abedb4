/*
 * Prices wanted appointments and goods, checks whether they can be sold, and stores appointments
 * as bookings. All functions share one backend through the closure, and most amounts pass through
 * priceOf, which prefers prices already agreed over current ones. Prices are kept in currency
 * units, while the amounts due and the taxes are rounded to whole cents. Booking itself checks
 * nothing, so callers need checkAppointments first; it then spends package credits, counts coupon
 * uses and sends the mails.
 */
import { randomUUID } from 'node:crypto'
import { toCents } from '@/core/money/cents'
import type { Booking } from '../business/bookings'
import { addBooking, pricedAddons, totalOf } from '../business/bookings'
import { calendar } from '../business/calendar'
import { serviceGiven } from '../business/serviceTerms'
import { isActive } from '../business/staff'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import type { Store } from '../core/store'
import { iso } from '../core/zoneDay'
import { defaultRules, type PricedGoods, type StoredPackage, type WantedAppointment, type WantedGoods } from './data'
import { bookingMails } from './mails'

/**
 * A guest has no account, so account_id is null. Package credits are matched against it.
 */
export interface Buyer {
  company_id: number
  account_id: number | null
  client_name: string
  client_email: string
}

/**
 * Only the first two bring money in with the booking; billOf records neither tax nor payment for
 * the others.
 */
type Payment = 'paid' | 'deposit_paid' | 'card_on_file' | 'unpaid'

/**
 * Rounding is needed because 19.99 * 100 comes out slightly below 1999.
 */
const cents = (amount: number) => Math.round(amount * 100)

const TAX = 0.13

/** Neither the package nor its service has been deleted, and somebody still gives the service for its credits. */
export function isSold(store: Store, offer: StoredPackage | undefined) {
  const service = store.table('services').get(offer?.service_id ?? 0)
  // Only an explicit false switches a row off; a missing is_active counts as active. An offer
  // whose service is not found is not sold either.
  if (!service?.allow_packages || service.is_active === false || offer?.is_active === false) return false
  return Boolean(store.table('staff').find((one) => isActive(one) && one.service_ids.includes(service.id)))
}

/** Prices what clients want, checks it, and turns it into bookings, packages and orders. */
export function booker(backend: Backend) {
  const { store, now } = backend
  const { conflict, span } = calendar(backend)
  const mails = bookingMails(backend)

  // A company without stored rules gets the defaults, so callers need no null check.
  const rulesOf = (companyId: number) => store.table('checkout_rules').get(companyId) ?? defaultRules(companyId)

  /** The coupon of a code, when it can be used for the service today. */
  function usableCoupon(companyId: number, code: string | null | undefined, serviceId: number) {
    // Typed codes are trimmed and put in capitals, so stored codes have to be in capitals to
    // match.
    const wanted = code?.trim().toUpperCase()
    const coupon = store.table('coupons').find((row) => row.company_id === companyId && row.code === wanted)
    if (!coupon?.is_active) return undefined
    const { max_uses, used_count, valid_to, applicable_service_ids } = coupon
    // The last day is judged by the company's own calendar, not by UTC.
    const zone = store.table('companies').get(companyId)?.timezone
    // It counts until the end of the day that it names.
    const isOver = Boolean(valid_to) && (valid_to ?? '').slice(0, 10) < (now().setZone(zone).toISODate() ?? '')
    // A max_uses of 0 means no limit.
    const isUsedUp = max_uses > 0 && used_count >= max_uses
    // An empty list makes the coupon good for every service.
    const isForService = !applicable_service_ids.length || applicable_service_ids.includes(serviceId)
    return isOver || isUsedUp || !isForService ? undefined : coupon
  }

  function priceOf(companyId: number, wanted: WantedAppointment) {
    // Amounts agreed earlier win over everything below, so later changes to services, add-ons or
    // coupons do not alter them.
    if (wanted.agreed) return wanted.agreed
    const service = serviceGiven(backend, wanted)
    const addons = pricedAddons(backend, wanted.addon_ids)
    // A package credit pays for the service itself; add-ons still cost their price.
    const own = wanted.client_package_id ? 0 : (service?.base_price ?? 0)
    const price = addons.reduce((total, addon) => total + addon.price, own)
    const coupon = wanted.client_package_id ? undefined : usableCoupon(companyId, wanted.coupon_code, wanted.service_id)
    const { discount_percent = 0, discount_fixed = 0 } = coupon ?? {}
    // A percentage goes before a fixed amount when both are set. On a price of 95, 10 percent
    // takes off 9.50.
    const off = discount_percent ? toCents((price * discount_percent) / 100) / 100 : discount_fixed
    // The discount stops at the price, so 20 off a price of 15 takes only 15 and the result never
    // drops below zero.
    return { price, discount: Math.min(price, off), tip: wanted.tip, addons }
  }

  /** Leaves out the coupons whose minimum the paid services of the whole order do not reach. */
  function withoutSmallCoupons(companyId: number, wanted: WantedAppointment[]): WantedAppointment[] {
    const paid = wanted.filter(({ client_package_id }) => !client_package_id)
    // The order is summed before discounts, with add-ons. Services at 68 and 95 make 163 and
    // satisfy a minimum of 100, though neither may do so alone.
    const order = paid.reduce((total, one) => total + priceOf(companyId, one).price, 0)
    return wanted.map((one) => {
      const coupon = usableCoupon(companyId, one.coupon_code, one.service_id)
      // Without a coupon the minimum becomes NaN, the comparison is false and the appointment
      // stays as it is. A coupon that falls short is dropped from a copy, not from the caller's
      // object.
      return Number(coupon?.min_order_value) > order ? { ...one, coupon_code: null } : one
    })
  }

  // Tax is not part of this amount: 95 less 9.50 with a tip of 10 gives 9550.
  const dueCents = (companyId: number, wanted: WantedAppointment) => {
    const { price, discount, tip } = priceOf(companyId, wanted)
    return cents(price - discount + tip)
  }

  // A company counts as taxed on top unless it says that its prices include tax.
  const isTaxed = (companyId: number) => !store.table('companies').get(companyId)?.prices_include_tax

  /** What is added to this much of goods and services when they are paid online. Tips are not taxed. */
  const taxCents = (companyId: number, soldCents: number) => (isTaxed(companyId) ? Math.round(soldCents * TAX) : 0)

  /** The part of an amount that is tax where prices include it. */
  const includedTaxCents = (companyId: number, paidCents: number) =>
    isTaxed(companyId) ? 0 : Math.round((paidCents * TAX) / (1 + TAX))

  function appointmentTaxCents(companyId: number, wanted: WantedAppointment) {
    if (wanted.agreed) return wanted.agreed.taxCents
    const { price, discount } = priceOf(companyId, wanted)
    // The discount comes off before tax and the tip stays out: 95 less 9.50 is 8550 cents, and 13
    // percent of that rounds to 1112.
    return taxCents(companyId, cents(price - discount))
  }

  /** What a deposit comes to: a share of the price with its tax, and all of the tip. */
  function depositCents(companyId: number, wanted: WantedAppointment) {
    const { price, discount, tip } = priceOf(companyId, wanted)
    // With 85.50 and 11.12 tax, 96.62 is due; a deposit of 30 percent is 28.99, and a tip of 10
    // makes it 38.99.
    const due = price - discount + appointmentTaxCents(companyId, wanted) / 100
    return cents((due * rulesOf(companyId).deposit_percent) / 100) + cents(tip)
  }

  /** Refuses appointments that cannot all be made, as the back end does. */
  function checkAppointments(buyer: Buyer, wanted: WantedAppointment[]) {
    // Each appointment is compared with those before it in the same order as well, so two lines
    // cannot take the same place unnoticed.
    const clashes = wanted.flatMap((one, index) => conflict(one, wanted.slice(0, index)) ?? [])
    // The answer has the form of the first clash but lists the conflicts of all of them.
    if (clashes[0]) refuse(409, { ...clashes[0], conflicts: clashes.flatMap(({ conflicts = [] }) => conflicts) })
    const used = new Map<number, number>()
    // Credits are counted per package over the whole order, so two visits on a package with one
    // credit left are refused together.
    for (const { client_package_id: id } of wanted) if (id) used.set(id, (used.get(id) ?? 0) + 1)
    for (const [id, credits] of used) {
      const owned = store.table('client_packages').get(id)
      const isOwn = owned && owned.account_id === buyer.account_id && owned.company_id === buyer.company_id
      if (!isOwn || owned.remaining < credits) refuse(400, 'This package has no credits left.')
    }
  }

  /** What an appointment costs, and how much of it this payment has brought. Only what is paid online is taxed here. */
  function billOf(companyId: number, wanted: WantedAppointment, payment: Payment) {
    const prices = priceOf(companyId, wanted)
    // Nothing was paid online, so neither tax nor payment is recorded.
    if (payment !== 'paid' && payment !== 'deposit_paid') return { ...prices, tax: 0, paid: 0 }
    const tax = appointmentTaxCents(companyId, wanted) / 100
    const paid = payment === 'paid' ? totalOf({ ...prices, tax }) : depositCents(companyId, wanted) / 100
    return { ...prices, tax, paid }
  }

  function book(buyer: Buyer, wanted: WantedAppointment[], payment: Payment) {
    // The shared group id ties together visits booked in one order; a single visit has none.
    const group = wanted.length > 1 ? randomUUID() : null
    const bookings = wanted.map((one): Booking => {
      const { start, end, busyUntil } = span(one)
      const { price, discount, tip, addons, tax, paid } = billOf(buyer.company_id, one, payment)
      const owned = one.client_package_id ? store.table('client_packages').get(one.client_package_id) : undefined
      // The package is read again for every appointment, so two visits on it take two credits.
      if (owned) store.table('client_packages').update(owned.id, { remaining: owned.remaining - 1 })
      // A coupon is noted only when it lowered the price.
      const coupon = discount ? usableCoupon(buyer.company_id, one.coupon_code, one.service_id) : undefined
      // Covered by package is recorded only when nothing remains to pay; with a paid add-on or a
      // tip the visit keeps the payment state it was given.
      return addBooking(backend, {
        ...buyer,
        service_id: one.service_id,
        provider_id: one.provider_id,
        start: iso(start),
        end: iso(end),
        busy_until: iso(busyUntil),
        status: 'booked',
        payment_status: owned && !totalOf({ price, discount, tip, tax }) ? 'covered_by_package' : payment,
        client_package_id: owned?.id ?? null,
        addon_ids: one.addon_ids,
        addons,
        coupon_code: coupon?.code ?? null,
        price,
        discount,
        tip,
        tax,
        paid,
        token: randomUUID(),
        group,
        created_at: iso(now().toMillis()),
      })
    })
    // An order uses its coupon once, also the last time: every service is booked at the price that was shown.
    const codes = bookings.map(({ coupon_code }) => coupon_code)
    const isUsed = (one: { company_id: number; code: string }) =>
      one.company_id === buyer.company_id && codes.includes(one.code)
    // Runs over coupons rather than bookings, so two services with the same code add one use.
    // Counting inside the loop above could use the coupon up before the second service is priced.
    for (const { id, used_count } of store.table('coupons').list(isUsed))
      store.table('coupons').update(id, { used_count: used_count + 1 })
    mails.confirmed(bookings)
    return bookings
  }

  function checkGoods({ type, id, quantity }: WantedGoods) {
    if (type === 'package')
      return isSold(store, store.table('service_packages').get(id)) || refuse(400, 'This package is no longer sold.')
    const product = store.table('products').get(id)
    if (!product || product.is_active === false)
      return refuse(400, `${product?.name ?? 'This product'} is no longer sold.`)
    const { name, track_stock, qty_on_hand: left } = product
    // Stock matters only for products that track it, and an unknown quantity then counts as none.
    // With 2 left, asking for 3 is refused with the number; with 0 left it is sold out.
    if (track_stock && (left ?? 0) < quantity)
      refuse(409, left ? `Only ${left} of ${name} left.` : `${name} is sold out.`)
  }

  function pricedGoods(wanted: WantedGoods): PricedGoods {
    const offer = wanted.type === 'package' ? store.table('service_packages').get(wanted.id) : undefined
    const row = wanted.type === 'package' ? offer : store.table('products').get(wanted.id)
    // A missing row gives an empty name and a price of 0 instead of an error, so checkGoods has to
    // run first.
    return { ...wanted, name: row?.name ?? '', unit_price: Number(row?.price ?? 0), offer }
  }

  return {
    rulesOf,
    usableCoupon,
    withoutSmallCoupons,
    dueCents,
    priceOf,
    taxCents,
    includedTaxCents,
    appointmentTaxCents,
    depositCents,
    checkAppointments,
    book,
    checkGoods,
    pricedGoods,
  }
}
