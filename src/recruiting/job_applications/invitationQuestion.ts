/*
 * Looks for a reason to ask before an applicant is invited and returns the first question that
 * applies. A changed stage comes before an earlier unanswered invitation, and without either the
 * answer of `noTimesQuestion` decides.
 */
import type { QueryClient } from '@tanstack/react-query'
import { formatDateTime } from '@/core/dates/formatDate'
import type { Change } from '@/core/ui/ask'
import { isBookingRequired } from '../forms/formSubmission'
import { noTimesQuestion } from '../invitations/noTimesQuestion'
import type { JobOpening } from '../job_postings/jobOpening'
import { latestApplication } from '../job_postings/jobOpeningsApi'
import { submissionsQuery } from '../submissions/submissionQueries'
import { type JobApplication, stageOf } from './jobApplication'

/** What to ask before an applicant is invited whom a colleague has rejected, moved on or invited meanwhile. */
export async function invitationQuestion(
  queryClient: QueryClient,
  job: JobOpening,
  application: JobApplication,
): Promise<Change | null> {
  const { name, email, intake_token } = application
  // A failed reading skips this check, as it does for the submissions below, and does not stop the
  // invitation.
  const latest = await latestApplication(job.id, application).catch(() => undefined)
  if (latest && stageOf(latest) !== stageOf(application))
    return {
      text: `Somebody has set ${name || email} to “${stageOf(latest)}”. Invite them all the same?`,
      confirmLabel: 'Invite all the same',
    }

  const invited = await queryClient.fetchQuery(submissionsQuery({ status: 'invited', profession: '' })).catch(() => [])
  // The application's own submission is passed over by its token. One without a position counts
  // for this job too, while one for "Cook" does not count when the title is "Nurse".
  const earlier = invited.find(
    (form) =>
      form.invite_email?.toLowerCase() === email?.toLowerCase() &&
      form.intake_token !== intake_token &&
      isBookingRequired(form) &&
      [undefined, job.title ?? ''].includes(form.responses?.candidate_position as string | undefined),
  )
  if (!earlier) return noTimesQuestion(queryClient)
  return {
    title: 'Invite again?',
    text: `${name || email} was invited on ${formatDateTime(earlier.created_at)} and has not answered yet.`,
    confirmLabel: 'Send another',
  }
}
