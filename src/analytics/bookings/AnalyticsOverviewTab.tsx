/*
 * Shows the overview of booking analytics: key figures, the trend over time, provider utilization
 * and the top services. Everything but the lifecycle cohorts, which get no props, is drawn from
 * the summary, with `advanced` filling in figures that the summary lacks. The component gives
 * defaults to the summary's missing parts, and `keyMetrics` turns the figures into formatted
 * entries, so the markup below can map over the lists without checks.
 */
import { getDisplayCurrency } from '@/core/money/currency'
import { Chart } from '@/core/ui/charts/Chart'
import { BarList } from '@/core/ui/figures/BarList'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import { LifecycleCohorts } from '../clients/LifecycleCohorts'
import { type Stat, Stats } from '../common/Stats'
import { figureOrDash, money, percent } from '../shared/analyticsFormats'
import type { AdvancedAnalytics, AnalyticsSummary, SummaryBucket } from './bookingAnalytics'

interface Props {
  summary: AnalyticsSummary
  /**
   * May be undefined, and the tab must still render then: each use goes through `?.` and falls
   * back to a missing figure.
   */
  advanced: AdvancedAnalytics | undefined
}

/**
 * Kept outside the component, so the columns are the same array on every render.
 */
const TREND_COLUMNS: Column<SummaryBucket>[] = [
  { label: 'Period', cell: (row) => row.bucket },
  { label: 'Bookings', cell: (row) => row.bookings ?? 0, numeric: true },
  { label: 'Revenue without tips', cell: (row) => money(row.revenue), numeric: true },
]

/**
 * Each entry is a label, a value and, for some, a note. Where two sources are joined by `??`, the
 * summary wins and `advanced` is asked only if the summary's figure is null or undefined; a rate
 * of 0 in the summary is therefore kept. The 60 and 90 day rebook rates come from `advanced`
 * alone.
 */
function keyMetrics({ summary: { kpis = {} }, advanced }: Props): Stat[] {
  return [
    ['Appointments', kpis.total_appointments],
    ['No-Show Rate', percent(kpis.no_show_rate), `${kpis.no_show_appointments ?? 0} no-shows`],
    ['Gross Balance', money(kpis.gross_balance)],
    ['Tips', money(kpis.tips_total)],
    ['Refunds', money(kpis.refunds_total)],
    ['Net Revenue', money(kpis.net_revenue), 'With tips, less refunds'],
    ['Tip Rate', percent(kpis.tip_rate), `Avg tip ${money(kpis.avg_tip)}`],
    ['Avg Lead Time', figureOrDash(kpis.avg_lead_time_hours, (value) => `${value} h`)],
    ['Prepaid', kpis.paid_count, 'Paid Now'],
    ['Card on File', kpis.card_on_file_count],
    ['Unpaid', kpis.unpaid_count],
    ['Slot Fill Rate', figureOrDash(kpis.slot_fill_rate, percent)],
    ['Rev per Avail Hour', figureOrDash(kpis.rev_per_avail_hour ?? advanced?.rev_per_available_hour, money)],
    ['Rebook Rate (30d)', figureOrDash(kpis.rebook_rate_30d ?? advanced?.rebook?.rate_30d, percent)],
    ['Rebook Rate (60d)', figureOrDash(advanced?.rebook?.rate_60d, percent)],
    ['Rebook Rate (90d)', figureOrDash(advanced?.rebook?.rate_90d, percent)],
  ]
}

export function AnalyticsOverviewTab(props: Props) {
  // These defaults apply to undefined parts only; a null would pass through. An absent `window`
  // leaves all three of its fields undefined, and the card of key metrics then has no description.
  const {
    window: { from, to, group } = {},
    series = [],
    utilization_by_provider = [],
    top_services = [],
  } = props.summary
  // Pages the providers by ten. As a hook it has to run on each render, also when the list is
  // empty.
  const providers = usePaging(utilization_by_provider, 10)
  // The range is shown only when both its ends are known, with the grouping in brackets if there
  // is one, as in `from → to (week)`. With an empty series the chart gives the message and the
  // table is left out, which is why the table's own `emptyText` is blank. Utilization is a
  // fraction of 1, so 0.75 fills three quarters of the bar; the services get no `max`, because
  // revenue has no natural upper end.
  return (
    <>
      <SectionCard title="Key metrics" description={from && to && `${from} → ${to}${group ? ` (${group})` : ''}`}>
        <Stats items={keyMetrics(props)} />
      </SectionCard>
      <SectionCard title="Trend" description="Bookings and revenue by bucket">
        <Chart
          kind="bar"
          label="Revenue by period"
          categoryLabel="Period"
          categories={series.map(({ bucket }) => bucket)}
          series={[{ label: 'Revenue without tips', values: series.map((row) => row.revenue ?? 0) }]}
          format={money}
          unit={getDisplayCurrency()}
          emptyText="No data in range."
        />
        {series.length > 0 && (
          <DataTable
            label="Trend"
            columns={TREND_COLUMNS}
            rows={series}
            pageSize={7}
            filters={[from, to, group]}
            emptyText=""
            noCards
          />
        )}
      </SectionCard>
      <AutoGrid min={420}>
        <SectionCard title="Provider Utilization">
          <BarList
            label="Utilization by provider"
            max={1}
            format={percent}
            emptyText="No shifts/appointments."
            bars={providers.shown.map((row) => ({
              label: row.provider,
              value: row.utilization ?? 0,
              hint: `Booked ${row.booked_min ?? 0} min / Shift ${row.shift_min ?? 0} min`,
            }))}
          />
          <Pager {...providers.paging} />
        </SectionCard>
        <SectionCard title="Top Services by Revenue">
          <BarList
            label="Revenue by service"
            format={money}
            emptyText="No revenue yet."
            bars={top_services.map((row) => ({ label: row.service, value: row.revenue ?? 0 }))}
          />
        </SectionCard>
      </AutoGrid>
      <LifecycleCohorts />
    </>
  )
}
