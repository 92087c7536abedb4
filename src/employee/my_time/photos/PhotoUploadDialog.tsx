/*
 * Lets an employee pick photos for one shift, add a note and send them as a batch. The files, the
 * note, the progress text and the upload action come from usePhotoBatch, so the dialog keeps no
 * state of its own. Picked files are merged into the list by withPicked, ChosenPhotos takes them
 * out again, and submitting runs the upload. A batch without failures closes the dialog; otherwise
 * it stays open with the failed photos still chosen, ready to be sent again.
 */
import Close from '@mui/icons-material/Close'
import PhotoCameraOutlined from '@mui/icons-material/PhotoCameraOutlined'
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { FileButton } from '@/core/files/FileButton'
import { countOf } from '@/core/format'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import type { Shift } from '@/scheduling/shared/shift'
import { formatShiftDay } from '../shifts/myShifts'
import { fileKey, withPicked } from './shiftPhotos'
import { usePhotoBatch } from './usePhotoBatch'

/**
 * Names the file button at all times, and is its visible text until photos are chosen and a count
 * takes its place.
 */
const PICK = 'Take photos or choose from gallery'

export function PhotoUploadDialog({ shift, onClose }: { shift: Shift; onClose: () => void }) {
  const { files, setFiles, note, setNote, progress, upload } = usePhotoBatch(shift.id)
  // The inputs are locked during an upload because the batch works on the list and note it started
  // with. A photo added meanwhile would not be sent, and would be lost when the failures replace
  // the list.
  const isBusy = upload.isPending
  // Chosen photos count as unsaved work; a note without photos does not.
  useUnsavedGuard(() => files.length > 0)
  // batchSummary puts each listed failure on a line of its own, and the pre-line style keeps those
  // breaks inside alerts.
  return (
    <FormDialog
      title="Upload Photos"
      action={upload}
      failureText="Unable to upload photo."
      submitLabel={files.length > 1 ? `Upload ${files.length}` : 'Upload'}
      busyLabel="Uploading..."
      submitDisabled={!files.length}
      onSubmit={() => upload.run(undefined, { onSuccess: onClose })}
      onClose={onClose}
      sx={{ '& .MuiAlert-message': { whiteSpace: 'pre-line', overflowWrap: 'anywhere' } }}
    >
      <Alert severity="info" role="note">
        Uploading for {shift.date ? formatShiftDay(shift.date) : 'selected shift'}.
      </Alert>
      <div>
        <FileButton
          label={PICK}
          accept="image/jpeg,image/png,image/webp"
          multiple
          fullWidth
          startIcon={<PhotoCameraOutlined />}
          disabled={isBusy}
          onFiles={(picked) => setFiles(withPicked(files, picked))}
          sx={{ minHeight: 56 }}
        >
          {files.length ? `${files.length} selected` : PICK}
        </FileButton>
        <Muted variant="caption">Select one or more JPG, PNG, or WebP photos.</Muted>
      </div>
      {files.length > 0 && <ChosenPhotos files={files} disabled={isBusy} onChange={setFiles} />}
      <TextField
        label="Note (optional)"
        multiline
        rows={2}
        disabled={isBusy}
        value={note}
        onChange={({ target }) => setNote(target.value)}
      />
      <Muted variant="caption">Photos become available after the security check completes.</Muted>
      {isBusy && (
        <div>
          <LinearProgress aria-label="Uploading photos" />
          <Muted role="status" sx={{ mt: 1 }}>
            {progress || 'Uploading photos...'}
          </Muted>
        </div>
      )}
    </FormDialog>
  )
}

interface ChosenProps {
  files: File[]
  disabled: boolean
  /**
   * Takes the whole list that remains, not the file that was removed.
   */
  onChange: (files: File[]) => void
}

/**
 * A file is removed by object identity, while its row is keyed by fileKey; withPicked lets in one
 * file per key, so the keys stay unique. Sizes are in units of 1024 × 1024 bytes: 1,572,864 bytes
 * read as 1.5 MB.
 */
const ChosenPhotos = ({ files, disabled, onChange }: ChosenProps) => (
  <div>
    <Row justify="between">
      <Typography sx={{ fontWeight: 700 }}>{countOf(files.length, 'photo')} selected</Typography>
      <Button size="small" disabled={disabled} onClick={() => onChange([])}>
        Remove all
      </Button>
    </Row>
    <Box component="ul" sx={{ m: 0, p: 0, maxHeight: { xs: 180, sm: 240 }, overflowY: 'auto' }}>
      {files.map((file) => (
        <Row key={fileKey(file)} component="li" justify="between" sx={{ flexWrap: 'nowrap', minHeight: 40 }}>
          <Typography variant="body2" sx={{ overflowWrap: 'anywhere' }}>
            {file.name} · {(file.size / 1024 ** 2).toFixed(1)} MB
          </Typography>
          <IconAction
            label={`Remove ${file.name}`}
            disabled={disabled}
            onClick={() => onChange(files.filter((other) => other !== file))}
          >
            <Close fontSize="small" />
          </IconAction>
        </Row>
      ))}
    </Box>
  </div>
)
