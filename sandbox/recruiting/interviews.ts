/*
 * Books and cancels interviews and keeps four records in step: the booking, the slot it takes, the
 * candidate's status and the stage of their job application. The token of an invitation or intake
 * form ties them together, and one interview at a time can stand under it. bookInterview checks
 * and takes the slot, after which its callers run markInterviewScheduled to move the candidate on.
 * cancelInterview does the reverse in one call, moving the candidate back unless another interview
 * still stands for the same job.
 */
import { type AvailabilitySlot, coversDate } from '../business/schedule'
import { isActive, type StaffMember } from '../business/staff'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { iso, zoneDay } from '../core/zoneDay'
import { planInterviewReminder } from '../settings/interviewReminder'
import { candidateByEmail, companyOf, inDays, isEmail, jobName, newToken } from './candidates'
import type { Given, InterviewInvitation, StoredInterviewBooking } from './data'

/**
 * Serves both as a candidate's status and as an application's stage.
 */
const SCHEDULED = 'Interview Scheduled'

export type Guest = Pick<
  StoredInterviewBooking,
  'candidate_name' | 'candidate_email' | 'candidate_phone' | 'candidate_position'
>

/**
 * `fields` is spread last, so a caller can set its own token or dates; otherwise the link lasts 14
 * days.
 */
export const inviteToInterview = (
  backend: Backend,
  fields: Given<InterviewInvitation, 'recruiter_id' | 'candidate_name' | 'candidate_email'>,
) =>
  backend.store
    .table('interview_invitations')
    .insert({ token: newToken(), created_at: inDays(backend), expires_at: inDays(backend, 14), ...fields })

export const interviewLink = ({ appOrigin }: Backend, { recruiter_id, token }: InterviewInvitation) =>
  `${appOrigin}/book-slot/${recruiter_id}/${token}`

export const cancelLink = ({ appOrigin }: Backend, { invitation_token }: StoredInterviewBooking) =>
  `${appOrigin}/cancel-booking/${invitation_token}`

/** The interview that stands under an invitation's or an intake's token. */
export const interviewOf = ({ store }: Backend, token: string) =>
  store
    .table('interview_bookings')
    .find(({ invitation_token, status }) => invitation_token === token && status === 'booked')

type WallTimes = Pick<AvailabilitySlot, 'id' | 'company_id' | 'recruiter_id' | 'date' | 'start_time' | 'end_time'>

/** Whether the employee of a slot is away then, or expected elsewhere: by a client, a colleague or another candidate. */
export function isEngaged(backend: Backend, slot: WallTimes) {
  const { store } = backend
  const { id, recruiter_id, date, start_time, end_time } = slot
  // Times that merely touch do not overlap: 10:00 to 10:30 collides with 10:15 to 10:45 but not
  // with 10:30 to 11:00. They are compared as text, which works only while they share one
  // zero-padded form.
  const overlaps = (start: string, end: string) => start < end_time && end > start_time
  // Leave that lacks a start or an end time counts for the whole day.
  const isAway = store
    .table('leave_requests')
    .find(
      (leave) =>
        leave.recruiter_id === recruiter_id &&
        leave.status === 'approved' &&
        coversDate(leave, date) &&
        (!leave.start_time || !leave.end_time || overlaps(leave.start_time, leave.end_time)),
    )
  // The slot itself is left out by its id, or a booked slot would be in its own way.
  const meeting = store
    .table('availability_slots')
    .find(
      (other) =>
        other.recruiter_id === recruiter_id &&
        other.booked === true &&
        other.id !== id &&
        other.date === date &&
        overlaps(other.start_time, other.end_time),
    )
  // Client bookings hold instants while slots hold wall times, so the slot is converted in the
  // company's zone before the two are compared.
  const day = zoneDay(date, companyOf(backend, slot).timezone)
  const [from, until] = [iso(day.at(start_time)), iso(day.at(end_time))]
  // An appointment lasts until its `busy_until`: one busy until 10:10 blocks a slot at 10:00, one
  // busy until 10:00 does not.
  const visit = store
    .table('bookings')
    .find(
      ({ provider_id, status, start, busy_until }) =>
        provider_id === recruiter_id && status !== 'cancelled' && start < until && busy_until > from,
    )
  return Boolean(isAway || meeting || visit)
}

/** An employee's slots that lie ahead, are kept for no service, and in which they can come. */
export function openInterviewSlots(backend: Backend, recruiter: StaffMember): AvailabilitySlot[] {
  // For bookInterview the empty list means that an inactive employee's slots are refused like
  // taken ones, with 409.
  if (!isActive(recruiter)) return []
  const { timezone } = companyOf(backend, recruiter)
  // The current instant. A slot that starts exactly now is no longer offered, as its start has to
  // be later.
  const present = inDays(backend)
  return backend.store
    .table('availability_slots')
    .list((slot) => slot.recruiter_id === recruiter.id && !slot.booked && !slot.service_id)
    .filter((slot) => iso(zoneDay(slot.date, timezone).at(slot.start_time)) > present && !isEngaged(backend, slot))
}

/**
 * The lower-cased email is what later lookups rely on: the cancel route and cancelInterview
 * compare it with `===`.
 */
export function guestIn(form: FormData): Guest {
  const text = (name: keyof Guest) =>
    String(form.get(name) ?? '').trim() || refuse(400, 'Name, email, phone and position are required.')
  if (!isEmail(text('candidate_email'))) refuse(400, 'Please enter a valid email address.')
  return {
    candidate_name: text('candidate_name'),
    candidate_email: text('candidate_email').toLowerCase(),
    candidate_phone: text('candidate_phone'),
    candidate_position: text('candidate_position'),
  }
}

/** Takes a slot for a guest, without asking whether it is free. */
export function addInterview(backend: Backend, slot: AvailabilitySlot, guest: Guest, invitation_token: string) {
  const { company_id, recruiter_id, date, start_time, end_time } = slot
  const { slug, timezone, address, city } = companyOf(backend, slot)
  const meeting_link = `https://meet.korvanta.test/${slug}-interview-${slot.id}`
  const meeting_title = `Interview with ${guest.candidate_name}`
  backend.store.table('availability_slots').update(slot.id, { booked: true, meeting_title, meeting_link })
  // Date, times and zone are copied from the slot and the company, so the booking can be shown,
  // mailed about and cancelled without reading them again.
  return backend.store.table('interview_bookings').insert({
    ...guest,
    company_id,
    recruiter_id,
    availability_id: slot.id,
    invitation_token,
    status: 'booked',
    date,
    start_time,
    end_time,
    timezone,
    meeting_link,
    location: [address, city].filter(Boolean).join(', '),
    created_at: inDays(backend),
  })
}

/**
 * `slotId` is unknown because it comes straight from a form: '12' becomes 12, and 'abc' becomes
 * NaN, which equals no id.
 */
interface Wish {
  token: string
  recruiterId: number | null
  slotId: unknown
  guest: Guest
}

/** Checks and takes the slot without a pause in between: that is why two guests never get the same one. */
export function bookInterview(backend: Backend, { token, recruiterId, slotId, guest }: Wish) {
  // A cancelled interview does not count here, so the same link can book again after a
  // cancellation.
  if (interviewOf(backend, token)) refuse(409, 'This invitation has already been used to book an interview.')
  const recruiter = backend.store.table('staff').get(recruiterId)
  // Sought among the slots open at this moment, not by id alone. A slot of another employee, one
  // in the past and one taken since the page was loaded all end in the same 409.
  const slot = recruiter && openInterviewSlots(backend, recruiter).find(({ id }) => id === Number(slotId))
  if (!slot) refuse(409, 'This slot is no longer available. Please pick another one.')
  const booking = addInterview(backend, slot, guest, token)
  const links = [
    { label: 'Join meeting', href: booking.meeting_link },
    { label: 'Cancel the interview', href: cancelLink(backend, booking) },
  ]
  // Sent after the slot is taken, so a refused booking mails nothing. The token is spelled out
  // because cancelling asks for it together with the email.
  backend.outbox.send({
    to: guest.candidate_email,
    subject: `Your interview with ${companyOf(backend, slot).name}`,
    text: `Hello ${guest.candidate_name},\n\nWe will see you on ${slot.date} at ${slot.start_time} (${booking.timezone}).\nYour invitation token is ${token}.`,
    links,
  })
  planInterviewReminder(backend, booking, links)
  return booking
}

function freeSlotOf({ store }: Backend, { id, availability_id }: StoredInterviewBooking) {
  // The row is kept as 'cancelled', which hides it from interviewOf and so releases the token.
  store.table('interview_bookings').update(id, { status: 'cancelled' })
  store
    .table('availability_slots')
    .update(availability_id, { booked: false, meeting_title: undefined, meeting_link: undefined })
}

/** A guest's own cancellation: they get it in writing, and no longer count as scheduled. */
export function cancelInterview(backend: Backend, booking: StoredInterviewBooking) {
  const { store } = backend
  const { company_id, candidate_name, candidate_email, date, start_time, timezone, invitation_token } = booking
  const candidate = candidateByEmail(backend, company_id, candidate_email)
  const formOf = (token: string) => store.table('form_submissions').find(({ intake_token }) => intake_token === token)
  const form = formOf(invitation_token)
  // Affects just the wording of the mail: the sentence about booking again is left out for a
  // rejected candidate or a form already submitted. An unknown candidate gets it if no submitted
  // form stands in the way.
  const canBookAgain = candidate?.status !== 'Rejected' && !form?.submitted_at
  // Has to come before `others` is gathered below. Otherwise this booking would still be 'booked',
  // count as another interview and keep the candidate scheduled.
  freeSlotOf(backend, booking)
  backend.outbox.send({
    to: candidate_email,
    subject: `Your interview with ${companyOf(backend, booking).name} is cancelled`,
    text: `Hello ${candidate_name},\n\nYour interview on ${date} at ${start_time} (${timezone}) is cancelled.${canBookAgain ? ' Your invitation link books another time.' : ''}`,
  })

  if (!candidate) return
  // What their other interviews are for; an invitation that names no job may be for any.
  const others = store
    .table('interview_bookings')
    .list((row) => row.company_id === company_id && row.candidate_email === candidate_email && row.status === 'booked')
    .map((row) => applicationInvitedBy(backend, candidate.id, formOf(row.invitation_token)?.id)?.id)
  // With `others` as [7], the candidate is expected for application 7 but not for 8. With
  // [undefined] they are expected for any, and with an empty list for none.
  const isExpected = (id: number | null) => others.some((other) => !other || other === id)
  // Takes back only the status that scheduling sets; a candidate who has moved on since keeps
  // theirs.
  if (candidate.status === SCHEDULED && !isExpected(candidate.application_id))
    store.table('candidates').update(candidate.id, { status: 'Applied' })
  // Applications are judged one by one: a candidate with two at this stage may fall back to
  // 'Applied' in one and stay scheduled in the other.
  const applications = store.table('job_applications')
  for (const { id } of applications.list((row) => row.candidate_id === candidate.id && row.stage === SCHEDULED))
    if (!isExpected(id)) applications.update(id, { stage: 'Applied', stage_changed_at: inDays(backend) })
}

/** The application that opened the form, else the one for the job that the invitation names. */
function applicationInvitedBy({ store }: Backend, candidateId: number, submissionId?: number) {
  const theirs = store.table('job_applications').list(({ candidate_id }) => candidate_id === candidateId)
  // The invitation knows its job by title, not by id, so the title is compared with that of each
  // application's opening. Without a form it is undefined, which matches no opening that has a
  // title.
  const invitedFor = store.table('form_submissions').get(submissionId)?.responses.job_title
  const titleOf = (jobId: number) => store.table('job_openings').get(jobId)?.title
  return (
    theirs.find(({ submission_id }) => submission_id === submissionId) ??
    theirs.find(({ job_opening_id }) => titleOf(job_opening_id) === invitedFor)
  )
}

/** Moves a candidate who has only applied so far, and their application, on to the interview. */
export function markInterviewScheduled(backend: Backend, candidateId: number, submissionId?: number) {
  const { store } = backend
  const theirs = store.table('job_applications').list(({ candidate_id }) => candidate_id === candidateId)
  // Whoever was invited apart from any job comes for the one that staff have marked already, else for the latest.
  const invited =
    applicationInvitedBy(backend, candidateId, submissionId) ??
    theirs.find(({ stage }) => stage === SCHEDULED) ??
    theirs.findLast(({ stage }) => stage === 'Applied')
  // An application already scheduled, or at any other stage than 'Applied', is left alone, and the
  // candidate's status with it.
  if (invited && invited.stage !== 'Applied') return
  if (invited)
    store.table('job_applications').update(invited.id, { stage: SCHEDULED, stage_changed_at: inDays(backend) })
  const job = store.table('job_openings').get(invited?.job_opening_id)
  // A candidate with no matching application still moves on from 'Applied', though without an
  // `application_id`. A rejected one moves only if an application stands behind the interview.
  const status = store.table('candidates').get(candidateId)?.status
  // The rejection was for another job.
  if (status === 'Applied' || (invited && status === 'Rejected'))
    store.table('candidates').update(candidateId, {
      status: SCHEDULED,
      ...(invited && job && { application_id: invited.id, job_applied: jobName(backend, job) }),
    })
}
