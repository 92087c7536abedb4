import Box, { type BoxProps } from '@mui/material/Box'
import { mergeSx } from './mergeSx'

interface Props extends BoxProps {
  /** "between" pushes the first and the last child to the two ends. */
  justify?: 'start' | 'end' | 'between'
}

/** Buttons, chips or texts side by side, wrapping when the room runs out. */
export function Row({ justify = 'start', sx, ...box }: Props) {
  const justifyContent = justify === 'between' ? 'space-between' : justify
  return (
    <Box
      {...box}
      sx={mergeSx({ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1, justifyContent }, sx)}
    />
  )
}
