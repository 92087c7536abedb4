import Box from '@mui/material/Box'
import { alpha, type SxProps, styled, type Theme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { type Blob, FloatingBlobs, holdsBlobs } from './FloatingBlob'
import { ANCHOR_MARGIN, brandColor, readableTexts } from './looks'

/** The centered column in which every section's content stands. */
const ContentColumn = styled('div')(({ theme }) => ({
  boxSizing: 'content-box',
  // The page's baseline makes every element inherit this property.
  '& > *': { boxSizing: 'border-box' },
  maxWidth: 1200,
  marginInline: 'auto',
  paddingInline: theme.spacing(2.5),
  [theme.breakpoints.up('sm')]: { paddingInline: theme.spacing(4) },
}))

const grounds = {
  plain: () => 'transparent',
  paper: (theme: Theme) => theme.palette.background.paper,
  tinted: (theme: Theme) => alpha(brandColor(theme), 0.07),
}

interface Props {
  /** The fragment by which links name the section. */
  id?: string
  tone?: keyof typeof grounds
  /** A column for reading in place of the wide one. */
  narrow?: boolean
  /** Any other width of the column, in pixels. */
  width?: number
  /** Half the room above and below, for a strip or a panel. */
  compact?: boolean
  blobs?: Blob[]
  sx?: SxProps<Theme>
  children: ReactNode
}

/** One full-width band of a page; its children stand one below the other, evenly spaced. */
export function MarketingSection({ id, tone = 'plain', narrow, width, compact, blobs, sx, children }: Props) {
  const band = (theme: Theme) => ({
    ...holdsBlobs,
    ...readableTexts(theme),
    py: compact ? { xs: 2.5, md: 4 } : { xs: 5, md: 8 },
    backgroundColor: grounds[tone](theme),
    scrollMarginTop: ANCHOR_MARGIN,
  })
  return (
    <Box component="section" id={id} sx={mergeSx(band, sx)}>
      <FloatingBlobs blobs={blobs} />
      <ContentColumn
        sx={{
          display: 'grid',
          gridTemplateColumns: 'minmax(0, 1fr)',
          gap: { xs: 3.5, md: 5 },
          maxWidth: narrow ? 800 : width,
        }}
      >
        {children}
      </ContentColumn>
    </Box>
  )
}
