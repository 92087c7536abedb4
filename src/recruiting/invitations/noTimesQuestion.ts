/*
 * Decides whether the user should confirm before inviting. It takes the current user from the
 * query cache, loading it if needed, then asks for that user's open slots. A result of null means
 * that there is nothing to ask.
 */
import type { QueryClient } from '@tanstack/react-query'
import { currentUserQuery } from '@/core/session/useCurrentUser'
import type { Question } from '@/core/ui/ask'
import { interviewApi } from '../interview/interviewApi'

const QUESTION: Question = {
  title: 'Invite without interview times?',
  text: 'Your availability has no open times. Whoever gets the link has to choose one before they can submit the form: add some first.',
  confirmLabel: 'Send all the same',
}

/** What to ask before an invitation whose link would offer no time to choose. */
export async function noTimesQuestion(queryClient: QueryClient): Promise<Question | null> {
  try {
    const { id } = await queryClient.ensureQueryData(currentUserQuery())
    const { slots } = await interviewApi.openSlots(id)
    return slots.length > 0 ? null : QUESTION
  } catch {
    // A failed lookup does not prove that times are missing, so no question is raised.
    return null
  }
}
