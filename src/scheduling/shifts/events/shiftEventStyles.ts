import { alpha, type Theme } from '@mui/material/styles'
import { toneColor } from '@/core/ui/figures/tones'
import type { ShiftCalendarEvent } from './shiftEvent'

const EMPLOYEE_TONES = ['primary', 'success', 'info', 'warning', 'error', 'secondary'] as const
const TAG_TONES = ['success', 'info', 'warning', 'error'] as const

export type TagTone = (typeof TAG_TONES)[number]

export function employeeColor({ palette }: Theme, employeeId: unknown): string {
  const place = Math.abs(Number.parseInt(String(employeeId), 10) || 0) % EMPLOYEE_TONES.length
  return palette[EMPLOYEE_TONES[place] ?? 'primary'].main
}

/** Opaque, so that the grid's lines do not run through the text. */
const tint = ({ palette }: Theme, color: string, percent: number) =>
  `color-mix(in srgb, ${color} ${percent}%, ${palette.background.paper})`

export function shiftEventColors(theme: Theme, { isTimeOff, shift }: ShiftCalendarEvent) {
  const { background, text } = theme.palette
  return isTimeOff
    ? { color: background.paper, contrastColor: text.secondary, className: 'shift-leave' }
    : {
        color: tint(theme, employeeColor(theme, shift.recruiter_id), 14),
        contrastColor: text.primary,
        className: 'shift-event',
      }
}

export const timeOffSx = ({ palette }: Theme) => ({
  color: palette.text.primary,
  border: `1px dashed ${palette.text.disabled}`,
  background: `repeating-linear-gradient(135deg, ${palette.action.hover} 0 6px, ${alpha(palette.text.primary, 0.08)} 6px 12px)`,
})

/** One set of rules for all items of the calendar, which are plain elements. */
export const shiftEventsSx = (theme: Theme) => ({
  '& .shift-event, & .shift-leave': { borderRadius: '8px' },
  '& .shift-leave': { cursor: 'default' },
  '& :is(.shift-event, .shift-leave) .shift-inner': { p: 0, flexGrow: 1, containerType: 'inline-size' },
  '& .shift-item': {
    display: 'flex',
    flexDirection: 'column',
    gap: '2px',
    boxSizing: 'border-box',
    width: '100%',
    height: '100%',
    minHeight: 36,
    padding: '3px 5px',
    overflow: 'hidden',
    fontSize: '0.75rem',
    lineHeight: 1.3,
    borderRadius: '7px',
    borderInlineStart: '4px solid',
  },
  '& .shift-leave .shift-item': { ...timeOffSx(theme), borderInlineStart: `4px solid ${theme.palette.text.disabled}` },
  '& .shift-item.timeGridDay': { fontSize: '0.8125rem' },
  '& .shift-line': { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: '2px 4px' },
  '& .shift-line:empty': { display: 'none' },
  '& .shift-problem': { color: toneColor(theme, 'error'), fontWeight: 600 },
  '& .shift-tag': {
    px: 0.5,
    fontSize: '0.625rem',
    fontWeight: 700,
    whiteSpace: 'nowrap',
    border: '1px dashed',
    borderRadius: '4px',
    background: theme.palette.background.paper,
  },
  ...Object.fromEntries(
    TAG_TONES.map((tone) => [`& .shift-tag.${tone}`, { color: toneColor(theme, tone), borderStyle: 'solid' }]),
  ),
  // Shifts that share a column are narrow but tall, so their one line runs downwards, the name first.
  '@container (max-width: 76px)': {
    '& .shift-item:not(.dayGridMonth)': {
      writingMode: 'vertical-rl',
      // A row would start at the bottom where the page runs right to left.
      '[dir=rtl] &': { flexDirection: 'row-reverse' },
      flexDirection: 'row',
      alignItems: 'center',
      gap: '6px',
      padding: '4px 0',
      whiteSpace: 'nowrap',
      '& .shift-line': { display: 'contents' },
      '& .shift-tag': { order: 1, padding: 0, border: 0, background: 'none' },
    },
    '& .shift-item.dayGridMonth': {
      padding: '2px',
      fontSize: '0.625rem',
      '& .shift-tag, & .MuiAvatar-root': { display: 'none' },
    },
  },
})
