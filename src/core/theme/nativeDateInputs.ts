import type { CSSObject, Theme } from '@mui/material/styles'
import { tint } from './surfaces'

/** The browser's own date and time fields in the colors of the palette. The color scheme also turns their icon light. */
export function nativeDateInputs(theme: Pick<Theme, 'palette'>): CSSObject {
  const { mode, primary } = theme.palette
  return {
    'input[type="date"], input[type="time"], input[type="datetime-local"]': {
      colorScheme: mode,
      accentColor: primary.main,
      '&::-webkit-calendar-picker-indicator': {
        borderRadius: 6,
        cursor: 'pointer',
        opacity: 0.8,
        padding: 4,
      },
      '&::-webkit-calendar-picker-indicator:hover': { backgroundColor: tint(theme, 12), opacity: 1 },
    },
  }
}
