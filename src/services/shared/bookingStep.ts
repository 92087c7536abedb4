// The steps that give a booking another status.
import type { ActionOptions } from '@/core/http/useAction'
import { changedBooking, earlyCompletion, type Look } from './changedBooking'
import { bookingStatusCode, type ManagerBooking } from './managerBooking'
import { type BookingAction, managerBookingsApi, managerBookingsQuery, storedBooking } from './managerBookingsApi'
import { signalSlotsRefresh } from './slotsRefresh'

const STATUSES_AFTER: Record<BookingAction, string[]> = {
  cancel: ['cancelled'],
  'no-show': ['no_show'],
  'mark-show': ['booked', 'confirmed', 'completed'],
  complete: ['completed'],
}

type Shown = Partial<ManagerBooking> & { id: number }

export const bookingStep = (booking: Shown, action: BookingAction, look?: Look): ActionOptions<void, void> => ({
  mutationFn: () => managerBookingsApi.runAction(booking.id, action),
  changedMeanwhile: async () =>
    (await changedBooking(booking, look)) ?? (action === 'complete' ? earlyCompletion(booking, look) : null),
  invalidates: [managerBookingsQuery],
  isRepeatable: true,
  async findDone() {
    const status = bookingStatusCode((await storedBooking(booking.id))?.status)
    return STATUSES_AFTER[action].includes(status)
  },
  onSuccess: signalSlotsRefresh,
})
