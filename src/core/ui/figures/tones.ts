import type { Theme } from '@mui/material/styles'
import type { StatusColor } from '../StatusChip'

/** The shade of a tone that can be read as text in the palette. */
export const toneColor = ({ palette }: Theme, tone: StatusColor) =>
  tone === 'default' ? palette.text.primary : (palette[tone].text ?? palette[tone].dark)

/** The shade of a tone for bars, lines and dots: brighter than its letters on a light ground. */
export const toneFill = (theme: Theme, tone: StatusColor) =>
  tone === 'default' || tone === 'primary' || theme.palette.mode === 'dark'
    ? toneColor(theme, tone)
    : theme.palette[tone].main
