import { readTimestamp } from '@/core/dates/formatInZone'
import type { QuestionnaireFile } from '../forms/formSubmission'

/** The document that calls itself a resume, else the first that could be one: no questionnaire's is. */
export function pickResumeFile(files: QuestionnaireFile[]): QuestionnaireFile | undefined {
  const documents = files.filter(({ original_filename }) => /\.(pdf|docx?)$/i.test(original_filename ?? ''))
  return (
    documents.find((file) => /resume|cv/i.test(`${file.original_filename} ${file.field_key}`)) ??
    documents.find(({ field_key }) => !field_key?.startsWith('questionnaire_'))
  )
}

const uploadTime = (file: QuestionnaireFile) => readTimestamp(file.uploaded_at || file.created_at)?.getTime()

export const newestFirst = (files: QuestionnaireFile[]) =>
  files.toSorted((a, b) => {
    const [first, second] = [uploadTime(a), uploadTime(b)]
    return first && second ? second - first : 0
  })
