import { UserError } from '@/core/http/errorMessage'
import { localStore } from '@/core/storage'
import type { DecoratedShift } from '../../common/decorateShift'
import { missingTimesText } from '../../fields/ShiftTimeFields'
import { applyBreakFields } from '../../shared/breakPolicy'
import type { Shift, ShiftStatus } from '../../shared/shift'
import { reloadShift, type ShiftBody, shiftTimeFields, updateShift } from '../../shared/shiftsApi'
import { hasShiftConflict } from '../shiftConflict'
import { listShiftsAround } from './createShifts'
import type { ShiftForm } from './shiftForm'

/** These belong to the shift's time entry, which an edit must not undo. */
const WORKED: readonly ShiftStatus[] = ['in_progress', 'completed', 'approved']

export function shiftEditBody(shift: Shift, form: ShiftForm): ShiftBody {
  const body: ShiftBody = {
    recruiter_id: shift.recruiter_id,
    ...shiftTimeFields(form.date, form.startTime, form.endTime),
    location: form.location,
    note: form.note,
    status: WORKED.find((status) => status === shift.status) ?? 'assigned',
    created_by: localStore.get('user_email') ?? null,
    ...(form.slotIds.length <= 1 && { availability_id: form.slotIds[0] ?? null }),
  }
  return applyBreakFields(body, form.date, form)
}

export async function submitShiftEdit(shift: DecoratedShift, form: ShiftForm) {
  const missing = missingTimesText(form)
  if (missing) throw new UserError(missing)
  const employeeId = shift.recruiter_id
  if (!employeeId) return updateShift(shift.id, shiftEditBody(shift, form))

  const plan = { employeeId, date: form.date, start: form.startTime, end: form.endTime, ignoreShiftId: shift.id }
  const stored = await listShiftsAround([plan])
  // The form shows the shift's zone, which need not be the employee's of today.
  if (hasShiftConflict(plan, stored, [{ id: employeeId, timezone: shift.timezone }]))
    throw new UserError('Conflict detected for updated shift.')
  const current = stored.find(({ id }) => id === shift.id) ?? (await reloadShift(shift))
  return updateShift(shift.id, shiftEditBody(current, form))
}
