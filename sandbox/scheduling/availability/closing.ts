import { isCalendarDate } from '@/core/dates/formatDate'
import { type DayAction, type DayActionMode, isSoundRange, removesSlot } from '@/scheduling/shared/dayActions'
import type { StaffRequest } from '../../business/staffRoutes'
import { refuse } from '../../core/session'
import { fragmentsOfDay, without } from './fragments'

export const DAY_ACTIONS = ['close-day', 'close-before', 'close-after', 'keep-range'] as const

const MIDNIGHT = '24:00'

/** The part of a day that an action leaves open. */
const leftOpen = ({ mode, first, second }: DayAction) =>
  ({
    'close-day': { from: MIDNIGHT, until: MIDNIGHT },
    'close-before': { from: first, until: MIDNIGHT },
    'close-after': { from: '', until: first },
    'keep-range': { from: first, until: second },
  })[mode]

function actionOf(mode: DayActionMode, body: StaffRequest['body']): DayAction {
  const first = String(body.until_time ?? body.from_time ?? body.start_time ?? '').slice(0, 5)
  const second = String(body.end_time ?? '').slice(0, 5)
  if (mode !== 'close-day' && !first) refuse(400, 'A time is required.')
  if (mode === 'keep-range' && !isSoundRange(first, second)) refuse(400, 'Start time must be earlier than end time.')
  return { mode, first, second }
}

/** Takes the free time out of a day, also from under its bookings: a time that one of them leaves stays closed. */
export function closeSlots(request: StaffRequest, mode: DayActionMode, employeeId: number) {
  const { body, change, remove } = request
  const date = isCalendarDate(body.date) ? body.date : refuse(400, 'A date is required.')
  const action = actionOf(mode, body)
  const isClosed = ({ start_time }: { start_time: string }) => removesSlot(action, start_time)
  const { from, until } = leftOpen(action)

  const { open, reserved, held } = fragmentsOfDay(request, employeeId, date)
  // Nobody comes to half a class.
  const classes = open.filter(({ slot }) => slot.mode === 'group' && isClosed(slot))
  const hours = open.filter(({ slot }) => slot.mode !== 'group')
  const cut = hours.filter(({ free }) => free && (free.start_time < from || free.end_time > until))
  for (const { slot } of classes) remove('availability_slots', slot.id)
  for (const { slot } of hours) {
    const start_time = slot.start_time > from ? slot.start_time : from
    const end_time = slot.end_time < until ? slot.end_time : until
    if (start_time < end_time) change('availability_slots', slot.id, { start_time, end_time })
    else remove('availability_slots', slot.id)
  }
  return { deleted: classes.length + cut.length, skipped_booked: [...reserved, ...held].filter(isClosed).length }
}

/** The slot that a request names, from now on without what is booked of it; refuses one of which nothing is free. */
export function freeSlot(request: StaffRequest) {
  const { id, recruiter_id, date } = request.find('availability_slots', request.params.id)
  const { slot, free } = fragmentsOfDay(request, recruiter_id, date).open.find((one) => one.slot.id === id) ?? {}
  if (!slot || !free) return refuse(409, 'This time is reserved.')
  for (const booked of without(slot, free)) request.add('availability_slots', booked)
  return request.change('availability_slots', id, free)
}
