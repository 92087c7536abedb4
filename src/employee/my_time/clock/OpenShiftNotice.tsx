import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { formatShiftDay, shiftHoursLabel } from '../shifts/myShifts'
import { clockStateOf, computeWorkedSeconds } from './currentShift'
import type { Clock } from './useClock'
import type { CurrentShift } from './useCurrentShift'

/** Where two shifts touch, many clock into the second before they leave the first. */
const HANDOVER_SECONDS = 5 * 60

/** A shift that runs although another is the current one: mostly one that was never clocked out of. */
export function OpenShiftNotice({ current, clock }: { current: CurrentShift; clock: Clock }) {
  const open = current.shifts.find((shift) => shift.id !== current.shift?.id && clockStateOf(shift).canClockOut)
  if (!open) return null
  // Clocked out now, the open shift would be paid for the time on the current one, too.
  const isPaidTwice =
    current.shift &&
    clockStateOf(current.shift).isRunning &&
    computeWorkedSeconds(current.shift, current.now) > HANDOVER_SECONDS
  const needsManager = clock.refusedToLeave === open.id || isPaidTwice
  return (
    <Alert
      severity="warning"
      action={
        !needsManager && (
          <Button
            color="inherit"
            size="small"
            disabled={Boolean(clock.busyStep)}
            onClick={() => clock.take('out', open)}
            sx={{ whiteSpace: 'nowrap' }}
          >
            Clock Out
          </Button>
        )
      }
    >
      You are still clocked in for your shift of {formatShiftDay(open.date)}, {shiftHoursLabel(open)}.
      {needsManager && ' Ask your manager to clock you out: they can enter when you left.'}
    </Alert>
  )
}
