/*
 * Draws testimonials as wrapping tiles or, with the style 'slider', as slides that take turns.
 * Records whose quote has no text are dropped first, and if none remain the section draws nothing.
 * The sizes are read once from the card settings and shared by all tiles, and the gap among them
 * also spaces the wrapped layout.
 */
import Box from '@mui/material/Box'
import { isRecord } from '@/core/isRecord'
import { parseRecords } from '../../kit/lists'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { htmlToPlainText } from '../../shared/richText'
import { AutoSlides } from '../parts/AutoSlides'
import { SectionHeader } from '../parts/SectionHeader'
import { numberOr } from '../parts/stored'
import { TestimonialTile, type TileSizes } from './TestimonialTile'

interface Props {
  followSiteTheme?: unknown
  title?: unknown
  caption?: unknown
  titleAlign?: unknown
  testimonials?: unknown
  style?: unknown
  card?: unknown
  intervalMs?: unknown
  showDots?: unknown
  maxWidth?: unknown
}

/** Stored sizes count in the theme's units; those that nobody has set are px. */
function readSizes(card: unknown): TileSizes {
  // NaN marks a size that is not set, so that a stored 0 still counts as a size.
  const stored = (name: string) => numberOr(isRecord(card) && card[name], Number.NaN)
  // The spaces inside a tile are derived from the one stored gap and never fall below 4. A gap of
  // 12 gives 12 between tiles, 8 between rows and 6 within a row; a gap of 5 gives 5, 4 and 4.
  // Without a reduction the stored number is used as it is.
  const size = (name: string, usual: string, less = 0) =>
    Number.isNaN(stored(name)) ? usual : less ? Math.max(4, stored(name) - less) : stored(name)
  return {
    padding: size('padding', '16px'),
    gap: size('gap', '10px'),
    rowGap: size('gap', '6px', 4),
    innerGap: size('gap', '8px', 6),
    radius: size('radius', '16px'),
    avatarSize: numberOr(isRecord(card) && card.avatarSize, 30),
  }
}

export function TestimonialTilesSection(props: Props) {
  const { followSiteTheme, title, caption, titleAlign, style, intervalMs, showDots, maxWidth } = props
  // The plain text is used for the test alone; the tile gets the stored record and converts its
  // fields itself.
  const testimonials = parseRecords(props.testimonials).filter(({ quote }) => htmlToPlainText(quote))
  if (!testimonials.length) return null

  const sizes = readSizes(props.card)
  // Anything but an explicit false, a missing setting included, means the look of the site.
  const tiles = testimonials.map((testimonial, position) => (
    <TestimonialTile
      key={position}
      testimonial={testimonial}
      sizes={sizes}
      followsSiteTheme={followSiteTheme !== false}
    />
  ))

  // Wrapped tiles start at 240px and grow to at most 360px, so a last row with few tiles is
  // centred and not stretched across the page.
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader title={title} text={caption} align={textAlign(titleAlign)} variant="h5" />
      {style === 'slider' ? (
        <AutoSlides
          slides={tiles}
          intervalMs={intervalMs}
          showDots={showDots}
          dotLabel="Go to testimonial"
          sx={{ maxWidth: 640, mx: 'auto' }}
        />
      ) : (
        <Box
          sx={{
            display: 'flex',
            flexWrap: 'wrap',
            justifyContent: 'center',
            gap: sizes.gap,
            '& > *': { flex: '1 1 240px', maxWidth: 360 },
          }}
        >
          {tiles}
        </Box>
      )}
    </SectionContainer>
  )
}
