import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import { useTheme } from '@mui/material/styles'
import useMediaQuery from '@mui/material/useMediaQuery'
import type { ReactNode } from 'react'
import { isRecord } from '@/core/isRecord'
import { gutterSides, USUAL_GUTTER } from './gutter'

interface FrameOptions {
  bleedLeft?: unknown
  bleedRight?: unknown
  gutterX?: unknown
  layoutOverride?: unknown
}

/** Around every section. The sizes stand in a property, so that a section's own styles win at every screen width. */
const sectionBaseSx = {
  '--section-room': { xs: '32px', md: '48px' },
  pt: 'var(--section-room)',
  pb: 'var(--section-room)',
  '& + &': { mt: 'var(--section-room)' },
  // A link to the section leaves room for the site's header, which stays in view.
  scrollMarginTop: '56px',
  // An element can stick to the window only as far as its section reaches, so the section sticks in its place.
  '&:has(.stays-in-view)': {
    position: 'sticky',
    bottom: 'calc(16px + var(--assistant-room, 0px))',
    zIndex: 1200,
    py: 0,
    pointerEvents: 'none',
  },
  '& .stays-in-view': { pointerEvents: 'auto' },
}

/** The rhythm of a page's sections, and the frame that puts a section's content into the page's width. */
export function useSectionFrame({ layout, defaultGutterX }: { layout?: string | null; defaultGutterX?: unknown } = {}) {
  const defaultGutter = useGutter(defaultGutterX)

  function frame(children: ReactNode, { bleedLeft, bleedRight, gutterX, layoutOverride }: FrameOptions = {}) {
    const gutter = typeof gutterX === 'number' ? gutterX : defaultGutter
    if ((layoutOverride || layout) === 'full') {
      const side = `${gutter ?? 0}px`
      return <Box sx={{ width: '100%', pl: bleedLeft ? 0 : side, pr: bleedRight ? 0 : side }}>{children}</Box>
    }
    return (
      <Container maxWidth="lg" disableGutters sx={{ '--frame-gutter': '0px', px: gutterSides(gutter ?? USUAL_GUTTER) }}>
        {children}
      </Container>
    )
  }

  return { sectionBaseSx, frame }
}

/** Room in px, which may depend on the width of the screen; undefined where nothing was said. */
function useGutter(stored: unknown): number | undefined {
  const { breakpoints } = useTheme()
  const isMedium = useMediaQuery(breakpoints.up('md'))
  const isLarge = useMediaQuery(breakpoints.up('lg'))
  if (!isRecord(stored)) return typeof stored === 'number' ? stored : undefined
  const sizes = [isLarge && stored.lg, isMedium && stored.md, stored.xs]
  return sizes.find((size) => typeof size === 'number') ?? 0
}
