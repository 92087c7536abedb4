/*
 * Lets staff list interviews, correct them, and read or add interview stages. The delicate part is
 * a correction, which has to keep three things in step: the booking, the recruiter's availability
 * slots and the candidate's profile. It checks everything first, then frees the old slot, takes or
 * adds the new one, and mails the candidate if the start has changed.
 */
import type { BookingEdit, InterviewBooking } from '@/recruiting/bookings/bookingsApi'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { byId } from '../../core/lists'
import { refuse } from '../../core/session'
import { candidateByEmail, isEmail, tellAboutCandidate } from '../candidates'
import { cancelLink, isEngaged } from '../interviews'
import type { HiringRoutes } from './access'
import { standingInterviews } from './summaryRoutes'

const STAGES = '/api/manager/interview-stages'

/**
 * Compares date and time as text, which gives the right order only while both are padded with
 * zeros: '09:30' sorts before '10:00', but '9:30' would not.
 */
export const latestFirst = (a: { date: string; start_time: string }, b: typeof a) =>
  `${b.date} ${b.start_time}`.localeCompare(`${a.date} ${a.start_time}`)

/** The interviewer gets the hour back from which an interview moves away. */
function correctBooking(backend: Backend, request: StaffRequest<BookingEdit>) {
  const booking = request.find('interview_bookings', request.params.id)
  const { id, availability_id, status } = booking
  if (status !== 'booked') refuse(409, 'This interview has been cancelled.')
  // Missing fields become empty text, so the checks below refuse them like blank ones. The
  // position and the meeting link may stay empty.
  const { candidate_name = '', candidate_email = '', candidate_position = '', meeting_link = '' } = request.body
  const { date = '', start_time = '', end_time = '' } = request.body
  if (!candidate_name.trim() || !isEmail(candidate_email)) refuse(400, 'A name and a valid email address are required.')
  // The times are compared as text too, so an interview can't run past midnight.
  if (!Date.parse(date) || !start_time || end_time <= start_time)
    refuse(400, 'Choose a day, and an end after the start.')
  // An edit that leaves the times alone skips the check for other engagements. For a move,
  // isEngaged gets the new times under the id of the slot that the interview holds now.
  const isMoved = date !== booking.date || start_time !== booking.start_time || end_time !== booking.end_time
  if (isMoved && isEngaged(backend, { ...booking, id: availability_id, date, start_time, end_time }))
    refuse(409, 'The recruiter is not free at that time.')

  const email = candidate_email.trim().toLowerCase()
  // The candidate is looked up by the address on the booking, since the corrected one may not be
  // on the profile yet.
  const candidate = candidateByEmail(backend, request.company.id, booking.candidate_email)
  if (candidate && email !== booking.candidate_email) tellAboutCandidate(backend, candidate.id, { email })

  const when = { date, start_time, end_time }
  const { recruiter_id } = booking
  // The id fits one slot at most, and if that slot is gone the loop does nothing. Freeing comes
  // before the search below, so an interview that keeps its time finds its own slot open and takes
  // it again.
  for (const { id: freed } of request.rows('availability_slots', (row) => row.id === availability_id))
    request.change('availability_slots', freed, { booked: false, meeting_title: undefined, meeting_link: undefined })
  const [open] = request.rows(
    'availability_slots',
    (row) =>
      !row.booked &&
      row.recruiter_id === recruiter_id &&
      row.date === date &&
      row.start_time === start_time &&
      row.end_time === end_time,
  )
  const meeting = { booked: true, meeting_title: `Interview with ${candidate_name}`, meeting_link }
  // Without an open slot at exactly these hours, a new one is added that is booked from the start.
  const taken = open
    ? request.change('availability_slots', open.id, meeting)
    : request.add('availability_slots', { ...when, ...meeting, recruiter_id })
  // The booking has to point to the slot it now holds, or the next move would free the wrong one.
  request.change('interview_bookings', id, {
    ...when,
    availability_id: taken.id,
    meeting_link,
    candidate_name,
    candidate_position,
    candidate_email: email,
  })

  // Only a new day or start is worth a mail. Moving the end from 11:00 to 11:30 sends nothing.
  if (date === booking.date && start_time === booking.start_time) return
  backend.outbox.send({
    to: email,
    subject: `Your interview with ${request.company.name} has moved`,
    text: `Hello ${candidate_name},\n\nWe will now see you on ${date} at ${start_time} (${booking.timezone}).`,
    links: [
      { label: 'Join meeting', href: meeting_link },
      { label: 'Cancel the interview', href: cancelLink(backend, booking) },
    ],
  })
}

export function bookingRoutes({ hr, fullHr }: HiringRoutes, backend: Backend) {
  hr.get('/api/candidate/get-bookings', (request) => {
    const staff = byId(request.rows('staff'))
    // The invitation token is taken out of each row, so the list does not pass it on. The
    // recruiter's name is undefined if the staff row is gone.
    const bookings = standingInterviews(request)
      .sort(latestFirst)
      .map(
        ({ invitation_token: _, ...booking }): InterviewBooking => ({
          ...booking,
          recruiter: staff.get(booking.recruiter_id)?.full_name,
        }),
      )
    return { bookings }
  })
  fullHr.put<BookingEdit>('/api/candidate/bookings/:id', (request) => correctBooking(backend, request))

  hr.get(STAGES, ({ rows }) => rows('interview_stages'))
  // A name that is missing or only spaces is refused, and others are stored trimmed.
  fullHr.post<{ name: string }>(STAGES, ({ add, body }) =>
    add('interview_stages', { name: body.name?.trim() || refuse(400, 'A name is required.'), description: '' }),
  )
}
