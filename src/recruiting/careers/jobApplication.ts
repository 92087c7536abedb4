/*
 * Holds the rules of the apply form, from the empty draft to the request. A draft is checked here
 * for missing entries, then trimmed, its digits turned into Latin ones, and sent. The back end
 * judges the sum and answers with the address of the intake form, which the caller receives.
 */
import { UserError } from '@/core/http/errorMessage'
import { latinDigits } from '@/core/latinDigits'
import { isSafeLink } from '@/core/safety/links'
import { publicJobsApi } from './publicJobsApi'

/** The apply form as typed. */
interface JobApplicationDraft {
  name: string
  email: string
  phone: string
  hasConsent: boolean
  honeypot: string
  /** The two numbers of the sum that keeps robots out; only the back end checks the answer. */
  sum: readonly [number, number]
  /**
   * Kept as text, so that digits of other scripts can be typed; they are converted only on
   * sending.
   */
  answer: string
}

const CONSENT_VERSION = '2025-12-24'

/**
 * Gives 1 to 9: a random 0.5 becomes 1 + floor(4.5) = 5.
 */
const digit = () => 1 + Math.floor(Math.random() * 9)

/**
 * The answer is emptied together with the change of numbers, since an old answer would belong to
 * the old sum.
 */
export const newSum = (): Pick<JobApplicationDraft, 'sum' | 'answer'> => ({ sum: [digit(), digit()], answer: '' })

export const emptyJobApplication = (): JobApplicationDraft => ({
  name: '',
  email: '',
  phone: '',
  hasConsent: false,
  honeypot: '',
  ...newSum(),
})

/**
 * Gives the first problem only, email before name, or null when the draft may be sent. It looks
 * for missing entries and does not judge the form of the email or the sum.
 */
export function jobApplicationProblem({ name, email, hasConsent, answer }: JobApplicationDraft): string | null {
  if (!email.trim()) return 'Email is required.'
  if (!name.trim()) return 'Name is required.'
  if (!hasConsent) return 'You must accept the privacy policy to continue.'
  return answer === '' ? 'Please solve the quick math check.' : null
}

/** Starts an application and gives the address of its intake form. */
export async function applyToJob(slug: string, jobSlug: string, draft: JobApplicationDraft): Promise<string> {
  const problem = jobApplicationProblem(draft)
  if (problem) throw new UserError(problem)
  const answer = await publicJobsApi.apply(slug, jobSlug, {
    name: draft.name.trim(),
    email: draft.email.trim(),
    phone: latinDigits(draft.phone).trim(),
    source: 'public_jobs',
    consent: true,
    consent_version: CONSENT_VERSION,
    website: draft.honeypot,
    challenge_a: draft.sum[0],
    challenge_b: draft.sum[1],
    challenge_answer: latinDigits(draft.answer),
  })
  // Covers a missing answer as well as a missing or unacceptable address; by now the back end has
  // already replied to the application.
  if (!isSafeLink(answer?.intake_url)) throw new UserError('Apply succeeded but no intake URL was returned.')
  return answer.intake_url
}
