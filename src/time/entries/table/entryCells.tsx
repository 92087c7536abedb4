// The cells of the approvals table. Each is memoized, so that ticking every row draws none of them anew.
import ButtonBase from '@mui/material/ButtonBase'
import { memo } from 'react'
import { formatHours, NO_VALUE } from '@/core/format'
import { Chips, HintedChip } from '@/core/ui/Chips'
import { StatusChip } from '@/core/ui/StatusChip'
import { summarizeLeaveReadiness } from '@/leave/shared/leaveReadiness'
import { EmployeeCell } from '@/manager/shared/EmployeeAvatar'
import { entryHours, isLeaveEntry, isScheduledOnlyEntry } from '../../common/timeEntryRules'
import type { EmployeesById } from '../../filters/useTimeFilters'
import { formatPunchTime } from '../../shared/punchTimes'
import type { RosterEntry, TimeEntry } from '../../shared/timeEntry'
import { anomalyChipsOf } from '../../shared/timeEntryChips'
import type { OpenEntry } from '../actions/EntryMenu'
import { employeeOfEntry } from '../entryEmployee'
import { Caption, LeaveWarnings, Lines, NotClockedIn } from './cellParts'
import {
  breakChips,
  estimatedHoursChip,
  hoursSourceText,
  leaveStateChips,
  scheduledHoursText,
  statusChips,
} from './rowChips'

interface Props {
  entry: TimeEntry
}

const nameButtonSx = {
  justifyContent: 'start',
  font: 'inherit',
  textAlign: 'start',
  borderRadius: 1,
  '&:hover': { color: 'primary.text' },
  '&.Mui-focusVisible': { outline: '2px solid', outlineOffset: 2 },
}

/**
 * memo compares the props by identity, so the cell is spared a redraw only while entry, employees
 * and onOpen stay the same objects. An onOpen created anew on each render of the caller would undo
 * this.
 */
export const NameCell = memo(
  ({ entry, employees, onOpen }: Props & { employees: EmployeesById; onOpen: OpenEntry }) => {
    const employee = employeeOfEntry(entry, employees)
    return (
      <ButtonBase data-wide aria-haspopup="dialog" onClick={() => onOpen('history', entry)} sx={nameButtonSx}>
        <EmployeeCell employee={employee} size={36} detail={employee.email} />
      </ButtonBase>
    )
  },
)

/**
 * The side is spliced into the field names: 'in' reads clock_in, clock_in_ip, clock_in_device_hint
 * and clock_in_unusual. Renaming one of these fields for one side alone breaks the pattern, and
 * the types report it.
 */
function PunchLine({ entry, side }: Props & { side: 'in' | 'out' }) {
  const address = entry[`clock_${side}_ip`]
  // An empty hint falls back too, because of ||, so the tooltip always has text, such as "Clock-in
  // device".
  const device = entry[`clock_${side}_device_hint`] || `Clock-${side} device`
  return (
    <Chips chips={[]}>
      {side === 'in' ? 'In' : 'Out'} {formatPunchTime(entry[`clock_${side}`], entry.timezone)}
      {address &&
        (entry[`clock_${side}_unusual`] ? (
          <HintedChip label={address} color="error" hint={device} />
        ) : (
          // No stop for the keyboard: a long table has two of them in each row.
          <span title={device}>
            <StatusChip label={address} />
          </span>
        ))}
    </Chips>
  )
}

export const ClockedCell = memo(({ entry }: Props) => {
  // The order of the tests matters: scheduled-only entries and leave are taken out first, so that
  // the two punch lines below are drawn for neither.
  if (isScheduledOnlyEntry(entry)) return <NotClockedIn entry={entry} />
  if (isLeaveEntry(entry))
    return (
      <Lines isWide>
        <Chips chips={leaveStateChips(summarizeLeaveReadiness(entry))}>{entry.leave_label || 'Time off'}</Chips>
        <Caption>{entry.reason}</Caption>
      </Lines>
    )
  return (
    <Lines isWide>
      <PunchLine entry={entry} side="in" />
      <PunchLine entry={entry} side="out" />
    </Lines>
  )
})

function HoursChips({ entry }: Props) {
  // Same order of cases as in ClockedCell, so both cells of a row treat an entry as the same kind.
  if (isScheduledOnlyEntry(entry))
    return <Chips chips={[{ label: scheduledHoursText(entry) }, { label: 'Not worked yet', color: 'warning' }]} />
  if (!isLeaveEntry(entry)) return <Chips chips={breakChips(entry)} />
  const leave = summarizeLeaveReadiness(entry)
  const kind = leave.isPaid ? 'Paid leave hours' : 'Unpaid time-off hours'
  // A falsy source passes through the && below and leaves its chip out.
  const source = hoursSourceText(leave)
  return (
    <Chips chips={[{ label: kind }, source && { label: source }, estimatedHoursChip(leave)]}>
      <LeaveWarnings leave={leave} />
    </Chips>
  )
}

/**
 * A scheduled-only entry gets NO_VALUE in bold, not a figure, so its planned hours appear just in
 * the chip beneath and are not read as worked ones.
 */
export const HoursCell = memo(({ entry }: Props) => (
  <Lines>
    <strong>{isScheduledOnlyEntry(entry) ? NO_VALUE : formatHours(entryHours(entry))}</strong>
    <HoursChips entry={entry} />
  </Lines>
))

/**
 * Leave shows NO_VALUE, whereas an entry without anomalies gives false, which React draws as an
 * empty cell.
 */
export const AnomaliesCell = memo(({ entry }: Props) => {
  if (isLeaveEntry(entry)) return NO_VALUE
  const chips = anomalyChipsOf(entry)
  return chips.length > 0 && <Chips chips={chips} />
})

/**
 * clockedIn is undefined for an entry that has no roster row, and the break chip is then left out.
 */
export const StatusCell = memo(({ entry, clockedIn }: Props & { clockedIn?: RosterEntry }) => (
  <Chips chips={statusChips(entry, clockedIn)} />
))
