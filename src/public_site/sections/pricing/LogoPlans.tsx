/*
 * Draws pricing plans as centered cards in a grid of one, two or three columns, depending on the
 * screen width. Fewer plans than columns stay in the middle at their usual width instead of
 * stretching. The grid needs at least one plan, since `repeat(0, …)` is not valid CSS;
 * PricingTableSection draws a layout only when there are plans.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { CardTitle } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import { textAlign } from '../../kit/textAlign'
import { CheckList } from '../parts/CheckList'
import { capitals, headingColor, pageCard } from '../parts/pageLook'
import type { PlansProps } from './pricing'

/**
 * Used both as the card's background and as the source of its text color, so the two must stay the
 * same value. A ground of lightness 0.2 gives (0.62 - 0.2) * 1000 = 420, clamped to 0.97, a light
 * text; one of 0.95 gives -330, clamped to 0.2, a dark text.
 */
const GROUND = 'var(--page-card-bg, rgba(15,23,42,0.78))'

/**
 * Turns a text alignment into a grid packing. Justified text has no counterpart there, so it packs
 * at the start.
 */
const PACKING = { left: 'start', center: 'center', right: 'end', justify: 'start' }

/**
 * In px, because the column width subtracts it. With two plans, at most three columns and a row of
 * 1248px, each card is (1248 - 48) / 3 = 400px wide, and the pair takes 824px in the middle.
 */
const GAP = 24

/** As many columns as there are plans, each as wide as if the row were full. */
const columns = (most: number, plans: number) =>
  `repeat(${Math.min(most, plans)}, calc((100% - ${GAP * (most - 1)}px) / ${most}))`

/** Centered cards that are dark unless the page has a ground for its cards. */
export function LogoPlans({ plans, settings }: PlansProps) {
  // The title's alignment reaches only the feature list; the rest of the card stays centered. The
  // list's column shrinks to its longest line and moves as a block, which keeps the ticks under
  // one another.
  const side = PACKING[textAlign(settings.titleAlign)]
  return (
    <Box
      className="pricing-logo-grid"
      sx={{
        display: 'grid',
        justifyContent: 'center',
        gap: `${GAP}px`,
        gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: columns(2, plans.length), md: columns(3, plans.length) },
      }}
    >
      {plans.map(({ name, price, ribbon, features, ctaText, ctaLink, isFeatured }, index) => (
        <Box
          key={index}
          className={`pricing-logo-card${isFeatured ? ' featured' : ''}`}
          sx={{
            ...pageCard,
            background: GROUND,
            // Light on a dark ground and dark on a light one, whichever the page has.
            color: `oklch(from ${GROUND} clamp(0.2, (0.62 - l) * 1000, 0.97) 0 h / 1)`,
            display: 'flex',
            flexDirection: 'column',
            alignItems: 'center',
            gap: 1,
            p: { xs: 3, md: 4 },
            textAlign: 'center',
            overflowWrap: 'anywhere',
          }}
        >
          {ribbon && (
            <Typography
              className="pricing-logo-ribbon"
              variant="caption"
              sx={{ ...capitals, fontWeight: 700, color: headingColor }}
            >
              {ribbon}
            </Typography>
          )}
          <CardTitle className="pricing-logo-name" variant="h6" sx={{ fontWeight: 700, color: headingColor }}>
            {name}
          </CardTitle>
          <Typography
            className="pricing-logo-price"
            variant="h4"
            component="p"
            sx={{ fontWeight: 800, color: headingColor }}
          >
            {price}
          </Typography>
          <CheckList
            className="pricing-logo-features"
            lines={features}
            sx={{ width: '100%', mt: 1, justifyContent: side, color: 'var(--page-body-color, inherit)' }}
          />
          {ctaText && (
            <Box sx={{ mt: 'auto', pt: 2 }}>
              <LinkButton className="pricing-logo-cta" text={ctaText} link={ctaLink} variant="contained" />
            </Box>
          )}
        </Box>
      ))}
    </Box>
  )
}
