/*
 * Describes the columns of the time history table and decides which records may become the current
 * shift. That decision sits in choiceOf alone: DateCell uses it to pick between a button and plain
 * text, and the card's row click uses it again, so both agree. The cells keep the zone and
 * callback they were built with, so a change of either needs a new set of columns.
 */
import Link from '@mui/material/Link'
import Typography from '@mui/material/Typography'
import type { MouseEvent } from 'react'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { formatShortPunchTime } from '@/time/shared/punchTimes'
import type { TimeEntry } from '@/time/shared/timeEntry'
import { timeEntryStatusColor } from '@/time/shared/timeEntryChips'
import { isActiveStatus } from '../clock/currentShift'
import type { ShiftChoice } from '../clock/useCurrentShift'

/** Only a record that is still open can become the current shift. */
export const choiceOf = ({ id, status, date }: TimeEntry): ShiftChoice | undefined =>
  Number(id) && isActiveStatus(status) ? { id: Number(id), date } : undefined

/**
 * Null, undefined or empty text renders no element, so cells can pass optional values without
 * testing them first.
 */
const Caption = ({ children }: { children?: string | null }) =>
  children && (
    <Muted variant="caption" component="div">
      {children}
    </Muted>
  )

/**
 * A closed record shows its bare date; an open one shows the date as a button that chooses it.
 */
function DateCell({ entry, onChoose }: { entry: TimeEntry; onChoose: (choice: ShiftChoice) => void }) {
  const choice = choiceOf(entry)
  if (!choice) return entry.date
  const choose = (event: MouseEvent) => {
    // Without this the click would also reach the row, whose own handler would report the same
    // choice a second time.
    event.stopPropagation()
    onChoose(choice)
  }
  // A real button can be reached by keyboard, and its presence in the row is what the card's
  // cursor style looks for.
  return (
    <Link component="button" aria-label={`Show the shift of ${entry.date}`} onClick={choose} sx={{ font: 'inherit' }}>
      {entry.date}
    </Link>
  )
}

/**
 * The widths add up to 100% (22 + 26 + 12 + 18 + 22), so a wider column has to take its share from
 * another.
 */
export const historyColumns = (
  zone: string | null | undefined,
  onChoose: (choice: ShiftChoice) => void,
): Column<TimeEntry>[] => [
  {
    label: 'Date',
    width: '22%',
    cell: (entry) => (
      <div>
        <DateCell entry={entry} onChoose={onChoose} />
        <Caption>{entry.period_label}</Caption>
      </div>
    ),
  },
  {
    label: 'Clocked',
    width: '26%',
    noWrap: true,
    // The record's own zone wins, and the page's zone steps in when the record names none.
    cell: ({ clock_in, clock_out, timezone }) => (
      <div>
        <div>In: {formatShortPunchTime(clock_in, timezone || zone)}</div>
        <div>Out: {formatShortPunchTime(clock_out, timezone || zone)}</div>
      </div>
    ),
  },
  {
    label: 'Hours',
    width: '12%',
    numeric: true,
    // A rounded figure wins even when it is 0: 7.5 rounded and 7.43 worked show "7.5h"; without a
    // rounded figure it is "7.43h", and with neither "0h".
    cell: (entry) => `${entry.hours_worked_rounded ?? entry.hours_worked ?? 0}h`,
  },
  {
    label: 'Breaks',
    width: '18%',
    // The chip's colour follows the compliance flag, while the extra line depends on the missing
    // minutes alone. Null or undefined minutes fail the > 0 test and show no line.
    cell: ({ break_minutes, break_non_compliant, break_missing_minutes }) => (
      <div>
        <StatusChip color={break_non_compliant ? 'error' : 'default'} label={`${break_minutes ?? 0}m`} />
        {Number(break_missing_minutes) > 0 && (
          <Typography variant="caption" component="div" sx={{ color: 'error.text' }}>
            Missing {break_missing_minutes}m
          </Typography>
        )}
      </div>
    ),
  },
  {
    label: 'Status',
    width: '22%',
    cell: ({ status, approved_by_name, reason }) => (
      <div>
        <StatusChip color={timeEntryStatusColor(status)} label={humanizeCode(status) || NO_VALUE} />
        <Caption>{approved_by_name && `By ${approved_by_name}`}</Caption>
        <Caption>{reason}</Caption>
      </div>
    ),
  },
]
