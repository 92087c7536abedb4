/*
 * The labor cost page: filters on top, and below them the key figures, the cost trend and the four
 * detail cards. The filters feed useWorkforce, whose result goes both to the filter card and, once
 * there is data, to LaborCosts. From there on everything is drawn from that one report, so the
 * cards and the chart always speak of the same range and staff.
 */
import Stack from '@mui/material/Stack'
import { getDisplayCurrency } from '@/core/money/currency'
import { Chart } from '@/core/ui/charts/Chart'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { EVERYBODY } from '@/manager/shared/StaffFilter'
import { Stats } from '../common/Stats'
import { hours, money } from '../shared/analyticsFormats'
import { useRangeFilters } from '../shared/useRangeFilters'
import { WorkforceFiltersCard } from '../shared/WorkforceFiltersCard'
import { type LaborBucket, useWorkforce, type WorkforceAnalytics } from '../shared/workforce'
import { DepartmentCosts, EmployeeCosts, OvertimeRisk, PayrollReadiness } from './LaborCostCards'

/**
 * Kept outside the component, so the table gets the same array on each render. The cells format
 * missing figures themselves; only the shift count needs its own 0.
 */
const TREND_COLUMNS: Column<LaborBucket>[] = [
  { label: 'Period', cell: (row) => row.bucket, noWrap: true },
  { label: 'Labor cost', cell: (row) => money(row.labor_cost), numeric: true },
  { label: 'Hours', cell: (row) => hours(row.worked_hours), numeric: true },
  { label: 'OT', cell: (row) => hours(row.overtime_hours), numeric: true },
  { label: 'Paid leave', cell: (row) => hours(row.paid_leave_hours), numeric: true },
  { label: 'Shifts', cell: (row) => row.worked_shifts ?? 0, numeric: true },
]

export function LaborCostOverview() {
  // These filters belong to this page alone and start with the whole staff; LeaveReadinessTab is
  // handed its filters from outside instead.
  const [filters, change] = useRangeFilters(EVERYBODY)
  // A change of filters comes back through here as a new query, so nothing has to be reloaded by
  // hand when the range or staff changes.
  const workforce = useWorkforce(filters)
  // The filter card stays mounted whether or not there is data, so the range can still be changed
  // and the refresh pressed after a failed load. Only the report below it comes and goes.
  return (
    <Stack spacing={2}>
      <WorkforceFiltersCard
        title="Workforce Filters"
        description="Track actual worked labor cost, overtime, paid leave cost, and payroll readiness using workforce analytics data."
        refreshLabel="Refresh workforce"
        filters={filters}
        onChange={change}
        workforce={workforce}
      />
      {workforce.data && <LaborCosts report={workforce.data} />}
    </Stack>
  )
}

function LaborCosts({ report }: { report: WorkforceAnalytics }) {
  // Both parts may be missing from a report, so every figure below is read with optional access.
  const { kpis, payroll_readiness: open } = report
  // One entry for each day, week or month, depending on the chosen grouping. An absent series
  // becomes an empty one, for which the chart shows its own text.
  const series = report.series ?? []
  // Chart labels and values are both mapped from the same series, so they match by position; a
  // missing cost is drawn as 0 rather than skipped, as a gap would shift the later bars under the
  // wrong period. The table repeats the series with more columns, and is left out when there are
  // no periods, since the chart already says so.
  return (
    <>
      <SectionCard
        title="Labor Cost Overview"
        description="Actual worked hours, overtime cost, paid leave cost, and payroll readiness signals for the selected window."
      >
        <Stats
          items={[
            ['Estimated Labor Cost', money(kpis?.estimated_labor_cost)],
            ['Worked Hours', hours(kpis?.worked_hours), `${kpis?.worked_shifts ?? 0} shifts`],
            ['Overtime Hours', hours(kpis?.overtime_hours)],
            ['Paid Leave Cost', money(kpis?.paid_leave_cost)],
            ['Employees Worked', kpis?.employees_worked],
            ['Pending Time Approvals', open?.pending_time_approvals],
            ['Pending Leave Requests', open?.pending_leave_requests],
            ['Anomalies', open?.anomaly_count],
          ]}
        />
      </SectionCard>
      <SectionCard
        title="Labor Cost Trend"
        description="Use daily, weekly, or monthly grouping to spot labor-cost spikes before payroll closes."
      >
        <Chart
          kind="bar"
          label="Labor cost by period"
          categoryLabel="Period"
          categories={series.map(({ bucket }) => bucket)}
          series={[{ label: 'Labor cost', values: series.map((row) => row.labor_cost ?? 0) }]}
          format={money}
          unit={getDisplayCurrency()}
          emptyText="No worked hours or approved paid leave in this range."
        />
        {series.length > 0 && (
          <DataTable label="Labor cost trend" columns={TREND_COLUMNS} rows={series} pageSize={7} emptyText="" noCards />
        )}
      </SectionCard>
      <AutoGrid min={420}>
        <OvertimeRisk report={report} />
        <PayrollReadiness report={report} />
      </AutoGrid>
      <AutoGrid min={420}>
        <DepartmentCosts report={report} />
        <EmployeeCosts report={report} />
      </AutoGrid>
    </>
  )
}
