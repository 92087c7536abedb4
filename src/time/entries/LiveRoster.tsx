/*
 * Shows who is clocked in as a collapsible, paged grid of cards. It reads the roster from the same
 * query that loads the time entries, so its refresh button reloads both. The header chips and the
 * update time appear once data exists, while the body goes through a loading wrapper that has its
 * own failure text.
 */
import ExpandLess from '@mui/icons-material/ExpandLess'
import ExpandMore from '@mui/icons-material/ExpandMore'
import Refresh from '@mui/icons-material/Refresh'
import Card from '@mui/material/Card'
import { memo, useState } from 'react'
import { dayIn, todayIn } from '@/core/dates/formatDate'
import { readTimestamp } from '@/core/dates/formatInZone'
import { Chips } from '@/core/ui/Chips'
import { EmptyState } from '@/core/ui/EmptyState'
import { IconAction } from '@/core/ui/IconAction'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import { EmployeeCell } from '@/manager/shared/EmployeeAvatar'
import { formatRefreshTime, formatRosterTime, formatShortPunchTime } from '../shared/punchTimes'
import type { RosterEntry } from '../shared/timeEntry'
import { pictureOf } from './entryEmployee'
import { countOnBreak } from './entryFigures'
import { rosterChips } from './rosterChips'
import type { TimeEntriesState } from './useTimeEntries'

const CARDS_A_PAGE = 24

/** With its day once that has passed: mostly somebody forgot to clock out. */
function clockInOf({ clock_in, timezone }: RosterEntry): string {
  const start = readTimestamp(clock_in)
  const isOfToday = !start || dayIn(start, timezone) === todayIn(timezone)
  return (isOfToday ? formatRosterTime : formatShortPunchTime)(clock_in, timezone)
}

const RosterCard = memo(({ row }: { row: RosterEntry }) => (
  <Card
    variant="outlined"
    sx={{ display: 'grid', gap: 1.25, p: 1.5, ...(row.break_in_progress && { borderColor: 'warning.main' }) }}
  >
    <EmployeeCell
      size={40}
      employee={{ id: row.recruiter_id, name: row.employee_name, profile_image_url: pictureOf(row) }}
      detail={`Clocked in ${clockInOf(row)}`}
    />
    <Chips chips={rosterChips(row)} />
  </Card>
))

function RosterCards({ roster }: { roster: readonly RosterEntry[] }) {
  // The hook has to run before the early return for an empty roster, because React needs the same
  // hooks in the same order on each render.
  const { shown, paging } = usePaging(roster, CARDS_A_PAGE)
  // Reached only with loaded data, so the sentence is never shown for a roster that is still
  // loading or has failed without data.
  if (!roster.length) return <EmptyState>No one is clocked in right now.</EmptyState>
  return (
    <>
      <AutoGrid min={300} keepEmpty sx={{ gap: 1.5 }}>
        {shown.map((row) => (
          <RosterCard key={row.id} row={row} />
        ))}
      </AutoGrid>
      <Pager {...paging} onPageSizeChange={undefined} />
    </>
  )
}

export function LiveRoster({ list }: { list: TimeEntriesState }) {
  const { query } = list
  // Undefined until the first load. The chips test for that instead of showing 0, since an empty
  // roster is a real answer and an unloaded one is not.
  const roster = query.data?.roster
  // Collapsing removes the cards from the page but leaves the header with its counts.
  const [isOpen, setIsOpen] = useState(true)
  const onBreak = countOnBreak(roster ?? [])
  return (
    <SectionCard
      title="Live roster"
      description={
        <>
          Who’s clocked in right now
          {roster && (
            <Muted variant="caption" component="div">
              {`Updated ${formatRefreshTime(new Date(query.dataUpdatedAt).toISOString())}`}
            </Muted>
          )}
        </>
      }
      actions={
        <>
          {roster && <StatusChip color="primary" label={`${roster.length} active`} />}
          {roster && <StatusChip color={onBreak ? 'warning' : 'default'} label={`${onBreak} on break`} />}
          <IconAction label={isOpen ? 'Collapse roster' : 'Expand roster'} onClick={() => setIsOpen(!isOpen)}>
            {isOpen ? <ExpandLess /> : <ExpandMore />}
          </IconAction>
          <IconAction label="Refresh roster" disabled={query.isFetching} onClick={() => query.refetch()}>
            <Refresh />
          </IconAction>
        </>
      }
    >
      {isOpen && (
        <Loaded query={query} what="roster" rows={2} failureText="Failed to load the roster.">
          {({ roster }) => <RosterCards roster={roster} />}
        </Loaded>
      )}
    </SectionCard>
  )
}
