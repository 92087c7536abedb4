// The two requests that invite somebody, from what the composer holds.
import type { DocumentUploadMode, QuestionnaireAssignment } from '../forms/formSubmission'
import type { FormTemplate, FormTemplateEntry } from '../forms/formTemplate'
import { type InvitationEmail, type InvitationEmailText, joinEmailText } from './emailText'
import type { InvitationFormFields } from './invitationFields'
import {
  candidateDisplayName,
  type InvitationVariables,
  templateVariables,
  withShownClientName,
} from './invitationVariables'

export const documentUploadModes: { value: DocumentUploadMode; label: string }[] = [
  { value: 'hidden', label: 'Hidden' },
  { value: 'optional', label: 'Optional' },
  { value: 'required', label: 'Required' },
]

/**
 * Carries no sort_order, because the place in the array is the order until candidateInvitationOf
 * turns it into a number.
 */
export type AttachedQuestionnaire = Required<Pick<QuestionnaireAssignment, 'template_id' | 'required'>>

/** Opens an intake and e-mails its link. */
export interface CandidateInvitation {
  profession_key?: string
  invite_email: string
  invite_name: string
  document_upload_mode?: DocumentUploadMode
  /**
   * candidateInvitationOf sets either this or template_id. The type has no false: the flag is true
   * or absent.
   */
  send_without_form?: true
  template_id?: number
  /**
   * A subject or body that is blank after trimming becomes undefined in candidateInvitationOf, so
   * it never goes out as an empty text.
   */
  email_subject?: string
  email_body?: string
  template_variables?: InvitationVariables
  /**
   * Left out altogether when nothing is attached, rather than sent as an empty list.
   */
  questionnaires?: QuestionnaireAssignment[]
}

/** E-mails a link to the sender's open interview slots. */
export interface DirectInvitationRequest extends InvitationFormFields {
  candidate_name: string
  candidate_email: string
  invite_name: string
  /**
   * Subject and body travel joined in this one text, as the request has no separate fields for
   * them.
   */
  template: InvitationEmailText
  profession: string
}

/**
 * Both requests are made from this draft, but directInvitationOf uses only the profession, the
 * fields and the email; form, upload mode and questionnaires have no effect there.
 */
export interface InvitationDraft {
  profession: string
  professionLabel: string
  fields: InvitationFormFields
  email: InvitationEmail
  /** Absent for an invitation without a form. */
  form?: Pick<FormTemplate, 'id' | 'name'>
  uploadMode: DocumentUploadMode
  questionnaires: AttachedQuestionnaire[]
}

/**
 * Shared by both requests so that they name the person alike, with a general word when the fields
 * yield no name.
 */
const inviteName = ({ fields, profession }: InvitationDraft) => candidateDisplayName(fields, profession) || 'Candidate'

/**
 * The array index becomes sort_order: with templates 3 and 2 attached in that order, the request
 * carries 0 for 3 and 1 for 2. The form's name goes into the template variables as well, and is
 * undefined for an invitation without a form.
 */
export function candidateInvitationOf(draft: InvitationDraft): CandidateInvitation {
  const { profession, professionLabel, fields, email, form, uploadMode, questionnaires } = draft
  return {
    profession_key: profession,
    invite_email: fields.candidateEmail,
    document_upload_mode: uploadMode,
    ...(form ? { template_id: form.id } : { send_without_form: true }),
    invite_name: inviteName(draft),
    email_subject: email.subject.trim() || undefined,
    email_body: email.body.trim() || undefined,
    template_variables: templateVariables(fields, profession, professionLabel, form?.name),
    ...(questionnaires.length > 0 && {
      questionnaires: questionnaires.map((entry, sort_order) => ({ ...entry, sort_order })),
    }),
  }
}

/**
 * Template and profession stand after the spread, so a field of the same name could not replace
 * them.
 */
export const directInvitationOf = (draft: InvitationDraft): DirectInvitationRequest => ({
  candidate_name: draft.fields.candidateName,
  candidate_email: draft.fields.candidateEmail,
  invite_name: inviteName(draft),
  ...withShownClientName(draft.fields, draft.profession),
  template: joinEmailText(draft.email),
  profession: draft.profession,
})

/**
 * Matches the whole word in any case: "Active" passes, "inactive" does not, and a missing status
 * counts as not usable.
 */
export const isUsableTemplate = ({ status }: { status?: string }) => /^(active|published)$/i.test(status ?? '')

/**
 * Just the properties that filtering and sorting read, so usableTemplates accepts any list that
 * has them and returns the items with their own type.
 */
type Dated = Pick<FormTemplateEntry, 'status' | 'created_at' | 'updated_at'>

/**
 * The empty string gives localeCompare something to work with, and puts a form without dates last
 * in usableTemplates. Dates are compared as text, which matches the order in time only while they
 * share one format that begins with the year.
 */
const changedAt = ({ updated_at, created_at }: Dated) => updated_at || created_at || ''

/** The forms that somebody can be sent, the latest first. */
export const usableTemplates = <Template extends Dated>(templates: Template[]) =>
  templates.filter(isUsableTemplate).sort((a, b) => changedAt(b).localeCompare(changedAt(a)))

/** What every intake asks for by itself. */
const reservedIntakeFieldKeys = new Set([
  'candidate_name',
  'full_name',
  'name',
  'candidate_email',
  'email',
  'email_address',
  'candidate_phone',
  'phone',
  'phone_number',
  'candidate_position',
  'job_title',
  'linkedin',
  'resume',
])

/** The first few questions of its own that a form insists on. */
export const visibleRequiredFields = (template?: Pick<FormTemplate, 'fields'>) =>
  (template?.fields ?? [])
    .filter(({ is_required, key = '' }) => is_required && !reservedIntakeFieldKeys.has(key.trim().toLowerCase()))
    .slice(0, 4)
    .map(({ label, key }) => label || key)
