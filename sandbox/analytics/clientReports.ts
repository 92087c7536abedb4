/*
 * Reports on the clients: totals for a window, rankings, overdue clients, segments, cohorts and
 * the figures of a single client. Most handlers take the client histories from tradeOf and narrow
 * them with figuresIn or with a classification of their own. Segments and cohorts sort clients by
 * a chain of tests in which the first match wins, so the order of the tests is part of the result.
 * Thresholds come from the query.
 */
import type {
  ClientIntel,
  ClientsSummaryReport,
  Cohort,
  CohortsReport,
  Segment,
  SegmentsReport,
} from '@/analytics/clients/clientAnalytics'
import { isCalendarDate } from '@/core/dates/formatDate'
import type { Booking, Client, Payment } from '../business/bookings'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { groupBy, isOn, only, round } from '../core/lists'
import { refuse } from '../core/session'
import { iso, zoneDay } from '../core/zoneDay'
import {
  type ClientHistory,
  channelOf,
  countBy,
  daysBetween,
  highestFirst,
  isKept,
  leadHours,
  moneyOf,
  overdueRatio,
  share,
  topValue,
  tradeOf,
} from './trade'
import { type Window, windowOf } from './window'

const REPORTS = '/api/manager/clients/analytics'

const who = ({ client }: ClientHistory) => ({ client_id: client.id, name: client.full_name, email: client.email })
/**
 * Undefined stands for no limit, because slice then runs to the end; a limit of 0 has the same
 * effect.
 */
const limitOf = ({ query }: StaffRequest) => Number(query.limit) || undefined

/** The figures of some bookings and payments inside a window. */
function figuresIn(window: Window, all: { bookings: Booking[]; payments: Payment[] }) {
  // Takes either the whole trade or one client's history, since both carry bookings and payments.
  // Cancelled and missed bookings remain in the number that the rates divide by.
  const bookings = all.bookings.filter(({ start }) => window.holds(start))
  const money = moneyOf(all.payments.filter(({ created_at }) => window.holds(created_at)))
  const kept = bookings.filter(isKept).length
  const no_show = bookings.filter(({ status }) => status === 'no_show').length
  const rates = {
    no_show_rate: share(no_show, bookings.length),
    avg_ticket: round(share(money.gross, bookings.length)),
    avg_lead_time_hours: leadHours(bookings),
  }
  return { bookings, kpis: { ...money, ...rates, visits: bookings.length, kept, no_show } }
}

function summary(request: StaffRequest): ClientsSummaryReport {
  const window = windowOf(request)
  const trade = tradeOf(request)
  const { bookings, kpis } = figuresIn(window, trade)
  const clients = trade.newAndReturning(bookings, window.start)
  const histories = [...trade.histories.values()]
  // The p-th percentile is the value that the top 100 - p percent reach, so p90 asks topValue for
  // the top 10. If nobody has a positive value, the answer is 0.
  const percentile = (percent: number) =>
    histories.some(({ ltv }) => ltv > 0) ? topValue(histories, 100 - percent) : 0
  // Cancelled is what remains: of 20 bookings with 15 kept and 2 missed, 3 were cancelled. The day
  // of the week is moved down by one, and the hour is the first two characters of the clock, so
  // "09:30" counts under 9.
  return {
    window: { from: window.from, to: window.to },
    kpis: {
      ...kpis,
      appointments: kpis.visits,
      cancelled: kpis.visits - kpis.kept - kpis.no_show,
      active_clients: clients.new + clients.returning,
      new_clients: clients.new,
      returning_clients: clients.returning,
    },
    distributions: {
      dow: countBy(bookings, ({ start }) => window.dayAt(start).weekday - 1),
      hour_of_day: countBy(bookings, ({ start }) => Number(window.dayAt(start).clock(Date.parse(start)).slice(0, 2))),
      ltv_percentiles: { p50: percentile(50), p75: percentile(75), p90: percentile(90), p99: percentile(99) },
    },
  }
}

function top(request: StaffRequest) {
  const window = windowOf(request)
  const rows = [...tradeOf(request).histories.values()].map((history) => {
    // The metric's name picks the value. Lifetime value comes from the whole history and ignores
    // the window, unlike the others.
    const values: Record<string, number | null> = { ...figuresIn(window, history).kpis, ltv: history.ltv }
    return { ...who(history), value: values[request.query.metric ?? 'ltv'] }
  })
  // Clients with a zero, null or unknown value are left out before the ranking is cut to the
  // limit.
  return {
    results: highestFirst(
      rows.filter(({ value }) => value),
      ({ value }) => value,
    ).slice(0, limitOf(request)),
  }
}

function churnRisk(request: StaffRequest) {
  const multiplier = Number(request.query.overdue_multiplier) || 1.5
  // A client is at risk when the ratio reaches the multiplier and no kept booking lies ahead. With
  // the default of 1.5, a ratio of exactly 1.5 is included.
  const rows = [...tradeOf(request).histories.values()]
    .filter(
      (history) =>
        overdueRatio(history) >= multiplier &&
        !history.bookings.some((booking) => booking.start > request.now && isKept(booking)),
    )
    .map((history) => ({
      ...who(history),
      overdue_ratio: overdueRatio(history),
      days_since_last: history.daysSinceLast,
      expected_gap_days: history.usualGap,
    }))
  return { results: highestFirst(rows, (row) => row.overdue_ratio).slice(0, limitOf(request)) }
}

/**
 * Passing asOf asks tradeOf for the histories at that moment, so that a report on the past can be
 * made; clients without visits are left out.
 */
const visitorsOf = (request: StaffRequest, asOf?: string) =>
  highestFirst(
    [...tradeOf(request, asOf).histories.values()].filter(({ visits }) => visits.length),
    ({ ltv }) => ltv,
  )

const example = (history: ClientHistory) => ({
  ...who(history),
  ltv: history.ltv,
  visits: history.visits.length,
  last_visit: history.lastDay,
})

function segments(request: StaffRequest): SegmentsReport {
  const window = windowOf(request)
  // A threshold missing from the query becomes NaN. Every comparison with NaN is false, so a test
  // that uses it directly picks nobody.
  const given = (name: string) => Number(request.query[name])
  // A window that has ended is judged as of its end, and one still running as of now.
  const visitors = visitorsOf(request, window.end < request.now ? window.end : request.now)
  const vipValue = topValue(visitors, given('vip_pct'))
  // Lost comes before vip: with lost_days at 180, a top client idle for 181 days is lost, while at
  // 180 days the value still decides. A first visit inside the window makes a client new only if
  // none of the earlier tests matched.
  const groups = groupBy(visitors, (history): Segment => {
    const idle = history.daysSinceLast ?? 0
    if (idle > given('lost_days')) return 'lost'
    if (history.ltv >= vipValue) return 'vip'
    if (idle > given('active_days') || overdueRatio(history) >= given('risk_overdue_multiplier')) return 'at_risk'
    if ((history.visits[0] ?? '') >= window.start) return 'new'
    return history.visits.length >= given('loyal_min_visits') ? 'loyal' : 'active'
  })
  return {
    counts: Object.fromEntries([...groups].map(([segment, members]) => [segment, members.length])),
    examples: Object.fromEntries([...groups].map(([segment, members]) => [segment, members.slice(0, 5).map(example)])),
  }
}

function cohorts(request: StaffRequest): CohortsReport {
  const { query, company, now } = request
  const given = (name: string) => Number(query[name])
  // The chosen date counts up to its end in the company's own time zone, so visits late on that
  // day are included.
  const dayEnd = isCalendarDate(query.as_of)
    ? iso(zoneDay(query.as_of, company.timezone).end)
    : refuse(400, 'Please choose a date.')
  // Today's end still lies ahead, so the moment is capped at now.
  const asOf = dayEnd < now ? dayEnd : now
  const scanned = visitorsOf(request, asOf)
  const eligible = scanned.filter(({ client }) => client.email || !isOn(query.require_email))
  // The threshold is taken among the eligible clients only, so require_email can change who is
  // VIP.
  const vipValue = topValue(eligible, given('vip_pct'))

  // Dormant is tested first, so a long absence outweighs a high value. Both limits are inclusive:
  // with dormant_days at 90, day 90 is already Dormant, and with new_days at 30, a first visit 30
  // days ago is still New.
  function cohortOf(history: ClientHistory): Cohort {
    if (Number(history.daysSinceLast) >= given('dormant_days')) return 'Dormant'
    if (history.ltv >= vipValue) return 'VIP'
    if (daysBetween(history.visits[0] ?? asOf, asOf) <= given('new_days')) return 'New'
    if (overdueRatio(history, given('default_gap_days')) >= given('at_risk_multiplier')) return 'At Risk'
    return history.visits.length >= given('habitual_min_visits') &&
      Number(history.usualGap) <= given('habitual_avg_gap_max')
      ? 'Habitual'
      : 'Occasional'
  }

  // The limit shortens only the results; the counts in meta cover every eligible client. The
  // last_visit set here replaces the lastDay that example puts in.
  return {
    results: eligible.slice(0, limitOf(request)).map((history) => ({
      ...example(history),
      segment: cohortOf(history),
      avg_gap_days: history.usualGap,
      days_since_last: history.daysSinceLast,
      first_visit: history.visits[0],
      last_visit: history.visits.at(-1),
    })),
    meta: {
      segment_counts: countBy(eligible, cohortOf),
      scanned: scanned.length,
      eligible: eligible.length,
      excluded_no_email: scanned.length - eligible.length,
      params: { ...query, min_visits: 1 },
    },
  }
}

/** The sandbox watches nobody's browser, so there is no telemetry. */
function intel(request: StaffRequest, client: Client | undefined): ClientIntel {
  if (!client) return refuse(404, 'There is no such client.')
  // A client may have no history; the empty lists then give figures without bookings instead of an
  // error.
  const history = tradeOf(request).histories.get(client.id)
  const { bookings, kpis } = figuresIn(windowOf(request), history ?? { bookings: [], payments: [] })
  return {
    client: { id: client.id, name: client.full_name, email: client.email },
    kpis: { ...kpis, ltv: history?.ltv, avg_rebook_interval_days: history?.usualGap },
    channels: countBy(bookings, channelOf),
  }
}

export function clientReports(manager: StaffRoutes) {
  // Passes on just these four fields, so the other columns of the client row stay out of the
  // answer.
  manager.get('/booking/clients', ({ rows }) =>
    rows('clients').map((client) => only(client, ['id', 'full_name', 'email', 'phone'])),
  )
  manager.get(`${REPORTS}/summary`, summary)
  manager.get(`${REPORTS}/top`, top)
  manager.get(`${REPORTS}/churn_risk`, churnRisk)
  // The mere presence of as_of selects the cohorts, even when it is empty; cohorts then refuses a
  // value that is not a calendar date.
  manager.get(`${REPORTS}/segments`, (request) => ('as_of' in request.query ? cohorts(request) : segments(request)))
  // The address in the query is put in lower case before it is compared with the stored one. If
  // nobody matches, intel receives undefined and answers 404.
  manager.get('/api/manager/client/intel', (request) =>
    intel(request, request.rows('clients', ({ email }) => email === request.query.email?.toLowerCase())[0]),
  )
  manager.get('/api/manager/clients/:id/intel', (request) => intel(request, request.find('clients', request.params.id)))
}
