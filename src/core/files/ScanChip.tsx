import { humanizeCode } from '../format'
import { StatusChip } from '../ui/StatusChip'
import { isScanBlocked, isScanPending, isScanReady } from './scanStatus'

/** The security scan's state of an uploaded file; `label` for a screen with words of its own. */
export function ScanChip({ status, label }: { status: unknown; label?: string }) {
  if (isScanReady(status)) return <StatusChip color="success" label={label ?? 'Ready'} />
  if (isScanBlocked(status)) return <StatusChip color="error" label={label ?? 'Blocked'} />
  if (isScanPending(status)) return <StatusChip color="warning" label={label ?? 'Security check'} />
  return status || label ? <StatusChip label={label ?? humanizeCode(status)} /> : null
}
