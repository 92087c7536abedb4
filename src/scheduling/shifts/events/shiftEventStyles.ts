import { alpha, type Theme } from '@mui/material/styles'
import { toneColor } from '@/core/ui/figures/tones'
import type { ShiftCalendarEvent } from './shiftEvent'

/** Twelve hues that are told apart at a glance; those that follow each other are far apart. */
const EMPLOYEE_HUES = [216, 28, 142, 300, 48, 242, 174, 0, 88, 268, 196, 334]
const TAG_TONES = ['success', 'info', 'warning', 'error'] as const

export type TagTone = (typeof TAG_TONES)[number]

export function employeeColor({ palette }: Theme, employeeId: unknown): string {
  const id = Math.abs(Number.parseInt(String(employeeId), 10)) || 1
  // Each further dozen begins one hue on: a shift pattern may take every sixth employee.
  const hue = EMPLOYEE_HUES[(id + Math.floor((id - 1) / EMPLOYEE_HUES.length)) % EMPLOYEE_HUES.length]
  return `hsl(${hue}, 65%, ${palette.mode === 'dark' ? 64 : 40}%)`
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
    // No scrolling box of its own, in which the lines could not stay in view.
    overflow: 'clip',
    fontSize: '0.75rem',
    lineHeight: 1.3,
    borderRadius: '7px',
    borderInlineStart: '4px solid',
  },
  '& .shift-leave .shift-item': { ...timeOffSx(theme), borderInlineStart: `4px solid ${theme.palette.text.disabled}` },
  '& .shift-item.timeGridDay': { fontSize: '0.8125rem' },
  // A shift that began before what the grid shows keeps its name at the grid's upper edge.
  '& .shift-lines': { position: 'sticky', top: 2, display: 'flex', flexDirection: 'column', gap: '2px' },
  // Nobody works it, which a narrow column has no room to say.
  '& :is(.cancelled, .rejected) strong': { textDecoration: 'line-through' },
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
  // Shifts that share a column are narrow but tall: each word of the name gets a line.
  '@container (max-width: 76px)': {
    '& .shift-item': {
      padding: '2px',
      fontSize: '0.6875rem',
      borderInlineStartWidth: 3,
      '& strong': { wordSpacing: '100vw' },
      '& .shift-tag, & .shift-place, & .MuiAvatar-root': { display: 'none' },
    },
  },
})
