/*
 * Wraps a button whose label, icon and disabled state follow the asset's scan, whatever the caller
 * passes for them.
 */
import Button, { type ButtonProps } from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import { isDocumentDownloadReady, type TrainingAsset } from '../content/asset'
import { isFileBlocked, isScanInProgress } from '../files/scannedFile'

/** Opens a document once its scan allows that, and says until then why it cannot. */
export function OpenFileButton({
  asset,
  children,
  ...button
}: ButtonProps & { asset: TrainingAsset | null | undefined }) {
  const isScanning = isScanInProgress(asset)
  // A running scan is named before a block. With neither, the caller's label stays, though the
  // button is still disabled if the document is not ready.
  const obstacle = (isScanning && 'Checking file') || (asset && isFileBlocked(asset) && 'Blocked')
  return (
    <Button
      size="small"
      variant="outlined"
      {...button}
      startIcon={isScanning ? <CircularProgress size={14} color="inherit" aria-hidden /> : button.startIcon}
      disabled={button.disabled || isScanning || !isDocumentDownloadReady(asset)}
    >
      {obstacle || children}
    </Button>
  )
}
