/*
 * Collects a subject, a message and files in a dialog and sends them to the candidate as a
 * document request. The draft lives beside the button and not inside the dialog, which is mounted
 * only while open. Sending invalidates the candidate's list of requests, so the new one appears
 * there.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { FileButton } from '@/core/files/FileButton'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { candidateApi, type DocumentRequestDraft, documentRequestsQuery } from './candidateApi'
import { FileLine, PlainList } from './profileParts'

/**
 * Serves as the start and as the reset value. It is shared, so changes must go into a copy, as the
 * handlers below do by spreading the draft.
 */
const EMPTY: DocumentRequestDraft = { subject: '', message: '', files: [] }

/** The button with its dialog. What was entered stays when the dialog closes, until it is sent. */
export function RequestDocumentsButton({ candidateId, disabled }: { candidateId: number; disabled: boolean }) {
  const [isOpen, setIsOpen] = useState(false)
  const [draft, setDraft] = useState(EMPTY)
  const sending = useAction({
    mutationFn: (request: DocumentRequestDraft) => candidateApi.sendDocumentRequest(candidateId, request),
    invalidates: [documentRequestsQuery(candidateId)],
    successText: 'Document request sent.',
  })

  // Runs only after a successful send. If sending fails, the dialog stays open with the draft
  // intact for another try; closing it by hand leaves the draft alone too.
  function finish() {
    setIsOpen(false)
    setDraft(EMPTY)
  }

  // Choosing files again replaces the earlier choice and does not add to it. Sizes are rounded to
  // whole units of 1024 bytes: 1536 bytes show as "2 KB", and a file of 300 bytes as "0 KB".
  return (
    <>
      <Button variant="contained" disabled={disabled} onClick={() => setIsOpen(true)}>
        Request documents
      </Button>
      {isOpen && (
        <FormDialog
          title="Request signed documents"
          action={sending}
          failureText="Failed to send document request."
          submitLabel="Send request"
          busyLabel="Sending..."
          onSubmit={() => sending.run(draft, { onSuccess: finish })}
          onClose={() => setIsOpen(false)}
        >
          <TextField
            label="Email subject"
            placeholder="Document signing request by your company"
            value={draft.subject}
            onChange={({ target }) => setDraft({ ...draft, subject: target.value })}
          />
          <TextField
            label="Message"
            placeholder="Add any instructions for the candidate..."
            multiline
            minRows={3}
            value={draft.message}
            onChange={({ target }) => setDraft({ ...draft, message: target.value })}
          />
          <Row>
            <FileButton label="Attach files" multiple onFiles={(files) => setDraft({ ...draft, files })} />
            <Muted variant="caption">Accepted: PDF, DOC, DOCX, PNG, JPG. Max 25MB per file.</Muted>
          </Row>
          {draft.files.length > 0 && (
            <PlainList>
              {draft.files.map(({ name, size }, index) => (
                <li key={index}>
                  <FileLine name={name}>{`${Math.round(size / 1024)} KB`}</FileLine>
                </li>
              ))}
            </PlainList>
          )}
        </FormDialog>
      )}
    </>
  )
}
