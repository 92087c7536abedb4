import { ScanChip } from '@/core/files/ScanChip'
import { type QuestionnaireFile, scanOutcome } from './formSubmission'

/** "Scan: clean" and the like; nothing for a file without a scan state. */
export function FileScanChip({ file }: { file: Pick<QuestionnaireFile, 'scan_status'> }) {
  const outcome = scanOutcome(file)
  if (outcome === 'unscanned') return null
  return (
    <ScanChip
      status={outcome === 'running' ? 'scanning' : outcome}
      label={`Scan: ${file.scan_status?.toLowerCase()}`}
    />
  )
}
