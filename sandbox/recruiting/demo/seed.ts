/*
 * Builds the recruiting data of the demo salon: forms, jobs, applications, invitations,
 * conversions and document requests. Applications go through the same `addApplication` as the
 * public route and are then moved on to their later stage. Steps share no state but the store,
 * where they meet through ids handed on or through a person's address. Dates count back from the
 * backend's clock.
 */
import { recommendedTemplatePayload } from '@/recruiting/forms/recommendedTemplates'
import { SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'
import { candidateFor, inDays } from '../candidates'
import { addApplication } from '../careersRoutes'
import type { StoredJobOpening, StoredSubmission } from '../data'
import { attachSubmissionFile, openSubmission, reserveSubmissionFile } from '../submissions'
import { addFormTemplate } from '../templateRoutes'
import { seedDocumentsAndPortal, seedPdf } from './documents'
import { applicationFields, interviewFields, questionnaires } from './forms'
import { type DemoJob, sunriseJobs } from './jobs'
import { applicants, type DemoApplicant, person } from './people'
import { demoTokens, HIRING_STAFF_ID } from './tokens'

const company_id = SUNRISE_ID

export function seedRecruiting(backend: Backend) {
  // The order matters. Jobs need the application form's id, and applications need the jobs.
  // Conversions and document requests look people up by address and would create bare candidates
  // if the applications were not there yet.
  const { interviewForm, applicationForm } = seedTemplates(backend)
  const jobs = sunriseJobs.map((job) =>
    seedJob(backend, { company_id, recruiter_id: HIRING_STAFF_ID, apply_form_id: applicationForm.id, ...job }),
  )
  for (const applicant of applicants)
    seedApplication(backend, jobs.find(({ slug }) => slug === applicant[1]) as StoredJobOpening, applicant)
  seedInvitations(backend, interviewForm.id)
  seedConversions(backend)
  seedDocumentsAndPortal(backend)
}

function seedTemplates(backend: Backend) {
  for (const questionnaire of questionnaires)
    backend.store.table('questionnaires').insert({ company_id, status: 'published', ...questionnaire })
  // What the templates have in common; the argument is their age in days.
  const since = (days: number) => ({ company_id, profession_key: 'salon', created_at: inDays(backend, -days) })
  const interviewForm = addFormTemplate(backend, {
    ...since(40),
    name: 'Stylist interview',
    description: 'Pick a time to meet Hana, and tell us a little about your work. It takes about five minutes.',
    email_subject: 'Come and meet us at Sunrise Studio',
    email_body: 'Hello {name},\n\nWe would like to get to know you. Pick a time here: {link}\n\nHana',
    version_minor: 2,
    fields: interviewFields,
  })
  const applicationForm = addFormTemplate(backend, {
    ...since(30),
    name: 'Job application',
    description: 'Four questions and your resume. We answer everybody within a week.',
    fields: applicationFields,
  })
  // Neither status is "active", so these two can never stand in as the form of a job that has
  // none.
  for (const [profession, status] of [
    ['wellness', 'draft'],
    ['salon', 'archived'],
  ] as const) {
    const recommended = recommendedTemplatePayload(profession)
    // `status` comes last to override whatever the recommended payload brings; a profession
    // without a recommendation is skipped.
    if (recommended) addFormTemplate(backend, { ...since(90), ...recommended, status })
  }
  return { interviewForm, applicationForm }
}

/**
 * The two relative numbers are taken out, as the table stores dates instead. The job's own fields
 * come last and win over the defaults. A deadline falls at 23:59 on its day; left out or 0, there
 * is none.
 */
export function seedJob(backend: Backend, { daysAgo, deadlineInDays, ...job }: DemoJob & { company_id: number }) {
  const at = inDays(backend, -daysAgo)
  return backend.store.table('job_openings').insert({
    status: 'published',
    country: 'CA',
    region: 'ON',
    city: 'Toronto',
    work_arrangement: 'onsite',
    pay_currency: 'CAD',
    recruiter_id: null,
    show_recruiter: false,
    apply_form_id: null,
    apply_deadline: deadlineInDays ? `${inDays(backend, deadlineInDays).slice(0, 10)}T23:59:00` : null,
    published_at: at,
    created_at: at,
    ...job,
  })
}

function seedApplication(
  backend: Backend,
  job: StoredJobOpening,
  [name, , daysAgo, stage, years, skills]: DemoApplicant,
) {
  const { store } = backend
  // Passed to `addApplication`, so that the application and its form carry the past date rather
  // than today's.
  const at = inDays(backend, -daysAgo)
  const { email, phone } = person(name)
  const { id, candidate_id, submission_id } = addApplication(
    backend,
    job,
    { name, email, phone, source: 'public_jobs' },
    at,
  )
  // Gives applications 3, 6, 9 and so on a campaign; for the others this is `false`, and spreading
  // that adds nothing.
  const campaign = id % 3 === 0 && { utm_source: 'instagram', utm_medium: 'social', utm_campaign: 'join-the-team' }
  // The stage changed halfway between applying and now: 5.5 days ago for an application of 11
  // days. One still at "Applied" has never changed.
  store
    .table('job_applications')
    .update(id, { stage, stage_changed_at: stage === 'Applied' ? null : inDays(backend, -daysAgo / 2), ...campaign })
  const submissions = store.table('form_submissions')
  // Without skills the form stays open and the candidate as `addApplication` left them. The token
  // is fixed, so a second applicant without skills would share it.
  if (!skills) return void submissions.update(submission_id, { intake_token: demoTokens.applicationIntake })

  const submission = submissions.get(submission_id) as StoredSubmission
  const answers = {
    years_experience: String(years),
    primary_skills: skills,
    availability: '1-2 weeks',
    days: ['Weekdays', 'Saturdays'],
  }
  // Spreads the existing responses first, because they hold the job's title and id from
  // `addApplication`. Application 1 gets the fixed token of the submitted form.
  submissions.update(submission_id, {
    status: stage === 'Placed' ? 'converted' : 'submitted',
    submitted_at: at,
    responses: { ...submission.responses, full_name: name, email, phone, ...answers },
    ...(id === 1 && { intake_token: demoTokens.submittedIntake }),
  })
  const resume = seedPdf(backend, `${name} resume.pdf`, name, `${years} years of experience`, skills)
  // The file is reserved on the submission before it is attached, and attaching takes what the
  // reservation returns.
  attachSubmissionFile(backend, reserveSubmissionFile(backend, submission, 'resume', resume))
  const earlier = store.table('candidates').get(candidate_id)?.resume_file_ids ?? []
  // Stage and date are written only while the candidate has no resume on record. Lena Moreau's
  // second application thus adds its resume in front and leaves "Interviewed" and the older date
  // standing.
  const firstTime = earlier.length === 0 && { status: stage, created_at: at }
  store.table('candidates').update(candidate_id, { resume_file_ids: [resume.id, ...earlier], ...firstTime })
}

function seedInvitations(backend: Backend, template_id: number) {
  // `more` is spread last, so an invitation can replace any of the defaults.
  function invite(name: string, daysAgo: number, more: Partial<StoredSubmission>) {
    const invited = { invite_name: name, invite_email: person(name).email, created_at: inDays(backend, -daysAgo) }
    return openSubmission(backend, { company_id, template_id, recruiter_id: HIRING_STAFF_ID, ...invited, ...more })
  }

  invite('Amara Diallo', 1, {
    intake_token: demoTokens.intake,
    questionnaires: [
      { template_id: 1, required: true, sort_order: 0 },
      { template_id: 2, required: false, sort_order: 1 },
    ],
  })
  // Sent 33 days ago and run out for 3, to show an expired link.
  invite('Paula Weiss', 33, { intake_token: demoTokens.expiredIntake, expires_at: inDays(backend, -3) })
  const { name: full_name, email, phone } = person('Felix Brandt')
  // A form begun but not handed in. Its answers use option values such as `master`, not labels,
  // and its token is the one under which an interview is booked in the demo calendar.
  const { candidate_id } = invite(full_name, 4, {
    intake_token: demoTokens.bookedIntake,
    status: 'in_progress',
    document_upload_mode: 'required',
    responses: {
      full_name,
      email,
      phone,
      candidate_position: 'Barber',
      years_experience: '14',
      level: 'master',
      specialties: ['cutting', 'barbering'],
    },
  })
  // The invitation carried no phone, and the booking is seeded elsewhere, so the candidate's
  // record is brought into line by hand.
  backend.store
    .table('candidates')
    .update(candidate_id, { phone, status: 'Interview Scheduled', job_applied: 'Barber' })
}

/** One who waits for the manager's approval, and one who has joined the team. */
function seedConversions(backend: Backend) {
  const { store } = backend
  // Finds the candidate whom the applications created, by the same derived address.
  const idOf = (name: string) => candidateFor(backend, { company_id, ...person(name) }).id
  store
    .table('candidates')
    .update(idOf('Greta Lund'), { conversion_status: 'pending', conversion_requested_at: inDays(backend, -2) })
  // Requested 40 days ago and approved a day later. The link to the employee stays null if the
  // staff has nobody of that name.
  store.table('candidates').update(idOf('Nora Feld'), {
    conversion_status: 'approved',
    conversion_requested_at: inDays(backend, -40),
    conversion_reviewed_at: inDays(backend, -39),
    employee_recruiter_id: store.table('staff').find(({ full_name }) => full_name === 'Nora Feld')?.id ?? null,
  })
}
