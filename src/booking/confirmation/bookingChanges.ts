/*
 * Sends a cancellation or a move and hands changeBooking, beside the running request, a function
 * that reads the booking again and tells whether the change is there. That function gives true,
 * false or, where the record says too little, undefined.
 */
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { changeBooking } from '../common/changeBooking'
import { type AppointmentLink, appointmentLinkApi } from './appointmentLinkApi'
import { linkedVisit } from './linkedVisit'

export interface NewTime {
  date: string
  start_time: string
}

export async function cancelBooking(link: AppointmentLink) {
  await changeBooking(appointmentLinkApi.cancel(link), async () => {
    const { status, isCancelled } = linkedVisit(await appointmentLinkApi.read(link), link.bookingId)
    return status ? isCancelled : undefined
  })
  // Reached only if changeBooking does not throw, so a failed cancellation is not announced.
  window.dispatchEvent(new Event('booking:changed'))
}

export const moveBooking = (link: AppointmentLink, to: NewTime) =>
  changeBooking(appointmentLinkApi.move(link, to), async () => {
    const { date, time } = linkedVisit(await appointmentLinkApi.readForMove(link), link.bookingId)
    // Compares texts, so `to` must be spelled as linkedVisit spells it: "13:00" does not equal
    // "1:00 PM".
    return date && time ? date === to.date && time === to.start_time : undefined
  })

export const cancelErrorText = (error: unknown): string =>
  isOutcomeUnknown(error)
    ? 'We could not hear whether your booking was cancelled.'
    : errorMessage(error, 'Cancellation failed.', ['displayMessage', 'error', 'policy_message'])

export const moveErrorText = (error: unknown): string =>
  isOutcomeUnknown(error)
    ? 'We could not hear whether your booking was moved. Please try again.'
    : errorMessage(error, 'Reschedule failed. Please pick another slot.')
