/*
 * Checks a candidate's answers against a form template's fields and collects one message per field
 * key. Each answer is looked up under the key the page uses, then tested for presence, type and
 * length in that order.
 */
import type { IntakeAnswers } from '@/recruiting/forms/formSubmission'
import type { FormField } from '@/recruiting/forms/formTemplate'
import { isEmail } from './candidates'

/** A template may ask for the candidate's identity under other keys than those that the page writes. */
const ANSWERED_UNDER: Record<string, string | undefined> = {
  candidate_name: 'full_name',
  candidate_email: 'email',
  email_address: 'email',
  candidate_phone: 'phone',
  phone_number: 'phone',
}

/**
 * Checked even when the template lists neither field.
 */
const ALWAYS_ASKED: Partial<FormField>[] = [
  { key: 'full_name', is_required: true },
  { key: 'email', type: 'email', is_required: true },
]

export const answerUnder = (key: string, answers: IntakeAnswers) => answers[ANSWERED_UNDER[key] ?? key]

/**
 * An unticked box counts as empty, but the number 0 does not, since its text is '0'.
 */
const isEmpty = (answer: unknown) => answer === false || String(answer ?? '').trim() === ''

function problemOf({ type, field_type, is_required, config }: Partial<FormField>, answer: unknown): string | null {
  // An empty optional answer ends here, so it never fails the email or number test. A hidden field
  // is never required.
  if (isEmpty(answer)) return is_required && !config?.hidden ? 'This field is required.' : null
  const kind = type ?? field_type
  if (kind === 'email' && !isEmail(answer)) return 'Please enter a valid email address.'
  if (kind === 'number' && !Number.isFinite(Number(answer))) return 'Please enter a number.'
  // A length equal to the limit passes; a limit of 0 or none means no check.
  return config?.max_length && String(answer).length > config.max_length
    ? `At most ${config.max_length} characters.`
    : null
}

/** What is wrong with the answers, by field key. */
export function answerProblems(fields: Partial<FormField>[], answers: IntakeAnswers): Record<string, string> {
  const problems = [...ALWAYS_ASKED, ...fields].map((field) => {
    const key = field.key ?? ''
    return [key, problemOf(field, answerUnder(key, answers))]
  })
  // Passes are removed before the keys are merged, so a template's optional `email` can't erase
  // the built-in 'required' message. When both fail, the template's message wins.
  return Object.fromEntries(problems.filter(([, problem]) => problem))
}
