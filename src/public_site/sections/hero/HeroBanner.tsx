import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import type { SxProps, Theme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { cssValue } from '@/core/safety/css'
import { safeMediaUrl } from '@/core/safety/links'
import { hexToRgba } from '../../kit/colors'
import { normalizeSectionMaxWidth } from '../../kit/sectionWidth'
import { contrastTextColor } from '../../shared/siteColors'
import { numberOr } from '../parts/stored'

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

interface BannerProps extends Pick<BannerSettings, 'heroHeight' | 'safeTop' | 'overlay' | 'overlayColor'> {
  /** Whether a picture or film lies behind the text. */
  hasPicture: boolean
  children: ReactNode
}

/** The banner itself. What lies over the top of the page, the site's header or the device's own bar, hides no text. */
export function HeroBanner({ heroHeight, safeTop, overlay, overlayColor, hasPicture, children }: BannerProps) {
  const height = numberOr(heroHeight, 0)
  // For pages that name no text color: the veil alone tells whether the picture is dark or light.
  const ink = hasPicture && numberOr(overlay, 0.35) > 0.2 ? contrastTextColor(overlayColor || '#000000') : 'inherit'
  return (
    <Box
      sx={{
        position: 'relative',
        display: 'grid',
        alignItems: 'center',
        overflow: 'hidden',
        borderRadius: { xs: 0, md: 3 },
        minHeight: height > 0 ? `${height}vh` : { xs: 380, md: 560 },
        pt: safeTop === false ? 0 : 'calc(env(safe-area-inset-top, 0px) + var(--site-header-overlap, 0px))',
        color: `var(--page-hero-text-color, var(--page-body-color, ${ink}))`,
        // An outlined button has the fill of the others as its ink, which needs their ink as its ground.
        '&& .MuiButton-outlined': hasPicture
          ? { backgroundColor: 'color-mix(in srgb, var(--page-btn-color, #fff) 80%, transparent)' }
          : {},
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
  const gutter = typeof gutterX === 'number' ? { xs: `${Math.min(gutterX, 16)}px`, sm: `${gutterX}px` } : undefined
  return (
    <Container
      maxWidth={pixels > 0 ? false : maxWidth}
      disableGutters={maxWidth === false}
      sx={[
        { position: 'relative', py: { xs: 4, md: 6 } },
        pixels > 0 && { maxWidth: pixels },
        ...(Array.isArray(sx) ? sx : [sx]),
      ]}
    >
      <Box sx={{ px: gutter ?? (maxWidth === false ? 2 : 0) }}>{children}</Box>
    </Container>
  )
}
