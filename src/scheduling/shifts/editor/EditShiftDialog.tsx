import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { EmployeeCell } from '@/manager/shared/EmployeeAvatar'
import { type DecoratedShift, entryLocalDate } from '../../common/decorateShift'
import type { TeamById } from '../teamQuery'
import { AttendanceSection } from './AttendanceSection'
import { RelatedPhotos } from './RelatedPhotos'
import { ShiftFields } from './ShiftFields'
import { SlotSelect, useSlotsNearDate } from './SlotSelect'
import { formOfShift, type ShiftForm } from './shiftForm'
import { TimeOffFields } from './TimeOffFields'
import { type AttendanceHandlingMode, attendanceModeLabels, newTimeOffForm } from './timeOffForm'
import { useShiftActions } from './useShiftActions'
import { zoneNote } from './zoneNote'

interface Props {
  shift: DecoratedShift
  team: TeamById
  onClose: () => void
}

const FAILURE_TEXTS: Record<AttendanceHandlingMode, string> = {
  scheduled: 'Error updating shift.',
  time_off: 'Error marking shift as time off.',
  delete: 'Error deleting shift.',
}

function ownerOf(shift: DecoratedShift, team: TeamById) {
  const member = team.get(shift.recruiter_id)
  const { profile_image_url, avatar } = member ?? shift
  return {
    id: shift.recruiter_id ?? 0,
    name:
      member?.name || shift.recruiter_name || (shift.recruiter_id ? `Employee ${shift.recruiter_id}` : 'Unassigned'),
    profile_image_url: profile_image_url || avatar || undefined,
  }
}

/** Changes a stored shift, turns it into time off, or deletes it. */
export function EditShiftDialog({ shift, team, onClose }: Props) {
  const [form, setForm] = useState(() => formOfShift(shift))
  const [timeOff, setTimeOff] = useState(() => newTimeOffForm(form))
  const [mode, setMode] = useState<AttendanceHandlingMode>('scheduled')
  const [tried, setTried] = useState(mode)
  const change = (fields: Partial<ShiftForm>) => setForm((current) => ({ ...current, ...fields }))
  const slots = useSlotsNearDate(shift.recruiter_id, form.date || entryLocalDate(shift))
  const actions = useShiftActions(shift, form, timeOff)
  const { isPending, error } = actions[tried]
  const failureText = FAILURE_TEXTS[tried]
  const failure =
    error && tried === 'time_off' ? new UserError(errorMessage(error, failureText, ['message', 'error'])) : error

  function run(chosen: AttendanceHandlingMode) {
    if (isPending) return
    setTried(chosen)
    actions[chosen].run(undefined, { onSuccess: onClose })
  }

  return (
    <FormDialog
      title="Edit Shift"
      subtitle={zoneNote([shift.timezone])}
      submitLabel={mode === 'scheduled' ? 'Update Shift' : attendanceModeLabels[mode]}
      isDangerous={mode === 'delete'}
      action={{ isPending, error: failure }}
      failureText={failureText}
      onSubmit={() => run(mode)}
      onClose={onClose}
      actions={
        mode !== 'delete' && (
          <Button
            variant="outlined"
            color="error"
            disabled={isPending}
            onClick={() => run('delete')}
            sx={{ marginInlineEnd: 'auto' }}
          >
            Delete shift only
          </Button>
        )
      }
    >
      <EmployeeCell employee={ownerOf(shift, team)} size={40} detail="Shift owner" />
      <ShiftFields form={form} onChange={change} />
      <SlotSelect slots={slots} linkedId={shift.availability_id} value={form.slotIds} onChange={change} />
      <Divider />
      <RelatedPhotos shiftId={shift.id} />
      <Divider />
      <AttendanceSection mode={mode} onChange={setMode}>
        <TimeOffFields
          shiftId={shift.id}
          times={form}
          form={timeOff}
          onChange={(fields) => setTimeOff({ ...timeOff, ...fields })}
        />
      </AttendanceSection>
    </FormDialog>
  )
}
