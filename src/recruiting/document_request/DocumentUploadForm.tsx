/*
 * Lets a candidate choose files and send them for one document request. The chosen files live in
 * local state until an upload succeeds; progress from the request feeds the drop area, and success
 * invalidates the request's query so that the page lists the new files. One answer can accept some
 * files and refuse others, so the success notice and the list of refusals are independent and may
 * appear together.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { FileDrop } from '@/core/files/FileDrop'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Heading } from '@/core/ui/layout/Heading'
import { StatusChip } from '@/core/ui/StatusChip'
import { column, SoftText } from '../portal/pageParts'
import type { DocumentRequest } from './documentRequest'
import { documentRequestApi, documentRequestQuery, refusedFiles } from './documentRequestApi'

/** The limits are only told: the back end judges each file, keeps the good ones and names the others. */
export function DocumentUploadForm({ token, request }: { token: string; request: DocumentRequest }) {
  // Whatever the drop area reports replaces this list as a whole.
  const [files, setFiles] = useState<File[]>([])
  const [percent, setPercent] = useState(0)
  const upload = useAction({
    // The setter itself is the progress callback, so each report re-renders the bar.
    mutationFn: (chosen: File[]) => documentRequestApi.upload(token, chosen, setPercent),
    invalidates: [documentRequestQuery(token)],
    // The percentage outlives an upload, so without this reset a second one would begin at the
    // figure where the first ended.
    onMutate: () => setPercent(0),
    // A failed upload leaves the choice in place, ready to be sent again. A partly refused one
    // counts as a success and clears the refused files too.
    onSuccess: () => setFiles([]),
  })
  // can_upload is optional and must be exactly true, so a request that omits it is closed. Expiry
  // closes the form even if can_upload is still true.
  const isOpen = request.can_upload === true && !request.expired
  // Refusals arrive by two routes: already extracted in a successful result, or in the body of an
  // error response. When there is no response at all, refusedFiles receives undefined and gives an
  // empty list.
  const refused = upload.data?.refused ?? refusedFiles(upload.error?.response?.data)

  return (
    <Box sx={column(1.5)}>
      <div>
        <Heading variant="subtitle1">Upload your signed document</Heading>
        <SoftText>
          Accepted: PDF, DOC, DOCX, PNG, JPG. Max 25MB per file. Files are scanned before they become available.
        </SoftText>
      </div>
      <FileDrop
        multiple
        label="Select files"
        disabled={!isOpen}
        progress={upload.isPending && percent}
        onFiles={setFiles}
      >
        {!isOpen && (
          <StatusChip
            color={request.expired ? 'warning' : 'default'}
            label={request.expired ? 'Link expired' : 'Uploads disabled'}
          />
        )}
        {files.map(({ name, size }, index) => (
          <div key={index}>
            <Typography variant="body2">{name}</Typography>
            <SoftText variant="caption">{Math.round(size / 1024)} KB</SoftText>
          </div>
        ))}
      </FileDrop>
      {upload.data?.isAnyAccepted && (
        <Alert severity="success">Upload received. Your document will be reviewed shortly.</Alert>
      )}
      <FailureAlert of={upload} fallback="Upload failed." />
      {refused.length > 0 && (
        <Alert severity="warning">
          {refused.map(({ filename, error }, index) => (
            <div key={index}>{filename ? `${filename}: ${error}` : error}</div>
          ))}
        </Alert>
      )}
      <Button
        variant="contained"
        size="large"
        disabled={!isOpen || upload.isPending || files.length === 0}
        onClick={() => upload.run(files)}
      >
        {upload.isPending ? 'Uploading...' : 'Upload documents'}
      </Button>
    </Box>
  )
}
