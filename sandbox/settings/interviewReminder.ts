/*
 * Plans one reminder mail per call for a booked interview. The outbox gets a function for the due
 * time and another for sending, and both read the stored interview and policy afresh, so later
 * changes to either count.
 */
import type { Backend } from '../core/backend'
import type { Mail } from '../core/outbox'
import { minutes, zoneDay } from '../core/zoneDay'
import type { StoredInterviewBooking } from '../recruiting/data'
import { settingsOf } from './data'

/** Reminds the candidate as the tenant's policy then says, if the interview still stands. */
export function planInterviewReminder(backend: Backend, booked: StoredInterviewBooking, links: Mail['links']) {
  const { store, outbox } = backend
  const policy = () => settingsOf(backend, booked.company_id).reminders
  // An interview that is gone from the table reads as cancelled: dueAt still has a date to work
  // with, and the status check below stops the mail.
  const interview = () => store.table('interview_bookings').get(booked.id) ?? { ...booked, status: 'cancelled' }

  function dueAt() {
    const { date, start_time, timezone } = interview()
    return zoneDay(date, timezone).at(start_time) - minutes(policy().minutes_before_start)
  }

  // Who books at the last minute has just had the confirmation.
  if (dueAt() <= backend.now().toMillis()) return
  // At 10:00 with 30 minutes' notice, dueAt gives 09:30.
  outbox.at(dueAt, () => {
    const { status, candidate_name, candidate_email, date, start_time, timezone } = interview()
    if (status !== 'booked' || !policy().enabled) return
    outbox.send({
      to: candidate_email,
      subject: `Reminder: your interview with ${store.table('companies').get(booked.company_id)?.name}`,
      text: `Hello ${candidate_name},\n\nWe will see you on ${date} at ${start_time} (${timezone}).`,
      links,
    })
  })
}
