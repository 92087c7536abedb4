import type { StatusColor } from '@/core/ui/StatusChip'

const COLORS = new Map<string, StatusColor>([
  ['submitted', 'success'],
  ['completed', 'success'],
  ['closed', 'success'],
  ['pending', 'warning'],
  ['invited', 'warning'],
  ['rejected', 'error'],
])

/** The chip color of an application's stage or a document request's status, as the candidate sees it. */
export const candidateStatusColor = (status?: string | null): StatusColor =>
  COLORS.get(status?.toLowerCase() ?? '') ?? 'default'
