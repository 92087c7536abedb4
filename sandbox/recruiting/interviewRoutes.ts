/*
 * Opens interview slots to guests and shows employees their own calendar. A guest reads an
 * employee's open slots, books one with an invitation token and cancels it with that token and
 * their email. The rules for taking and freeing a slot lie in bookInterview and cancelInterview;
 * the routes here read the input, check the invitation and bring the candidate's record up to date
 * after a booking.
 */
import type { Hono } from 'hono'
import { jsonBody, staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { iso, zoneDay } from '../core/zoneDay'
import { ownBlocks } from '../scheduling/availability/slots'
import { candidateFor, companyOf, hasExpired, keepResume, resumeIn, tellAboutCandidate } from './candidates'
import {
  bookInterview,
  cancelInterview,
  guestIn,
  interviewOf,
  markInterviewScheduled,
  openInterviewSlots,
} from './interviews'

export function interviewRoutes(app: Hono, backend: Backend) {
  const { store } = backend

  app.get('/public/availability/:id{[0-9]+}', (context) => {
    const recruiter = store.table('staff').get(context.req.param('id')) ?? refuse(404, 'There is no such recruiter.')
    const slots = openInterviewSlots(backend, recruiter)
    return context.json({
      available_slots: slots.map(({ id, date, start_time, end_time }) => ({ id, date, start_time, end_time })),
      timezone: companyOf(backend, recruiter).timezone,
    })
  })

  // `booked: false` stands before the spread as a default: a slot row with a value of its own
  // keeps it.
  staffRoutes(app, backend, 'employee').get('/my-availability', ({ rows, me, ...request }) => ({
    ...ownBlocks(backend, { rows, me, ...request }),
    available_slots: rows('availability_slots', ({ recruiter_id }) => recruiter_id === me.id).map((slot) => ({
      booked: false,
      ...slot,
    })),
    candidate_blocks: rows(
      'interview_bookings',
      ({ recruiter_id, status }) => recruiter_id === me.id && status === 'booked',
    ).map((booking) => {
      // Uses the zone stored with the booking, not the company's present one. A booking at 09:00
      // in Europe/Berlin in July starts at 07:00 UTC.
      const day = zoneDay(booking.date, booking.timezone)
      return { ...booking, start: iso(day.at(booking.start_time)), end: iso(day.at(booking.end_time)) }
    }),
  }))

  app.post('/public/book-slot', async (context) => {
    const form = await context.req.formData()
    const invitation =
      store.table('interview_invitations').find(({ token }) => token === form.get('invitation_token')) ??
      refuse(404, 'This invitation link is not valid.')
    if (hasExpired(backend, invitation)) refuse(410, 'This invitation has expired. Please ask for a new one.')
    const { company_id, recruiter_id, token } = invitation
    const guest = guestIn(form)
    const resume = resumeIn(form)
    bookInterview(backend, { token, recruiterId: recruiter_id, slotId: form.get('availability_id'), guest })

    // The candidate is looked after only once the slot is held, so a booking refused with 409
    // leaves no trace in their record.
    const { id } = candidateFor(backend, {
      company_id,
      recruiter_id,
      name: guest.candidate_name,
      email: guest.candidate_email,
    })
    tellAboutCandidate(backend, id, {
      phone: guest.candidate_phone,
      job_applied: guest.candidate_position,
      linkedin: String(form.get('linkedin') ?? ''),
      other_link: String(form.get('other_link') ?? ''),
    })
    markInterviewScheduled(backend, id)
    // Comes last because it is awaited: a failure here leaves the booking and the candidate's new
    // status in place.
    if (resume) await keepResume(backend, id, resume)
    return context.json({ message: 'Your interview is booked. A confirmation is on its way by email.' })
  })

  app.post('/public/cancel-booking', async (context) => {
    const { candidate_email, invitation_token } = await jsonBody(context)
    const booking = interviewOf(backend, String(invitation_token).trim())
    // guestIn stored the email trimmed and in lower case, so the typed one is brought to the same
    // form. An unknown token and a wrong email get the same reply, which does not tell which of
    // the two failed.
    if (!booking || booking.candidate_email !== String(candidate_email).trim().toLowerCase())
      refuse(404, 'No booking matches this email and invitation token. It may have been cancelled already.')
    cancelInterview(backend, booking)
    return context.json({ message: 'Your booking has been cancelled.' })
  })
}
