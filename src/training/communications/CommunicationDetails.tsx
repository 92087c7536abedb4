/*
 * Shows everything known about one communication in a side drawer: its state, text, audience and
 * attached file. The drawer only reads the row it is given; deleting and closing are handed to the
 * parent through callbacks. Values pass through one small field component, so that gaps look the
 * same throughout, and the file part is split off because it has a form of its own when there is
 * no file.
 */
import Delete from '@mui/icons-material/DeleteOutlined'
import Alert from '@mui/material/Alert'
import Typography from '@mui/material/Typography'
import { formatDateTime } from '@/core/dates/formatDate'
import { formatFileSize, NO_VALUE } from '@/core/format'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { Fact, Facts } from '@/core/ui/Facts'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { isFileBlocked, isScanInProgress, SCAN_RUNNING_NOTE } from '../files/scannedFile'
import { KindChip } from './CommunicationCard'
import { PublishingChip } from './CommunicationItemCard'
import { type Communication, fileDisplayName, fileOf, fileReadinessLabel, textOf } from './communication'
import { UploadedFileSummary } from './UploadedFileSummary'

/**
 * Null, undefined and the empty string show the no-value sign, but a zero is kept: 0 becomes the
 * text "0", which counts as true, so a communication that targets 0 employees says so.
 */
const DetailField = ({ label, value }: { label: string; value: string | number | null | undefined }) => (
  <Fact label={label}>{String(value ?? '') || NO_VALUE}</Fact>
)

interface Props {
  row: Communication
  /**
   * Called straight from the header button, without a question first, so any confirmation is up to
   * the parent.
   */
  onDelete: () => void
  onClose: () => void
}

export function CommunicationDetails({ row, onDelete, onClose }: Props) {
  // Departments and employees are joined into one text, for example "Sales, Support". A missing
  // list gives undefined and an empty one gives an empty string, and the field shows both as no
  // value. An employee without a name is listed by email.
  return (
    <DetailDrawer
      title={row.title}
      width={460}
      onClose={onClose}
      headerActions={
        <IconAction label="Delete" color="error" onClick={onDelete}>
          <Delete />
        </IconAction>
      }
    >
      <Row>
        <PublishingChip row={row} />
        <KindChip row={row} />
      </Row>
      <Section title={row.kind === 'announcement' ? 'Message' : 'Description'}>
        <Typography sx={{ whiteSpace: 'pre-line', overflowWrap: 'anywhere' }}>{textOf(row) || NO_VALUE}</Typography>
        <Facts>
          <DetailField label="Created by" value={row.created_by} />
          <DetailField label="Targeted employees" value={row.targeted_employee_count} />
          <DetailField label="Created" value={formatDateTime(row.created_at)} />
          <DetailField label="Updated" value={formatDateTime(row.updated_at)} />
        </Facts>
      </Section>
      <Section title="Audience">
        <Facts>
          <DetailField label="Summary" value={row.audience_summary} />
          <DetailField label="Departments" value={row.departments?.map(({ name }) => name).join(', ')} />
          <DetailField label="Employees" value={row.employees?.map(({ name, email }) => name || email).join(', ')} />
        </Facts>
      </Section>
      <CommunicationFileDetails row={row} />
    </DetailDrawer>
  )
}

/**
 * Placed last in the drawer. It renders in every case, so the reader is told outright when nothing
 * is attached.
 */
function CommunicationFileDetails({ row }: { row: Communication }) {
  const file = fileOf(row)
  // Returning early here lets everything below read the file without further checks.
  if (!file)
    return (
      <Alert severity="info" variant="outlined">
        No uploaded file attached.
      </Alert>
    )
  // A size of 0 is passed on as null, so it is treated like an unknown size. The two alerts are
  // tested separately, and a file that is neither blocked nor being scanned gets none.
  return (
    <Section title="File">
      <UploadedFileSummary
        file={file}
        label={row.kind === 'announcement' ? 'Announcement attachment' : 'Shared file'}
      />
      <Facts>
        <DetailField label="File name" value={fileDisplayName(file)} />
        <DetailField label="Size" value={formatFileSize(file.file_size || null)} />
        <DetailField label="Type" value={file.content_type} />
        <DetailField label="Security" value={fileReadinessLabel(file)} />
        <DetailField label="Uploaded" value={formatDateTime(file.created_at)} />
        <DetailField label="Download" value={fileReadinessLabel(file)} />
      </Facts>
      {isFileBlocked(file) && (
        <Alert severity="error">Blocked by security scan. Replace or remove it before employees can access it.</Alert>
      )}
      {isScanInProgress(file) && <Alert severity="warning">{SCAN_RUNNING_NOTE}</Alert>}
    </Section>
  )
}
