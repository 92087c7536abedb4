/*
 * Stacks an eyebrow, a heading, a subheading and up to two buttons, all placed by one `textAlign`.
 * The texts go unparsed to `RichTypography`, `SectionTitle` and `LinkButton`, which turn stored
 * values into what is drawn. Colors and fonts come from `--page-hero-*` custom properties of the
 * page around, each with a fallback.
 */
import Stack from '@mui/material/Stack'
import { SectionTitle } from './headings'
import { LinkButton } from './LinkButton'
import { RichTypography } from './RichTypography'
import type { TextAlign } from './textAlign'

export interface HeroTexts {
  eyebrow?: unknown
  heading?: unknown
  subheading?: unknown
  ctaText?: unknown
  ctaLink?: unknown
  secondaryCtaText?: unknown
  secondaryCtaLink?: unknown
}

/**
 * Flex positions for each text alignment, used for the column and for the row of buttons.
 * Justified text starts at the left, so its blocks do too.
 */
const ITEMS = { center: 'center', right: 'flex-end', left: 'flex-start', justify: 'flex-start' }
/**
 * The hero's own font wins, then the page's heading font, then whatever is inherited.
 */
const HEADING_FONT = 'var(--page-hero-heading-font, var(--page-heading-font, inherit))'

/** The words and buttons of a page's opening banner. */
export function HeroContent({ textAlign = 'center', ...texts }: HeroTexts & { textAlign?: TextAlign }) {
  const { eyebrow, heading, subheading, ctaText, ctaLink, secondaryCtaText, secondaryCtaLink } = texts
  // The fields are `unknown`, so `Boolean` keeps a falsy value such as 0 from being drawn as text.
  // The row of buttons appears when either text is set, and `LinkButton` leaves out the one
  // without a label.
  return (
    <Stack spacing={2} sx={{ alignItems: ITEMS[textAlign], textAlign }}>
      {Boolean(eyebrow) && (
        <RichTypography
          variant="overline"
          className="hero-eyebrow"
          sx={{
            letterSpacing: '.12em',
            color: 'var(--page-hero-eyebrow-color, var(--page-hero-text-color, inherit))',
            fontFamily: HEADING_FONT,
          }}
        >
          {eyebrow}
        </RichTypography>
      )}
      <SectionTitle
        variant="h2"
        className="hero-title"
        sx={{
          color: 'var(--page-hero-heading-color, inherit)',
          fontFamily: HEADING_FONT,
          fontWeight: 800,
          letterSpacing: '-0.01em',
          textShadow: 'var(--page-hero-heading-shadow, 0 2px 24px rgba(0,0,0,.25))',
        }}
      >
        {heading}
      </SectionTitle>
      {Boolean(subheading) && (
        <RichTypography
          variant="h6"
          component="p"
          className="hero-subtitle"
          sx={{
            color: 'var(--page-hero-text-color, inherit)',
            maxWidth: 900,
            fontFamily: 'var(--page-hero-body-font, var(--page-body-font, inherit))',
          }}
        >
          {subheading}
        </RichTypography>
      )}
      {Boolean(ctaText || secondaryCtaText) && (
        <Stack direction="row" useFlexGap spacing={1} sx={{ flexWrap: 'wrap', justifyContent: ITEMS[textAlign] }}>
          <LinkButton text={ctaText} link={ctaLink} variant="contained" size="large" />
          <LinkButton text={secondaryCtaText} link={secondaryCtaLink} variant="outlined" size="large" />
        </Stack>
      )}
    </Stack>
  )
}
