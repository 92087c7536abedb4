/*
 * Shows the questionnaires assigned to one submission in a dialog, with an upload and a download
 * for each. One query brings the questionnaires, the files already stored and the storage
 * settings, from which the upload limits are made. A chosen file is first held against those
 * limits and then either refused or handed to the upload hook. Once stored, it is written into the
 * query cache, from which the cards are drawn.
 */
import Button from '@mui/material/Button'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { errorMessage } from '@/core/http/errorMessage'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { useFailureNotice } from '../form_templates/useFailureNotice'
import { downloadQuestionnaireFile } from '../forms/downloadQuestionnaireFile'
import {
  type FormSubmission,
  fileOfQuestionnaire,
  type QuestionnaireAssignment,
  type QuestionnaireFile,
  questionnaireFieldKey,
} from '../forms/formSubmission'
import { QuestionnaireUploadCard } from '../forms/QuestionnaireUploadCard'
import { type UploadLimits, uploadLimitsOf } from '../forms/uploadLimits'
import { useQuestionnaireUploads } from '../forms/useQuestionnaireUploads'
import { showUploadedFile, submissionFilesQuery } from './submissionQueries'
import { uploadRefusal } from './uploadRefusal'

export function QuestionnaireFilesDialog({ submission, onClose }: { submission: FormSubmission; onClose: () => void }) {
  const intake = useQuery(submissionFilesQuery(submission))
  const failureText = useFailureNotice(intake.error, 'Failed to load questionnaires')
  return (
    <DetailDialog
      title="Questionnaire Files"
      subtitle={submission.invite_name}
      maxWidth="md"
      actions={<Button onClick={onClose}>Close</Button>}
      onClose={onClose}
    >
      <Loaded query={intake} what="questionnaires" failureText={failureText}>
        {({ storage, ...loaded }) =>
          loaded.questionnaires.length === 0 ? (
            <EmptyState>No questionnaires assigned to this invitation yet.</EmptyState>
          ) : (
            <Questionnaires {...loaded} submission={submission} limits={uploadLimitsOf(storage)} />
          )
        }
      </Loaded>
    </DetailDialog>
  )
}

interface Props {
  submission: FormSubmission
  questionnaires: QuestionnaireAssignment[]
  files: QuestionnaireFile[]
  limits: UploadLimits
}

function download({ id, original_filename }: QuestionnaireFile) {
  // A file whose name is null or empty is passed on as `questionnaire-upload`. Nobody awaits the
  // promise, so this `catch` is what turns a failed download into a notice.
  downloadQuestionnaireFile({}, { id, original_filename: original_filename || 'questionnaire-upload' }).catch((error) =>
    notify(errorMessage(error, 'Download failed.'), { variant: 'error' }),
  )
}

function Questionnaires({ submission, questionnaires, files, limits }: Props) {
  const queryClient = useQueryClient()
  const uploads = useQuestionnaireUploads({
    // The cache update gives this component new `files`, so the next check in `upload` counts the
    // stored file as well.
    onStored(file) {
      showUploadedFile(queryClient, submission, file)
      notify('File uploaded', { variant: 'success' })
    },
    onFailure: (text) => notify(text, { variant: 'error' }),
  })

  function upload(fieldKey: string, file: File) {
    // With a limit of one file and one stored under another field key, the choice ends here and no
    // request starts.
    const refusal = uploadRefusal(file, fieldKey, files, limits)
    if (!refusal) return void uploads.start({ submissionId: submission.id, fieldKey, file })
    // The refusal is filed under the same key by which the card looks up its upload state, so it
    // lands at the right questionnaire.
    uploads.refuse(fieldKey, refusal)
    notify(refusal, { variant: 'warning' })
  }

  return (
    <>
      <Muted>{`Allowed types: ${limits.allowedMime.join(', ')} - Max ${limits.maxFileMb} MB per file`}</Muted>
      {questionnaires.map((questionnaire) => {
        // One key serves as the card's identity, its place in `uploads.states` and the field that
        // the file is sent for.
        const fieldKey = questionnaireFieldKey(questionnaire.template_id)
        return (
          <QuestionnaireUploadCard
            key={fieldKey}
            questionnaire={questionnaire}
            file={fileOfQuestionnaire(files, questionnaire)}
            upload={uploads.states[fieldKey]}
            allowedTypes={limits.allowedMime}
            sizeSeparator=" - "
            onChoose={(file) => upload(fieldKey, file)}
            onDownload={download}
          />
        )
      })}
    </>
  )
}
