/*
 * Runs the general file check first, then the limits on type, size and number of files, and
 * returns the first reason found.
 */
import type { QuestionnaireFile } from '../forms/formSubmission'
import { type UploadLimits, validateQuestionnaireFile } from '../forms/uploadLimits'

/** Why a file cannot be added to a submission under a field key; nothing when it can. */
export function uploadRefusal(
  file: Pick<File, 'name' | 'type' | 'size'>,
  fieldKey: string,
  files: QuestionnaireFile[],
  { allowedMime, maxFileMb, maxFileBytes, maxFilesPerSubmission }: UploadLimits,
): string | undefined {
  const check = validateQuestionnaireFile(file)
  if (!check.ok) return check.reason

  // `Text/Plain; charset=utf-8` is compared as `text/plain`.
  const type = file.type.split(';')[0]?.toLowerCase()
  if (type && allowedMime.length > 0 && !allowedMime.includes(type))
    return 'File type is not permitted for this questionnaire.'
  // A size limit of zero or none turns this check off.
  if (maxFileBytes && file.size > maxFileBytes) return `File exceeds ${maxFileMb}MB limit for this submission.`
  // A file for a field that already has one does not add to the count, so it passes even when the
  // submission is full.
  const isReplacement = files.some(({ field_key }) => field_key === fieldKey)
  if (!isReplacement && files.length >= maxFilesPerSubmission)
    return `Maximum of ${maxFilesPerSubmission} files reached for this submission.`
  return undefined
}
