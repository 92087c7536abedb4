// "Edit Booking" shows times on the viewer's clock, and the back end reads them on the booking's.

import { slotToViewerLocal } from '@/core/dates/datePatterns'
import { addDays } from '@/core/dates/formatDate'
import { endByNow } from '@/core/dates/movedAlong'
import { toZonedIso } from '@/core/dates/timezoneUtils'
import { momentInZone, viewerTimezone } from '@/core/dates/zonedMoment'
import { errorBody, errorStatus } from '@/core/http/errorMessage'
import { notesOver } from '@/core/http/overLatest'
import { bookingZone, type ManagerBooking } from '../shared/managerBooking'
import type { BookingChange } from '../shared/managerBookingsApi'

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

/** An edit that began with `shown`, made to the booking as stored by now: what was not touched stays as another desk left it. */
export function rebased(edit: BookingEdit, shown: BookingEdit, stored: ManagerBooking): BookingEdit {
  const latest = editOf(stored)
  return {
    ...(isMoved(edit, shown) ? { ...edit, end: endByNow(edit, shown, latest) } : latest),
    serviceId: edit.serviceId === shown.serviceId ? latest.serviceId : edit.serviceId,
    note: notesOver(latest.note, shown.note, edit.note),
  }
}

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

/** Whether the stored booking has what an edit asked for. */
export function isAsChanged(stored: ManagerBooking, change: BookingChange): boolean {
  const { date, start_time, end_time, manager_note, service_id } = bookingChange(stored, editOf(stored))
  const read = { ...change, date, start_time, end_time, manager_note, service_id }
  return JSON.stringify(read) === JSON.stringify(change)
}

interface Refusal {
  error_code?: string
  provider_timezone?: string
  suggested_availability?: Partial<Pick<BookingChange, 'date' | 'start_time' | 'end_time'>>
}

/** The availability that a refused edit lacks; null for any other failure. */
export function missingAvailability(error: unknown) {
  const { error_code, provider_timezone = '', suggested_availability: span } = errorBody(error) as Refusal
  if (errorStatus(error) !== 409 || error_code !== 'OUTSIDE_AVAILABILITY') return null
  return {
    timezone: provider_timezone,
    date: span?.date ?? '',
    start: span?.start_time ?? '',
    end: span?.end_time ?? '',
  }
}
