import type { StatusColor } from '@/core/ui/StatusChip'

/** The tone of a shift's or a leave request's status on My Time. */
export function timeStatusColor(status?: string | null): StatusColor {
  if (status === 'in_progress') return 'primary'
  return status === 'approved' || status === 'completed' ? 'success' : 'default'
}
