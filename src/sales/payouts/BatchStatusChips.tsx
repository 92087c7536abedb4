import Button from '@mui/material/Button'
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
      <Button
        key={status}
        size="small"
        aria-pressed={status === value}
        variant={status === value ? 'contained' : 'outlined'}
        onClick={() => onChange(status)}
        sx={{ minWidth: 0, borderRadius: 99 }}
      >
        {status || 'All'}
      </Button>
    ))}
  </Row>
)
