/*
 * Shows a status as a colored chip, using the info color for one outside the map and nothing for
 * an empty one.
 */
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'

const COLORS: Record<string, StatusColor> = { accepted: 'success', pending: 'warning', rejected: 'error' }

/** A shift's status in a table. */
export const ShiftStatusChip = ({ status }: { status?: string | null }) =>
  status ? <StatusChip label={status} color={COLORS[status] ?? 'info'} /> : null
