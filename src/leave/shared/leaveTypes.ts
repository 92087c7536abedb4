// The six leave types and their labels.
import { formatDate } from '@/core/dates/formatDate'

/** Every per-type list follows this order. Rows may carry other codes, such as "unpaid", which have no balance. */
export const LEAVE_TYPES = ['sick', 'vacation', 'personal', 'emergency', 'family', 'compassionate'] as const

export type LeaveType = (typeof LEAVE_TYPES)[number]

/** Also the label of any other code of the leave module: "unpaid_day_off" reads "Unpaid day off". */
export function leaveTypeLabel(code?: string | null): string {
  if (code === 'family') return 'Family / Parental'
  const words = (code ?? '').replaceAll('_', ' ')
  return words.charAt(0).toUpperCase() + words.slice(1)
}

interface NamedLeave {
  leave_type?: string | null
  start_date?: string | null
  end_date?: string | null
}

/** "Sick, Dec 3, 2026", as far as its record tells. */
export function leaveName({ leave_type, start_date, end_date }: NamedLeave): string {
  const days = [...new Set([start_date, end_date])].map((day) => day && formatDate(day)).filter(Boolean)
  return [leaveTypeLabel(leave_type), days.join(' – ')].filter(Boolean).join(', ')
}

/** The label function of an option list, from the labels that differ from the code's own words. */
export const labelsWith =
  <Code extends string>(labels: Partial<Record<Code, string>>) =>
  (code?: string | null): string =>
    labels[code as Code] ?? leaveTypeLabel(code)

export const readLeaveTypeCode = (code: unknown) =>
  String(code ?? '')
    .trim()
    .toLowerCase() as LeaveType
