/*
 * Shows a batch status as a coloured chip and offers the statuses as a filter, whose choices come
 * from the same list that types a batch's status.
 */
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { asOptions, orNone } from '../common/options'
import { BATCH_STATUSES } from './payoutBatch'

/**
 * A status without an entry here, such as draft, takes the warning colour.
 */
const TONES: Record<string, StatusColor> = { paid: 'success', approved: 'info', void: 'default' }

export const BatchStatusChip = ({ status }: { status: string }) => (
  <StatusChip color={TONES[status] ?? 'warning'} label={status} />
)

const STATUS_OPTIONS = orNone<string>('All', asOptions(BATCH_STATUSES))

/** One status, or all of them: the empty value. */
export const BatchStatusFilter = (props: { value: string; onChange: (status: string) => void }) => (
  <SegmentedControl {...props} label="Batch status" options={STATUS_OPTIONS} />
)
