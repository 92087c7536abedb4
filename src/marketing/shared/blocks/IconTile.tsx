import Box from '@mui/material/Box'
import { alpha, type Theme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { brandColor, onPage, underWhite, WHITE } from './looks'

interface Props {
  /** The primary color when absent. */
  color?: string
  /** White on the color, in place of the color on its tint. */
  filled?: boolean
  round?: boolean
  size?: number
  children: ReactNode
}

/** A decorative icon, or a short text such as a step's number, on a colored ground. */
export function IconTile({ color, filled, round, size = 48, children }: Props) {
  function colors(theme: Theme) {
    const tint = color ?? brandColor(theme)
    if (filled) return { backgroundColor: underWhite(tint), color: WHITE }
    return { backgroundColor: alpha(tint, 0.14), color: onPage(tint, theme) }
  }
  const tile = {
    display: 'grid',
    placeItems: 'center',
    flex: 'none',
    width: size,
    height: size,
    borderRadius: round ? '50%' : '14px',
    fontSize: size < 40 ? 15 : 18,
    fontWeight: 700,
    transition: 'background-color 0.3s, color 0.3s',
  }
  return (
    <Box aria-hidden sx={[tile, colors]}>
      {children}
    </Box>
  )
}
