/*
 * Renders the card for today's shift: its status, the details when it is expanded, and a text
 * about the location evidence of a punch. The parent owns the collapsed state and supplies the
 * shift, its break status and the clock, so the card keeps nothing itself. When loading has
 * finished without a current shift, it explains why from the shift that just ended or from one
 * cancelled today.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import IconButton from '@mui/material/IconButton'
import Stack from '@mui/material/Stack'
import { dayIn } from '@/core/dates/formatDate'
import { humanizeCode } from '@/core/format'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Shift } from '@/scheduling/shared/shift'
import type { BreakStatus } from '../breaks/breakStatus'
import { formatShiftTime, shiftDateOf, shiftHoursLabel } from '../shifts/myShifts'
import { timeStatusColor } from '../timeStatusColor'
import { CurrentShiftDetails } from './CurrentShiftDetails'
import { clockStateOf } from './currentShift'
import { LOCATION_TEXTS } from './locationEvidence'
import type { Clock } from './useClock'
import type { CurrentShift } from './useCurrentShift'

/**
 * The lock is tested first, so an approved shift has the success colour whatever its clock state.
 */
function dotColor(shift: Shift) {
  if (shift.is_locked) return 'success.main'
  return clockStateOf(shift).isRunning ? 'primary.text' : 'text.disabled'
}

/**
 * The order matters: a shift that ended today explains the empty card better than a cancelled one,
 * and the general text is the last resort. An ending on an earlier day is passed over, so
 * yesterday's evening shift leads to "No shift scheduled today".
 */
function noShiftText({ justEnded, shifts, now }: CurrentShift) {
  const today = dayIn(now)
  // Many clock out for lunch, or by mistake, and find no way back.
  if (justEnded && shiftDateOf(justEnded.clock_out) === today)
    return `Your shift ended when you clocked out at ${formatShiftTime(justEnded.clock_out, justEnded.timezone)}. If that was a mistake, ask your manager to correct it.`
  const cancelled = shifts.find(({ status, date }) => status === 'cancelled' && date === today)
  return cancelled
    ? `Your shift today, ${shiftHoursLabel(cancelled)}, was cancelled.`
    : 'No shift scheduled today. Upcoming shifts will appear here for quick clock actions.'
}

/**
 * `status` belongs to `current.shift`. Without it the details stay away, even when the card is
 * expanded.
 */
interface Props {
  current: CurrentShift
  status?: BreakStatus
  clock: Clock
  isCollapsed: boolean
  onToggle: () => void
}

export function CurrentShiftCard({ current, status, clock, isCollapsed, onToggle }: Props) {
  const isPhone = useIsNarrow()
  const { shift, hasLoaded, query } = current
  // It outlasts the shift, since after a clock-out there is no current one, but tells nothing of a next one's clock-in.
  const isOfNext = shift && !clockStateOf(shift).isClockedIn && !clock.busyStep
  // With a next shift waiting for its clock-in, the text of the last punch is hidden. A busy step
  // lifts that, so the progress of a clock-in that is just being made can still be read.
  const locationText = !isOfNext && clock.location && LOCATION_TEXTS[clock.location]
  const locationLine = locationText && (
    <Alert severity={clock.location === 'timeout' ? 'warning' : 'info'}>{locationText}</Alert>
  )

  // The location line stands outside the collapsed check, so collapsing the card does not hide it;
  // on a phone it comes above the details, otherwise below. The loading rows give way when the
  // first load fails, since `ClockProblems` reports that failure and the rows would suggest that
  // an answer is still coming.
  return (
    <Card variant="outlined" sx={{ p: { xs: 2, sm: 2.5 } }}>
      <Stack useFlexGap spacing={1.5}>
        <Row>
          <Heading sx={{ flex: 1 }}>Today’s shift</Heading>
          {shift && <Box sx={{ width: 8, height: 8, borderRadius: '50%', bgcolor: dotColor(shift) }} />}
          {shift?.status && <StatusChip color={timeStatusColor(shift.status)} label={humanizeCode(shift.status)} />}
          <IconButton
            size="small"
            aria-label={isCollapsed ? 'Expand shift card' : 'Collapse shift card'}
            aria-expanded={!isCollapsed}
            onClick={onToggle}
          >
            <ExpandMore sx={{ rotate: isCollapsed ? '0deg' : '180deg' }} />
          </IconButton>
        </Row>
        {isPhone && locationLine}
        {!hasLoaded && !query.isError && <LoadingRows label="Loading your shift" rows={3} height={36} />}
        {!isCollapsed && hasLoaded && !shift && <Muted>{noShiftText(current)}</Muted>}
        {!isCollapsed && status && <CurrentShiftDetails status={status} clock={clock} isPhone={isPhone} />}
        {!isPhone && locationLine}
      </Stack>
    </Card>
  )
}
