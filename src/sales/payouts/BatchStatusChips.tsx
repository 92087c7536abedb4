import Chip from '@mui/material/Chip'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { BATCH_STATUSES } from './payoutBatch'

const TONES: Record<string, StatusColor> = { paid: 'success', approved: 'info', void: 'default' }

export const BatchStatusChip = ({ status }: { status: string }) => (
  <StatusChip color={TONES[status] ?? 'warning'} label={status} />
)

/** One status, or all of them: the empty value. */
export const BatchStatusFilter = ({ value, onChange }: { value: string; onChange: (status: string) => void }) => (
  <Row role="group" aria-label="Batch status">
    {['', ...BATCH_STATUSES].map((status) => (
      <Chip
        key={status}
        label={status || 'All'}
        aria-pressed={status === value}
        color={status === value ? 'primary' : 'default'}
        variant={status === value ? 'filled' : 'outlined'}
        onClick={() => onChange(status)}
      />
    ))}
  </Row>
)
