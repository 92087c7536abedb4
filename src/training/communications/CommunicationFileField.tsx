/*
 * Renders the file part of an editor for either kind of communication. The form and both requests,
 * upload and save, live in the editor object passed in. This component reads their state and hands
 * a chosen or removed file back to that object, keeping nothing of its own.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { FileDrop } from '@/core/files/FileDrop'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { CommunicationKind } from './communication'
import { editorTexts } from './communicationForm'
import { UploadedFileSummary } from './UploadedFileSummary'
import type { CommunicationEditing } from './useCommunicationEditor'

const ACCEPTED = '.pdf,.doc,.docx,.xls,.xlsx,.txt,.jpg,.jpeg,.png,.webp'

/** An editor's file: choosing, replacing and removing it. */
export function CommunicationFileField({ kind, editor }: { kind: CommunicationKind; editor: CommunicationEditing }) {
  // A running save disables both the drop area and Remove, so the file cannot be changed from here
  // under a request that already carries it.
  const { form, save, upload, percent } = editor
  const texts = editorTexts[kind]
  // Goes by the id in the form, while the Remove button goes by the file object.
  const idleLabel = form.fileId ? texts.replace : texts.upload
  return (
    <>
      <FileDrop
        label={upload.isPending ? 'Uploading...' : idleLabel}
        accept={ACCEPTED}
        disabled={save.isPending}
        progress={upload.isPending && percent}
        onFiles={([file]) => editor.chooseFile(file)}
      >
        <UploadedFileSummary file={form.file} />
        {form.file && (
          <Button color="error" size="small" disabled={save.isPending} onClick={editor.removeFile}>
            Remove
          </Button>
        )}
      </FileDrop>
      <FailureAlert of={upload} fallback="Unable to upload file." />
      {editor.hasUnsavedFile && <Alert severity="info">{texts.pending}</Alert>}
    </>
  )
}
