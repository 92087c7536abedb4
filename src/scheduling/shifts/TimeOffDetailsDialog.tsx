/*
 * Shows one approved time off as a read-only sheet of facts. The placed item supplies both the
 * shift record, for the leave fields, and the start and end moments, for the clock times. The
 * component keeps no state and sends no request, and its only way out is onClose.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { formatHours, humanizeCode, NO_VALUE } from '@/core/format'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Fact, Facts } from '@/core/ui/Facts'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { PlacedShift } from '../calendar/placedShift'
import { entryLocalDate } from '../common/decorateShift'
import { isoWallTime } from '../shared/shiftTimes'
import { timeOffLabel } from './events/shiftEvent'

interface Props {
  placed: PlacedShift
  employeeName: string
  onClose: () => void
}

/** The approved time off that took a shift's place. */
export function TimeOffDetailsDialog({ placed: { shift, start, end }, employeeName, onClose }: Props) {
  // Each end is formatted by itself, so when one yields nothing only that side shows NO_VALUE and
  // the other time stays readable.
  const times = [start, end].map((moment) => isoWallTime(moment) || NO_VALUE).join(' – ')
  // Only an explicit false in leave_paid reads as unpaid; null or a missing value shows as paid.
  // An empty leave_source is shown as shift_linked, and the leave record number is left out when
  // there is no leave_id.
  return (
    <DetailDialog
      title={timeOffLabel(shift)}
      subtitle="Schedule-context time off"
      headerActions={<StatusChip label="OFF" />}
      onClose={onClose}
      actions={
        <>
          <Muted sx={{ flex: 1 }}>
            Linked shift #{shift.id}
            {shift.leave_id ? ` · Leave record #${shift.leave_id}` : ''}
          </Muted>
          <Button onClick={onClose}>Close</Button>
        </>
      }
    >
      <Muted>This calendar item is read-only. It represents approved time off tied to a scheduled shift.</Muted>
      <Alert severity="info">This is not an editable work shift. Payroll formulas are unchanged.</Alert>
      <Facts>
        <Fact label="Employee">{employeeName}</Fact>
        <Fact label="Paid status">{shift.leave_paid === false ? 'Unpaid time off' : 'Paid time off'}</Fact>
        <Fact label="Canonical leave type">{humanizeCode(shift.leave_type) || NO_VALUE}</Fact>
        <Fact label="Subtype">{humanizeCode(shift.leave_subtype) || 'None'}</Fact>
        <Fact label="Approved hours">{formatHours(shift.leave_approved_hours)}</Fact>
        <Fact label="Leave source">{humanizeCode(shift.leave_source || 'shift_linked')}</Fact>
        <Fact label="Scheduled time">{`${entryLocalDate(shift) || NO_VALUE} · ${times}`}</Fact>
        <Fact label="Reason / note">{shift.leave_reason || 'No note provided.'}</Fact>
      </Facts>
    </DetailDialog>
  )
}
