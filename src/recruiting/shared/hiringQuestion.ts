import type { QueryClient } from '@tanstack/react-query'
import type { Question } from '@/core/ui/ask'
import { candidateQuery } from '../candidate_profile/candidateApi'

/** What to ask before somebody is made an employee who has been rejected, maybe after it was requested. */
export async function hiringQuestion(queryClient: QueryClient, email: string): Promise<Question | null> {
  // Not every manager may read applications.
  const candidate = await queryClient.fetchQuery(candidateQuery(email)).catch(() => null)
  if (candidate?.status !== 'Rejected') return null
  const name = candidate.name || email
  const job = candidate.job_applied ? ` for ${candidate.job_applied}` : ''
  return {
    title: `Make ${name} an employee?`,
    text: `${name} has been rejected${job}. An approval opens an account for them and e-mails them a password.`,
    confirmLabel: 'Approve all the same',
  }
}
