import Box, { type BoxProps } from '@mui/material/Box'
import { mergeSx } from './mergeSx'

interface Props extends BoxProps {
  /** The narrowest that a column may get, in pixels. */
  min?: number
  /** Leaves empty columns instead of stretching a few children: for lists of cards. */
  keepEmpty?: boolean
}

/** As many equal columns as the room allows, for fields, figures and cards. A child with `data-wide` takes a whole row. */
export function AutoGrid({ min = 220, keepEmpty, sx, ...box }: Props) {
  const gridTemplateColumns = `repeat(${keepEmpty ? 'auto-fill' : 'auto-fit'}, minmax(min(${min}px, 100%), 1fr))`
  return (
    <Box
      {...box}
      sx={mergeSx({ display: 'grid', gap: 2, gridTemplateColumns, '& > [data-wide]': { gridColumn: '1 / -1' } }, sx)}
    />
  )
}
