/*
 * Lays out a heading, a text and a button beside a picture: two equal columns from the md
 * breakpoint up, and below it one column with the picture under the text.
 */
import Box from '@mui/material/Box'
import { GivenText } from '../../kit/GivenText'
import { SectionTitle } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import { SectionContainer } from '../../kit/SectionContainer'
import { TiltImageCard } from '../../kit/TiltImageCard'
import { textAlign } from '../../kit/textAlign'
import { bodyColor, headingColor } from '../parts/pageLook'

interface Props {
  heading?: unknown
  subheading?: unknown
  ctaText?: unknown
  ctaLink?: unknown
  image?: unknown
  titleAlign?: unknown
  maxWidth?: unknown
}

export function HeroSplitSection({ heading, subheading, ctaText, ctaLink, image, titleAlign, maxWidth }: Props) {
  // Heading and text are given the alignment directly; the button is not, so it depends on the
  // text-align of the box around them.
  const alignment = textAlign(titleAlign)
  // The picture card is positioned absolutely and adds no height, so the 4 / 3 ratio is what gives
  // its box one: 600 px wide makes 450 px high. The ratio also keeps the place when no image is
  // stored.
  return (
    <SectionContainer maxWidth={maxWidth}>
      <Box sx={{ display: 'grid', gap: 4, alignItems: 'center', gridTemplateColumns: { md: 'repeat(2, 1fr)' } }}>
        <Box sx={{ textAlign: alignment }}>
          <SectionTitle variant="h3" sx={{ fontWeight: 800, mb: 1, textAlign: alignment, color: headingColor }}>
            {heading}
          </SectionTitle>
          <GivenText sx={{ mb: 2, textAlign: alignment, color: bodyColor }}>{subheading}</GivenText>
          <LinkButton text={ctaText} link={ctaLink} variant="contained" />
        </Box>
        <Box
          className="split-image"
          sx={{ position: 'relative', aspectRatio: '4 / 3', borderRadius: 4, overflow: 'hidden', boxShadow: 4 }}
        >
          {Boolean(image) && (
            <TiltImageCard
              src={image}
              sx={{ position: 'absolute', inset: 0, borderRadius: 'inherit', border: 0, boxShadow: 'none' }}
            />
          )}
        </Box>
      </Box>
    </SectionContainer>
  )
}
