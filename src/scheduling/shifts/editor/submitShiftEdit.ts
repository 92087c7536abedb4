/*
 * Saves an edited shift on top of what is stored now. The edited form is checked for missing
 * times, then joined with the form as loaded and the form of the stored shift. From there on only
 * the joined form counts, for the conflict check as for the request body. A missing time or a
 * conflict throws a UserError before anything is sent.
 */
import { hasShiftConflict } from '@/busy/shared/plans'
import { UserError } from '@/core/http/errorMessage'
import { joinEdits } from '@/core/merge/joinEdits'
import { localStore } from '@/core/storage'
import { editedTimeFields, SHIFT_HOURS } from '../../calendar/placedShift'
import type { DecoratedShift, StoredShift } from '../../common/decorateShift'
import { missingTimesText } from '../../fields/ShiftTimeFields'
import { applyBreakFields } from '../../shared/breakPolicy'
import { isWorkedShift, shiftStatus } from '../../shared/shift'
import { type ShiftBody, updateShift } from '../../shared/shiftsApi'
import { wallSpan } from '../../shared/shiftTimes'
import { formOfShift, type ShiftForm } from './shiftForm'

/** Of a break's times, too, only those are sent that were edited; an emptied one is taken away. */
function editedBreakTimes(form: ShiftForm, before: ShiftForm, { break_start, break_end }: ShiftBody) {
  // On a new date both break times go out even if their text is the same. Otherwise undefined
  // stands for an untouched time and null for an emptied one: '12:00' changed to '' gives null.
  const isMoved = form.date !== before.date
  return {
    break_start: isMoved || form.breakStart !== before.breakStart ? (break_start ?? null) : undefined,
    break_end: isMoved || form.breakEnd !== before.breakEnd ? (break_end ?? null) : undefined,
  }
}

function shiftEditBody(shift: DecoratedShift, form: ShiftForm): ShiftBody {
  // A worked shift keeps its status, any other becomes 'assigned'. No slot sends a null
  // availability_id, one slot its id, and several leave the key out.
  const body: ShiftBody = {
    recruiter_id: shift.recruiter_id,
    ...editedTimeFields(shift, wallSpan(form.date, form.startTime, form.endTime)),
    location: form.location,
    note: form.note,
    status: isWorkedShift(shift) ? shiftStatus(shift) : 'assigned',
    created_by: localStore.get('user_email') ?? null,
    ...(form.slotIds.length <= 1 && { availability_id: form.slotIds[0] ?? null }),
  }
  const full = applyBreakFields(body, form.date, form)
  // The edited break times come last, so that their undefined overrides what `full` holds.
  return { ...full, ...editedBreakTimes(form, formOfShift(shift), full) }
}

/** `loaded` is the shift that filled the form. */
export async function submitShiftEdit(loaded: DecoratedShift, edited: ShiftForm, { shift, around }: StoredShift) {
  const missing = missingTimesText(edited)
  if (missing) throw new UserError(missing)
  const form = await joinEdits(formOfShift(loaded), edited, formOfShift(shift), SHIFT_HOURS)
  const employeeId = shift.recruiter_id
  if (employeeId) {
    // Without ignoreShiftId the shift could conflict with its own stored hours.
    const plan = { employeeId, date: form.date, start: form.startTime, end: form.endTime, ignoreShiftId: shift.id }
    // The form shows the shift's zone, which need not be the employee's of today.
    if (hasShiftConflict(plan, around, [{ id: employeeId, timezone: shift.timezone }]))
      throw new UserError('Conflict detected for updated shift.')
  }
  return updateShift(shift.id, shiftEditBody(shift, form))
}
