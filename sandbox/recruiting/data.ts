import type { PublicJob } from '@/recruiting/careers/publicJob'
import type {
  DocumentUploadMode,
  FormSubmissionStatus,
  IntakeAnswers,
  QuestionnaireAssignment,
} from '@/recruiting/forms/formSubmission'
import type { FormTemplateBody } from '@/recruiting/forms/formTemplate'
import type { Questionnaire } from '@/recruiting/forms/questionnairesApi'
import type { OfTenant } from '../core/store'

/** One person per tenant and e-mail address, however they came: by a job, an invitation or an interview link. */
export interface StoredCandidate extends OfTenant {
  name: string
  /** In lower case. */
  email: string
  phone: string
  address: string
  /** The stage, from "Applied" to "On hold". */
  status: string
  /** The application whose stage this is. */
  application_id: number | null
  job_applied: string
  notes: string
  linkedin: string
  other_link: string
  /** The employee who looks after the candidate. */
  recruiter_id: number | null
  /** Among the stored files, the current one first. */
  resume_file_ids: number[]
  conversion_status: 'none' | 'pending' | 'approved' | 'rejected'
  conversion_requested_at: string | null
  conversion_reviewed_at: string | null
  conversion_rejection_reason: string | null
  employee_recruiter_id: number | null
  created_at: string
}

export interface StoredJobOpening extends OfTenant, Omit<PublicJob, 'recruiter'> {
  status: 'draft' | 'published' | 'closed' | 'deleted'
  recruiter_id: number | null
  show_recruiter: boolean
  /** The latest active template stands in when there is none. */
  apply_form_id: number | null
  pay_period?: string
  postal_code?: string
  department?: string
  ai_must_have_skills?: string
  ai_nice_to_have_skills?: string
  ai_notes?: string
  seo_title?: string
  seo_description?: string
  og_image?: string
  created_at: string
}

export interface StoredJobApplication extends OfTenant {
  job_opening_id: number
  candidate_id: number
  /** The intake form that applying opened. */
  submission_id: number
  stage: string
  stage_changed_at: string | null
  source: string
  utm_source?: string
  utm_medium?: string
  utm_campaign?: string
  applied_at: string
}

export interface StoredFormTemplate extends OfTenant, FormTemplateBody {
  version_major: number
  version_minor: number
  created_at: string
  updated_at: string
}

export interface StoredSubmission extends OfTenant {
  /** Null for an invitation without a form. */
  template_id: number | null
  candidate_id: number
  profession_key: string
  status: FormSubmissionStatus
  intake_token: string
  invite_name: string
  invite_email: string
  invite_phone: string
  recruiter_id: number | null
  booking_required: boolean
  document_upload_mode: DocumentUploadMode
  questionnaires: Omit<QuestionnaireAssignment, 'template'>[]
  /** Without the booking's keys, which `submissionView` reads from the interview bookings. */
  responses: IntakeAnswers
  expires_at: string
  submitted_at: string | null
  created_at: string
  updated_at: string
}

export interface StoredSubmissionFile extends OfTenant {
  submission_id: number
  /** "resume", or "questionnaire_" and the questionnaire's id. */
  field_key: string
  file_id: number
  /** False while it is only reserved. */
  is_stored: boolean
}

export interface StoredDocumentRequest extends OfTenant {
  candidate_id: number
  subject: string
  message: string
  status: 'sent' | 'returned' | 'closed'
  token: string
  created_at: string
  returned_at: string | null
  expires_at: string
}

export interface StoredCandidateDocument extends OfTenant {
  request_id: number
  file_id: number
  uploaded_by: 'staff' | 'candidate'
}

/** A direct invitation: a link to an employee's open slots, without a form. */
export interface InterviewInvitation extends OfTenant {
  recruiter_id: number
  token: string
  candidate_name: string
  candidate_email: string
  created_at: string
  expires_at: string
}

export interface StoredInterviewBooking extends OfTenant {
  recruiter_id: number
  availability_id: number
  /** The token of the direct invitation or of the intake through which it was booked; it also cancels it. */
  invitation_token: string
  status: 'booked' | 'cancelled'
  candidate_name: string
  candidate_email: string
  candidate_phone: string
  candidate_position: string
  /** On the wall clock of `timezone`. */
  date: string
  start_time: string
  end_time: string
  timezone: string
  meeting_link: string
  location: string
  created_at: string
}

/** An e-mailed link, good once, or the portal token that it is traded for. */
export interface CandidateToken extends OfTenant {
  candidate_id: number
  kind: 'link' | 'portal'
  token: string
  expires_at: string
  is_used: boolean
}

declare module '../core/store' {
  interface Tables {
    candidates: StoredCandidate
    job_openings: StoredJobOpening
    job_applications: StoredJobApplication
    form_templates: StoredFormTemplate
    questionnaires: Questionnaire & OfTenant
    form_submissions: StoredSubmission
    submission_files: StoredSubmissionFile
    document_requests: StoredDocumentRequest
    candidate_documents: StoredCandidateDocument
    interview_invitations: InterviewInvitation
    interview_bookings: StoredInterviewBooking
    candidate_tokens: CandidateToken
  }
}

/** The fields that a new record must be given; all others have defaults. */
export type Given<T extends OfTenant, Key extends keyof T> = Pick<T, Key | 'company_id'> & Partial<Omit<T, 'id'>>
