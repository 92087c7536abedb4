import CircularProgress from '@mui/material/CircularProgress'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { isScanInProgress, scanStatusTone } from '../files/scannedFile'
import { documentReadinessLabel, isDocument, type TrainingAsset } from './asset'

/** Where a document's file stands in its security scan; nothing for any other asset. */
export function ReadinessChip({ asset }: { asset: TrainingAsset | null | undefined }) {
  if (!asset?.has_file || !isDocument(asset)) return null
  return (
    <Row sx={{ gap: 0.5 }}>
      {isScanInProgress(asset) && <CircularProgress size={14} aria-hidden />}
      <StatusChip color={scanStatusTone(asset)} label={documentReadinessLabel(asset)} />
    </Row>
  )
}
