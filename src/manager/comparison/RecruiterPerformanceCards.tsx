/*
 * Shows compared employees as cards with their figures, and below them one bar chart of bookings
 * and conversion rates. Cards, chart categories and both series are built from the same array in
 * the same order, so a bar belongs to its employee by position alone. Nothing is fetched or kept
 * in state here: the rows come in as a prop.
 */
import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { Chart } from '@/core/ui/charts/Chart'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { ifAny, StatusChip } from '@/core/ui/StatusChip'
import { employeeName } from '../shared/employee'
import { CHART_TITLE, type ComparisonRow, departmentOf } from './comparison'

/** The chart needs a category for each of two namesakes. */
function distinctNames(rows: readonly ComparisonRow[]) {
  // The first holder of a name keeps it plain and a later one gets the id added: two rows named
  // "Ana Li" with ids 4 and 9 become "Ana Li" and "Ana Li (#9)".
  const names = rows.map((row) => employeeName(row))
  return names.map((name, index) => (names.indexOf(name) === index ? name : `${name} (#${rows[index]?.id})`))
}

export function RecruiterPerformanceCards({ data }: { data: readonly ComparisonRow[] }) {
  // Without rows the whole report is left out, including the element with the id
  // "comparison-report", so code that looks it up has to expect nothing.
  if (!data.length) return null
  return (
    <Stack id="comparison-report" spacing={2}>
      <AutoGrid min={280} keepEmpty>
        {data.map((row) => (
          <PerformanceCard key={row.id} row={row} />
        ))}
      </AutoGrid>
      <SectionCard title={CHART_TITLE}>
        <Chart
          kind="bar"
          label={CHART_TITLE}
          categoryLabel="Employee"
          categories={distinctNames(data)}
          series={[
            { label: 'Bookings', values: data.map((row) => row.total_bookings), tone: 'primary' },
            { label: 'Conversion Rate', values: data.map((row) => row.conversion_rate), tone: 'success' },
          ]}
          height={250}
        />
      </SectionCard>
    </Stack>
  )
}

const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <Row justify="between" sx={{ typography: 'body2', minHeight: 24 }}>
    {label}: {children}
  </Row>
)

/**
 * The goal bar takes a number from 0 to 100, so its rate is forced into that range: 130 fills the
 * bar, -5 leaves it empty, and a value that is not a number counts as 0. The other figures are
 * printed as they come.
 */
const PerformanceCard = ({ row }: { row: ComparisonRow }) => (
  <SectionCard title={employeeName(row)} description={departmentOf(row)}>
    <Stack spacing={1}>
      <Line label="Total Bookings">
        <strong>{row.total_bookings}</strong>
      </Line>
      <Line label="Avg Duration">
        <strong>{row.average_duration} min</strong>
      </Line>
      <Line label="Conversion Rate">
        <StatusChip color="success" label={`${row.conversion_rate}%`} />
      </Line>
      <Line label="Goal Completion">
        <LinearProgress
          variant="determinate"
          aria-label="Goal completion"
          value={Math.min(100, Math.max(0, Number(row.goal_completion_rate) || 0))}
          sx={{ flex: '0 1 50%', height: 8, borderRadius: 4 }}
        />
      </Line>
      <Line label="Active Days">
        <StatusChip color="primary" label={String(row.active_days)} />
      </Line>
      <Line label="No-Show Rate">
        <StatusChip color={ifAny(row.no_show_rate, 'warning')} label={`${row.no_show_rate}%`} />
      </Line>
    </Stack>
  </SectionCard>
)
