/*
 * Takes one file from the local check to its stored record. The order matters: a refused file
 * causes no request, the reservation yields both a record and an upload target, and sending and
 * completing need the id from that record.
 */
import { sendToUploadTarget, type UploadProgress } from '@/core/files/upload'
import { UserError } from '@/core/http/errorMessage'
import { fileUploadsApi, type StoredUpload, type UploadContext, uploadOptions } from './fileUploadsApi'
import type { QuestionnaireFile } from './formSubmission'
import { uploadContentType, validateQuestionnaireFile } from './uploadLimits'

export type QuestionnaireUpload = UploadContext & {
  submissionId: number
  fieldKey: string
  file: File
  onProgress?: UploadProgress
}

/** Checks a file, reserves its place and sends it there; gives the stored record. */
export async function uploadQuestionnaireFile(upload: QuestionnaireUpload): Promise<QuestionnaireFile> {
  const { submissionId, fieldKey, file, onProgress } = upload
  const check = validateQuestionnaireFile(file)
  if (!check.ok) throw new UserError(check.reason)

  // The upload serves as the request's context too, while the body describes the file. A file
  // without a name is reserved as 'upload'.
  const { file: reserved, upload: target } = await fileUploadsApi.reserve(upload, {
    submission_id: submissionId,
    field_key: fieldKey,
    filename: file.name || 'upload',
    content_type: uploadContentType(file),
    size: file.size,
  })
  // Without a target there is nothing to send, so the reserved record is already the result.
  if (!target) return reserved

  const stored = await sendToUploadTarget<StoredUpload | null>(target, file, {
    localUrl: '/api/questionnaires/uploads/local',
    localParts: { ...target.fields, file, file_id: reserved.id },
    localOptions: { ...uploadOptions(upload), headers: target.headers ?? undefined },
    // Handed over as a function, so that sendToUploadTarget decides when completion is reported.
    complete: () => fileUploadsApi.complete(upload, reserved.id),
    onProgress,
  })
  // A null answer, or one without a file, leaves the reserved record as the result.
  return stored?.file ?? reserved
}
