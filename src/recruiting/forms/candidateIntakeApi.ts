/*
 * Wraps the HTTP calls for candidate intake forms. Calls that carry a token build their path with
 * `intake` and leave out the company header, while the staff calls work under `SUBMISSIONS` with
 * the client's usual headers. Loading passes the reply through `readIntakeRecord`, so that callers
 * get lists and objects even where the back end left them out.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient, noCompanyHeaderConfig } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { InterviewSlot } from '../interview/interviewSlot'
import {
  type FormSubmission,
  type IntakeAnswers,
  type IntakeRecord,
  type QuestionnaireAssignment,
  type QuestionnaireFile,
  readIntakeRecord,
} from './formSubmission'

const SUBMISSIONS = '/api/candidate-forms/submissions'
/**
 * The token is encoded as one segment: "a/b" becomes "a%2Fb", and ".." throws before any request
 * is made.
 */
const intake = (token: string) => `/api/candidate-forms/intake/${pathSegment(token)}`

interface SubmitReply {
  submission: Partial<FormSubmission>
  questionnaires?: QuestionnaireAssignment[]
}

export interface IntakeBookingReply {
  message?: string
  booking_confirmed?: boolean
  responses?: IntakeAnswers
  slot?: Partial<InterviewSlot> & { meeting_link?: string; location?: string }
  meeting_link?: string
  cancellation_link?: string
}

/**
 * Plain JSON without a resume, multipart with one. A form part holds text or a file, so the
 * answers then travel as a JSON string.
 */
function submitBody(responses: IntakeAnswers, resume?: File | null) {
  if (!resume) return { responses }
  const form = new FormData()
  form.append('responses', JSON.stringify(responses))
  form.append('resume', resume)
  return form
}

/** A candidate's intake form, where the token names the tenant, and the staff's list of what was handed in. */
export const candidateIntakeApi = {
  // Pass `knownFiles` to keep files already on screen when the reply has no file list.
  async get(token: string, knownFiles?: QuestionnaireFile[]): Promise<IntakeRecord> {
    const { data } = await apiClient.get<Partial<IntakeRecord> | null>(intake(token), noCompanyHeaderConfig())
    return readIntakeRecord(data, knownFiles)
  },
  save: async (token: string, responses: IntakeAnswers) =>
    bodyOf(apiClient.patch<{ responses?: IntakeAnswers }>(intake(token), { responses }, noCompanyHeaderConfig())),
  async submit(token: string, responses: IntakeAnswers, resume?: File | null): Promise<SubmitReply> {
    const { data } = await apiClient.post<Partial<SubmitReply> & Partial<FormSubmission>>(
      `${intake(token)}/submit`,
      submitBody(responses, resume),
      noCompanyHeaderConfig(),
    )
    // The reply either wraps the submission or is the submission itself; both end up in the same
    // shape.
    return { submission: data.submission ?? data, questionnaires: data.questionnaires }
  },
  bookSlot: async (token: string, form: FormData) =>
    bodyOf(apiClient.post<IntakeBookingReply>(`${intake(token)}/book-slot`, form, noCompanyHeaderConfig())),

  async listSubmissions({ status, profession }: { status?: string; profession?: string } = {}) {
    // An empty filter becomes undefined and so drops out of the query: status "new" with
    // profession "" sends only `?status=new`.
    const params = { status: status || undefined, profession: profession || undefined }
    return listIn<FormSubmission>(await bodyOf(apiClient.get(SUBMISSIONS, { params })), 'items')
  },
  async convertSubmission(id: number) {
    await apiClient.post(`${SUBMISSIONS}/${pathSegment(id)}/convert`, {})
  },
}

/**
 * Cached per token. It passes no known files, so a reply without a file list gives an empty one.
 */
export const intakeQuery = (token: string) =>
  queryOptions({ queryKey: ['intake', token], queryFn: () => candidateIntakeApi.get(token) })
