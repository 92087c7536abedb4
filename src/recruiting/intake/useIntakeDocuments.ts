/*
 * Keeps the files of one intake and says whether a required resume is still missing. Questionnaire
 * files are uploaded at once and join the list when stored, whereas a chosen resume only waits
 * here. Whoever sends it has to call resumeWasSent afterwards, which frees the choice and marks a
 * resume as on file. Failures are reported through `say`.
 */
import { useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { downloadQuestionnaireFile } from '../forms/downloadQuestionnaireFile'
import {
  type IntakeRecord,
  type QuestionnaireAssignment,
  type QuestionnaireFile,
  questionnaireFieldKey,
  withUploadedFile,
} from '../forms/formSubmission'
import { useQuestionnaireUploads } from '../forms/useQuestionnaireUploads'
import type { PageNotice } from '../portal/RevealedAlert'
import { isStoredDocument } from './intakeChecks'

/** The files of an intake: the questionnaires' uploads, and the resume that waits for the next booking or submit. */
export function useIntakeDocuments(token: string, record: IntakeRecord, say: (notice: PageNotice | null) => void) {
  const [files, setFiles] = useState(record.submission.files)
  const [resume, setResume] = useState<File | null>(null)
  const [isResumeOnFile, setIsResumeOnFile] = useState(record.has_existing_document)
  const candidate = { context: 'candidate', intakeToken: token } as const
  const uploads = useQuestionnaireUploads({
    onStored: (file) => setFiles((all) => withUploadedFile(all, file)),
    onFailure: (text) => say({ severity: 'error', text, staysPut: true }),
  })

  return {
    files,
    setFiles,
    uploads,
    resume,
    chooseResume: setResume,
    isResumeOnFile,
    isResumeMissing: record.document_upload_mode === 'required' && !resume && !isResumeOnFile,

    /** A request has taken the resume along; one that was chosen meanwhile stays. */
    resumeWasSent(sent: File | null) {
      // A request without a resume changes nothing.
      if (!sent) return
      // Compared by identity: if A was sent and B chosen meanwhile, B stays for the next request.
      setResume((chosen) => (chosen === sent ? null : chosen))
      setIsResumeOnFile(true)
      // The file just sent takes the place of the earlier document, which would otherwise go on
      // counting when the form is checked.
      setFiles((all) => all.filter((file) => !isStoredDocument(file)))
    },

    upload({ template_id }: QuestionnaireAssignment, file: File) {
      const submissionId = record.submission.id
      // An upload is filed under a submission, so without an id there is nothing to attach it to.
      if (!submissionId) return
      // Clears the last failure, which would otherwise stay on the page during the new attempt.
      say(null)
      void uploads.start({ ...candidate, submissionId, fieldKey: questionnaireFieldKey(template_id), file })
    },

    download(file: QuestionnaireFile) {
      say(null)
      downloadQuestionnaireFile(candidate, file).catch((error) =>
        say({ severity: 'error', text: errorMessage(error, 'Download failed.') }),
      )
    },
  }
}
