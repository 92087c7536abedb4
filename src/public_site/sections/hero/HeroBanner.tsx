import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import type { SxProps, Theme } from '@mui/material/styles'
import { type CSSProperties, type ReactNode, use } from 'react'
import { cssValue } from '@/core/safety/css'
import { safeMediaUrl } from '@/core/safety/links'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { hexToRgba } from '../../kit/colors'
import { gutterSides, USUAL_GUTTER } from '../../kit/gutter'
import { PageStyleContext } from '../../kit/PageStyleContext'
import { normalizeSectionMaxWidth } from '../../kit/sectionWidth'
import { contrastTextColor } from '../../shared/siteColors'
import { numberOr } from '../parts/stored'
import { bannerColors } from './bannerColors'

/** What the opening banners have in common, as it is stored. */
export interface BannerSettings {
  /** Percent of the window's height. */
  heroHeight?: unknown
  safeTop?: unknown
  contentMaxWidth?: unknown
  align?: unknown
  overlay?: unknown
  overlayColor?: unknown
  overlayGradient?: unknown
  brightness?: unknown
}

interface BannerProps
  extends Pick<BannerSettings, 'heroHeight' | 'safeTop' | 'overlay' | 'overlayColor' | 'overlayGradient'> {
  /** Whether a picture or film lies behind the text. */
  hasPicture: boolean
  children: ReactNode
}

/** The banner itself. What lies over the top of the page, the site's header or the device's own bar, hides no text. */
export function HeroBanner({ heroHeight, safeTop, hasPicture, children, ...veils }: BannerProps) {
  const { overlay, overlayColor } = veils
  const height = numberOr(heroHeight, 0)
  const colors = bannerColors(use(PageStyleContext), veils, hasPicture)
  // For pages that name no text color: the veil alone tells whether the picture is dark or light.
  const ink = hasPicture && numberOr(overlay, 0.35) > 0.2 ? contrastTextColor(overlayColor || '#000000') : 'inherit'
  return (
    <Box
      style={colors as CSSProperties}
      sx={{
        position: 'relative',
        display: 'grid',
        alignItems: 'center',
        overflow: 'hidden',
        overflowWrap: 'anywhere',
        borderRadius: { xs: 0, md: 3 },
        minHeight: height > 0 ? `${height}vh` : { xs: 380, md: 560 },
        pt: safeTop === false ? 0 : 'calc(env(safe-area-inset-top, 0px) + var(--site-header-overlap, 0px))',
        color: `var(--page-hero-text-color, ${ink})`,
        // An outlined button has the fill of the others as its ink, which needs their ink as its ground.
        '&& .MuiButton-outlined': hasPicture ? { backgroundColor: 'var(--page-btn-color, #fff)' } : {},
      }}
    >
      {children}
    </Box>
  )
}

const COVER = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  pointerEvents: 'none',
} as const

interface BackdropProps extends Pick<BannerSettings, 'overlay' | 'overlayColor' | 'overlayGradient' | 'brightness'> {
  image: unknown
  video: unknown
  position: unknown
  /** Whether it is seen first, and should arrive before everything else. */
  isFirst?: boolean
}

/** The picture, the film over it, and the veils that keep the text readable. */
export function BannerBackdrop({ image, video, position, isFirst = true, ...look }: BackdropProps) {
  const [picture, film] = [safeMediaUrl(image), safeMediaUrl(video)]
  const brightness = numberOr(look.brightness, 1)
  const veil = hexToRgba(cssValue(look.overlayColor) ?? '#000000', numberOr(look.overlay, 0.35))
  const gradient = cssValue(look.overlayGradient)
  return (
    <>
      {picture && (
        <Box
          component="img"
          src={picture}
          alt=""
          fetchPriority={isFirst ? 'high' : 'low'}
          sx={{
            ...COVER,
            objectPosition: cssValue(position) ?? 'center',
            filter: brightness > 0 && brightness !== 1 ? `brightness(${brightness})` : undefined,
          }}
        />
      )}
      {film && <Box component="video" src={film} autoPlay muted loop playsInline aria-hidden sx={COVER} />}
      <Box aria-hidden sx={{ ...COVER, background: veil }} />
      {gradient && <Box aria-hidden sx={{ ...COVER, background: gradient }} />}
      <Box aria-hidden sx={{ ...COVER, background: 'var(--banner-shade, none)' }} />
    </>
  )
}

interface TextProps extends Pick<BannerSettings, 'contentMaxWidth'> {
  /** Room beside the text in px. */
  gutterX?: unknown
  sx?: SxProps<Theme>
  children: ReactNode
}

/** The banner's text within its width, which is one of the page's content widths or a number of px. */
export function BannerText({ contentMaxWidth, gutterX, sx, children }: TextProps) {
  const maxWidth = normalizeSectionMaxWidth(contentMaxWidth)
  const pixels = numberOr(contentMaxWidth, 0)
  return (
    <Container
      maxWidth={pixels > 0 ? false : maxWidth}
      disableGutters
      sx={mergeSx(
        { position: 'relative', py: { xs: 4, md: 6 }, px: gutterSides(Math.max(numberOr(gutterX, 0), USUAL_GUTTER)) },
        pixels > 0 && { maxWidth: pixels },
        sx,
      )}
    >
      {children}
    </Container>
  )
}
