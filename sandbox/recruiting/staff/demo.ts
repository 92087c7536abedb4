/*
 * Fills the recruiting tables with demo rows for two companies. One function writes the stages,
 * feedback, goals, log entries and one reminder of the smaller demo, tying the personal rows to a
 * single hiring employee. The other books one interview for each of the chain's candidates who has
 * a recruiter. Both look up candidates that must already be stored, and both count dates from the
 * backend's current day, so the demo does not age.
 */
import { CHAIN_ID, SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'
import { daysLater } from '../../core/zoneDay'
import { candidateByEmail, inDays } from '../candidates'
import { person } from '../demo/people'
import { HIRING_STAFF_ID } from '../demo/tokens'

const STAGES = [
  ['Phone screen', 'Fifteen minutes on experience, availability and pay.'],
  ['Studio interview', 'Meet Hana and the head of the department.'],
  ['Paid trial day', 'A day with models, beside a senior colleague.'],
] as const

/**
 * Each row holds the candidate's name, the age of the note in days, and the note.
 */
const FEEDBACK = [
  ['Devon Clarke', 4, 'Friendly, but too early for a senior chair. Keep for the apprentice intake.'],
  ['Camille Roy', 3, 'Outstanding portfolio. Can start after four weeks of notice.'],
  ['Lena Moreau', 2, 'Calm and precise in the consultation. Invite to a trial day.'],
] as const

const GOALS = [
  ['Candidates for the spring season', 25],
  ['Fill the stylist pipeline', 10],
] as const

export function seedHiringDesk(backend: Backend) {
  const { store } = backend
  const company_id = SUNRISE_ID
  const hers = { company_id, recruiter_id: HIRING_STAFF_ID }
  // Falls back to 0 when the company has no candidate with that person's email.
  const idOf = (name: string) => candidateByEmail(backend, company_id, person(name).email)?.id ?? 0

  for (const [name, description] of STAGES) store.table('interview_stages').insert({ company_id, name, description })
  for (const [name, daysAgo, note] of FEEDBACK)
    store
      .table('candidate_feedback')
      .insert({ ...hers, candidate_id: idOf(name), note, created_at: inDays(backend, -daysAgo) })
  // The target doubles as the age of the log entry in days, which spreads the entries out: one is
  // dated 25 days ago, the other 10.
  for (const [goal_name, target] of GOALS) {
    store.table('recruiter_goals').insert({ ...hers, goal_name, target })
    store
      .table('recruiter_log')
      .insert({ ...hers, action: `Goal added: ${goal_name}`, timestamp: inDays(backend, -target) })
  }
  store.table('candidate_reminders').insert({
    company_id,
    candidate_id: idOf('Lena Moreau'),
    title: 'Ask about the trial day',
    message: 'The agreement has not come back yet.',
    notify_at: inDays(backend, 3),
    recipients: [],
    status: 'scheduled',
    sent_at: null,
  })
}

/** An interview for each of the chain's candidates, over a year around today. They take no slots from its clients. */
export function seedChainInterviews(backend: Backend) {
  const { store } = backend
  // Only the date part is kept. With offsets of 0 to 364 days added below, the interviews run from
  // 300 days ago to 64 days ahead.
  const firstDay = inDays(backend, -300).slice(0, 10)
  const timezone = store.table('companies').get(CHAIN_ID)?.timezone ?? 'UTC'
  const candidates = store
    .table('candidates')
    .list(({ company_id, recruiter_id }) => company_id === CHAIN_ID && recruiter_id)
  for (const [index, candidate] of candidates.entries()) {
    // One interview a day fills 08:00 for the first 365 candidates, then the next hour begins.
    // Index 800 gives floor(800 / 365) = 2, so 10:00, on day 800 % 365 = 70. After 14 hours, up to
    // 21:00, it starts again at 08:00.
    const hour = String(8 + (Math.floor(index / 365) % 14)).padStart(2, '0')
    store.table('interview_bookings').insert({
      company_id: CHAIN_ID,
      recruiter_id: candidate.recruiter_id ?? 0,
      availability_id: 0,
      invitation_token: `chain-interview-${index}`,
      status: 'booked',
      candidate_name: candidate.name,
      candidate_email: candidate.email,
      candidate_phone: candidate.phone,
      candidate_position: candidate.job_applied,
      date: daysLater(firstDay, index % 365),
      start_time: `${hour}:00`,
      end_time: `${hour}:30`,
      timezone,
      meeting_link: `https://meet.korvanta.test/harbor-chain-interview-${index}`,
      location: '',
      created_at: candidate.created_at,
    })
  }
}
