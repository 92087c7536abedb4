import Chip from '@mui/material/Chip'
import type { Palette } from '@mui/material/styles'
import type { ReactElement } from 'react'
import { withWords } from '../format'
import { blend, readableShade } from '../theme/readableShades'

export type StatusColor = 'default' | 'primary' | 'success' | 'info' | 'warning' | 'error'

interface Props {
  color?: StatusColor
  label: string
  icon?: ReactElement
  textTransform?: 'uppercase' | 'capitalize'
}

/** The color of a count that asks for something only when there are any. */
export const ifAny = (count: number | null | undefined, color: StatusColor): StatusColor => (count ? color : 'default')

/** Opaque, so that the word reads as well on a selected row as on paper. */
function tinted(palette: Palette, color: Exclude<StatusColor, 'default'>) {
  const { main, dark, text = dark } = palette[color]
  const bgcolor = blend(palette.background.paper, main, 0.12)
  return { bgcolor, color: readableShade(text, [bgcolor]), borderColor: blend(bgcolor, text, 0.2) }
}

/** A word among others: most states ask for nothing. */
const plain = {
  color: 'text.primary',
  bgcolor: 'transparent',
  border: 0,
  fontWeight: 500,
  '& .MuiChip-label': { pl: 0, pr: 0.75 },
} as const

const ASKING: readonly StatusColor[] = ['primary', 'warning', 'error']

/** A word as the back end sends it begins with a capital, like those of the screens. */
const capitalSx = { '& .MuiChip-label::first-letter': { textTransform: 'uppercase' } } as const

/**
 * A state in a word, also where the back end sends a code. Only one that asks for something stands out, in a soft tint of
 * its color on which it can be read.
 */
export const StatusChip = ({ color = 'default', label, icon, textTransform }: Props) => (
  <Chip
    size="small"
    label={withWords(label)}
    icon={icon}
    sx={({ palette }) => ({
      fontWeight: 600,
      textTransform,
      ...(/^[a-z_]+$/.test(label) && capitalSx),
      ...(color === 'default' || !ASKING.includes(color) ? plain : tinted(palette, color)),
    })}
  />
)
