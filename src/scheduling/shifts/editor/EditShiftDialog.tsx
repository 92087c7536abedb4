/*
 * Edits one stored shift, which can end in an update, in time off or in a deletion. The shift form
 * and the time-off form are both seeded from the shift and kept here side by side, so switching
 * the mode loses neither. Submitting runs the action that belongs to the mode, while a deletion is
 * first handed to DeleteShiftQuestion. Success closes the dialog.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { EmployeeCell } from '@/manager/shared/EmployeeAvatar'
import { DeleteShiftQuestion } from '../../common/DeleteShiftQuestion'
import { type DecoratedShift, entryLocalDate } from '../../common/decorateShift'
import { zoneNote } from '../../shared/businessClock'
import type { TeamById } from '../teamQuery'
import { AttendanceSection } from './AttendanceSection'
import { RelatedPhotos } from './RelatedPhotos'
import { ShiftFields } from './ShiftFields'
import { SlotSelect, useSlotsNearDate } from './SlotSelect'
import { formOfShift, type ShiftForm } from './shiftForm'
import { TimeOffFields } from './TimeOffFields'
import { type AttendanceHandlingMode, attendanceModeLabels, newTimeOffForm } from './timeOffForm'
import { useShiftActions } from './useShiftActions'

interface Props {
  shift: DecoratedShift
  team: TeamById
  onClose: () => void
}

/**
 * Has no entry for delete, because DeleteShiftQuestion brings its own failure text.
 */
const FAILURE_TEXTS = { scheduled: 'Error updating shift.', time_off: 'Error marking shift as time off.' }

/**
 * The name comes from the team, then from the shift, then from the id: 12 without any name gives
 * "Employee 12", and no id gives "Unassigned". The picture has a single source, so a known member
 * without one does not borrow the shift's.
 */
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
  // Read on mount only; a shift prop that changes later does not overwrite what was typed.
  const [form, setForm] = useState(() => formOfShift(shift))
  const [timeOff, setTimeOff] = useState(() => newTimeOffForm(shift))
  const [mode, setMode] = useState<AttendanceHandlingMode>('scheduled')
  // The mode of the last request, kept apart from mode so that the busy state and the failure text
  // still belong to that request after the user switches modes.
  const [tried, setTried] = useState<keyof typeof FAILURE_TEXTS>('scheduled')
  const [isDeleting, setIsDeleting] = useState(false)
  const change = (fields: Partial<ShiftForm>) => setForm((current) => ({ ...current, ...fields }))
  // An emptied date falls back to the shift's own day, so the search for slots still has a date to
  // start from.
  const slots = useSlotsNearDate(shift.recruiter_id, form.date || entryLocalDate(shift), shift.timezone)
  const owner = ownerOf(shift, team)
  const actions = useShiftActions(shift, form, timeOff)
  const { isPending } = actions[tried]

  function submit() {
    // tried still points at the running request after a switch of modes, so this also stops a
    // different action from starting beside it.
    if (isPending) return
    // Only opens the question, and returns before setTried, which accepts no delete.
    if (mode === 'delete') return setIsDeleting(true)
    setTried(mode)
    actions[mode].run(undefined, { onSuccess: onClose })
  }

  return (
    <FormDialog
      title="Edit Shift"
      subtitle={zoneNote([shift.timezone])}
      submitLabel={mode === 'scheduled' ? 'Update Shift' : attendanceModeLabels[mode]}
      isDangerous={mode === 'delete'}
      action={actions[tried]}
      failureText={FAILURE_TEXTS[tried]}
      onSubmit={submit}
      onClose={onClose}
      actions={
        mode !== 'delete' && (
          <Button
            variant="outlined"
            color="error"
            disabled={isPending}
            onClick={() => setIsDeleting(true)}
            sx={{ marginInlineEnd: 'auto' }}
          >
            Delete shift only
          </Button>
        )
      }
    >
      <EmployeeCell employee={owner} size={40} detail="Shift owner" />
      <ShiftFields form={form} onChange={change} />
      <SlotSelect slots={slots} linkedId={shift.availability_id} value={form.slotIds} onChange={change} />
      <Divider />
      <RelatedPhotos shiftId={shift.id} />
      <Divider />
      <AttendanceSection mode={mode} onChange={setMode}>
        <TimeOffFields shift={shift} form={timeOff} onChange={(fields) => setTimeOff({ ...timeOff, ...fields })} />
      </AttendanceSection>
      {isDeleting && (
        <DeleteShiftQuestion
          shift={shift}
          name={owner.name}
          successText="Shift deleted successfully."
          failureText="Error deleting shift."
          onDeleted={onClose}
          onClose={() => setIsDeleting(false)}
        />
      )}
    </FormDialog>
  )
}
