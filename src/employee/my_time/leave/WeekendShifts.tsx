/*
 * Offers leave for the weekend shifts within a date range, by a button that hands the shift to the
 * caller. Two queries feed it: the shifts of the range and the employee's leave, which rules out
 * shifts that have a request already.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import type { DateRange } from '@/core/dates/dateRange'
import type { Shift } from '@/scheduling/shared/shift'
import { formatShiftDay, isPlanned, shiftHoursLabel } from '../shifts/myShifts'
import { myShiftsQuery } from '../shifts/myShiftsApi'
import { hasLeaveFor, leaveDaysOf } from './leaveDays'
import { isWeekend } from './leaveFormRules'
import { myLeaveQuery } from './myLeaveApi'

const MOST_OFFERED = 3

/** Many companies count no leave on weekends: who works then asks for it from the shift itself. */
export function WeekendShifts({ range, onChoose }: { range: DateRange; onChoose: (shift: Shift) => void }) {
  // Asks nothing while the first day is empty or the range runs backwards; ISO dates compare as
  // text in date order.
  const { data = [] } = useQuery({ ...myShiftsQuery(range), enabled: Boolean(range.from) && range.from <= range.to })
  // The loaded shifts serve here too, since one marked as on leave counts as a day of leave.
  const leaveDays = leaveDaysOf(useQuery(myLeaveQuery).data?.blocks ?? [], data)
  // A shift without a date becomes an empty string, which is no weekend, and so drops out.
  const shifts = data
    .filter(
      (shift) =>
        isPlanned(shift) &&
        isWeekend(shift.date ?? '') &&
        shift.clock_source !== 'clock' &&
        !hasLeaveFor(shift, leaveDays),
    )
    .slice(0, MOST_OFFERED)
  if (!shifts.length) return null
  return (
    <Alert severity="info" role="note">
      You are planned to work on days that may not count as leave. Leave for a shift takes the hours of that shift:
      {shifts.map((shift) => (
        <Button
          key={shift.id}
          size="small"
          onClick={() => onChoose(shift)}
          sx={{ display: 'block', textAlign: 'start' }}
        >
          {`Request leave for ${formatShiftDay(shift.date)}, ${shiftHoursLabel(shift)}`}
        </Button>
      ))}
    </Alert>
  )
}
