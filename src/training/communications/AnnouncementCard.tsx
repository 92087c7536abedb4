/*
 * Shows an announcement or shared file to the people it was sent to, with a button that opens its
 * attachment. The scan state of the file drives the chip, the warning and the button together, so
 * a file that is not ready cannot be opened from here. Opening goes through one shared action,
 * whose pending state locks the button and whose failure appears above it.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { formatDate } from '@/core/dates/formatDate'
import { useFetchedTab } from '@/core/files/useFetchedTab'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { isFileBlocked, isFileReady, SCAN_RUNNING_NOTE, scanStatusTone } from '../files/scannedFile'
import { CommunicationCard, KindChip } from './CommunicationCard'
import { type Communication, fileDisplayName, fileDownloadStateLabel, fileOf, textOf } from './communication'
import { communicationsApi } from './communicationsApi'

const OPEN_FAILURE = 'Unable to open this item.'

/** An announcement or shared file as its audience sees it. */
export function AnnouncementCard({ row }: { row: Communication }) {
  // Without a file the card has no file chips, no scan alert and no button.
  const file = fileOf(row)
  const opening = useFetchedTab(communicationsApi.fileAddress, OPEN_FAILURE)
  // The kind decides how text is treated. An announcement without text passes an empty string,
  // which leaves the text block out, while a file without text gets a fixed sentence. File text is
  // cut to two lines.
  const isAnnouncement = row.kind === 'announcement'
  // A file that is not ready gets one of two alerts: an error when it is blocked, otherwise a
  // warning with the scan note.
  return (
    // There is no other place to read an announcement, so it is never cut short.
    <CommunicationCard
      row={row}
      text={textOf(row) || (isAnnouncement ? '' : 'Shared company file.')}
      lines={isAnnouncement ? undefined : 2}
    >
      <Row sx={{ gap: 0.75 }}>
        <KindChip row={row} />
        {file && <StatusChip label={fileDisplayName(file, 'Attachment')} />}
        {file && <StatusChip color={scanStatusTone(file)} label={fileDownloadStateLabel(file)} />}
        {row.shared_by && <StatusChip label={`Shared by ${row.shared_by}`} />}
        {row.shared_date && <StatusChip label={formatDate(row.shared_date)} />}
      </Row>
      {file && !isFileReady(file) && (
        <Alert variant="outlined" severity={isFileBlocked(file) ? 'error' : 'warning'}>
          {isFileBlocked(file) ? 'This attachment was blocked by security scanning.' : SCAN_RUNNING_NOTE}
        </Alert>
      )}
      <FailureAlert of={opening} fallback={OPEN_FAILURE} />
      {file && (
        <Button
          variant="outlined"
          disabled={!isFileReady(file) || opening.isPending}
          onClick={() => opening.open(row)}
          sx={{ mt: 'auto', alignSelf: { sm: 'start' } }}
        >
          {fileDownloadStateLabel(file)}
        </Button>
      )}
    </CommunicationCard>
  )
}
