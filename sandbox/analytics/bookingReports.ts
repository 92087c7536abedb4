/*
 * Answers the manager's requests for the booking summary, the advanced figures, the tips and the
 * provider ranking. Each handler starts with reportOn, which picks the bookings, payments and
 * shifts of the requested window and splits them by provider. The whole and each provider's part
 * have the same shape, so the same figure functions serve for a total and for a single row. The
 * trade object reaches beyond the window, which the handlers use for rebooking, client standing
 * and the comparison with an earlier period.
 */
import type { AdvancedAnalytics, AnalyticsSummary, TipsSummary } from '@/analytics/bookings/bookingAnalytics'
import type { KpiKey } from '@/analytics/staff/kpiMetrics'
import { type KpiRankingRow, kpiValueFromSummary, topTen } from '@/analytics/staff/kpiRanking'
import { cardHolders } from '../booking/client_portal/savedCards'
import type { Booking, Payment } from '../business/bookings'
import { type StoredShift, scheduledHours } from '../business/schedule'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { byId, groupBy, round, sum } from '../core/lists'
import { iso } from '../core/zoneDay'
import { owed } from '../services/front_desk/bookingViews'
import {
  channelOf,
  countBy,
  daysBetween,
  highestFirst,
  isKept,
  leadHours,
  mean,
  moneyOf,
  share,
  type Trade,
  tradeOf,
} from './trade'
import { type Window, windowOf } from './window'

/** What happened inside a window. */
interface Happenings {
  bookings: Booking[]
  /**
   * Picked by their own creation time and not by the booking's start, so a payment in here can
   * belong to a booking outside the window.
   */
  payments: Payment[]
  shifts: StoredShift[]
}

/** As on the payments screen, an unpaid booking whose client has a saved card counts as "card on file". */
function withSavedCards(backend: Backend, { company }: StaffRequest, bookings: Booking[]): Booking[] {
  // Fetched once for the company; the lookup is then asked for each unpaid booking.
  const cardsOf = cardHolders(backend, company.id)
  return bookings.map((booking) => {
    const { payment_status, account_id, client_email: email } = booking
    const isOnFile = payment_status === 'unpaid' && cardsOf({ account_id, email }).length > 0
    // The new status goes on a copy, so the booking that trade holds keeps "unpaid".
    return isOnFile ? { ...booking, payment_status: 'card_on_file' } : booking
  })
}

/**
 * Gathers the window's records once and groups them by provider, so that the totals and the
 * provider rows of a report rest on the same selection.
 */
function reportOn(backend: Backend, request: StaffRequest) {
  const window = windowOf(request)
  const trade = tradeOf(request)
  // Bookings and shifts belong to the window by their start. Cancelled shifts are left out, and so
  // are shifts whose recruiter_id is not a key of trade.staff.
  const all: Happenings = {
    bookings: withSavedCards(
      backend,
      request,
      trade.bookings.filter(({ start }) => window.holds(start)),
    ),
    payments: trade.payments.filter(({ created_at }) => window.holds(created_at)),
    shifts: request.rows(
      'shifts',
      ({ start, recruiter_id, status }) =>
        window.holds(start) && status !== 'cancelled' && trade.staff.has(recruiter_id ?? 0),
    ),
  }
  // A payment without a booking falls under the key undefined. It is dropped from the providers
  // below but stays in all.payments, so the totals can exceed the sum of the provider rows.
  const paid = groupBy(all.payments, (payment) => trade.bookingOf(payment)?.provider_id)
  const booked = groupBy(all.bookings, ({ provider_id }) => provider_id)
  const worked = groupBy(all.shifts, ({ recruiter_id }) => recruiter_id)
  // A provider appears with at least one booking or payment in the window. Somebody who only had
  // shifts gets no row.
  const ids = [...new Set([...booked.keys(), ...paid.keys()])].filter((id) => id !== undefined)
  const providers = ids.map((provider_id) => ({
    who: { provider_id, provider: trade.staff.get(provider_id)?.full_name },
    bookings: booked.get(provider_id) ?? [],
    payments: paid.get(provider_id) ?? [],
    shifts: worked.get(provider_id) ?? [],
  }))
  // The total keeps only the shifts of the listed providers, so that overall utilization is
  // measured against the same people as the rows.
  return { window, trade, all: { ...all, shifts: providers.flatMap(({ shifts }) => shifts) }, providers }
}

/**
 * Compares booked minutes with rostered minutes. Sessions are keyed by provider and start: three
 * kept bookings with one provider from 10:00 to 11:00 give one entry of 60 minutes. Against a
 * shift of 8 hours, that is 60 of 480 minutes. If bookings under one key differ in length, the
 * last one counts.
 */
function utilizationOf({ bookings, shifts }: Happenings) {
  // A class takes its teacher's time once, however many attend.
  const sessions = new Map(
    bookings.filter(isKept).map((one) => [`${one.provider_id} ${one.start}`, daysBetween(one.start, one.end) * 1440]),
  )
  const booked_min = Math.round(sum([...sessions.values()], (minutes) => minutes))
  const shift_min = Math.round(sum(shifts, scheduledHours) * 60)
  return { booked_min, shift_min, utilization: share(booked_min, shift_min) }
}

/**
 * Looks for the given words in both the booking status and the payment status. A booking counts
 * once, even if both match.
 */
const having = (bookings: Booking[], ...statuses: string[]) =>
  bookings.filter(({ status, payment_status }) => statuses.includes(status) || statuses.includes(payment_status)).length
/**
 * Null means that there was nothing to measure, as opposed to a rate of zero where bookings exist
 * and nobody stayed away.
 */
const noShowRate = (bookings: Booking[]) =>
  bookings.length ? share(having(bookings, 'no_show'), bookings.length) : null
/**
 * Bookings without add-ons count as zero: 2, 0 and 1 add-ons average 1 per booking.
 */
const addonsOf = (bookings: Booking[]) =>
  mean(
    bookings.map(({ addon_ids }) => addon_ids.length),
    2,
  )

/**
 * Works on the whole window or on one provider's part. The bookings must have passed through
 * withSavedCards, or card_on_file_count would miss the clients with a saved card and unpaid_count
 * would include them. Without rostered minutes, the two figures that depend on shifts are null,
 * which also avoids a division by zero. A gross of 600 over 480 minutes gives 600 / 8 = 75 per
 * available hour.
 */
function kpisOf(happenings: Happenings, trade: Trade): NonNullable<AnalyticsSummary['kpis']> {
  const { bookings, payments } = happenings
  const { gross, tips, refunds, net } = moneyOf(payments)
  // The average tip divides by the number of tip payments, not by the number of bookings.
  const tipCount = payments.filter(({ type }) => type === 'tip').length
  const { shift_min, utilization } = utilizationOf(happenings)
  return {
    total_appointments: bookings.length,
    no_show_appointments: having(bookings, 'no_show'),
    no_show_rate: noShowRate(bookings),
    cancelled: having(bookings, 'cancelled'),
    gross_balance: gross,
    tips_total: tips,
    refunds_total: refunds,
    net_revenue: net,
    tip_rate: share(tips, gross),
    avg_tip: round(share(tips, tipCount)),
    avg_lead_time_hours: leadHours(bookings),
    paid_count: having(bookings, 'paid', 'deposit_paid', 'covered_by_package'),
    card_on_file_count: having(bookings, 'card_on_file'),
    unpaid_count: having(bookings.filter(owed), 'unpaid'),
    slot_fill_rate: shift_min ? utilization : null,
    rev_per_avail_hour: shift_min ? round(gross / (shift_min / 60)) : null,
    rebook_rate_30d: trade.rebookRate(bookings, 30),
  }
}

function seriesOf({ bookings, payments }: Happenings, window: Window) {
  // With no activity at all the series is empty, not a row of zero buckets.
  if (!bookings.length && !payments.length) return []
  // Bookings fall into buckets by the date of their start and payments by the date of their
  // creation, so a bucket's revenue need not come from its own bookings. Both dates come from
  // window.dayAt, so that they match the buckets.
  const booked = window.bucketed(bookings, ({ start }) => window.dayAt(start).date)
  const paid = window.bucketed(payments, ({ created_at }) => window.dayAt(created_at).date)
  return window.buckets.map(({ bucket, bucket_start }) => ({
    bucket,
    bookings: booked.get(bucket_start)?.length ?? 0,
    revenue: moneyOf(paid.get(bucket_start) ?? []).kept,
  }))
}

function summary(backend: Backend, request: StaffRequest): AnalyticsSummary {
  const { window, trade, all, providers } = reportOn(backend, request)
  const services = byId(request.rows('services'))
  // Revenue by service needs the booking to know the service. Payments without one are left out
  // here, though the KPIs still include them.
  const ofVisits = groupBy(all.payments.filter(trade.bookingOf), (payment) => trade.bookingOf(payment)?.service_id ?? 0)
  const earned = [...ofVisits].map(([service_id, payments]) => ({
    service_id,
    service: services.get(service_id)?.name,
    revenue: moneyOf(payments).kept,
  }))
  // Every booking with a coupon code counts as a use, whatever became of it, so cancelled ones are
  // included.
  const discounted = all.bookings.filter(({ coupon_code }) => coupon_code)
  return {
    window: { from: window.from, to: window.to, group: window.group },
    kpis: kpisOf(all, trade),
    series: seriesOf(all, window),
    utilization_by_provider: highestFirst(
      providers.map((one) => ({ ...one.who, ...utilizationOf(one) })),
      (row) => row.utilization,
    ),
    top_services: highestFirst(earned, ({ revenue }) => revenue).slice(0, 10),
    clients: trade.newAndReturning(all.bookings, window.start),
    coupon: { uses: discounted.length, discount_total_estimate: round(sum(discounted, ({ discount }) => discount)) },
  }
}

/**
 * Sorts a cancellation by the notice given. Cancelled at 10:00 for 09:00 the next day is 23 hours,
 * so "Under 24 h". Exactly 24 hours falls in "1 to 3 days" and exactly 72 in "Over 3 days". A
 * cancellation after the start gives a negative number and lands in the first group.
 */
function cancellationWindow({ cancelled_at, start }: Booking & { cancelled_at?: string }) {
  if (!cancelled_at) return 'Not recorded'
  const hours = daysBetween(cancelled_at, start) * 24
  return hours < 24 ? 'Under 24 h' : hours < 72 ? '1 to 3 days' : 'Over 3 days'
}

function advanced(backend: Backend, request: StaffRequest): AdvancedAnalytics {
  const { window, trade, all, providers } = reportOn(backend, request)
  const { bookings, payments } = all
  const money = moneyOf(payments)
  // Steps back by the window's own length: for a window from the 10th to the 17th, the earlier
  // period starts on the 3rd.
  const earlierStart = iso(2 * Date.parse(window.start) - Date.parse(window.end))
  // The earlier period stops just before window.start, so a booking at that instant is not counted
  // in both. These bookings serve only for the previous no-show rates.
  const earlier = groupBy(
    trade.bookings.filter(({ start }) => start >= earlierStart && start < window.start),
    ({ provider_id }) => provider_id,
  )
  const services = byId(request.rows('services'))
  // Standing looks at whole client histories, not at the window, and passes over clients without a
  // visit.
  const visitors = [...trade.histories.values()].filter(({ visits }) => visits.length)
  // The order of the tests matters. After 121 days a client with ten visits is "Lapsed"; at
  // exactly 120 days the same client is still among the "Champions". Two to four visits make
  // "Promising".
  const standing = countBy(visitors, ({ visits, daysSinceLast }) =>
    Number(daysSinceLast) > 120
      ? 'Lapsed'
      : visits.length >= 5
        ? 'Champions'
        : visits.length > 1
          ? 'Promising'
          : 'First visit',
  )
  // Where daysToNext gives null or undefined, the empty list removes that booking from the average
  // interval instead of counting it as zero. The previous no-show rate is null for a provider
  // without earlier bookings. Hourly revenue comes from kpisOf, so it agrees with the summary.
  return {
    showup_reliability_by_provider: providers.map((one) => ({
      ...one.who,
      no_show_rate: noShowRate(one.bookings),
      prev_no_show_rate: noShowRate(earlier.get(one.who.provider_id) ?? []),
    })),
    rebook: {
      rate_30d: trade.rebookRate(bookings, 30),
      rate_60d: trade.rebookRate(bookings, 60),
      rate_90d: trade.rebookRate(bookings, 90),
      avg_interval_days: mean(bookings.filter(isKept).flatMap((booking) => trade.daysToNext(booking) ?? [])),
    },
    cancellation_window_distribution: countBy(
      bookings.filter(({ status }) => status === 'cancelled'),
      cancellationWindow,
    ),
    // Moves are not recorded here, so there is no rate of them.
    schedule_stability: { cancellation_rate: share(having(bookings, 'cancelled'), bookings.length) },
    refund_rate: {
      by_count: share(having(bookings, 'refunded', 'partially_refunded'), bookings.length),
      by_amount: share(money.refunds, money.gross + money.tips),
    },
    channel_mix: countBy(bookings, channelOf),
    card_on_file: { adoption_rate: share(having(bookings, 'card_on_file'), bookings.length) },
    price_sensitivity_by_coupon: [
      ...groupBy(
        bookings.filter(({ coupon_code }) => coupon_code),
        ({ coupon_code }) => String(coupon_code),
      ),
    ].map(([coupon_code, some]) => ({
      coupon_code,
      bookings: some.length,
      avg_revenue: mean(
        some.map(({ price, discount }) => price - discount),
        2,
      ),
      rebook_90d_rate: trade.rebookRate(some, 90),
    })),
    service_attachment: {
      by_service: highestFirst(
        [...groupBy(bookings, ({ service_id }) => service_id)].map(([service_id, some]) => ({
          service_id,
          service: services.get(service_id)?.name,
          avg_addons_per_booking: addonsOf(some),
        })),
        (row) => row.avg_addons_per_booking,
      ),
      by_provider: highestFirst(
        providers.map((one) => ({ ...one.who, avg_addons_per_booking: addonsOf(one.bookings) })),
        (row) => row.avg_addons_per_booking,
      ),
    },
    rfm: Object.entries(standing).map(([segment, clients]) => ({ segment, clients })),
    rev_per_available_hour: kpisOf(all, trade).rev_per_avail_hour,
  }
}

function tips(backend: Backend, request: StaffRequest): TipsSummary {
  const rows = reportOn(backend, request).providers.map(({ who, payments }) => {
    // The tips are what remains between net and kept: a net of 120 with 100 kept leaves a
    // tip_total of 20.
    const { net, kept } = moneyOf(payments)
    return {
      recruiter_id: who.provider_id,
      recruiter_name: who.provider,
      tip_count: payments.filter(({ type }) => type === 'tip').length,
      // Payroll pays them out: not those that were given back.
      tip_total: round(net - kept),
    }
  })
  // Providers whose tips come to zero are left out of the list.
  return {
    tips_by_recipient: highestFirst(
      rows.filter(({ tip_total }) => tip_total),
      (row) => row.tip_total,
    ),
  }
}

/**
 * Finds one value per provider for the requested metric and leaves the choice of the best to
 * topTen. Metrics listed in ofBookings are worked out from the bookings; the others are read from
 * a small summary made for that provider alone.
 */
function ranking(backend: Backend, request: StaffRequest): KpiRankingRow[] {
  const { window, trade, providers } = reportOn(backend, request)
  const metric = request.query.metric as KpiKey
  // Keyed by booking, so if a booking has several reviews the last one counts.
  const ratings = new Map(request.rows('visit_reviews').map(({ booking_id, rating }) => [booking_id, rating]))
  const rebooked = (days: number) => (bookings: Booking[]) => trade.rebookRate(bookings, days)
  const ofBookings: Partial<Record<KpiKey, (bookings: Booking[]) => number | null>> = {
    rebook_rate_30d: rebooked(30),
    rebook_rate_60d: rebooked(60),
    rebook_rate_90d: rebooked(90),
    avg_addons: addonsOf,
    // Bookings without a rating are skipped, so they do not pull the average down.
    csat: (bookings) =>
      mean(
        bookings.flatMap(({ id }) => ratings.get(id) ?? []),
        2,
      ),
  }
  return topTen(
    providers.map((one) => {
      const { provider_id } = one.who
      const own = ofBookings[metric]
      if (own) return { provider_id, value: own(one.bookings), bookings: one.bookings.length }
      // kpiValueFromSummary expects the shape of a full summary, so the provider's own figures are
      // put into one, with a utilization list of a single row.
      const clients = trade.newAndReturning(one.bookings, window.start)
      return {
        provider_id,
        ...kpiValueFromSummary(metric, {
          kpis: kpisOf(one, trade),
          clients,
          utilization_by_provider: [{ provider_id, ...utilizationOf(one) }],
        }),
      }
    }),
  )
}

/**
 * The handlers need the backend for the saved-card lookup in reportOn; the other records come
 * through the request.
 */
export function bookingReports(manager: StaffRoutes, backend: Backend) {
  manager.get('/api/manager/analytics/summary', (request) => summary(backend, request))
  manager.get('/api/manager/analytics/advanced', (request) => advanced(backend, request))
  manager.get('/api/manager/tips/summary', (request) => tips(backend, request))
  manager.get('/api/manager/providers/top10', (request) => ranking(backend, request))
}
