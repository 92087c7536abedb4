import { humanizeCode } from '../format'
import { useReadyTexts } from '../i18n/readyTexts'
import { fileTexts } from '../i18n/resources/en/kit.files'
import { StatusChip } from '../ui/StatusChip'
import { isScanBlocked, isScanPending, isScanReady } from './scanStatus'

/** The security scan's state of an uploaded file; `label` for a screen with words of its own. */
export function ScanChip({ status, label }: { status: unknown; label?: string }) {
  const texts = useReadyTexts(fileTexts).scan
  if (isScanReady(status)) return <StatusChip color="success" label={label ?? texts.ready} />
  if (isScanBlocked(status)) return <StatusChip color="error" label={label ?? texts.blocked} />
  if (isScanPending(status)) return <StatusChip color="warning" label={label ?? texts.pending} />
  return status || label ? <StatusChip label={label ?? humanizeCode(status)} /> : null
}
