/*
 * Lists an employee's documents and lets the user open, upload, delete and reload them; a manager
 * can also send the onboarding data to Zapier. The list is a query, and sending, removing and
 * uploading are separate actions, each with its own pending state and failure message. Upload and
 * removal invalidate the list's query, so the rows shown come from the server and are not edited
 * locally. Whether the guide is open is decided by the parent.
 */
import HelpOutlined from '@mui/icons-material/HelpOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { FileButton } from '@/core/files/FileButton'
import { NO_VALUE } from '@/core/format'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { localizedDate, localizedTime } from '@/core/i18n/localizedTime'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { employeeRecordTexts } from '@/core/i18n/resources/en/manager.employeeRecord'
import { TaggedText } from '@/core/i18n/TaggedText'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ask } from '@/core/ui/ask'
import { Guide } from '@/core/ui/dialogs/HelpDrawer'
import { EmptyState } from '@/core/ui/EmptyState'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { IconAction } from '@/core/ui/IconAction'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { staffFileUrl } from '../shared/absoluteMediaUrl'
import { type Employee, employeeName } from '../shared/employee'
import {
  deleteEmployeeDocument,
  documentsQuery,
  type EmployeeDocument,
  sendOnboardingToZapier,
  uploadEmployeeDocument,
} from './profileApi'
import { DOCUMENT_EXTENSIONS, documentProblem } from './profileForm'

/**
 * An extension such as "pdf" becomes ".pdf", and everything is joined by commas as a file input
 * expects. This merely guides the file picker; the check that refuses a file is made in the upload
 * action.
 */
const ACCEPT = ['application/pdf', ...DOCUMENT_EXTENSIONS.map((extension) => `.${extension}`)].join()

interface Props {
  employee: Employee
  isManager: boolean
  showsHelp: boolean
  onToggleHelp: () => void
}

export function DocumentsCard({ employee, isManager, showsHelp, onToggleHelp }: Props) {
  const texts = useTexts(employeeRecordTexts).documents
  const { delete: deleteText } = useReadyTexts(kitTexts)
  // The same query object loads the list and is named as what the actions invalidate, so the keys
  // cannot drift apart.
  const query = documentsQuery(employee.id)
  const documents = useQuery(query)
  // Sending leaves the document list unchanged, so unlike the two actions below it invalidates
  // nothing.
  const hook = useAction({ mutationFn: () => sendOnboardingToZapier(employee.id) })
  const removal = useAction({
    mutationFn: (id: number) => deleteEmployeeDocument(employee.id, id),
    invalidates: [query],
  })
  const upload = useAction({
    // The file is checked against its own name and size and the number of documents in the loaded
    // list before anything is sent. A problem is thrown as an error, so it takes the same way to
    // the failure alert as a refusal by the server.
    async mutationFn(file: File) {
      const problem = documentProblem(file, documents.data?.length ?? 0, texts.problems)
      if (problem) throw new UserError(problem)
      await uploadEmployeeDocument(employee, file)
    },
    invalidates: [query],
  })

  // An entry may come without an id. It is then keyed by its file address and gets no delete
  // button, since a removal needs the id. Provider and signing date show up as chips only if
  // present, and a missing creation time is shown as the placeholder for no value. The button
  // stays disabled during a removal and while the list reloads, so a row that is already deleted
  // cannot be pressed again before it disappears.
  const entry = ({ id, name, provider, file_url, signed_at, created_at }: EmployeeDocument) => (
    <Row key={id ?? file_url} sx={{ typography: 'body2', overflowWrap: 'anywhere' }}>
      <b>{name}</b>
      {provider && <StatusChip label={provider} />}
      {signed_at && <StatusChip color="success" label={fill(texts.signed, { date: localizedDate(signed_at) })} />}
      <ExternalLink href={staffFileUrl(file_url)}>{texts.open}</ExternalLink>
      <Muted variant="caption" sx={{ flex: 1 }}>
        {fill(texts.added, { time: created_at ? localizedTime(created_at) : NO_VALUE })}
      </Muted>
      {id && (
        <Button
          size="small"
          color="error"
          aria-label={fill(texts.deleteOne, { name })}
          disabled={removal.isPending || documents.isFetching}
          onClick={async () => {
            // The question names both the document and the employee, and the removal runs only
            // after it is confirmed. A dismissed dialog leaves everything as it was.
            const { title, text } = texts.deletion
            const question = { title, text: fill(text, { name, employee: employeeName(employee) }) }
            if (await ask({ ...question, isDangerous: true })) removal.run(id)
          }}
        >
          {deleteText}
        </Button>
      )}
    </Row>
  )

  return (
    <SectionCard title={texts.title} description={texts.description} actions={<StatusChip label={texts.badge} />}>
      <Row>
        {isManager && (
          <Button variant="outlined" title={texts.sendHint} disabled={hook.isPending} onClick={() => hook.run()}>
            {hook.isPending ? texts.sending : texts.send}
          </Button>
        )}
        <FileButton
          label={upload.isPending ? texts.uploading : texts.upload}
          accept={ACCEPT}
          disabled={upload.isPending}
          onFiles={([file]) => upload.run(file)}
        />
        <Button disabled={documents.isFetching} onClick={() => documents.refetch()}>
          {documents.isFetching ? texts.refreshing : texts.refresh}
        </Button>
        <IconAction label={texts.help} aria-expanded={showsHelp} onClick={onToggleHelp}>
          <HelpOutlined fontSize="small" />
        </IconAction>
      </Row>
      <FailureAlert of={hook} fallback={texts.sendFailed} />
      {hook.isSuccess && (
        <Alert severity="success">
          <TaggedText text={texts.sent} />
        </Alert>
      )}
      {showsHelp && (
        <SectionCard>
          <Guide sections={texts.guide} />
        </SectionCard>
      )}
      <FailureAlert of={removal} fallback={texts.deletion.failed} words="fixed" />
      <FailureAlert of={upload} fallback={texts.uploadFailed} words="fixed" />
      {upload.isSuccess && <Alert severity="success">{texts.uploaded}</Alert>}
      <Loaded query={documents} what={texts.what} rows={1} failureText={texts.loadFailed} words="fixed">
        {(list) => (list.length ? list.map(entry) : <EmptyState>{texts.empty}</EmptyState>)}
      </Loaded>
    </SectionCard>
  )
}
