/*
 * Lays out the body of the shift card: day and hours, clock times, break window, timeline and
 * break progress. The figures come from one `BreakStatus`, and its `now` also drives the worked
 * time and the timeline, so they move in step. Punches go out through the `clock` that is handed
 * on to the buttons. The clock-in divides the layout: before it, the parts that report recorded
 * time or breaks are left out.
 */
import Typography from '@mui/material/Typography'
import { humanizeCode } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Shift } from '@/scheduling/shared/shift'
import { BreakProgressBox, BreakWindowNotice } from '../breaks/BreakDisplays'
import { type BreakStatus, breakComplianceChip, breakTargetChip, formatMinutes } from '../breaks/breakStatus'
import { formatShiftDay, formatShiftTime, shiftDateOf, shiftHoursLabel } from '../shifts/myShifts'
import { ClockButtons } from './ClockButtons'
import { clockStateOf, computeWorkedSeconds, formatClockDuration } from './currentShift'
import { ShiftTimelineBar } from './ShiftTimelineBar'
import type { Clock } from './useClock'

/**
 * On a break this gives, for example, "Clocked in: 09:00 • On break since: 12:00" in the shift's
 * own time zone, if times are written that way.
 */
function statusLine(shift: Shift): string {
  const { isClockedIn, isOnBreak, isClockedOut } = clockStateOf(shift)
  if (!isClockedIn) return 'Not clocked in yet.'
  const parts = [
    `Clocked in: ${formatShiftTime(shift.clock_in, shift.timezone)}`,
    isOnBreak && `On break since: ${formatShiftTime(shift.break_start, shift.timezone)}`,
    isClockedOut && `Clocked out: ${formatShiftTime(shift.clock_out, shift.timezone)}`,
  ]
  // A part whose condition does not hold is `false` and must go before the join, or the word would
  // be printed.
  return parts.filter(Boolean).join(' • ')
}

interface Props {
  status: BreakStatus
  clock: Clock
  isPhone: boolean
}

export function CurrentShiftDetails({ status, clock, isPhone }: Props) {
  const { shift, now } = status
  // Until the clock-in, the shift's break fields hold the plan, which must not read as a break taken.
  const { isClockedIn } = clockStateOf(shift)
  // On a phone `ShiftActions` is not rendered, and its chips go with it, so the compliance chip is
  // shown here in its shorter wording.
  const phoneChip = isPhone && isClockedIn && breakComplianceChip(status, true)
  return (
    <>
      <div>
        <Typography variant="h5" component="p" sx={{ fontSize: { xs: '1.125rem', sm: '1.375rem' } }}>
          {formatShiftDay(shiftDateOf(shift.clock_in, shift.timezone))} · {shiftHoursLabel(shift)}
        </Typography>
        <Muted>{statusLine(shift)}</Muted>
        {isClockedIn && (
          <Typography sx={{ mt: 0.5, fontWeight: 600, fontVariantNumeric: 'tabular-nums' }}>
            Time on shift: {formatClockDuration(computeWorkedSeconds(shift, now))}
          </Typography>
        )}
      </div>
      <BreakWindowNotice status={status} />
      {shift.is_locked && (
        <Row>
          <StatusChip color="success" label="Approved / locked" />
        </Row>
      )}
      <ShiftTimelineBar shift={shift} now={now} />
      {phoneChip && (
        <Row>
          <StatusChip {...phoneChip} />
        </Row>
      )}
      {!isPhone && <ShiftActions status={status} clock={clock} />}
      {isClockedIn && <BreakProgressBox status={status} />}
    </>
  )
}

/** A wide window has the buttons in the card; a phone has them in the page's header. */
function ShiftActions({ status, clock }: Omit<Props, 'isPhone'>) {
  const { shift, isOnBreak, canStartBreak, logged } = status
  const { isClockedIn, isRunning, isClockedOut } = clockStateOf(shift)
  // A running break with a target comes first: the employee then reads "Break target · 5m
  // remaining" rather than what the policy still requires. Otherwise the target chip is null and
  // compliance takes its place.
  const breakChip = breakTargetChip(status) ?? breakComplianceChip(status)
  // The plain status chip covers a shift that is clocked in but neither running nor clocked out,
  // where no clock button applies. The first hint below is for the time when the shift already
  // shows the break while its start is still busy: "End Break" is there but disabled until that
  // step is done.
  return (
    <>
      <Row sx={{ gap: 1.5 }}>
        <ClockButtons clock={clock} status={status} />
        {isClockedIn && !isRunning && !isClockedOut && <StatusChip label={humanizeCode(shift.status)} />}
        {isClockedIn && breakChip && <StatusChip {...breakChip} />}
        {isClockedIn && (
          <Muted variant="caption" sx={{ marginInlineStart: 'auto' }}>
            Breaks logged: {formatMinutes(logged)} {shift.break_paid ? '(paid)' : '(unpaid)'}
          </Muted>
        )}
      </Row>
      {isRunning && isOnBreak && clock.busyStep === 'break-start' && (
        <Muted variant="caption">Break can be ended once the current break session is active.</Muted>
      )}
      {isRunning && !isOnBreak && !canStartBreak && (
        <Muted variant="caption">Break actions will appear here when your break window opens.</Muted>
      )}
    </>
  )
}
