import Box from '@mui/material/Box'
import { alpha, type Theme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { marketingTokens } from '@/core/theme/marketingTokens'
import { type Blob, FloatingBlobs, holdsBlobs } from './FloatingBlob'
import { deepGradient, WHITE } from './looks'

/** Turns the texts, tags, checks and buttons of the blocks white, on a ground that is deep in every palette. */
export const onDeepGround = {
  color: WHITE,
  '--accent-text': WHITE,
  '--soft-text': alpha(WHITE, 0.92),
  '--tag-ground': 'rgba(0, 0, 0, 0.16)',
  '--focus-ring': WHITE,
  '& .MuiButton-outlined, & .MuiButton-text': { color: WHITE, '&:hover': { backgroundColor: 'rgba(0, 0, 0, 0.16)' } },
  '& .MuiButton-outlined': { borderColor: alpha(WHITE, 0.7) },
  // In some palettes a filled button has the color of the ground.
  '& .MuiButton-contained': { border: `1px solid ${alpha(WHITE, 0.55)}` },
}

const brandGradient = ({ palette }: Theme) => deepGradient(palette.primary.main, palette.secondary.main)

interface Props {
  /** Must be deep enough for white letters; from the primary to the secondary color when absent. */
  background?: string | ((theme: Theme) => string)
  blobs?: Blob[]
  children: ReactNode
}

/** The colored panel with white text that opens and closes a landing page. */
export function BrandPanel({ background = brandGradient, blobs, children }: Props) {
  const panel = {
    ...holdsBlobs,
    ...onDeepGround,
    px: { xs: 3, sm: 5, md: 8 },
    py: { xs: 4.5, md: 8 },
    borderRadius: { xs: `${marketingTokens.radius.lg}px`, md: `${marketingTokens.radius.xl}px` },
    background,
    boxShadow: '0 10px 24px rgba(15, 23, 42, 0.14)',
  }
  return (
    <Box sx={panel}>
      <FloatingBlobs blobs={blobs} />
      {children}
    </Box>
  )
}
