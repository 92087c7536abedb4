/*
 * Warns about another shift that can still be clocked out of and offers to end it from here. The
 * shift is passed to `clock.take` explicitly, because the step would otherwise not say that it
 * means a shift other than the current one.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { formatShiftDay, shiftHoursLabel } from '../shifts/myShifts'
import { clockStateOf, isOvertaken } from './currentShift'
import type { Clock } from './useClock'
import type { CurrentShift } from './useCurrentShift'

/** A shift that runs although another is the current one: mostly one that was never clocked out of. */
export function OpenShiftNotice({ current, clock }: { current: CurrentShift; clock: Clock }) {
  // Without a current shift the id test lets each shift through. If several are open, the first in
  // the list is shown, and the next follows once that one is closed.
  const open = current.shifts.find((shift) => shift.id !== current.shift?.id && clockStateOf(shift).canClockOut)
  if (!open) return null
  // Either reason swaps the button for the advice to ask a manager, so a punch that was refused is
  // not offered again.
  const needsManager = clock.refusedToLeave === open.id || isOvertaken(open, current.shifts, current.now)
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
