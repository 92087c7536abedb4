/*
 * Draws what a break status says about the current shift in two pieces that hold no state of their
 * own. One names the policy's window and passes on the notice that `breakNoticeOf` picks; the
 * other shows the latest break as a labelled meter, with figures from `breakProgressOf`. Both take
 * the same `BreakStatus`, whose `now` was fixed when it was built, so their texts agree on the
 * moment.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { Meter } from '@/core/ui/figures/BarList'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { clockStateOf } from '../clock/currentShift'
import { formatShiftTime } from '../shifts/myShifts'
import { type BreakStatus, breakNoticeOf, breakProgressOf } from './breakStatus'
import { breakWindowOf } from './breakWindow'

/** The shift's break window, and what there is to say about it now. */
export function BreakWindowNotice({ status }: { status: BreakStatus }) {
  const { shift, span, now, isOnBreak } = status
  const window = breakWindowOf(shift)
  if (!window) return null
  const name = window.source === 'slot' ? 'Break slot' : 'Break window'
  // The hint ends at the very instant from which `canStartBreak` accepts a break, so text and
  // button change together. Before the clock-in the hint is left out, although the notice below
  // can already announce the window.
  const isStillClosed = clockStateOf(shift).isRunning && !isOnBreak && span !== null && now < span.start
  const notice = breakNoticeOf(status, window.start)
  return (
    <>
      <Row>
        <StatusChip color="info" label={`${name}: ${window.start}–${window.end}`} />
        {isStillClosed && (
          <Typography variant="caption" sx={{ color: 'warning.text' }}>
            Break opens at {window.start}
          </Typography>
        )}
      </Row>
      {notice && (
        <Alert role="status" variant="outlined" severity={notice.severity}>
          {notice.text}
        </Alert>
      )}
    </>
  )
}

export function BreakProgressBox({ status }: { status: BreakStatus }) {
  // Null means that the shift has no `break_start` yet, so there is nothing to measure and the box
  // stays away.
  const progress = breakProgressOf(status)
  if (!progress) return null
  const { break_start, timezone } = status.shift
  return (
    <Box sx={{ display: 'grid', gap: 0.75, p: 1.5, border: 1, borderColor: 'divider', borderRadius: 1 }}>
      <Row justify="between">
        <Typography variant="subtitle2" component="span">
          Break
        </Typography>
        <Muted>{progress.label}</Muted>
      </Row>
      <Muted variant="caption">
        Started {formatShiftTime(break_start, timezone)} · Target {status.remainingTarget}m
      </Muted>
      <Meter share={progress.share} tone={progress.isActive ? 'warning' : 'success'} />
    </Box>
  )
}
