/*
 * The four detail cards of the labor cost report: overtime risk, payroll readiness, cost by
 * department and cost by employee. Each takes its own part of the workforce report and turns it
 * into bars, chips or person rows, without fetching anything or changing the report. Lists that
 * the report lacks become empty, which brings up the card's empty text, and missing counts are
 * shown as 0.
 */
import Divider from '@mui/material/Divider'
import { BarList } from '@/core/ui/figures/BarList'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import { type Figure, hours, money } from '../shared/analyticsFormats'
import { type ChipText, FigureChips } from '../shared/Chips'
import type { WorkforceAnalytics } from '../shared/workforce'
import { departmentOf, PersonRows } from './PersonRows'

interface Props {
  report: WorkforceAnalytics
}

export function OvertimeRisk({ report }: Props) {
  // Ten employees a page; only the shown slice is turned into bars, while the pager below moves
  // through the whole list.
  const { shown, paging } = usePaging(report.overtime_risk ?? [], 10)
  return (
    <SectionCard
      title="Overtime & Risk"
      description="Employees already in overtime or approaching the weekly threshold."
    >
      <BarList
        label="Overtime risk"
        max={1}
        emptyText="No overtime risk in the selected range."
        bars={shown.map((row) => {
          // Any status other than overtime is shown as close to it, so the report must list only
          // employees who are at risk.
          const [label, tone] =
            row.status === 'overtime'
              ? (['In overtime', 'error'] as const)
              : (['Close to overtime', 'warning'] as const)
          // The bar is the share of the threshold that is used up: 38 hours against 40 give 0.95
          // on a scale that ends at 1. The divisor is at least 1, so a missing or zero threshold
          // cannot divide by zero. The hint gives the hours themselves, since the bar's text is
          // taken by the status chip.
          return {
            label: (
              <>
                {row.employee}
                <Muted variant="caption" component="div">{`${departmentOf(row)} · ${row.week}`}</Muted>
              </>
            ),
            value: (row.hours ?? 0) / Math.max(1, row.threshold ?? 0),
            text: <StatusChip color={tone} label={label} />,
            hint: `${hours(row.hours)} against a ${hours(row.threshold)} threshold`,
            tone,
          }
        })}
      />
      <Pager {...paging} />
    </SectionCard>
  )
}

/**
 * Any open item turns the chip to a warning: a count of 3 is a warning, while 0 or a missing count
 * reads as 0 and shows success.
 */
const openItems = (label: string, count: Figure): ChipText => [`${label}: ${count ?? 0}`, count ? 'warning' : 'success']

/**
 * The open counts come from payroll_readiness but the pay estimates from kpis. Either may be
 * missing, hence the optional access on both.
 */
export function PayrollReadiness({ report: { kpis, payroll_readiness: open } }: Props) {
  return (
    <SectionCard title="Payroll Readiness" description="What still needs review before payroll can close cleanly.">
      <FigureChips
        items={[
          openItems('Pending time approvals', open?.pending_time_approvals),
          openItems('Pending leave requests', open?.pending_leave_requests),
          openItems('Time anomalies', open?.anomaly_count),
        ]}
      />
      <Divider />
      <div>
        <Muted>{`Estimated regular pay: ${money(kpis?.regular_pay)}`}</Muted>
        <Muted>{`Estimated overtime pay: ${money(kpis?.overtime_pay)}`}</Muted>
        <Muted>{`Paid leave hours: ${hours(kpis?.paid_leave_hours)}`}</Muted>
      </div>
    </SectionCard>
  )
}

export function DepartmentCosts({ report }: Props) {
  // The first row sets the scale of all bars, so the report has to put the costliest department
  // first. With 5000 in front, a department of 2500 fills half the width. The floor of 1 keeps the
  // scale above zero when there are no rows or no costs.
  const rows = report.department_breakdown ?? []
  return (
    <SectionCard title="Department Cost Breakdown" description="Compare labor cost and overtime by department.">
      <BarList
        label="Cost by department"
        format={money}
        max={Math.max(1, rows[0]?.total_cost ?? 0)}
        emptyText="No department cost data in this range."
        bars={rows.map((row) => ({
          label: departmentOf(row),
          value: row.total_cost ?? 0,
          hint: `${row.employees ?? 0} employee(s) · ${hours(row.worked_hours)} · OT ${hours(row.overtime_hours)}`,
        }))}
      />
    </SectionCard>
  )
}

export function EmployeeCosts({ report }: Props) {
  // The first ten rows are shown in the report's own order, without a pager; nothing is sorted
  // here. The paid leave chip appears only for a cost above zero, as a missing cost becomes NaN or
  // 0 and fails the comparison.
  const rows = report.employee_breakdown ?? []
  return (
    <SectionCard
      title="Employee Cost Breakdown"
      description="See who is driving labor cost and overtime in the selected period."
    >
      <PersonRows
        emptyText="No employee cost data in this range."
        rows={rows.slice(0, 10).map((row) => ({
          name: row.employee,
          figure: money(row.total_cost),
          caption: `${departmentOf(row)} · ${hours(row.worked_hours)} · OT ${hours(row.overtime_hours)}`,
          chips: [
            `Rate ${money(row.hourly_rate)}/h`,
            `Regular ${money(row.regular_pay)}`,
            `OT ${money(row.overtime_pay)}`,
            Number(row.paid_leave_cost) > 0 && [`Paid leave ${money(row.paid_leave_cost)}`, 'success'],
          ],
        }))}
      />
    </SectionCard>
  )
}
