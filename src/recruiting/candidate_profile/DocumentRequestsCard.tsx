/*
 * Lists the document requests sent to a candidate, with their files, and lets users with full
 * access close or delete them. Each destructive or final step goes through one shared dialog: a
 * button hands a question up to the card, the card keeps it in state, and the dialog looks up its
 * texts and its call in QUESTIONS. A confirmed action invalidates the list of requests, which is
 * what brings the change onto the screen. Copying an upload link and downloading a file need no
 * question.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { linkOrigin } from '@/core/hosts/origins'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { CandidateDocument, DocumentRequest } from '../document_request/documentRequest'
import { useHiringAccess } from '../staff/useHiringAccess'
import { useLinkCopy } from '../staff/useLinkCopy'
import { candidateApi, documentRequestsQuery } from './candidateApi'
import { isDownloadable, localTime } from './profileFormats'
import { FileLine, MultiLine, PlainList } from './profileParts'
import { RequestDocumentsButton } from './RequestDocumentsButton'
import { useDocumentTab } from './useFileTabs'

/**
 * Holds the dialog texts and the call for each kind of question. A new kind needs an entry here
 * and a button that asks it; the Question type follows from the keys.
 */
const QUESTIONS = {
  close: {
    title: 'Mark this request as closed?',
    confirmLabel: 'Close request',
    failureText: 'Failed to close request.',
    send: (id: number) => candidateApi.closeDocumentRequest(id),
  },
  deleteRequest: {
    title: 'Delete this document request and all its files?',
    confirmLabel: 'Delete',
    failureText: 'Failed to delete request.',
    // The dialog passes the item's id first and the candidate's second, while this API call wants
    // them the other way round. The other two entries ignore the candidate.
    send: (id: number, candidateId: number) => candidateApi.deleteDocumentRequest(candidateId, id),
  },
  deleteFile: {
    title: 'Delete this document?',
    confirmLabel: 'Delete',
    failureText: 'Failed to delete document.',
    send: (id: number) => candidateApi.deleteDocument(id),
  },
}

/**
 * The id belongs to a request for "close" and "deleteRequest", but to a document for "deleteFile".
 * The name is only shown and read out.
 */
interface Question {
  kind: keyof typeof QUESTIONS
  id: number
  name: string
}

interface Changeable {
  /** Absent for those who may only look. */
  onAsk?: (question: Question) => void
}

export function DocumentRequestsCard({ candidateId }: { candidateId: number }) {
  const { hasFullAccess } = useHiringAccess()
  const requests = useQuery(documentRequestsQuery(candidateId))
  // At most one question is open at a time; null means that no dialog is mounted.
  const [question, setQuestion] = useState<Question | null>(null)

  // Passing undefined for onAsk is how missing access reaches the rows: every AskButton below then
  // renders nothing.
  return (
    <SectionCard
      title="Document Requests"
      description="Request signed documents and track uploads from the candidate."
      actions={<RequestDocumentsButton candidateId={candidateId} disabled={!hasFullAccess} />}
    >
      <Loaded query={requests} what="document requests">
        {(loaded) =>
          loaded.length === 0 ? (
            <EmptyState>No document requests yet.</EmptyState>
          ) : (
            loaded.map((request) => (
              <RequestBox key={request.id} request={request} onAsk={hasFullAccess ? setQuestion : undefined} />
            ))
          )
        }
      </Loaded>
      {question && <Confirmation {...question} candidateId={candidateId} onClose={() => setQuestion(null)} />}
    </SectionCard>
  )
}

function Confirmation({
  kind,
  id,
  name,
  candidateId,
  onClose,
}: Question & { candidateId: number; onClose: () => void }) {
  // What remains after taking out send is the title, the confirm label and the failure text, which
  // ConfirmAction receives as props.
  const { send, ...texts } = QUESTIONS[kind]
  const action = { mutationFn: () => send(id, candidateId), invalidates: [documentRequestsQuery(candidateId)] }
  // Deletions are marked as dangerous; closing a request is not.
  return (
    <ConfirmAction {...texts} isDangerous={kind !== 'close'} action={action} onClose={onClose}>
      {name}
    </ConfirmAction>
  )
}

function AskButton({ onAsk, question }: Changeable & { question: Question }) {
  // The visible label is short, so the aria-label adds the item's name: for a file called
  // "Contract" it is "Delete Contract", which tells the rows apart for a screen reader.
  const [label, color] = question.kind === 'close' ? (['Close', 'primary'] as const) : (['Delete', 'error'] as const)
  return (
    onAsk && (
      <Button size="small" color={color} aria-label={`${label} ${question.name}`} onClick={() => onAsk(question)}>
        {label}
      </Button>
    )
  )
}

function RequestBox({ request, onAsk }: Changeable & { request: DocumentRequest }) {
  const { id, token, status, message, created_at, returned_at, files } = request
  const { copy, fallback } = useLinkCopy('Upload link copied.')
  // Stands in for an empty subject in the heading, in the dialog and in the labels of the buttons.
  const name = request.subject || 'Document request'

  // A request without a status is shown as "sent". The link button needs a token, which is encoded
  // because it becomes part of the path. A closed request loses its Close button but can still be
  // deleted.
  const actions = (
    <>
      <StatusChip color={status === 'returned' ? 'success' : 'default'} label={status || 'sent'} />
      {token && (
        <Button size="small" onClick={() => copy(`${linkOrigin()}/document-request/${encodeURIComponent(token)}`)}>
          Copy upload link
        </Button>
      )}
      {status !== 'closed' && <AskButton onAsk={onAsk} question={{ kind: 'close', id, name }} />}
      <AskButton onAsk={onAsk} question={{ kind: 'deleteRequest', id, name }} />
    </>
  )

  // The return date is added only when there is one, and a missing file list reads the same as an
  // empty one.
  return (
    <SectionCard
      title={name}
      description={`Sent ${localTime(created_at)}${returned_at ? ` • Returned ${localTime(returned_at)}` : ''}`}
      actions={actions}
    >
      {fallback}
      {message && <MultiLine>{message}</MultiLine>}
      {files?.length ? (
        <PlainList>
          {files.map((file) => (
            <DocumentRequestFileRow key={file.id} file={file} onAsk={onAsk} />
          ))}
        </PlainList>
      ) : (
        <Muted>No files uploaded yet.</Muted>
      )}
    </SectionCard>
  )
}

function DocumentRequestFileRow({
  file: { id, filename, uploaded_by, scan_status },
  onAsk,
}: Changeable & { file: CandidateDocument }) {
  // Each row has its own hook, so a download under way disables the button of that file and not
  // those of its neighbors.
  const tab = useDocumentTab()
  const name = filename || 'Document'
  // Any value other than "staff", a missing one included, is shown as the candidate's upload.
  const origin = uploaded_by === 'staff' ? 'Sent by HR' : 'Uploaded by candidate'
  return (
    <li>
      <FileLine name={name} caption={scan_status ? `${origin} • Scan: ${scan_status.toLowerCase()}` : origin}>
        <Button
          size="small"
          aria-label={`Download ${name}`}
          disabled={tab.isPending || !isDownloadable(scan_status)}
          onClick={() => tab.open(id)}
        >
          Download
        </Button>
        <AskButton onAsk={onAsk} question={{ kind: 'deleteFile', id, name }} />
      </FileLine>
    </li>
  )
}
