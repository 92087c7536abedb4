/*
 * Sets a video beside a panel of text in one framed card, stacked on narrow screens. The address
 * picks an embedded frame or a native player, and panelColors picks the site's colours or the
 * owner's for the text side. Both halves have a minimum height on wide screens, so the card keeps
 * its size when one side has little to show.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { cssLength, cssValue } from '@/core/safety/css'
import { safeMediaUrl } from '@/core/safety/links'
import { EmbeddedFrame } from '../../kit/EmbeddedFrame'
import { GivenText } from '../../kit/GivenText'
import { SectionTitle } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import { SectionContainer } from '../../kit/SectionContainer'
import { normalizeSectionMaxWidth } from '../../kit/sectionWidth'
import { videoSource } from '../../kit/videoAddress'
import { htmlToPlainText } from '../../shared/richText'
import { numberOr } from '../parts/stored'

interface Props {
  /**
   * Owner's colours count only when this is exactly false; a missing value follows the site.
   */
  followSiteTheme?: unknown
  eyebrow?: unknown
  title?: unknown
  body?: unknown
  ctaText?: unknown
  ctaLink?: unknown
  videoUrl?: unknown
  poster?: unknown
  /**
   * Any letter case of 'right' moves the video; other values leave it on the left.
   */
  videoPosition?: unknown
  mediaAspectRatio?: unknown
  contentBackground?: unknown
  contentColor?: unknown
  titleColor?: unknown
  /**
   * Sets the side padding from the md width up, 48px when unusable; narrow screens keep the
   * theme's spacing.
   */
  contentPadding?: unknown
  maxWidth?: unknown
  /**
   * A number here is multiplied by the theme's corner radius, as sx does for bare numbers; 4 is
   * the fallback.
   */
  borderRadius?: unknown
}

/**
 * Each colour is a page variable with its own fallback, so the section can also be drawn where the
 * page sets none.
 */
const siteColors = {
  background: 'var(--page-secondary-bg, var(--page-card-bg, rgba(255,255,255,0.92)))',
  text: 'var(--page-body-color, inherit)',
  title: 'var(--page-heading-color, currentColor)',
}

/**
 * Falls back one colour at a time: with just contentColor usable, the background and title still
 * come from the site.
 */
function panelColors({ followSiteTheme, contentBackground, contentColor, titleColor }: Props) {
  if (followSiteTheme !== false) return siteColors
  return {
    background: cssValue(contentBackground) ?? siteColors.background,
    text: cssValue(contentColor) ?? siteColors.text,
    title: cssValue(titleColor) ?? siteColors.title,
  }
}

/**
 * Takes the media out of the flow to fill its half. It therefore adds no height, and the half
 * relies on its minHeight of 320 or 560 pixels.
 */
const COVER = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const

export function VideoStorySplitSection(props: Props) {
  const source = videoSource(props.videoUrl)
  // Names the frame or player for screen readers when the title has no readable text.
  const name = htmlToPlainText(props.title) || 'video story'
  const colors = panelColors(props)
  // An unset width asks for 'full'. The result may be false, which means no limit and is tested
  // for below.
  const maxWidth = normalizeSectionMaxWidth(props.maxWidth || 'full')
  // String conversion comes first because the stored value may be missing or not a text.
  const isVideoRight = String(props.videoPosition ?? '').toLowerCase() === 'right'

  // An unlimited width also drops the side gutter, so the card reaches the edges. In the document
  // the video comes first, which puts it on top on narrow screens; from md up, order 1 moves it
  // behind the text, whose order is the default 0. Column widths belong to the place and not to
  // the content, so a video on the right gets the slightly narrower 0.98fr. With neither frame nor
  // file its half stays as a coloured area.
  return (
    <SectionContainer maxWidth={maxWidth} sx={maxWidth === false ? { '--frame-gutter': '0px' } : {}}>
      <Box
        sx={{
          display: 'grid',
          gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'minmax(0, 1.02fr) minmax(0, 0.98fr)' },
          overflow: 'hidden',
          borderRadius: numberOr(props.borderRadius, 4),
          border:
            '1px solid color-mix(in srgb, var(--page-heading-color, rgba(0,0,0,0.16)) 12%, rgba(255,255,255,0.12))',
          boxShadow: 'var(--page-card-shadow, 0 24px 64px rgba(0,0,0,0.18))',
          background: 'var(--page-card-bg, rgba(255,255,255,0.92))',
        }}
      >
        <Box
          sx={{
            position: 'relative',
            minHeight: { xs: 320, md: 560 },
            order: { md: isVideoRight ? 1 : 0 },
            background: 'color-mix(in srgb, var(--page-secondary-bg, #f7d7df) 68%, rgba(255,255,255,0.22))',
          }}
        >
          {'frame' in source ? (
            <EmbeddedFrame src={source.frame} title={name} sx={COVER} />
          ) : (
            source.file && (
              <Box
                component="video"
                src={source.file}
                poster={safeMediaUrl(props.poster) || undefined}
                controls
                preload="metadata"
                aria-label={name}
                sx={{ ...COVER, objectFit: 'cover', aspectRatio: cssValue(props.mediaAspectRatio) ?? '16 / 9' }}
              />
            )
          )}
        </Box>
        <Box
          sx={{
            display: 'grid',
            placeItems: 'center',
            overflowWrap: 'anywhere',
            minHeight: { md: 560 },
            background: colors.background,
            color: colors.text,
          }}
        >
          <Stack
            spacing={3}
            sx={{
              alignItems: 'center',
              textAlign: 'center',
              width: '100%',
              maxWidth: 620,
              px: { xs: 3, md: cssLength(props.contentPadding) ?? '48px' },
              py: { xs: 4, md: 5 },
            }}
          >
            <GivenText
              variant="overline"
              component="p"
              sx={{
                letterSpacing: '.2em',
                textTransform: 'uppercase',
                fontWeight: 600,
                opacity: 0.86,
                color: 'inherit',
              }}
            >
              {props.eyebrow}
            </GivenText>
            <SectionTitle
              variant="h3"
              sx={{
                fontWeight: 300,
                letterSpacing: '-0.01em',
                fontSize: { xs: '2rem', md: '3rem' },
                color: colors.title,
              }}
            >
              {props.title}
            </SectionTitle>
            <GivenText sx={{ opacity: 0.92, lineHeight: 1.8, maxWidth: 560, color: 'inherit' }}>{props.body}</GivenText>
            <LinkButton
              text={props.ctaText}
              link={props.ctaLink}
              variant="contained"
              sx={{
                px: 3.25,
                py: 1.3,
                letterSpacing: '.18em',
                fontWeight: 700,
                '&&&': { textTransform: 'uppercase' },
              }}
            />
          </Stack>
        </Box>
      </Box>
    </SectionContainer>
  )
}
