import { isCalendarDate } from '@/core/dates/formatDate'
import { type DayActionMode, isSoundRange, removesSlot } from '@/scheduling/shared/dayActions'
import type { StaffRequest } from '../../business/staffRoutes'
import { refuse } from '../../core/session'
import { fragmentsOfDay } from './fragments'

export const DAY_ACTIONS = ['close-day', 'close-before', 'close-after', 'keep-range'] as const

/** Takes the free time out of a day, also from under its bookings: a time that one of them leaves stays closed. */
export function closeSlots(request: StaffRequest, mode: DayActionMode, employeeId: number) {
  const { body, add, remove } = request
  const first = String(body.until_time ?? body.from_time ?? body.start_time ?? '')
  const second = String(body.end_time ?? '')
  const date = isCalendarDate(body.date) ? body.date : refuse(400, 'A date is required.')
  if (mode !== 'close-day' && !first) refuse(400, 'A time is required.')
  if (mode === 'keep-range' && !isSoundRange(first, second)) refuse(400, 'Start time must be earlier than end time.')
  const isClosed = ({ start_time }: { start_time: string }) => removesSlot({ mode, first, second }, start_time)

  const { open, reserved, held } = fragmentsOfDay(request, employeeId, date)
  let deleted = 0
  for (const { slot, parts } of open) {
    const isBookedClass = slot.mode === 'group' && !parts.length
    if (isBookedClass || ![slot, ...parts].some(isClosed)) continue
    remove('availability_slots', slot.id)
    for (const part of parts) {
      if (isClosed(part)) deleted += 1
      else add('availability_slots', { ...slot, ...part })
    }
  }
  return { deleted, skipped_booked: [...reserved, ...held].filter(isClosed).length }
}

/** The slot that a request names; refuses one of which nothing is free. */
export function freeSlot(request: StaffRequest) {
  const slot = request.find('availability_slots', request.params.id)
  const { open } = fragmentsOfDay(request, slot.recruiter_id, slot.date)
  const isFree = open.some((one) => one.slot.id === slot.id && one.parts.length)
  return isFree ? slot : refuse(409, 'This time is reserved.')
}
