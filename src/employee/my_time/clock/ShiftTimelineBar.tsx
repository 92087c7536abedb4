/*
 * Draws how far a shift has got, with its break and a marker for the present moment on one bar.
 * The geometry comes from `shiftTimelineOf` as percentages of the bar; without a timeline nothing
 * is drawn.
 */
import Box from '@mui/material/Box'
import { Meter } from '@/core/ui/figures/BarList'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import type { Shift } from '@/scheduling/shared/shift'
import { formatShiftTime } from '../shifts/myShifts'
import { shiftTimelineOf } from './shiftTimeline'

const segmentSx = { position: 'absolute', insetBlock: 0, borderRadius: 4, bgcolor: 'warning.light' }
/**
 * The negative margin is half the width, so the marker's centre, not its edge, sits at the given
 * percentage.
 */
const markerSx = {
  position: 'absolute',
  top: -3,
  width: 14,
  height: 14,
  marginInlineStart: '-7px',
  borderRadius: '50%',
  border: 3,
  borderColor: 'primary.text',
  bgcolor: 'background.paper',
}

export function ShiftTimelineBar({ shift, now }: { shift: Shift; now: number }) {
  const timeline = shiftTimelineOf(shift, now)
  if (!timeline) return null
  // Percentages serve the positions directly, while `Meter` takes a fraction: 25 becomes 0.25.
  const { progressPct, breakSegment } = timeline
  // The changing positions go through `style` rather than `sx`, which would produce a new CSS
  // class for each new value. They are set from the inline start, so they follow the writing
  // direction. The three times below are spread evenly, so the middle one does not move along with
  // the marker.
  return (
    <Box sx={{ display: 'grid', gap: 1, fontVariantNumeric: 'tabular-nums' }}>
      <Row justify="between">
        <Muted variant="caption" sx={{ textTransform: 'uppercase', letterSpacing: '0.06em' }}>
          Shift timeline
        </Muted>
        <Muted variant="caption">{Math.round(progressPct)}% through shift</Muted>
      </Row>
      <Box sx={{ position: 'relative' }}>
        <Meter share={progressPct / 100} />
        {breakSegment && (
          <Box sx={segmentSx} style={{ insetInlineStart: `${breakSegment.left}%`, width: `${breakSegment.width}%` }} />
        )}
        <Box sx={markerSx} style={{ insetInlineStart: `${progressPct}%` }} />
      </Box>
      <Row justify="between">
        {[shift.clock_in, now, shift.clock_out].map((moment, place) => (
          <Muted key={place} variant="caption">
            {formatShiftTime(moment, shift.timezone)}
          </Muted>
        ))}
      </Row>
    </Box>
  )
}
