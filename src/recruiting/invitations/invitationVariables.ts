/*
 * Turns the filled-in form into the variables of an e-mail and puts them into its text. The
 * client's name is settled first, then the display name is chosen from it, and templateVariables
 * builds on both. fillPlaceholders takes the resulting record, whose snake_case keys have to match
 * the names in braces. The tables at the end decide which placeholders an editor offers and how
 * they are labelled.
 */
import {
  type ByProfession,
  type InvitationFieldName,
  type InvitationFormFields,
  invitationExtraFields,
} from './invitationFields'

export type InvitationVariables = Record<string, string>

/** Professions that address somebody else before the client. */
const candidateNameSources: ByProfession<InvitationFieldName[]> = {
  teacher: ['parentName', 'studentName'],
  doctor: ['patientName'],
  tutor: ['studentName'],
}

/**
 * Few professions have an input for the client's name. For the others the candidate's name stands in, so that a name
 * left over from saved defaults or another profession never reaches an e-mail unseen.
 */
export const withShownClientName = (fields: InvitationFormFields, profession: string): InvitationFormFields =>
  invitationExtraFields[profession]?.inputs.clientName ? fields : { ...fields, clientName: fields.candidateName }

/**
 * The first name that is not blank wins: those particular to the profession, then the client's,
 * which may be the candidate's standing in. For teacher with an empty parentName and studentName
 * "Kim" the result is "Kim", even if the candidate is "Ada". With no name at all it is an empty
 * string.
 */
export function candidateDisplayName(fields: InvitationFormFields, profession: string): string {
  const shown = withShownClientName(fields, profession)
  const sources = [...(candidateNameSources[profession] ?? []), 'clientName' as const]
  return sources.map((name) => shown[name].trim()).find(Boolean) ?? ''
}

/**
 * Puts an underscore before each capital, then lowers everything: supportTechName becomes
 * support_tech_name.
 */
const variableName = (field: string) => field.replace(/[A-Z]/g, '_$&').toLowerCase()

/** The values with which the back end fills the e-mail's placeholders. */
export function templateVariables(
  fields: InvitationFormFields,
  profession: string,
  professionLabel = '',
  templateName = '',
): InvitationVariables {
  const shown = withShownClientName(fields, profession)
  const name = candidateDisplayName(fields, profession)
  // A template's name, unless blank, takes precedence over the profession's label.
  const label = templateName.trim() || professionLabel
  const jobTitle = fields.jobTitle.trim()
  // Later entries override earlier ones, so the trimmed job title replaces the raw one from the
  // form. Spreading an empty string adds nothing: without a label, profession_label is absent and
  // its placeholder stays visible.
  return {
    ...Object.fromEntries(Object.entries(shown).map(([field, text]) => [variableName(field), text])),
    profession_key: profession,
    ...(label && { profession_label: label }),
    ...(jobTitle && { job_title: jobTitle, position: jobTitle }),
    candidate_name: shown.candidateName || name,
    client_name: shown.clientName || name,
    ...(fields.candidateEmail && { client_email: fields.candidateEmail }),
  }
}

/** A placeholder without a value stays as it is written. */
export const fillPlaceholders = (text: string | undefined, variables: InvitationVariables) =>
  (text ?? '').replace(
    /\{(\w+)\}/g,
    (placeholder, name: string) => (Object.hasOwn(variables, name) && variables[name]) || placeholder,
  )

/**
 * Names are written as in the braces. A profession without an entry is offered candidate_name and
 * booking_link.
 */
const insertable: ByProfession<string[]> = {
  recruiter: [
    'candidate_name',
    'recruiter_name',
    'sender_company_name',
    'job_title',
    'location',
    'company_name',
    'duration',
    'primary_skills',
    'mandatory_skills',
    'secondary_skills',
    'additional_message',
    'custom_signature',
    'booking_link',
  ],
  teacher: ['parent_name', 'teacher_name', 'student_name', 'booking_link'],
  fitness_coach: ['client_name', 'coach_name', 'booking_link'],
  therapist: ['client_name', 'therapist_name', 'booking_link'],
  doctor: ['patient_name', 'doctor_name', 'booking_link'],
  photographer: ['client_name', 'photographer_name', 'studio_name', 'booking_link'],
  cleaning: ['client_name', 'cleaner_name', 'company_name', 'booking_link', 'additional_message', 'custom_signature'],
}

/**
 * Names without a label here are shown with spaces for underscores, so coach_name reads "coach
 * name".
 */
const variableLabels: Partial<InvitationVariables> = {
  candidate_name: 'Candidate name',
  booking_link: 'Booking link',
  profession_label: 'Profession',
  sender_company_name: 'Company name',
  recruiter_name: 'Recruiter name',
  job_title: 'Job title',
  candidate_email: 'Candidate email',
  client_name: 'Client name',
  doctor_name: 'Doctor name',
  patient_name: 'Patient name',
  parent_name: 'Parent name',
  teacher_name: 'Teacher name',
}

/** The placeholders that a profession's editor has buttons for. */
export const insertableVariables = (profession: string) =>
  (insertable[profession] ?? ['candidate_name', 'booking_link']).map((name) => ({
    name,
    label: variableLabels[name] ?? name.replaceAll('_', ' '),
  }))
