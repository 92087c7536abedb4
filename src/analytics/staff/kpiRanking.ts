/*
 * Turns one employee's analytics summary into the figures of a chosen metric, and cuts a list of
 * such rows down to the best ten. kpiValueFromSummary works out every metric it knows from the
 * same few base numbers and hands back the one asked for. topTen then drops the rows whose value
 * is not a finite number, so an employee for whom a metric has no value leaves the ranking instead
 * of standing in it with a zero.
 */
import type { AnalyticsSummary } from '../bookings/bookingAnalytics'
import type { Figures } from '../shared/analyticsFormats'
import type { KpiKey } from './kpiMetrics'

type KpiFigures = Figures<'value' | 'bookings' | 'minutes' | 'count' | 'secondary'>

export type KpiRankingRow = { provider_id: number } & KpiFigures

/**
 * A zero whole gives 0 instead of NaN or Infinity, so an employee without bookings or hours still
 * ranks, at the bottom.
 */
const share = (part: number, whole: number) => (whole ? part / whole : 0)

/** A metric as one employee's summary gives it; nothing for those that only the back end can tell. */
export function kpiValueFromSummary(
  metric: KpiKey,
  { kpis = {}, clients, utilization_by_provider }: AnalyticsSummary,
): KpiFigures {
  const of = (name: keyof typeof kpis) => kpis[name] ?? 0
  // Only the first utilization entry is read, so the summary must have been asked for a single
  // provider.
  const time = utilization_by_provider?.[0]
  const [bookings, gross, noShows] = [of('total_appointments'), of('gross_balance'), of('no_show_appointments')]
  const [minutes, shiftMinutes] = [time?.booked_min ?? 0, time?.shift_min ?? 0]
  const [newcomers, returning] = [clients?.new ?? 0, clients?.returning ?? 0]
  // 10 bookings with 2 no-shows and 1 cancellation leave 7 show-ups, a show_up_rate of 0.7. The
  // floor keeps inconsistent counts from giving a negative number.
  const showUps = Math.max(0, bookings - noShows - of('cancelled'))

  // Minutes become hours before the division: 300 gross over 90 booked minutes is 300 / 1.5 = 200
  // an hour. Utilization and lead time stay undefined when the summary lacks them, while the
  // counts fall back to 0.
  const figures: Partial<Record<KpiKey, KpiFigures>> = {
    revenue: { value: gross, bookings, minutes },
    tips_total: { value: of('tips_total'), bookings, minutes },
    avg_tip: { value: of('avg_tip'), bookings },
    no_show_rate: { value: of('no_show_rate'), bookings, count: noShows },
    utilization: { value: time?.utilization, minutes, secondary: shiftMinutes },
    bookings: { value: bookings, bookings, minutes },
    show_ups: { value: showUps, bookings, count: showUps },
    show_up_rate: { value: share(showUps, bookings), bookings, count: showUps },
    rev_per_booked_hour: { value: share(gross, minutes / 60), bookings, minutes },
    rev_per_avail_hour: { value: share(gross, shiftMinutes / 60), bookings, minutes: shiftMinutes },
    avg_ticket: { value: share(gross, bookings), bookings },
    tip_rate: { value: of('tip_rate'), bookings },
    avg_lead_time_hours: { value: kpis.avg_lead_time_hours },
    new_clients: { value: newcomers, count: newcomers },
    returning_clients: { value: returning, count: returning },
    new_client_ratio: { value: share(newcomers, newcomers + returning) },
    net_revenue: { value: of('net_revenue') || gross + of('tips_total') - of('refunds_total') },
    refunds_total: { value: of('refunds_total') },
    prepaid_rate: { value: share(of('paid_count'), bookings), bookings },
    card_on_file_rate: { value: share(of('card_on_file_count'), bookings), bookings },
    unpaid_rate: { value: share(of('unpaid_count'), bookings), bookings },
  }
  return figures[metric] ?? {}
}

/** The ten highest values; equals keep their order. */
export const topTen = (rows: KpiRankingRow[]) =>
  rows
    .filter(({ value }) => Number.isFinite(value))
    .sort((a, b) => Number(b.value) - Number(a.value))
    .slice(0, 10)
