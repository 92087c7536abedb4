/*
 * Maps the app's palette to the CSS variables of the calendar's classic theme and returns them as
 * one style object, together with the size rules for events and "more" links. `ThemedCalendar`
 * applies it to its own box and again to the popover.
 */
import { alpha, type Theme } from '@mui/material/styles'

/** What a finger hits: no event and no "+n more" is lower. */
export const TAP_HEIGHT = 24

/** The calendar theme's palette, taken from ours. */
export function calendarSx({ palette }: Theme) {
  const { primary, text, background, action, divider, success, error } = palette
  const accent = primary.text ?? primary.main
  // The keys lack their prefix, which is added below: `today` becomes `--fc-classic-today`.
  const variables = {
    primary: primary.fill ?? primary.main,
    'primary-foreground': primary.contrastText,
    event: primary.fill ?? primary.main,
    'event-contrast': primary.contrastText,
    'background-event': success.main,
    'background-event-opacity': '15%',
    'background-event-foreground-opacity': '100%',
    highlight: alpha(accent, 0.14),
    today: alpha(accent, 0.06),
    now: error.main,
    'small-dot-width': '8px',
    'large-dot-width': '10px',
    background: background.paper,
    faint: action.hover,
    muted: action.hover,
    strong: action.selected,
    foreground: text.primary,
    'faint-foreground': text.secondary,
    'muted-foreground': text.secondary,
    border: divider,
    'strong-border': text.disabled,
    'button-outline': accent,
  }
  // The doubled `&&` raises the specificity of the tap rule above that of a single class.
  return {
    ...Object.fromEntries(Object.entries(variables).map(([name, value]) => [`--fc-classic-${name}`, value])),
    fontSize: '0.8125rem',
    minWidth: 0,
    '&& .calendar-tap': { boxSizing: 'border-box', minHeight: `${TAP_HEIGHT}px !important`, alignItems: 'center' },
  }
}
