import type { QueryClient } from '@tanstack/react-query'
import { formatDateTime } from '@/core/dates/formatDate'
import type { Question } from '@/core/ui/ask'
import { isBookingRequired } from '../forms/formSubmission'
import { submissionsQuery } from '../submissions/submissionQueries'
import type { JobApplication } from './jobApplication'

/** What to ask before a second invitation to the same interview, since the first may be a colleague's. */
export async function repeatedInvitationQuestion(
  queryClient: QueryClient,
  { name, email, intake_token }: JobApplication,
  title: string,
): Promise<Question | null> {
  const invited = await queryClient.fetchQuery(submissionsQuery({ status: 'invited', profession: '' })).catch(() => [])
  const earlier = invited.find(
    (form) =>
      form.invite_email?.toLowerCase() === email?.toLowerCase() &&
      form.intake_token !== intake_token &&
      isBookingRequired(form) &&
      [undefined, title].includes(form.responses?.candidate_position as string | undefined),
  )
  if (!earlier) return null
  return {
    title: 'Invite again?',
    text: `${name || email} was invited on ${formatDateTime(earlier.created_at)} and has not answered yet.`,
    confirmLabel: 'Send another',
  }
}
