import { formatDate } from '@/core/dates/formatDate'
import { listShifts } from '@/scheduling/shared/shiftsApi'
import type { LeaveRequestRow } from './leaveRequest'

/**
 * What to say before an approval when the shift that the leave was asked for has gone: its hours might be paid beside those
 * worked instead. Empty while it stands.
 */
export async function lostShiftLines(leave: LeaveRequestRow, employeeId?: number | null): Promise<string[]> {
  const { shift_id, linked_shift_id, start_date: date } = leave
  const shiftId = shift_id || linked_shift_id
  if (!shiftId || !date || !employeeId) return []
  const shifts = await listShifts({ start_date: date, end_date: date, recruiter_ids: [employeeId] }).catch(() => null)
  if (!shifts) return ['It could not be checked whether the shift of this leave is still planned.']
  if (shifts.some(({ id, status }) => id === shiftId && status !== 'cancelled')) return []
  return [
    `The shift on ${formatDate(date)} that this leave is for was moved, swapped or deleted.`,
    'The leave would come on top of the hours planned now. If the day is free already, reject the request.',
  ]
}
