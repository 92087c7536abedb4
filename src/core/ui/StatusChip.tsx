import Chip from '@mui/material/Chip'
import { alpha } from '@mui/material/styles'

export type StatusColor = 'default' | 'primary' | 'success' | 'info' | 'warning' | 'error'

interface Props {
  color?: StatusColor
  label: string
  textTransform?: 'uppercase' | 'capitalize'
}

/** A state in a word, in a soft tint of its color on which the word can be read. */
export const StatusChip = ({ color = 'default', label, textTransform }: Props) => (
  <Chip
    size="small"
    label={label}
    sx={({ palette }) => ({
      fontWeight: 600,
      textTransform,
      ...(color === 'default'
        ? { color: 'text.primary', bgcolor: 'action.hover' }
        : { color: palette[color].text ?? palette[color].dark, bgcolor: alpha(palette[color].main, 0.12) }),
    })}
  />
)
