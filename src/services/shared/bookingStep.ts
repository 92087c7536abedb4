// The steps that give a booking another status.
import type { ActionOptions } from '@/core/http/useAction'
import { bookingStatusCode } from './managerBooking'
import { type BookingAction, managerBookingsApi, managerBookingsQuery, storedBooking } from './managerBookingsApi'
import { signalSlotsRefresh } from './slotsRefresh'

const STATUSES_AFTER: Record<BookingAction, string[]> = {
  cancel: ['cancelled'],
  'no-show': ['no_show'],
  'mark-show': ['booked', 'confirmed', 'completed'],
  complete: ['completed'],
}

export const bookingStep = (id: number, action: BookingAction): ActionOptions<void, void> => ({
  mutationFn: () => managerBookingsApi.runAction(id, action),
  invalidates: [managerBookingsQuery],
  isRepeatable: true,
  async findDone() {
    const status = bookingStatusCode((await storedBooking(id))?.status)
    return STATUSES_AFTER[action].includes(status)
  },
  onSuccess: signalSlotsRefresh,
})
