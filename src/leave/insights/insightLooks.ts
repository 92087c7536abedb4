// A color means the same on every part of the dashboard.
import { humanizeCode } from '@/core/format'
import type { StatusColor } from '@/core/ui/StatusChip'

/** For charts: mid tones, which stand out on light and on dark paper. */
export const leaveInsightColors = {
  pending: '#f59e0b',
  ready: '#16a34a',
  estimated: '#7c3aed',
  cancelled: '#64748b',
  unpaid: '#94a3b8',
}

const KIT_TONES = {
  warning: 'warning',
  success: 'success',
  info: 'info',
  purple: 'primary',
  danger: 'error',
  muted: 'default',
  default: 'default',
} as const

/** The tones in the back end's words. */
export type LeaveInsightTone = keyof typeof KIT_TONES

export const kitTone = (tone: string): StatusColor => KIT_TONES[tone as LeaveInsightTone] ?? 'default'

export const labelCase = (code: unknown) => humanizeCode(code, { titleCase: true })
