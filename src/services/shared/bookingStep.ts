// The steps that give a booking another status.
import type { ActionOptions } from '@/core/http/useAction'
import { changedBooking, earlyCompletion, type Look } from './changedBooking'
import { bookingStatusCode, type ManagerBooking } from './managerBooking'
import { type BookingAction, managerBookingsApi, readIntoList, refreshBooking } from './managerBookingsApi'

const STATUSES_AFTER: Record<BookingAction, string[]> = {
  cancel: ['cancelled'],
  'no-show': ['no_show'],
  'mark-show': ['booked', 'confirmed', 'completed'],
  complete: ['completed'],
}

type Shown = Partial<ManagerBooking> & { id: number }

export const bookingStep = (
  booking: Shown,
  action: BookingAction,
  look?: Look,
): ActionOptions<void, void, ManagerBooking | undefined> => ({
  read: (_, client) => readIntoList(client, booking.id),
  mutationFn: () => managerBookingsApi.runAction(booking.id, action),
  questionBefore: (_, stored) =>
    changedBooking(booking, stored, look) ?? (action === 'complete' ? earlyCompletion(booking, look) : null),
  isRepeatable: true,
  findDone: (_, stored) => STATUSES_AFTER[action].includes(bookingStatusCode(stored?.status)),
  ...refreshBooking(booking.id),
})
