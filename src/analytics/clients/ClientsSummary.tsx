/*
 * Shows the summary report for a date window and scope: headline figures, bookings by weekday and
 * by hour, and lifetime value percentiles. One request feeds the whole screen, and nothing but the
 * loading or failure state appears until it has data. The two mixes share MixCard, which turns
 * sparse counts into a full row of bars, with the same numbers repeated as chips.
 */
import { Chart } from '@/core/ui/charts/Chart'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { Stats } from '../common/Stats'
import { money, percent } from '../shared/analyticsFormats'
import { FigureChips } from '../shared/Chips'
import { type ClientScope, type ClientsSummaryReport, type ClientWindow, useClientReport } from './clientAnalytics'
import { moneyStats, ReportState } from './clientFigures'
import { clientSummaryWeekdays } from './clientMetrics'

/**
 * A label's position is also its key in the back end's hour counts, so the order must stay: index
 * 9 is "09:00" and reads hour_of_day[9].
 */
const HOURS = Array.from({ length: 24 }, (_, hour) => `${String(hour).padStart(2, '0')}:00`)
const PERCENTILES = [
  ['p50', 'Median LTV'],
  ['p75', 'Upper quartile'],
  ['p90', 'Top 10%'],
  ['p99', 'Top 1%'],
] as const

interface MixProps {
  title: string
  categoryLabel: string
  categories: readonly string[]
  counts: Record<number, number> | undefined
  /**
   * Stands between name and count on the chips. The hours hold a colon themselves, so they use a
   * dash: "09:00 — 4" beside "Mon: 4".
   */
  separator: string
}

function MixCard({ title, counts, separator, ...chart }: MixProps) {
  // The back end may leave out a category, which then counts as 0. With counts {0: 3, 2: 1} and
  // the weekdays, this gives 3, 0, 1, 0, 0, 0, 0, so the bars and chips stay in step with the
  // labels.
  const values = chart.categories.map((_, index) => counts?.[index] ?? 0)
  return (
    <SectionCard title={title}>
      <Chart
        {...chart}
        kind="bar"
        label={title}
        unit="Bookings"
        height={200}
        series={[{ label: 'Bookings', values }]}
      />
      <FigureChips items={chart.categories.map((name, index) => `${name}${separator}${values[index]}`)} />
    </SectionCard>
  )
}

export function ClientsSummary({ range, scope }: { range: ClientWindow; scope: ClientScope }) {
  const report = useClientReport<ClientsSummaryReport>('summary', { ...range, ...scope })
  // The field is renamed so that it does not shadow the browser's window. With kpis defaulting to
  // an empty object, a missing count reaches Stats as undefined and is shown as 0.
  const { window: shown, kpis = {}, distributions } = report.data ?? {}
  return (
    <>
      <ReportState query={report} failureText="Failed to load analytics" />
      {report.data && (
        <>
          <Muted>{`Window: ${shown?.from ?? ''} → ${shown?.to ?? ''}`}</Muted>
          <Stats
            items={[
              ['Appointments', kpis.appointments, `Kept ${kpis.kept ?? 0}`],
              ['Cancelled', kpis.cancelled],
              ['No-Shows', kpis.no_show, `Rate ${percent(kpis.no_show_rate)}`],
              ['Active Clients', kpis.active_clients],
              ...moneyStats(kpis),
              ['New Clients', kpis.new_clients],
              ['Returning', kpis.returning_clients],
            ]}
          />
          <AutoGrid min={420}>
            <MixCard
              title="Day-of-Week Mix"
              categoryLabel="Weekday"
              categories={clientSummaryWeekdays}
              counts={distributions?.dow}
              separator=": "
            />
            <MixCard
              title="Hour-of-Day Mix"
              categoryLabel="Hour"
              categories={HOURS}
              counts={distributions?.hour_of_day}
              separator=" — "
            />
          </AutoGrid>
          <SectionCard title="Lifetime Value Percentiles" description="Across all clients with payment history">
            <StatGrid>
              {PERCENTILES.map(([key, hint]) => (
                <StatCard
                  key={key}
                  label={key.toUpperCase()}
                  value={money(distributions?.ltv_percentiles?.[key])}
                  hint={hint}
                />
              ))}
            </StatGrid>
          </SectionCard>
        </>
      )}
    </>
  )
}
