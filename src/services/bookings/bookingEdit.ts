// "Edit Booking" shows times on the viewer's clock, and the back end reads them on the booking's.

import { slotToViewerLocal } from '@/core/dates/datePatterns'
import { addDays, formatDateTime } from '@/core/dates/formatDate'
import { toZonedIso } from '@/core/dates/timezoneUtils'
import { momentInZone, viewerTimezone } from '@/core/dates/zonedMoment'
import { errorBody, errorStatus } from '@/core/http/errorMessage'
import { timeInLanguage } from '@/core/i18n/localizedTime'
import { holdsEdits, joinEdits } from '@/core/merge/joinEdits'
import { bookingZone, type ManagerBooking } from '../shared/managerBooking'
import type { BookingChange } from '../shared/managerBookingsApi'
import { withLength, withTimes } from '../shared/visitLength'

export interface BookingEdit {
  date: string
  start: string
  end: string
  serviceId: number | ''
  note: string
}

export function editOf(booking: ManagerBooking): BookingEdit {
  const start = slotToViewerLocal(booking.date, booking.start_time, bookingZone(booking))
  return {
    date: start.dateLocal,
    start: start.timeLocal,
    end: slotToViewerLocal(booking.date, booking.end_time, bookingZone(booking)).timeLocal,
    serviceId: booking.service_id ?? booking.service?.id ?? '',
    note: booking.manager_note ?? '',
  }
}

export const isMoved = (edit: BookingEdit, shown: BookingEdit) =>
  edit.date !== shown.date || edit.start !== shown.start || edit.end !== shown.end

/** The booking as it is stored by now, with only what was edited laid over it. */
export async function joinBookingEdits(
  shown: BookingEdit,
  edited: BookingEdit,
  stored: ManagerBooking,
  serviceName: (id: unknown) => string | undefined,
): Promise<BookingEdit> {
  function timeOf(value: unknown) {
    const at = String(value).replace(' ', 'T')
    return timeInLanguage(formatDateTime(at, 'UTC'), at, 'UTC')
  }
  const words = { serviceId: serviceName, time: timeOf }
  return withTimes(await joinEdits(withLength(shown), withLength(edited), withLength(editOf(stored)), { words }))
}

/** Whether the stored booking has all that was edited. */
export const holdsBookingEdits = (shown: BookingEdit, edited: BookingEdit, stored: ManagerBooking) =>
  holdsEdits(withLength(shown), withLength(edited), withLength(editOf(stored)))

function ownTimes(booking: ManagerBooking, { date, start, end }: BookingEdit) {
  const shown = editOf(booking)
  // Not there and back again: when the viewer's clocks go back, one time stands for two moments.
  if (date === shown.date && start === shown.start && end === shown.end)
    return { date: booking.date ?? '', start_time: booking.start_time ?? '', end_time: booking.end_time ?? '' }

  const onOwnClock = (day: string, time: string) =>
    momentInZone(toZonedIso(day, time, viewerTimezone()), bookingZone(booking))
  const from = onOwnClock(date, start)
  // An evening's booking may end after the viewer's midnight.
  const until = onOwnClock(end < start ? addDays(date, 1) : date, end)
  return { date: from?.date ?? '', start_time: from?.time ?? '', end_time: until?.time ?? '' }
}

export const bookingChange = (booking: ManagerBooking, edit: BookingEdit): BookingChange => ({
  ...ownTimes(booking, edit),
  notes: edit.note,
  manager_note: edit.note,
  service_id: edit.serviceId || null,
  auto_adjust: true,
})

interface Refusal {
  error_code?: string
  provider_timezone?: string
  suggested_availability?: Partial<Pick<BookingChange, 'date' | 'start_time' | 'end_time'>>
}

/** The employee has no availability at that time, which can be created with it: a question, not a failure. */
export class OutsideAvailability extends Error {
  constructor(readonly missing: Record<'timezone' | 'date' | 'start' | 'end', string>) {
    super()
  }
}

/** For a refused edit. */
export function throwRefusal(error: unknown): never {
  const { error_code, provider_timezone = '', suggested_availability: span } = errorBody(error) as Refusal
  if (errorStatus(error) !== 409 || error_code !== 'OUTSIDE_AVAILABILITY') throw error
  throw new OutsideAvailability({
    timezone: provider_timezone,
    date: span?.date ?? '',
    start: span?.start_time ?? '',
    end: span?.end_time ?? '',
  })
}
