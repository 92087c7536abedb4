import Chip from '@mui/material/Chip'
import type { Palette } from '@mui/material/styles'
import type { ReactElement } from 'react'
import { blend, readableShade } from '../theme/readableShades'

export type StatusColor = 'default' | 'primary' | 'success' | 'info' | 'warning' | 'error'

interface Props {
  color?: StatusColor
  label: string
  icon?: ReactElement
  textTransform?: 'uppercase' | 'capitalize'
}

/** Opaque, so that the word reads as well on a selected row as on paper. */
function tinted(palette: Palette, color: Exclude<StatusColor, 'default'>) {
  const { main, dark, text = dark } = palette[color]
  const bgcolor = blend(palette.background.paper, main, 0.12)
  return { bgcolor, color: readableShade(text, [bgcolor]), borderColor: blend(bgcolor, text, 0.2) }
}

/** A state in a word, in a soft tint of its color on which the word can be read. */
export const StatusChip = ({ color = 'default', label, icon, textTransform }: Props) => (
  <Chip
    size="small"
    label={label}
    icon={icon}
    sx={({ palette }) => ({
      fontWeight: 600,
      textTransform,
      ...(color === 'default' ? { color: 'text.primary', bgcolor: 'action.hover' } : tinted(palette, color)),
    })}
  />
)
