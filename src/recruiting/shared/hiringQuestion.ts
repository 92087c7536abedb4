import type { QueryClient } from '@tanstack/react-query'
import type { employeeAccessTexts } from '@/core/i18n/resources/en/manager.employeeAccess'
import { fill } from '@/core/i18n/useTexts'
import type { Question } from '@/core/ui/ask'
import { candidateQuery } from '../candidate_profile/candidateApi'

type QuestionTexts = typeof employeeAccessTexts.english.conversions.question

/** What to ask before somebody is made an employee who has been rejected, maybe after it was requested. */
export async function hiringQuestion(
  queryClient: QueryClient,
  email: string,
  { title, text, textWithJob, confirmLabel }: QuestionTexts,
): Promise<Question | null> {
  // Not every manager may read applications.
  const candidate = await queryClient.fetchQuery(candidateQuery(email)).catch(() => null)
  if (candidate?.status !== 'Rejected') return null
  const { name, job_applied: job } = candidate
  const values = { name: name || email, job }
  return { title: fill(title, values), text: fill(job ? textWithJob : text, values), confirmLabel }
}
