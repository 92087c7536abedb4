import type { UploadTarget } from '@/core/files/upload'
import { type ApiRequestOptions, apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { QuestionnaireFile } from './formSubmission'

/** Who handles a submission's files: signed-in staff, or the candidate, whose token also names the tenant. */
export type UploadContext = { context?: 'recruiter' } | { context: 'candidate'; intakeToken: string }

export interface UploadReservation {
  submission_id: number
  field_key: string
  filename: string
  content_type: string
  size: number
}

export interface StoredUpload {
  file?: QuestionnaireFile
}

const uploads = (who: UploadContext) =>
  who.context === 'candidate'
    ? `/api/candidate-form-submissions/${pathSegment(who.intakeToken)}/uploads`
    : '/api/questionnaires/uploads'

export const uploadOptions = (who: UploadContext): ApiRequestOptions => ({
  noCompanyHeader: who.context === 'candidate',
})

export const fileUploadsApi = {
  /** Without `upload` the back end needs no bytes. */
  reserve: async (who: UploadContext, reservation: UploadReservation) =>
    bodyOf(
      apiClient.post<{ file: QuestionnaireFile; upload?: UploadTarget | null }>(
        uploads(who),
        reservation,
        uploadOptions(who),
      ),
    ),
  complete: async (who: UploadContext, id: number) =>
    bodyOf(apiClient.post<StoredUpload>(`${uploads(who)}/${pathSegment(id)}/complete`, {}, uploadOptions(who))),
  /** The whole response: it holds the file, or JSON that says where the file is. */
  download: async (who: UploadContext, id: number) =>
    apiClient.get<Blob>(`${uploads(who)}/${pathSegment(id)}/download`, { ...uploadOptions(who), responseType: 'blob' }),
}
