/*
 * Shows availability rows in a paged table, marks those blocked by leave and lets the user narrow
 * the list to blocked or usable ones. The rows come from the parent's query, and only the chosen
 * view is kept here. `isBlockedByLeave` decides the filter, the count, the row tint and the chips,
 * so the four agree with each other.
 */
import Box from '@mui/material/Box'
import { alpha, useTheme } from '@mui/material/styles'
import Tooltip from '@mui/material/Tooltip'
import { useMemo, useState } from 'react'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import type { Load } from '@/core/ui/Loaded'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import type { Service } from '../shared/catalog'
import {
  type AvailabilityRow,
  BLOCKED_LABEL,
  blockDetails,
  isBlockedByLeave,
  seatsOf,
  serviceLabel,
} from './availabilityRow'

/**
 * The keys double as the type of the `view` state, so a key added here needs a branch in the
 * filter too.
 */
const VIEWS = optionsOf({ all: 'All availability', blocked: 'Blocked by leave', available: 'Available only' })

/** On a phone the chip is wider than its cell. */
const wrappingChipSx = { '& .MuiChip-root': { height: 'auto' }, '& .MuiChip-label': { py: 0.25, whiteSpace: 'normal' } }

/**
 * `describeChild` makes the tooltip a description, which leaves the chip's own text as its
 * accessible name. The span gives the tooltip an element to attach to and carries the wrapping
 * styles.
 */
const LeaveChips = ({ row }: { row: AvailabilityRow }) => (
  <>
    <Tooltip describeChild title={blockDetails(row)}>
      <Box component="span" sx={wrappingChipSx}>
        <StatusChip color="warning" label={BLOCKED_LABEL} />
      </Box>
    </Tooltip>
    {row.leave_type && <StatusChip label={`${row.leave_type} leave`} />}
  </>
)

/**
 * The test is on the object, not on the number: a full group still reads "0/5", and "-" stands
 * only where `seatsOf` gives nothing.
 */
function seatsText(row: AvailabilityRow) {
  const seats = seatsOf(row)
  return seats ? `${seats.left}/${seats.total}` : '-'
}

/**
 * `services` may be undefined while the catalog loads, and `serviceLabel` is then called without
 * it. Every mode other than "group" is shown as 1:1.
 */
const columnsWith = (services?: Service[]): Column<AvailabilityRow>[] => [
  { label: 'Starts', noWrap: true, cell: ({ date, start_time }) => `${date} • ${start_time}` },
  {
    label: 'Service',
    isHeadline: true,
    cell: (row) => (
      <Row>
        {serviceLabel(row, services)}
        {isBlockedByLeave(row) && <LeaveChips row={row} />}
      </Row>
    ),
  },
  { label: 'Type', cell: ({ mode }) => (mode === 'group' ? 'Group' : '1:1') },
  { label: 'Capacity', numeric: true, cell: (row) => seatsOf(row)?.total ?? '-' },
  { label: 'Seats left', numeric: true, cell: seatsText },
]

export function AvailabilityRows({ query, services }: { query: Load<AvailabilityRow[]>; services?: Service[] }) {
  const { palette } = useTheme()
  const [view, setView] = useState<(typeof VIEWS)[number]['value']>('all')
  // Keeps the same column array between renders, for example when the view changes, until the
  // services themselves change.
  const columns = useMemo(() => columnsWith(services), [services])
  const rows = query.data ?? []
  // One comparison serves both narrower views: "blocked" keeps rows where the check is true,
  // "available" those where it is false.
  const shown = view === 'all' ? rows : rows.filter((row) => isBlockedByLeave(row) === (view === 'blocked'))
  // Counted over all rows, not the filtered ones, so the chip keeps its number when the view
  // changes. The empty text likewise looks at `rows` to tell an empty filter result from no data.
  const blockedCount = rows.filter(isBlockedByLeave).length

  return (
    <SectionCard
      title="Availability rows"
      description="Blocked rows are kept for audit but should not be treated as usable availability."
    >
      <FilterBar
        actions={
          <StatusChip
            color={blockedCount ? 'warning' : 'default'}
            label={`${blockedCount} blocked by approved leave`}
          />
        }
      >
        <SelectField label="Availability view" options={VIEWS} value={view} onChange={setView} />
      </FilterBar>
      {query.isLoading ? (
        <LoadingRows label="Loading slots…" />
      ) : (
        <DataTable
          label="Availability rows"
          columns={columns}
          rows={shown}
          query={query}
          emptyText={rows.length ? 'No availability rows match this filter.' : 'No availability rows yet.'}
          rowColor={(row) => (isBlockedByLeave(row) ? alpha(palette.warning.main, 0.1) : undefined)}
          pageSize={10}
          filters={view}
        />
      )}
    </SectionCard>
  )
}
