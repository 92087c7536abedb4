import type { IntakeAnswers, IntakeRecord } from '../forms/formSubmission'

/** Who the candidate is: asked on every intake, apart from the template's fields. */
export interface IntakeIdentity {
  candidateName: string
  candidateEmail: string
  candidatePhone: string
  candidatePosition: string
  linkedin: string
}

export type IdentityName = keyof IntakeIdentity

interface IdentityField {
  name: IdentityName
  label: string
  isRequired: boolean
  input: { type?: string; autoComplete?: string }
  /** Where its value stands among the answers. */
  answerKeys: string[]
  /** Further keys under which a template, and so the back end's messages, may know it. */
  aliases: string[]
}

export const identityFields: IdentityField[] = [
  {
    name: 'candidateName',
    label: 'Your name',
    isRequired: true,
    input: { autoComplete: 'name' },
    answerKeys: ['full_name', 'name'],
    aliases: ['candidate_name'],
  },
  {
    name: 'candidateEmail',
    label: 'Email',
    isRequired: true,
    input: { type: 'email', autoComplete: 'email' },
    answerKeys: ['email'],
    aliases: ['email_address', 'candidate_email'],
  },
  {
    name: 'candidatePhone',
    label: 'Phone number',
    isRequired: true,
    input: { type: 'tel', autoComplete: 'tel' },
    answerKeys: ['phone'],
    aliases: ['phone_number', 'candidate_phone'],
  },
  {
    name: 'candidatePosition',
    label: 'Purpose of this appointment',
    isRequired: true,
    input: {},
    answerKeys: ['candidate_position', 'job_title'],
    aliases: [],
  },
  {
    name: 'linkedin',
    label: 'Reference link (optional)',
    isRequired: false,
    input: { autoComplete: 'url' },
    answerKeys: ['linkedin'],
    aliases: [],
  },
]

/** The first of the values that says anything, as a text. */
export const firstText = (...values: unknown[]) => String(values.find(Boolean) ?? '')

/** What the candidate has saved counts before what the invitation says. */
export const readIdentity = ({
  responses,
  invite_name,
  invite_email,
  invite_phone,
}: IntakeRecord['submission']): IntakeIdentity => ({
  candidateName: firstText(responses.full_name, invite_name),
  candidateEmail: firstText(responses.email, invite_email),
  candidatePhone: firstText(responses.phone, invite_phone),
  candidatePosition: firstText(responses.candidate_position),
  linkedin: firstText(responses.linkedin),
})

/** The given parts of an identity under their answer keys. */
export const identityAnswers = (identity: Partial<IntakeIdentity>): IntakeAnswers =>
  Object.fromEntries(
    identityFields
      .filter(({ name }) => name in identity)
      .flatMap(({ name, answerKeys }) => answerKeys.map((key) => [key, identity[name]])),
  )

/** The parts of an identity that stand among the given answers, emptied ones too. */
export const typedIdentity = (answers: IntakeAnswers): Partial<IntakeIdentity> =>
  Object.fromEntries(
    identityFields
      .map(({ name, answerKeys: [key = ''] }) => [name, answers[key]])
      .filter(([, value]) => value !== undefined),
  )

/** What the answers do not say themselves is taken from the identity. */
export function withIdentity(answers: IntakeAnswers, identity: IntakeIdentity): IntakeAnswers {
  const missing = Object.entries(identityAnswers(identity)).filter(([key, value]) => value && !answers[key])
  return { ...answers, ...Object.fromEntries(missing) }
}

/** The labels of the required fields that are still empty. */
export const missingIdentity = (identity: IntakeIdentity) =>
  identityFields.filter(({ name, isRequired }) => isRequired && !identity[name]).map(({ label }) => label)
