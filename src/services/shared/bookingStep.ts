// The steps that give a booking another status.
import type { ActionOptions } from '@/core/http/useAction'
import { readyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { changedBooking, earlyCompletion, type Look } from './changedBooking'
import { bookingStatusCode, type ManagerBooking } from './managerBooking'
import { type BookingAction, managerBookingsApi, readIntoList, refreshBooking } from './managerBookingsApi'

/**
 * The statuses under which an action counts as done. After `mark-show` three will do, so a booking
 * that has since been completed is not marked again.
 */
const STATUSES_AFTER: Record<BookingAction, string[]> = {
  cancel: ['cancelled'],
  'no-show': ['no_show'],
  'mark-show': ['booked', 'confirmed', 'completed'],
  complete: ['completed'],
}

/** A colleague was faster: there is nothing left to decide. */
const onlyClose = () => ({
  confirmLabel: readyTexts(kitTexts).close,
  cancelLabel: '',
  isDangerous: false,
  isUnasked: true,
})

/**
 * The booking as the screen shows it, which may lag behind the stored one. Only the id is
 * required, for reading, running and refreshing.
 */
type Shown = Partial<ManagerBooking> & { id: number }

export function bookingStep(
  booking: Shown,
  action: BookingAction,
  look?: Look,
): ActionOptions<void, void, ManagerBooking | undefined> {
  const isDone = (stored?: Partial<ManagerBooking>) =>
    STATUSES_AFTER[action].includes(bookingStatusCode(stored?.status))
  // True only if the stored booking has arrived where the shown one has not: shown as booked,
  // stored as cancelled, when the action is `cancel`. Then no request is sent and the question
  // offers nothing but to close.
  const isDoneElsewhere = (stored?: ManagerBooking) => isDone(stored) && !isDone(booking)
  return {
    read: (_, client) => readIntoList(client, booking.id),
    async mutationFn(_, stored) {
      if (!isDoneElsewhere(stored)) await managerBookingsApi.runAction(booking.id, action)
    },
    questionBefore(_, stored) {
      // A change to the booking is told first; the question about completing early comes only if
      // there is none.
      const changed = changedBooking(booking, stored, look)
      if (changed && isDoneElsewhere(stored)) return { ...changed, ...onlyClose() }
      return changed ?? (action === 'complete' ? earlyCompletion(booking, look) : null)
    },
    isRepeatable: true,
    findDone: (_, stored) => isDone(stored),
    ...refreshBooking(booking.id),
  }
}
