/*
 * Draws worked, approved and time-off hours per day as bars, then a row of chips for the days that
 * have issues. The rows come in already grouped and ordered, and bars and chips are both built
 * from the same shortened list. The chip row is left out when no day has an issue.
 */
import { formatDate } from '@/core/dates/formatDate'
import { Chart } from '@/core/ui/charts/Chart'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { MOST_TREND_COLUMNS } from '@/scheduling/shared/InsightWidgets'
import { hoursText } from '@/scheduling/shared/insightTexts'
import type { DayRow } from './attendanceFigures'

/**
 * Shared by the axis and the chips, so that a day reads the same in both places.
 */
const dayLabel = ({ date }: DayRow) => formatDate(date, null, { month: 'short', day: 'numeric' })

/** The bars stand side by side: approved hours are among the worked ones, and a stack would count them twice. */
export function DailyHoursChart({ rows }: { rows: readonly DayRow[] }) {
  // Cut before the issues are picked, so a chip cannot name a day that has no bars above it.
  const days = rows.slice(0, MOST_TREND_COLUMNS)
  const withIssues = days.filter(({ issueCount }) => issueCount > 0)
  return (
    <>
      <Chart
        kind="bar"
        label="Hours by day"
        categoryLabel="Day"
        unit="Hours"
        emptyText="No time data in this range."
        format={hoursText}
        categories={days.map(dayLabel)}
        series={[
          { label: 'Worked', tone: 'info', values: days.map((day) => day.workedHours) },
          { label: 'Approved', tone: 'success', values: days.map((day) => day.approvedHours) },
          { label: 'PTO', tone: 'default', values: days.map((day) => day.ptoHours) },
        ]}
      />
      {withIssues.length > 0 && (
        <Row>
          <Muted>Issues</Muted>
          {withIssues.map((day) => (
            <StatusChip key={day.date} color="warning" label={`${dayLabel(day)} · ${day.issueCount} issue signals`} />
          ))}
        </Row>
      )}
    </>
  )
}
