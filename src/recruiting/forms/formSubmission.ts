import type { FormTemplate } from './formTemplate'

export type FormSubmissionStatus = 'invited' | 'in_progress' | 'submitted' | 'converted'

export type DocumentUploadMode = 'hidden' | 'optional' | 'required'

/** The candidate's answers by field key; the back end keeps the interview booking there too. */
export type IntakeAnswers = Record<string, unknown>

export interface QuestionnaireFile {
  id: number
  field_key?: string | null
  original_filename?: string | null
  /** In bytes. */
  file_size?: number | null
  scan_status?: string | null
  uploaded_at?: string | null
  created_at?: string | null
}

/** One candidate's copy of a form template. */
export interface FormSubmission {
  id: number
  template_id: number | null
  profession_key: string
  status: FormSubmissionStatus
  intake_token?: string | null
  invite_name?: string | null
  invite_email?: string | null
  invite_phone?: string | null
  files?: QuestionnaireFile[]
  responses?: IntakeAnswers
  document_upload_mode?: DocumentUploadMode
  /** The employee whose open interview slots are offered. */
  recruiter_id?: number | null
  booking_required?: boolean | number | string | null
  timezone?: string | null
  submitted_at?: string | null
  submittedAt?: string | null
  created_at?: string
  updated_at?: string
}

/** A document that an invitation asks the candidate to hand in. */
export interface QuestionnaireAssignment {
  template_id: number
  /** Only an explicit false makes it optional. */
  required?: boolean
  sort_order?: number
  template?: { name?: string; description?: string; form_kind?: string }
}

/** The back end spells each limit in one of two ways. */
export interface IntakeStorageLimits {
  max_files?: number
  maxFilesPerSubmission?: number
  max_file_mb?: number
  maxFileMb?: number
  allowed_mime?: string[]
  allowedMime?: string[]
  scanning_enabled?: boolean
  scanningEnabled?: boolean
}

/** Everything that an intake link opens, for the candidate and for staff. */
export interface IntakeRecord {
  template: Partial<FormTemplate>
  submission: Partial<FormSubmission> & Required<Pick<FormSubmission, 'files' | 'responses'>>
  questionnaires: QuestionnaireAssignment[]
  storage: IntakeStorageLimits
  company: { slug?: string }
  document_upload_mode: DocumentUploadMode
  has_existing_document: boolean
}

/** `knownFiles` stand in when the answer says nothing about files. */
export function readIntakeRecord(
  body: Partial<IntakeRecord> | null,
  knownFiles: QuestionnaireFile[] = [],
): IntakeRecord {
  const { template, submission, questionnaires, storage, company } = body ?? {}
  return {
    template: template ?? {},
    submission: {
      ...submission,
      files: Array.isArray(submission?.files) ? submission.files : knownFiles,
      responses: submission?.responses ?? {},
    },
    questionnaires: Array.isArray(questionnaires) ? questionnaires : [],
    storage: storage ?? {},
    company: company ?? {},
    document_upload_mode: body?.document_upload_mode || submission?.document_upload_mode || 'optional',
    has_existing_document: Boolean(body?.has_existing_document),
  }
}

export const isIntakeReadOnly = ({ status }: Partial<FormSubmission>) =>
  status === 'submitted' || status === 'converted'

const NO = [false, 0, '0', 'false']

/** An intake asks for an interview unless it says that it does not. */
export const isBookingRequired = ({ booking_required }: Partial<FormSubmission>) =>
  !NO.some((no) => no === booking_required)

export const questionnaireFieldKey = (templateId: number) => `questionnaire_${templateId}`

export const isQuestionnaireRequired = ({ required }: QuestionnaireAssignment) => required !== false

export const fileOfQuestionnaire = (files: QuestionnaireFile[], { template_id }: QuestionnaireAssignment) =>
  files.find(({ field_key }) => field_key === questionnaireFieldKey(template_id))

/** A field has one file: a new upload takes the place of the one before. */
export const withUploadedFile = (files: QuestionnaireFile[], uploaded: QuestionnaireFile) => [
  ...files.filter(({ field_key }) => field_key !== uploaded.field_key),
  uploaded,
]

/** Whatever the scan says besides "clean" and "blocked" means that it is still running. */
export function scanOutcome({
  scan_status,
}: Pick<QuestionnaireFile, 'scan_status'>): 'unscanned' | 'running' | 'clean' | 'blocked' {
  const status = scan_status?.toLowerCase()
  if (!status) return 'unscanned'
  return status === 'clean' || status === 'blocked' ? status : 'running'
}
