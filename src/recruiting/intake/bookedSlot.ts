/*
 * Builds a `BookedSlot` from either of two sources and puts it into words. `readBookedSlot`
 * restores it from a submission's saved responses, while `bookedSlotOfReply` takes it from the
 * reply to a booking. In both, `firstText` turns a missing part into an empty text, and
 * `describeBookedSlot` relies on that.
 */
import type { IntakeBookingReply } from '../forms/candidateIntakeApi'
import type { IntakeRecord } from '../forms/formSubmission'
import { formatSlotDate } from '../interview/formatSlotDate'
import type { InterviewSlot } from '../interview/interviewSlot'
import { firstText } from './intakeIdentity'

/** The interview that was booked through this intake; its times are those of `timezone`. */
export interface BookedSlot {
  date: string
  start: string
  end: string
  timezone: string
  meetingLink: string
  location: string
  cancelLink: string
}

/**
 * Only `booking_confirmed` decides whether there is a booking; a confirmed one without a date
 * still gives a slot.
 */
export function readBookedSlot({ responses, timezone }: IntakeRecord['submission']): BookedSlot | null {
  if (!responses.booking_confirmed) return null
  return {
    date: firstText(responses.slot_booking_date),
    start: firstText(responses.slot_booking_start),
    end: firstText(responses.slot_booking_end),
    timezone: firstText(responses.slot_booking_timezone, timezone, 'UTC'),
    meetingLink: firstText(responses.slot_booking_meeting_link),
    location: firstText(responses.slot_booking_location),
    cancelLink: firstText(responses.slot_booking_cancel_link),
  }
}

/**
 * The reply counts before the slot that was chosen, which fills gaps in date, times and zone only.
 */
export function bookedSlotOfReply(reply: IntakeBookingReply, chosen: InterviewSlot, listZone: string): BookedSlot {
  const { slot, responses } = reply
  return {
    date: firstText(slot?.date, chosen.date),
    start: firstText(slot?.start_time, chosen.start_time),
    end: firstText(slot?.end_time, chosen.end_time),
    timezone: firstText(slot?.timezone, responses?.slot_booking_timezone, chosen.timezone, listZone),
    meetingLink: firstText(slot?.meeting_link, reply.meeting_link, responses?.slot_booking_meeting_link),
    location: firstText(slot?.location, responses?.slot_booking_location),
    cancelLink: firstText(reply.cancellation_link, responses?.slot_booking_cancel_link),
  }
}

/**
 * `09:30:00` becomes `09:30`; a text of another form, such as `9:30:00`, is left alone.
 */
const withoutSeconds = (time: string) => time.replace(/^(\d\d:\d\d):.*/, '$1')

export function describeBookedSlot({ date, start, end, timezone }: BookedSlot): string {
  if (!date || !start || !end) return 'Interview slot confirmed.'
  return `Interview slot confirmed for ${formatSlotDate(date)} — ${withoutSeconds(start)} - ${withoutSeconds(end)} (${timezone})`
}
