/*
 * Draws the card of one questionnaire: its title, an upload button with progress, the row of the
 * stored file, and one notice. The card keeps no state of its own: file, progress and error come
 * in as props, and a chosen file or a wish to download goes out through the callbacks. The scan
 * status of the file then decides which notice `Obstacle` shows below.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import CircularProgress from '@mui/material/CircularProgress'
import Typography from '@mui/material/Typography'
import { useId } from 'react'
import { FileButton } from '@/core/files/FileButton'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { Panel, SoftText, Subheading } from '../portal/pageParts'
import { FileScanChip } from './FileScanChip'
import { withFileSize } from './formatUploadSize'
import {
  isQuestionnaireRequired,
  type QuestionnaireAssignment,
  type QuestionnaireFile,
  scanOutcome,
} from './formSubmission'
import type { QuestionnaireUploadState } from './useQuestionnaireUploads'

interface Props {
  questionnaire: QuestionnaireAssignment
  /**
   * Without it the button reads "Upload file" instead of "Replace file" and there is no download
   * row.
   */
  file?: QuestionnaireFile
  /**
   * While `isUploading` is set, both choosing and downloading are disabled. A percent of 0 or none
   * shows "Uploading..." instead of a number.
   */
  upload?: QuestionnaireUploadState
  /**
   * Joined with commas as the picker's `accept`. The card does not check the chosen file against
   * it; that is left to `onChoose`.
   */
  allowedTypes: string[]
  /** No file can be chosen; the one that is there can still be downloaded. */
  isReadOnly?: boolean
  /** Between the file's name and its size. */
  sizeSeparator?: string
  /**
   * Gets the first chosen file only.
   */
  onChoose: (file: File) => void
  onDownload: (file: QuestionnaireFile) => void
}

export const blockedFileText = 'This file was blocked by antivirus scanning. Please upload a different file.'

/** One questionnaire with its document, for the candidate and for staff. */
export function QuestionnaireUploadCard(props: Props) {
  const { questionnaire, file, upload, allowedTypes, isReadOnly, sizeSeparator, onChoose, onDownload } = props
  // An assignment may come without its template; the empty object keeps the destructuring from
  // throwing, and template 12 is then titled "Questionnaire #12".
  const { name, description, form_kind } = questionnaire.template ?? {}
  const isRequired = isQuestionnaireRequired(questionnaire)
  // Names the group by its heading, with an id that stays unique when several cards share a page.
  const titleId = useId()
  return (
    <Panel role="group" aria-labelledby={titleId}>
      <Row>
        <Subheading id={titleId}>{name || `Questionnaire #${questionnaire.template_id}`}</Subheading>
        {isRequired && <StatusChip color="error" label="Required" />}
        {form_kind && <Chip size="small" variant="outlined" label={form_kind} />}
      </Row>
      {description && <SoftText>{description}</SoftText>}
      <Row sx={{ columnGap: 2 }}>
        <FileButton
          label={file ? 'Replace file' : 'Upload file'}
          accept={allowedTypes.join(',')}
          disabled={isReadOnly || upload?.isUploading}
          onFiles={([chosen]) => onChoose(chosen)}
        />
        {upload?.isUploading && (
          <Row role="status">
            <CircularProgress size={18} aria-hidden />
            <Typography variant="body2">{upload.percent ? `${upload.percent}%` : 'Uploading...'}</Typography>
          </Row>
        )}
      </Row>
      {file && (
        <Row>
          <Typography variant="body2">{withFileSize(file.original_filename ?? '', file, sizeSeparator)}</Typography>
          <FileScanChip file={file} />
          <Button size="small" disabled={upload?.isUploading} onClick={() => onDownload(file)}>
            Download
          </Button>
        </Row>
      )}
      {upload?.error && (
        <Typography role="alert" variant="body2" sx={{ color: 'error.text' }}>
          {upload.error}
        </Typography>
      )}
      <Obstacle file={file} isRequired={isRequired} />
    </Panel>
  )
}

/** What still keeps the document from being submitted. */
function Obstacle({ file, isRequired }: { file?: QuestionnaireFile; isRequired: boolean }) {
  // The missing file comes first, because there is no scan to judge without one. For an optional
  // questionnaire this returns false, which React renders as nothing.
  if (!file)
    return (
      isRequired && (
        <Alert severity="warning" role="note">
          This questionnaire requires an uploaded document.
        </Alert>
      )
    )
  const scan = scanOutcome(file)
  if (scan === 'blocked') return <Alert severity="error">{blockedFileText}</Alert>
  // A clean file and one without a scan status both end here as false, so neither gets a notice.
  return (
    scan === 'running' && <Alert severity="info">Scanning in progress. You can submit once the scan finishes.</Alert>
  )
}
