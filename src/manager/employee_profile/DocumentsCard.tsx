import HelpOutlined from '@mui/icons-material/HelpOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { formatDate, formatDateTime } from '@/core/dates/formatDate'
import { FileButton } from '@/core/files/FileButton'
import { NO_VALUE } from '@/core/format'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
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
import { signingGuide } from './profileGuides'

const ACCEPT = ['application/pdf', ...DOCUMENT_EXTENSIONS.map((extension) => `.${extension}`)].join()

interface Props {
  employee: Employee
  isManager: boolean
  showsHelp: boolean
  onToggleHelp: () => void
}

export function DocumentsCard({ employee, isManager, showsHelp, onToggleHelp }: Props) {
  const query = documentsQuery(employee.id)
  const documents = useQuery(query)
  const hook = useAction({ mutationFn: () => sendOnboardingToZapier(employee.id) })
  const removal = useAction({
    mutationFn: (id: number) => deleteEmployeeDocument(employee.id, id),
    invalidates: [query],
  })
  const upload = useAction({
    async mutationFn(file: File) {
      const problem = documentProblem(file, documents.data?.length ?? 0)
      if (problem) throw new UserError(problem)
      await uploadEmployeeDocument(employee, file)
    },
    invalidates: [query],
  })

  const entry = ({ id, name, provider, file_url, signed_at, created_at }: EmployeeDocument) => (
    <Row key={id ?? file_url} sx={{ typography: 'body2', overflowWrap: 'anywhere' }}>
      <b>{name}</b>
      {provider && <StatusChip label={provider} />}
      {signed_at && <StatusChip color="success" label={`Signed ${formatDate(signed_at)}`} />}
      <ExternalLink href={staffFileUrl(file_url)}>Open document</ExternalLink>
      <Muted variant="caption" sx={{ flex: 1 }}>
        Added {created_at ? formatDateTime(created_at) : NO_VALUE}
      </Muted>
      {id && (
        <Button
          size="small"
          color="error"
          aria-label={`Delete ${name}`}
          disabled={removal.isPending || documents.isFetching}
          onClick={async () => {
            const text = `${name} is deleted from the profile of ${employeeName(employee)}.`
            if (await ask({ title: 'Delete this document?', text, confirmLabel: 'Delete', isDangerous: true }))
              removal.run(id)
          }}
        >
          Delete
        </Button>
      )}
    </Row>
  )

  return (
    <SectionCard
      title="Documents (Zapier / e-sign)"
      description="Signed contracts and onboarding files pushed via Zapier attach_document appear here."
      actions={<StatusChip label="Onboarding" />}
    >
      <Row>
        {isManager && (
          <Button
            variant="outlined"
            title="Triggers onboarding.started for this employee (Zapier can send contracts and start onboarding workflows)"
            disabled={hook.isPending}
            onClick={() => hook.run()}
          >
            {hook.isPending ? 'Sending…' : 'Send via Zapier'}
          </Button>
        )}
        <FileButton
          label={upload.isPending ? 'Uploading…' : 'Upload signed doc'}
          accept={ACCEPT}
          disabled={upload.isPending}
          onFiles={([file]) => upload.run(file)}
        />
        <Button disabled={documents.isFetching} onClick={() => documents.refetch()}>
          {documents.isFetching ? 'Refreshing...' : 'Refresh'}
        </Button>
        <IconAction
          label="How to wire this with Zapier and e-sign tools"
          aria-expanded={showsHelp}
          onClick={onToggleHelp}
        >
          <HelpOutlined fontSize="small" />
        </IconAction>
      </Row>
      <FailureAlert of={hook} fallback="Failed to send onboarding event to Zapier." />
      {hook.isSuccess && (
        <Alert severity="success">
          Onboarding event sent. Your Zapier hook should receive <b>onboarding.started</b> for this employee.
        </Alert>
      )}
      {showsHelp && (
        <SectionCard>
          <Guide sections={signingGuide} />
        </SectionCard>
      )}
      <FailureAlert of={removal} fallback="Delete failed. Please try again." words="fixed" />
      <FailureAlert of={upload} fallback="Upload failed. Please try again." words="fixed" />
      {upload.isSuccess && <Alert severity="success">Document uploaded.</Alert>}
      <Loaded
        query={documents}
        what="documents"
        rows={1}
        failureText="Unable to load documents for this employee."
        words="fixed"
      >
        {(list) =>
          list.length ? (
            list.map(entry)
          ) : (
            <EmptyState>
              No documents yet. Use the Zapier action attach_document after your e-sign tool finishes to store signed
              PDFs on this employee.
            </EmptyState>
          )
        }
      </Loaded>
    </SectionCard>
  )
}
