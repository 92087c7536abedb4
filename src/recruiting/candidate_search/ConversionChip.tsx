import Chip from '@mui/material/Chip'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'

const LOOKS = new Map<string, { label: string; color?: StatusColor }>([
  ['none', { label: 'Not requested' }],
  ['pending', { label: 'Pending', color: 'warning' }],
  ['approved', { label: 'Approved', color: 'success' }],
  ['rejected', { label: 'Rejected', color: 'error' }],
])

/** How far a candidate is on the way to being an employee; outlined when the back end does not say. */
export function ConversionChip({ status }: { status?: string | null }) {
  if (!status) return <Chip size="small" variant="outlined" label="Not requested" />
  const value = status.toLowerCase()
  return <StatusChip {...(LOOKS.get(value) ?? { label: value })} />
}
