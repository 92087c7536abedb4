/*
 * Renders one shift as a card: the day and hours on top, then the status chips, then the buttons
 * for leave, a swap or photos. The card keeps no state and sends no request itself; a press calls
 * onAction with the kind of action, and the parent acts on it. The shift's leave, its photo
 * summary and the right to upload come in as props, while the headline, break line and duration
 * are worked out from the shift on each render.
 */
import PhotoCameraOutlined from '@mui/icons-material/PhotoCameraOutlined'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import { countOf } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Shift } from '@/scheduling/shared/shift'
import { RecordCard } from '../../frame/RecordCard'
import { SwapStatusChip } from '../../swaps/SwapStatusChip'
import { hasLeaveFor, type LeaveDayEntry, leaveChipOf } from '../leave/leaveDays'
import type { ShiftPhotoSummary } from '../photos/shiftPhotosApi'
import { formatShiftDay, formatShiftMoment, shiftHoursLabel } from './myShifts'
import { breakLineOf, shiftDurationLabel } from './shiftCardTexts'

export type ShiftAction = 'leave' | 'swap' | 'photos'

interface Props {
  shift: Shift
  isToday: boolean
  /** The leave of the shift's date. */
  leaveDays: readonly LeaveDayEntry[]
  /**
   * Undefined while the summaries load and for a shift that was not asked about. Number(undefined)
   * is NaN and NaN > 0 is false, so the photo chip stays away then.
   */
  photos?: ShiftPhotoSummary
  takesPhotos: boolean
  onAction: (action: ShiftAction) => void
}

export function ShiftCard({ shift, isToday, leaveDays, photos, takesPhotos, onAction }: Props) {
  // The day is repeated in the aria-label of each button, so that a screen reader can tell apart
  // the same buttons on neighbouring cards.
  const day = formatShiftDay(shift.date)
  // A shift in progress counts as having hours even before it has a clock_out; shiftHoursLabel
  // puts NO_VALUE where no time can be read.
  const hasHours = shift.status === 'in_progress' || (shift.clock_in && shift.clock_out)
  const headline = hasHours ? shiftHoursLabel(shift) : 'On Leave'
  const breakLine = breakLineOf(shift)
  const duration = shiftDurationLabel(shift)
  // Blocks the swap button and shows the closing line of the card. Leave and photos do not depend
  // on it, so both can still be offered on a locked shift.
  const isFinalized = shift.is_locked || shift.swap_status === 'pending'

  return (
    <RecordCard aria-label={`${day}, ${headline}`} sx={isToday ? { borderColor: 'primary.text' } : undefined}>
      <div>
        <Muted>{day}</Muted>
        <Typography variant="h6" component="p">
          {headline}
        </Typography>
        {breakLine && (
          <Muted variant="caption" title={breakLine.hint}>
            {breakLine.text}
          </Muted>
        )}
      </div>
      <Row>
        {leaveDays.map((leaveDay) => (
          <StatusChip key={leaveDay.id} {...leaveChipOf(leaveDay)} />
        ))}
        <SwapStatusChip shift={shift} />
        {duration && <StatusChip label={duration} />}
        {Number(photos?.count) > 0 && (
          <Chip
            size="small"
            icon={<PhotoCameraOutlined />}
            label={`${countOf(Number(photos?.count), 'photo')} uploaded`}
          />
        )}
        {photos?.latest_uploaded_at && (
          <Muted variant="caption">
            Last photo:{' '}
            {formatShiftMoment(photos.latest_uploaded_at, shift.timezone, {
              month: 'short',
              day: 'numeric',
              hour: 'numeric',
              minute: '2-digit',
            })}
          </Muted>
        )}
      </Row>
      <Row sx={{ '& > button': { flex: '1 1 130px' } }}>
        {!hasLeaveFor(shift, leaveDays) && (
          <Button variant="outlined" aria-label={`Request Leave, ${day}`} onClick={() => onAction('leave')}>
            Request Leave
          </Button>
        )}
        <Button
          variant="outlined"
          aria-label={`Request Swap, ${day}`}
          disabled={isFinalized}
          onClick={() => onAction('swap')}
        >
          Request Swap
        </Button>
        {takesPhotos && (
          <Button
            variant="contained"
            aria-label={`Upload Photos, ${day}`}
            startIcon={<PhotoCameraOutlined />}
            onClick={() => onAction('photos')}
          >
            Upload Photos
          </Button>
        )}
      </Row>
      {isFinalized && <Muted variant="caption">Shift finalised</Muted>}
    </RecordCard>
  )
}
