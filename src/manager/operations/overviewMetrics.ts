/*
 * Turns the raw signals into the numbers, tones and sentences of the overview, without state or
 * requests. overviewMetrics puts NaN in place of failed signals, has one helper each work out
 * workforce, coverage and product figures, and merges the results into one flat object. Components
 * pass its figures through formatMetricNumber and toneOf, and insightsOf makes the sentences.
 * Since NaN spreads through addition, a sum with a failed part is itself unknown; a 0 in its place
 * would present a failure as good news.
 */
import { formatNumber } from '@/core/format'
import type { StatusColor } from '@/core/ui/StatusChip'
import type { AvailabilitySummary, OrderSignal, OverviewSignals, TeamStatusRow } from './overviewSignals'

export type Period = 'today' | 'week'

/** A figure whose request failed. It spreads to every sum that it is part of, and is shown as a dash. */
const UNKNOWN = Number.NaN

export const isUnknown = Number.isNaN

/**
 * The unit is dropped behind an unknown value, which leaves a bare dash. A unit brings its own
 * space, as ' h' does.
 */
export const formatMetricNumber = (value: number, unit = '') =>
  formatNumber(value, { digits: 1 }) + (isUnknown(value) ? '' : unit)

/**
 * 1 of 3 gives 33. The zero check is needed because 0 / 0 is NaN, which would read as a failed
 * request.
 */
export const percentOf = (value: number, total: number) => (total === 0 ? 0 : Math.round((value / total) * 100))

export function toneOf(count: number, whenSome: StatusColor, whenNone: StatusColor = 'success'): StatusColor {
  // NaN > 0 is false, so without this line an unknown count would get the tone for none, by
  // default success.
  if (isUnknown(count)) return 'default'
  return count > 0 ? whenSome : whenNone
}

/**
 * Looks for the keys, not their values, so a week figure of null is enough; the placeholder flag
 * overrules them.
 */
export const hasWeekFigures = (summary: AvailabilitySummary = {}) =>
  !summary.week_is_placeholder && ['week_ok', 'week_gaps', 'week_understaffed'].some((key) => key in summary)

const isOneOf = (value: unknown, ...codes: string[]) => codes.includes(String(value).toLowerCase())

/** Sums over rows; a value that is true counts as 1. */
const summing =
  <Row>(rows: Row[] | undefined) =>
  (of: (row: Row) => unknown) =>
    rows?.reduce((total, row) => total + (Number(of(row)) || 0), 0) ?? UNKNOWN

function workforceMetrics(rows: TeamStatusRow[] | undefined) {
  const sum = summing(rows)
  const withStatus = (...codes: string[]) => sum(({ status }) => isOneOf(status, ...codes))
  // One boolean per row, so a break reported in two ways counts once.
  const missedBreaks = sum((row) =>
    Boolean(row.missed_break || row.break_missed || isOneOf(row.status, 'missed_break')),
  )
  const overtimeRisk = sum((row) => Boolean(row.overtime_risk || row.ot_risk))
  const anomalies = sum((row) => row.anomalies || row.anomaly_count)
  // Late and absent also count in missing below; the two figures overlap and must not be added
  // together.
  const attendanceIssues = withStatus('late', 'absent', 'early_leave')
  const approved = sum((row) => Boolean(row.approved || row.punch_approved))
  // An explicit false is needed; a row with neither field is on neither side.
  const unapproved = sum((row) => row.approved === false || row.punch_approved === false)
  // complianceTotal counts signals, not people: a late employee with a missed break adds 2. The
  // percentage is 100 when no row is approved or pending, while unknown rows give NaN, which is
  // not equal to 0 and passes through percentOf.
  return {
    scheduled: rows?.length ?? UNKNOWN,
    clockedIn: withStatus('present', 'clocked_in', 'working'),
    onBreak: withStatus('break', 'on_break'),
    missing: withStatus('absent', 'late', 'missing'),
    missedBreaks,
    overtimeRisk,
    anomalies,
    attendanceIssues,
    complianceTotal: missedBreaks + overtimeRisk + anomalies + attendanceIssues,
    approved,
    unapproved,
    approvalPercent: approved + unapproved === 0 ? 100 : percentOf(approved, approved + unapproved),
    hours: sum((row) => row.hours_week || row.hours_this_week || row.hours),
  }
}

function coverageMetrics(summary: AvailabilitySummary | undefined, period: Period) {
  // Without a summary the count is unknown; with one, an absent or null count is 0.
  const count = (key: keyof AvailabilitySummary) => (summary ? Number(summary[key]) || 0 : UNKNOWN)
  const isWeek = period === 'week'
  return {
    coverageOk: count(isWeek ? 'week_ok' : 'ok'),
    coverageGaps: count(isWeek ? 'week_gaps' : 'low'),
    understaffed: count(isWeek ? 'week_understaffed' : 'understaffed'),
    lowAvailability: count('low'),
  }
}

const isUntracked = (order: OrderSignal) =>
  isOneOf(order.delivery_method, 'shipping', 'local_delivery') && !order.tracking_url_public && !order.tracking_url

/**
 * An order that needs stock action and also lacks tracking adds 2 to the risk. Those two terms see
 * just the received orders, not the whole total.
 */
function productMetrics({ orders, lowStock = UNKNOWN, backorders = UNKNOWN, ...counted }: OverviewSignals) {
  const sum = summing(orders?.received)
  return {
    orders: orders?.total ?? UNKNOWN,
    paidOrders: counted.paidOrders ?? UNKNOWN,
    pendingOrders: counted.pendingOrders ?? UNKNOWN,
    backorders,
    productRisk: lowStock + backorders + sum((order) => Boolean(order.inventory_action_required)) + sum(isUntracked),
  }
}

export function overviewMetrics(signals: OverviewSignals, period: Period) {
  const { employees = UNKNOWN, departments = UNKNOWN, events = UNKNOWN } = signals
  const { pendingLeaves = UNKNOWN, pendingSwaps = UNKNOWN, acceptedSwaps = UNKNOWN } = signals
  return {
    employees,
    departments,
    events,
    pendingLeaves,
    pendingSwaps,
    acceptedSwaps,
    pendingTotal: pendingLeaves + pendingSwaps + acceptedSwaps,
    ...workforceMetrics(signals.statuses),
    ...coverageMetrics(signals.availability, period),
    ...productMetrics(signals),
  }
}

export type OverviewMetrics = ReturnType<typeof overviewMetrics>

/**
 * Gives '1 anomaly alert', but '0 anomaly alerts', and the plural after a dash.
 */
const counted = (count: number, noun: string) => `${formatMetricNumber(count)} ${noun}${count === 1 ? '' : 's'}`

export function insightsOf(metrics: OverviewMetrics): { label: string; color: StatusColor }[] {
  const { missedBreaks, pendingLeaves, anomalies, approvalPercent, unapproved } = metrics
  return [
    {
      label:
        missedBreaks === 0 ? 'No missing breaks detected' : `${counted(missedBreaks, 'missing break')} need review`,
      color: toneOf(missedBreaks, 'warning'),
    },
    { label: counted(pendingLeaves, 'pending leave request'), color: toneOf(pendingLeaves, 'warning') },
    { label: counted(anomalies, 'anomaly alert'), color: toneOf(anomalies, 'error') },
    {
      label: `${formatMetricNumber(approvalPercent, '%')} payroll-ready approval mix`,
      color: toneOf(unapproved, 'warning'),
    },
  ]
}
