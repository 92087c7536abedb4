/*
 * Lists punches with their location evidence for the employee, department and dates chosen in the
 * filter bar. The filters feed one query, whose answer supplies the table rows, the summary cards
 * and the mode. The cards read the answer through useLastLoaded, while the table also looks at the
 * query itself to tell loading from an empty result. Refreshing and failure display are handed
 * that same query.
 */
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { Caption } from '../entries/table/cellParts'
import { RefreshButton } from '../filters/RefreshButton'
import { TimeFilterBar } from '../filters/TimeFilterBar'
import { useTimeFilters } from '../filters/useTimeFilters'
import { type PunchLocationRow, punchLocationsQuery } from '../shared/punchLocations'
import { formatDatedPunchTime } from '../shared/punchTimes'
import { PunchLocationEvidence } from './PunchLocationEvidence'

/**
 * Builds the time and evidence columns for one side of a shift. The narrow type of side matters:
 * it lets the compiler resolve the computed key to clock_in_location or clock_out_location.
 */
const punchColumns = (label: string, side: 'clock_in' | 'clock_out'): Column<PunchLocationRow>[] => [
  { label, width: '15%', cell: (row) => formatDatedPunchTime(row[side], row.timezone) },
  {
    label: `${label} Location`,
    width: '21%',
    // The punch text ends up in the accessible name of the map link, so that links in different
    // rows can be told apart.
    cell: (row) => (
      <PunchLocationEvidence
        punch={`${label}, ${row.employee?.name ?? ''}, ${row.date}`}
        location={row[`${side}_location`]}
      />
    ),
  },
]

/**
 * The widths fill the table: 17 + 11 + 2 × (15 + 21) = 100 percent. A new column has to take its
 * share from the others.
 */
const COLUMNS: Column<PunchLocationRow>[] = [
  {
    label: 'Employee',
    width: '17%',
    // The first line falls back from name to email to id, so a row without a name can still be
    // identified.
    cell: ({ employee }) => (
      <>
        <strong>{employee?.name || employee?.email || employee?.id}</strong>
        <Caption>{employee?.email}</Caption>
      </>
    ),
  },
  { label: 'Date', width: '11%', cell: (row) => row.date },
  ...punchColumns('Clock In', 'clock_in'),
  ...punchColumns('Clock Out', 'clock_out'),
]

export function PunchLocationsPage() {
  const filters = useTimeFilters()
  const { employeeId, departmentId, range } = filters.value
  // An unset employee or department is sent as an empty string.
  const query = useQuery(
    punchLocationsQuery({
      recruiter_id: employeeId ?? '',
      department_id: departmentId ?? '',
      start_date: range.from,
      end_date: range.to,
    }),
  )
  // Before there is an answer the empty object leaves all three undefined, so the cards show "off"
  // and 0 instead of failing.
  const { items, summary, policy } = useLastLoaded(query.data).data ?? {}

  // Rows are undefined while the query is loading, which keeps that state distinct from an answer
  // that has no items.
  return (
    <Stack spacing={2}>
      <SectionCard
        title="Punch Locations"
        description="Advisory GPS evidence captured only when employees tap Clock In or Clock Out. This is review-only and never blocks a punch."
        actions={<RefreshButton query={query} />}
      >
        <TimeFilterBar filters={filters} />
      </SectionCard>
      <StatGrid>
        <StatCard label="Mode" value={policy?.punch_location_mode || 'off'} />
        <StatCard label="Punches with evidence" value={summary?.with_location ?? 0} />
        <StatCard label="Missing location" value={summary?.missing_location ?? 0} />
        <StatCard label="Permission denied" value={summary?.permission_denied ?? 0} />
      </StatGrid>
      <SectionCard>
        <DataTable
          label="Punch locations"
          columns={COLUMNS}
          rows={query.isLoading ? undefined : items}
          rowKey={(row) => row.shift_id}
          query={query}
          failureText="Unable to load punch locations."
          emptyText="No punch location evidence found for this range."
        />
      </SectionCard>
    </Stack>
  )
}
