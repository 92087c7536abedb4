/*
 * Looks up the employee's shifts in a date range and offers a button for each of the first few,
 * which hands the shift to the caller. It draws nothing while the shifts load, if they fail to
 * load, or if none is left to offer.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import type { DateRange } from '@/core/dates/dateRange'
import type { Shift } from '@/scheduling/shared/shift'
import { formatShiftDay, shiftHoursLabel } from '../shifts/myShifts'
import { myShiftsQuery } from '../shifts/myShiftsApi'

/**
 * Applied after the filter, so shifts that are left out use up no places.
 */
const MOST_OFFERED = 3

/** Who works on days that the company's rules do not count, such as Saturdays, asks for leave from the shift itself. */
export function ShiftsOnDates({ range, onChoose }: { range: DateRange; onChoose: (shift: Shift) => void }) {
  // The empty default lets a pending or failed query take the same way out as a range without
  // shifts.
  const { data = [] } = useQuery(myShiftsQuery(range))
  const shifts = data
    .filter(({ on_leave, clock_source }) => !on_leave && clock_source !== 'clock')
    .slice(0, MOST_OFFERED)
  if (!shifts.length) return null
  return (
    <Alert severity="info" role="note">
      You are planned to work then. Leave for a shift takes the hours of that shift:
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
