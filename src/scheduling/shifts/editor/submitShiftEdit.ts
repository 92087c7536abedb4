import { UserError } from '@/core/http/errorMessage'
import { localStore } from '@/core/storage'
import { editedTimeFields } from '../../calendar/placedShift'
import type { DecoratedShift } from '../../common/decorateShift'
import { missingTimesText } from '../../fields/ShiftTimeFields'
import { applyBreakFields } from '../../shared/breakPolicy'
import { isWorkedShift, type Shift, shiftStatus } from '../../shared/shift'
import { reloadShift, type ShiftBody, updateShift } from '../../shared/shiftsApi'
import { wallSpan } from '../../shared/shiftTimes'
import { hasShiftConflict } from '../shiftConflict'
import { listShiftsAround } from './createShifts'
import { formOfShift, type ShiftForm } from './shiftForm'

/** Of a break's times, too, only those are sent that were edited; an emptied one is taken away. */
function editedBreakTimes(form: ShiftForm, before: ShiftForm, { break_start, break_end }: ShiftBody) {
  const isMoved = form.date !== before.date
  return {
    break_start: isMoved || form.breakStart !== before.breakStart ? (break_start ?? null) : undefined,
    break_end: isMoved || form.breakEnd !== before.breakEnd ? (break_end ?? null) : undefined,
  }
}

/** `loaded` is the shift that filled the form, `shift` the same as it is stored by now. */
export function shiftEditBody(shift: Shift, form: ShiftForm, loaded: DecoratedShift): ShiftBody {
  const body: ShiftBody = {
    recruiter_id: shift.recruiter_id,
    ...editedTimeFields(loaded, wallSpan(form.date, form.startTime, form.endTime)),
    location: form.location,
    note: form.note,
    status: isWorkedShift(shift) ? shiftStatus(shift) : 'assigned',
    created_by: localStore.get('user_email') ?? null,
    ...(form.slotIds.length <= 1 && { availability_id: form.slotIds[0] ?? null }),
  }
  const full = applyBreakFields(body, form.date, form)
  return { ...full, ...editedBreakTimes(form, formOfShift(loaded), full) }
}

export async function submitShiftEdit(shift: DecoratedShift, form: ShiftForm) {
  const missing = missingTimesText(form)
  if (missing) throw new UserError(missing)
  const employeeId = shift.recruiter_id
  if (!employeeId) return updateShift(shift.id, shiftEditBody(shift, form, shift))

  const plan = { employeeId, date: form.date, start: form.startTime, end: form.endTime, ignoreShiftId: shift.id }
  const stored = await listShiftsAround([plan])
  // The form shows the shift's zone, which need not be the employee's of today.
  if (hasShiftConflict(plan, stored, [{ id: employeeId, timezone: shift.timezone }]))
    throw new UserError('Conflict detected for updated shift.')
  const current = stored.find(({ id }) => id === shift.id) ?? (await reloadShift(shift))
  return updateShift(shift.id, shiftEditBody(current, form, shift))
}
