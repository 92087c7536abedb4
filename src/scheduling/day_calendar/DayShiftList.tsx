/*
 * Lists one day's shifts as chips in their employees' colors, with times, name and status. It
 * works on the shifts already loaded and filtered by the calendar's hook, and requests nothing
 * itself; a refresh is left to the parent.
 */
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Tooltip from '@mui/material/Tooltip'
import { useMemo } from 'react'
import { withWords } from '@/core/format'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { colorForEmployee } from '@/manager/shared/employee'
import { ColorChips } from '../calendar/ColorChips'
import { placeShift, timesOf } from '../calendar/placedShift'
import { entryLocalDate } from '../common/decorateShift'
import { shiftStatus } from '../shared/shift'
import { shortDay } from '../shared/slot_calendar/slotDay'
import type { AssignedShifts } from './useAssignedShifts'

interface Props {
  day: string
  assigned: AssignedShifts
  onRefresh: () => void
}

/** The shifts that start on one day. */
export function DayShiftList({ day, assigned: { shifts, names, isFetching, error, employees }, onRefresh }: Props) {
  // Chips are sorted by their label, which begins with the times, so that shifts with equal times
  // follow by name.
  const chips = useMemo(
    () =>
      shifts
        .filter((shift) => entryLocalDate(shift) === day)
        .map((shift) => {
          const id = shift.recruiter_id ?? 0
          // An id without a known name is shown as the bare number; only a shift without an
          // employee, whose id becomes 0, reads as unassigned.
          const name = names.get(id) ?? (id || 'Unassigned')
          return {
            key: shift.id,
            color: colorForEmployee(id),
            label: `${timesOf(placeShift(shift))} • ${name} (${withWords(shiftStatus(shift))})`,
          }
        })
        .sort((a, b) => a.label.localeCompare(b.label)),
    [shifts, names, day],
  )
  // An empty list is believed only once nothing is loading and nothing has failed. Until then the
  // title shows "…" instead of a count of 0; chips that are there already are counted even during
  // a reload.
  const isKnown = chips.length > 0 || !(isFetching || error || employees.error)
  return (
    <Section
      title={`${shortDay(day)} — ${isKnown ? chips.length : '…'} shift(s)`}
      actions={
        <>
          <Tooltip describeChild title="Each chip uses the employee color">
            <Chip size="small" variant="outlined" label="Legend: color by employee" />
          </Tooltip>
          <Button size="small" onClick={onRefresh}>
            Refresh
          </Button>
        </>
      }
    >
      <ColorChips label="Shifts of the day" chips={chips} maxHeight={320} />
      {isKnown && chips.length === 0 && <Muted>No shifts for this day.</Muted>}
    </Section>
  )
}
