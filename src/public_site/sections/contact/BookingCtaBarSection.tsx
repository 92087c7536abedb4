/*
 * Draws a bar with a short text and a button that leads to the site's services unless another link
 * is stored. One alignment, taken from the setting or else from the text's own markup, decides the
 * direction, the gap and the text alignment together.
 */
import Box from '@mui/material/Box'
import { LinkButton } from '../../kit/LinkButton'
import { RichTypography } from '../../kit/RichTypography'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { richTextAlignment } from '../../shared/richText'
import { siteAddress } from '../../shared/siteAddress'
import { useSiteSlug } from '../../shared/siteSlug'
import { headingColor } from '../parts/pageLook'

interface Props {
  text?: unknown
  buttonText?: unknown
  buttonLink?: unknown
  titleAlign?: unknown
}

/**
 * The text comes first in the markup, so `row-reverse` puts it on the right and the button on the
 * left, and `column` puts the button below it. Justified text has no layout of its own and shares
 * that of `left`.
 */
const DIRECTIONS = { left: 'row', justify: 'row', center: 'column', right: 'row-reverse' } as const

/** Stays at the bottom of the window while the page goes by. */
export function BookingCtaBarSection(props: Props) {
  // These defaults replace only `undefined`; a stored null or empty text stays as it is.
  // `buttonLink` has no default here because `||` further down makes an empty link fall back too.
  const { text = 'Ready to book?', buttonText = 'See availability', buttonLink, titleAlign } = props
  const { basePath } = siteAddress(useSiteSlug())
  // Without a setting the first argument is empty and the alignment of the text counts: a centred
  // "Book!" gives `center`, hence `column`. The text element itself gets this alignment only if
  // `titleAlign` is set.
  const align = textAlign(String(titleAlign ?? '').toLowerCase(), richTextAlignment(text))
  return (
    <SectionContainer maxWidth="lg">
      <Box
        className="booking-cta-card stays-in-view"
        sx={{
          display: 'flex',
          flexDirection: DIRECTIONS[align],
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: align === 'center' ? 1 : 2,
          p: 2,
          textAlign: align,
          overflowWrap: 'anywhere',
          borderRadius: 'var(--page-card-radius, 16px)',
          boxShadow: '0 16px 48px rgba(15,23,42,0.28)',
          background: 'var(--page-card-bg, rgba(255,255,255,0.12))',
          backdropFilter: 'blur(14px)',
          border: '1px solid',
          borderColor: 'divider',
        }}
      >
        <RichTypography
          className="booking-cta-text"
          sx={{
            minWidth: 0,
            fontWeight: 700,
            lineHeight: 1.35,
            color: headingColor,
            ...(titleAlign ? { textAlign: align } : {}),
          }}
        >
          {text}
        </RichTypography>
        <LinkButton
          text={buttonText}
          link={buttonLink || `${basePath}/services`}
          variant="contained"
          size="large"
          sx={{ flex: 'none', maxWidth: '60%' }}
        />
      </Box>
    </SectionContainer>
  )
}
