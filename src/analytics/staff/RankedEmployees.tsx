/*
 * Names the rows of a KPI ranking, draws them as bars and exports them as CSV. `nameRows` has to
 * come first: it joins each row with the employee directory, and both the list and the export take
 * its result. The rows keep the order they arrive in, and a rank is just a row's position in it.
 */
import Chip from '@mui/material/Chip'
import Tooltip from '@mui/material/Tooltip'
import { type Cell, toCsv } from '@/core/files/csv'
import { saveFile } from '@/core/files/saveFile'
import { BarList } from '@/core/ui/figures/BarList'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Department } from '@/manager/shared/departmentsQuery'
import type { Employee } from '@/manager/shared/employee'
import { formatKpiValue } from './kpiMetrics'
import type { KpiRankingRow } from './kpiRanking'
import type { KpiQuestion } from './kpiRankingQuery'
import { providerDisplayName } from './staffNames'

/**
 * An id that is not in the list is shown as it is, so department 7 reads "7" until the departments
 * have loaded. Without an id the result is empty, which callers use to leave the department out.
 */
export const departmentName = (departments: readonly Department[] = [], id?: number | null) =>
  departments.find((one) => one.id === id)?.name ?? String(id ?? '')

/** The rows with what the directory knows of each employee. */
export const nameRows = (rows: KpiRankingRow[], employees: readonly Employee[], departments?: readonly Department[]) =>
  rows.map((row) => {
    // The conversion lets an id that arrives as text match the directory's numeric one.
    const member = employees.find(({ id }) => id === Number(row.provider_id))
    // An employee missing from the directory is named by the id alone, such as "Provider #12"; the
    // row is kept.
    const name = providerDisplayName(member ?? { id: row.provider_id })
    return { ...row, name, department: departmentName(departments, member?.department_id), email: member?.email }
  })

type NamedKpiRow = ReturnType<typeof nameRows>[number]

/** In its lines the names stand in quotes and the numbers bare. */
export function exportKpiRankingCsv({ metric, from, to, departmentId, employeeId }: KpiQuestion, rows: NamedKpiRow[]) {
  // Empty parts drop out when the name is joined: revenue for department 4 with no employee gives
  // "top10_revenue_2026-03-01_2026-03-15_dept4.csv".
  const name = ['top10', metric.key, from, to, departmentId && `dept${departmentId}`, employeeId && `prov${employeeId}`]
  const head = [
    'rank',
    'provider_id',
    'provider_name',
    'department',
    metric.label,
    'bookings',
    'minutes',
    'count',
    'secondary',
  ]
  // The cells must stay in the order of `head`, since nothing else ties a value to its column.
  const lines = rows.map((row, index) => [
    index + 1,
    row.provider_id,
    row.name,
    row.department,
    row.value,
    row.bookings,
    row.minutes,
    row.count,
    row.secondary,
  ])
  // `quoteAll` holds for a whole call, so each cell is written by a call of its own and the commas
  // are added afterwards.
  const cellOf = (cell: Cell) => toCsv([[cell]], { quoteAll: typeof cell === 'string' })
  const text = [toCsv([head]), ...lines.map((line) => line.map(cellOf).join(','))].join('\n')
  saveFile(text, `${name.filter(Boolean).join('_')}.csv`, 'text/csv;charset=utf-8')
}

/**
 * Zero is a real figure and stays; only absent ones are dropped. 12 bookings, no minutes and a
 * count of 0 give "Bookings: 12 · Count: 0".
 */
const contextOf = ({ bookings, minutes, count }: KpiRankingRow) =>
  Object.entries({ Bookings: bookings, Minutes: minutes, Count: count })
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([label, value]) => `${label}: ${value}`)
    .join(' · ')

interface Props {
  question: KpiQuestion
  /** The names of those chosen, empty for everybody. */
  department?: string
  selected?: string
  /**
   * Undefined until the ranking has loaded, which leaves the list out; an empty array shows the
   * text for no data instead.
   */
  rows?: NamedKpiRow[]
}

/**
 * The first row's value sets the scale of the bars, so the rows must come best first. The scale
 * never ends below 1: a top revenue of 250 is measured against 250, but a top rate of 0.4 against
 * 1, and a ranking of zeros does not divide by zero.
 */
export function RankedEmployees({ question: { metric, from, to, tz }, department, selected, rows }: Props) {
  const scope = [department && `Dept: ${department}`, selected && `Employee: ${selected}`]
  return (
    <Section
      title={metric.label}
      description={[`Top 10 • ${from} → ${to} (${tz})`, ...scope].filter(Boolean).join(' • ')}
    >
      {rows && (
        <BarList
          label={metric.label}
          max={Math.max(1, rows[0]?.value ?? 1)}
          emptyText="No data found for the selected filters."
          bars={rows.map((row, index) => ({
            label: (
              <Row>
                <StatusChip color="primary" label={`#${index + 1}`} />
                <strong>{row.name}</strong>
                {row.department && <StatusChip label={row.department} />}
                {row.email && (
                  <Tooltip title={row.email} describeChild>
                    <Chip size="small" variant="outlined" label="email" tabIndex={0} />
                  </Tooltip>
                )}
              </Row>
            ),
            value: row.value ?? 0,
            text: formatKpiValue(metric.kind, row.value),
            hint: contextOf(row),
          }))}
        />
      )}
    </Section>
  )
}
