/*
 * Draws a one-line box for an uploaded file, used by the editor and by the manager's cards. It
 * shows the display name, the size if known and the scan state, with a spinner while the scan
 * runs. It only displays: choosing, removing and polling are left to its users.
 */
import Description from '@mui/icons-material/DescriptionOutlined'
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import Typography from '@mui/material/Typography'
import { formatFileSize } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { isScanInProgress, scanStatusTone } from '../files/scannedFile'
import { type CommunicationFile, fileDisplayName, fileReadinessLabel } from './communication'

export function UploadedFileSummary({ file, label = 'File' }: { file: CommunicationFile | null; label?: string }) {
  // Lets callers pass a file that may be absent without checking first. Further down, a size of 0
  // is treated like a missing one and gets no chip.
  if (!file) return null
  return (
    <Row sx={{ width: '100%', p: 1.25, border: 1, borderColor: 'divider', borderRadius: 1, textAlign: 'start' }}>
      <Description sx={{ color: 'text.secondary' }} />
      <Box sx={{ flex: '1 1 120px', minWidth: 0 }}>
        <Muted variant="overline" component="div" sx={{ lineHeight: 1.4 }}>
          {label}
        </Muted>
        <Typography variant="body2" noWrap sx={{ fontWeight: 600 }}>
          {fileDisplayName(file)}
        </Typography>
      </Box>
      {Boolean(file.file_size) && <StatusChip label={formatFileSize(file.file_size)} />}
      <StatusChip color={scanStatusTone(file)} label={fileReadinessLabel(file)} />
      {isScanInProgress(file) && <CircularProgress size={14} aria-hidden />}
    </Row>
  )
}
