import type { ApiError } from '@/core/http/apiClient'
import { isRecord } from '@/core/isRecord'
import {
  fileOfQuestionnaire,
  isQuestionnaireRequired,
  type QuestionnaireAssignment,
  type QuestionnaireFile,
  scanOutcome,
} from '../forms/formSubmission'
import type { IntakeSection } from './intakeFields'
import { type IdentityName, identityFields } from './intakeIdentity'

export const submitObstacles = {
  booking: 'Please book an interview slot before submitting the form.',
  questionnaire: 'Please upload the required questionnaire documents before submitting.',
  blocked: 'One or more uploads were blocked by antivirus scanning. Please replace them before submitting.',
  scanning: 'File uploads are still pending antivirus scanning. Please wait until they complete.',
  document: 'Please upload the required document before submitting.',
}

export interface SubmitFacts {
  needsBooking: boolean
  needsDocument: boolean
  hasChosenDocument: boolean
  questionnaires: QuestionnaireAssignment[]
  files: QuestionnaireFile[]
}

/** The document that an earlier booking or submit took along. */
export const isStoredDocument = ({ field_key }: QuestionnaireFile) => field_key === 'resume'

/** The first thing that keeps the intake from being handed in. */
export function submitObstacle(facts: SubmitFacts): keyof typeof submitObstacles | null {
  const { needsBooking, needsDocument, hasChosenDocument, questionnaires, files } = facts
  // A chosen document only travels with the submit: the one that it replaces must not stand in its way.
  const scans = files.filter((file) => !(hasChosenDocument && isStoredDocument(file))).map(scanOutcome)
  if (needsBooking) return 'booking'
  if (questionnaires.some((entry) => isQuestionnaireRequired(entry) && !fileOfQuestionnaire(files, entry)))
    return 'questionnaire'
  if (scans.includes('blocked')) return 'blocked'
  if (scans.includes('running')) return 'scanning'
  return needsDocument ? 'document' : null
}

/** The back end's messages about single answers, by where they are shown. */
export interface FieldErrors {
  byField: Record<string, string | undefined>
  byIdentity: Partial<Record<IdentityName, string>>
  /** About answers that have no input on the page. */
  unplaced: string[]
}

/** Null for a failure that names no fields. */
export function readFieldErrors(error: ApiError, sections: IntakeSection[]): FieldErrors | null {
  const messages = error.response?.data?.fields
  if (!isRecord(messages) || Object.keys(messages).length === 0) return null
  const shownKeys = new Set(sections.flatMap(({ fields }) => fields.map(({ key }) => key)))
  const errors: FieldErrors = { byField: {}, byIdentity: {}, unplaced: [] }
  for (const [key, said] of Object.entries(messages)) {
    const message = [said].flat().join(' ')
    const identity = identityFields.find(({ answerKeys, aliases }) =>
      [...answerKeys, ...aliases].includes(key.toLowerCase()),
    )
    if (shownKeys.has(key)) errors.byField[key] = message
    else if (identity) errors.byIdentity[identity.name] = message
    else errors.unplaced.push(`${key}: ${message}`)
  }
  return errors
}
