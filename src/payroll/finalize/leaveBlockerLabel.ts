// The words for a leave record that keeps a payroll from being finalized.

export function leaveBlockerLabel(code?: string | null): string {
  if (code === 'payroll_leave_worked_time_overlap') return 'Leave overlaps worked time'
  return code ? code.replaceAll('_', ' ') : 'Leave blocker'
}
