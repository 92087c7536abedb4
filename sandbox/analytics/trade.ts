import { type Booking, CARD, type Client, ledgerOf, type Payment } from '../business/bookings'
import type { StaffRequest } from '../business/staffRoutes'
import { byId, groupBy, round, sum } from '../core/lists'
import { dayOf } from '../core/zoneDay'
import { refundsOf, wasPaid } from '../shop/orders'
import { teamOf } from './team'

export const DAY_MS = 86_400_000

export const share = (part: number, whole: number) => (whole ? round(part / whole, 4) : 0)
export const mean = (values: number[], digits = 1) =>
  values.length ? round(sum(values, (value) => value) / values.length, digits) : null
export const countBy = <Row>(rows: Row[], keyOf: (row: Row) => string | number) =>
  Object.fromEntries([...groupBy(rows, keyOf)].map(([key, group]) => [key, group.length]))
export const highestFirst = <Row>(rows: Row[], of: (row: Row) => number | null | undefined) =>
  rows.sort((a, b) => (of(b) ?? 0) - (of(a) ?? 0))

export const daysBetween = (from: string, until: string) => (Date.parse(until) - Date.parse(from)) / DAY_MS
export const isKept = ({ status }: Booking) => status === 'completed' || status === 'booked'
export const channelOf = ({ account_id }: Booking) => (account_id ? 'client account' : 'guest')

/**
 * The money of some movements, in major units. It counts on the day on which it moved, as on the payments screen. `kept` is
 * what refunds have left of the sales.
 */
export function moneyOf(payments: Payment[]) {
  const total = (test: (type: Payment['type']) => boolean) =>
    sum(payments, ({ type, amount_cents }) => (test(type) ? amount_cents : 0)) / 100
  const [gross, tips, refunds] = [
    total((type) => type !== 'tip' && type !== 'refund'),
    total((type) => type === 'tip'),
    total((type) => type === 'refund'),
  ]
  const returnedTips = sum(payments, ({ bucket, amount_cents }) => (bucket === 'tip' ? amount_cents : 0)) / 100
  return { gross, tips, refunds, net: round(gross + tips - refunds), kept: round(gross - refunds + returnedTips) }
}

/** What the shop has sold and given back, as movements of money. */
export const shopSales = ({ rows, company }: Pick<StaffRequest, 'rows' | 'company'>) =>
  rows('product_orders', (order) => wasPaid(order) && order.currency === company.currency).flatMap(
    (order): Payment[] => {
      const { id, company_id, session_id: provider_ref, total_cents: amount_cents, created_at } = order
      const sale = { ...CARD, id, company_id, booking_id: null, provider_ref, amount_cents, created_at }
      const refunds = refundsOf(order).map((refund) => ({
        amount_cents: refund.amount_cents,
        created_at: refund.created_at,
      }))
      return [
        { ...sale, type: 'product' },
        ...refunds.map((refund) => ({ ...sale, ...refund, type: 'refund' as const })),
      ]
    },
  )

export const leadHours = (bookings: Booking[]) =>
  mean(bookings.map(({ created_at, start }) => Math.max(0, daysBetween(created_at, start) * 24)))

/** All that a client has ever booked and paid. */
export interface ClientHistory {
  client: Client
  bookings: Booking[]
  payments: Payment[]
  ltv: number
  /** The starts of the visits that have taken place, oldest first. */
  visits: string[]
  /** The dates of the first and the last of them, on the tenant's calendar. */
  firstDay?: string
  lastDay?: string
  /** Days from one visit to the next; null before the second. */
  usualGap: number | null
  daysSinceLast: number | null
}

/** A tenant's bookings and payments of all times, narrowed to the department or employee that the query names. */
export function tradeOf(request: StaffRequest, asOf = request.now) {
  const { rows, company } = request
  const { staff, isNarrowed } = teamOf(request)
  const bookings = rows('bookings', ({ provider_id }) => staff.has(provider_id)).sort((a, b) =>
    a.start < b.start ? -1 : 1,
  )
  const bookingsById = byId(bookings)
  const bookingOf = ({ booking_id }: Payment) => bookingsById.get(booking_id ?? 0)
  const payments = [...ledgerOf(request), ...shopSales(request)].filter(
    (payment) => bookingOf(payment) || (payment.booking_id === null && !isNarrowed),
  )

  const dateOf = (instant: string) => (instant ? dayOf(Date.parse(instant), company.timezone).date : undefined)
  const clients = byId(rows('clients'))
  const paidBy = groupBy(payments, (payment) => payment.client_id ?? bookingOf(payment)?.client_id)
  const histories = new Map<number | undefined, ClientHistory>()
  for (const [id, own] of groupBy(bookings, ({ client_id }) => client_id)) {
    const client = clients.get(id ?? 0)
    if (!client) continue
    const visits = own.filter((booking) => isKept(booking) && booking.start < asOf).map(({ start }) => start)
    const [first = '', last = ''] = [visits[0], visits.at(-1)]
    const paid = paidBy.get(id) ?? []
    histories.set(id, {
      client,
      bookings: own,
      payments: paid,
      ltv: moneyOf(paid).net,
      visits,
      get firstDay() {
        return dateOf(first)
      },
      get lastDay() {
        return dateOf(last)
      },
      usualGap: visits.length > 1 ? round(Math.max(1, daysBetween(first, last) / (visits.length - 1)), 1) : null,
      daysSinceLast: last ? Math.floor(daysBetween(last, asOf)) : null,
    })
  }

  /** The days until the same client's next booking, if there is one. */
  function daysToNext({ client_id, start }: Booking): number | undefined {
    const next = histories.get(client_id)?.bookings.find((other) => other.start > start && isKept(other))
    return next && daysBetween(start, next.start)
  }

  function rebookRate(some: Booking[], days: number) {
    const visits = some.filter((booking) => isKept(booking) && booking.start < asOf)
    return visits.length
      ? share(visits.filter((visit) => (daysToNext(visit) ?? days + 1) <= days).length, visits.length)
      : null
  }

  /** Of the clients of some bookings, those whose first booking lies at or after an instant, and the others. */
  function newAndReturning(some: Booking[], since: string) {
    const ids = [...new Set(some.map(({ client_id }) => client_id))]
    const newcomers = ids.filter((id) => (histories.get(id)?.bookings[0]?.start ?? '') >= since).length
    return { new: newcomers, returning: ids.length - newcomers }
  }

  return { staff, bookings, payments, bookingOf, histories, daysToNext, rebookRate, newAndReturning }
}

export type Trade = ReturnType<typeof tradeOf>

/** The lifetime value from which a client is among the top so many percent. */
export const topValue = (histories: ClientHistory[], percent: number) =>
  highestFirst(
    histories.filter(({ ltv }) => ltv > 0),
    ({ ltv }) => ltv,
  ).at(Math.ceil((histories.filter(({ ltv }) => ltv > 0).length * percent) / 100) - 1)?.ltv ?? Number.POSITIVE_INFINITY

export const overdueRatio = ({ daysSinceLast, usualGap }: ClientHistory, defaultGap = Number.POSITIVE_INFINITY) =>
  round((daysSinceLast ?? 0) / (usualGap ?? defaultGap))
