import { formatDateTime } from '@/core/dates/formatDate'
import { leaveTypeLabel } from '../shared/leaveTypes'

export const formatRunTime = (timestamp?: string | null) => (timestamp ? formatDateTime(timestamp) : 'Not set')

export const codeOptions = <Code extends string>(codes: readonly Code[], labelOf = leaveTypeLabel) =>
  codes.map((value) => ({ value, label: labelOf(value) }))

/** Labels a code by a table; one that the table lacks reads as its own words. */
export const labelledBy = (labels: Record<string, string>, missing: string) => (code?: string | null) =>
  code ? (labels[code] ?? code.replaceAll('_', ' ')) : missing
