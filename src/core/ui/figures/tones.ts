import type { Theme } from '@mui/material/styles'
import type { StatusColor } from '../StatusChip'

/** The shade of a tone that can be read as text in the palette. */
export const toneColor = ({ palette }: Theme, tone: StatusColor) =>
  tone === 'default' ? palette.text.primary : (palette[tone].text ?? palette[tone].dark)
