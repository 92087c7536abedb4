/*
 * Draws logos as a grid of offer cards. LogoCards makes the card frames and settles the picture
 * shape for each, then Offer fills a frame from top to bottom, leaving out the parts that are not
 * stored. The two are bound by layout: Offer returns a fragment, so its parts are themselves the
 * items of the card's flex column.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { safeMediaUrl } from '@/core/safety/links'
import { CoverPicture } from '../../kit/CoverPicture'
import { CardTitle } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import type { LogoItem } from '../../kit/logoItem'
import { htmlToPlainText } from '../../shared/richText'
import { CardGrid } from '../parts/CardGrid'
import { CheckList } from '../parts/CheckList'
import { bodyColor, capitals, headingColor, pageCard } from '../parts/pageLook'
import { plainTexts } from '../parts/stored'
import type { LogosProps } from './logoCloudSettings'

/** Sizes in px; a corner as a number is in the theme's units. */
const shapes: Record<string, { width: number; height: number; corner: number | string }> = {
  rectangle: { width: 248, height: 160, corner: 12 },
  circle: { width: 224, height: 224, corner: '50%' },
  square: { width: 224, height: 224, corner: 0 },
  rounded: { width: 224, height: 224, corner: 18 },
}
const shapeOf = (name: unknown) => {
  // Case does not matter: 'CIRCLE' finds circle. A missing name turns into the text 'undefined',
  // which is no shape and ends as rounded.
  const key = String(name).toLowerCase()
  // A plain lookup would also find inherited members, such as 'constructor', and return something
  // without a width or height.
  return (Object.hasOwn(shapes, key) ? shapes[key] : shapes.rounded) as (typeof shapes)[string]
}

const MINT = '#7fd8be'
/**
 * The two digits added to the color are its opacity in hex: 66 is 102 of 255, or 0.4.
 */
const ownPicture = { border: `2px solid ${MINT}`, boxShadow: `0 0 24px ${MINT}66` }

/** Offers, each with its picture, price and button. */
export function LogoCards({ logos, settings: { cardRadius, imageShape }, followsSiteTheme }: LogosProps) {
  // A logo's own imageShape wins over that of the section. A cardRadius that is a number counts in
  // the theme's units, while text such as 'round' gives NaN and so falls back to 12px. A
  // highlighted logo differs from the others by its class and border color.
  return (
    <CardGrid className="logo-cloud-card-grid" columns={{ xs: 1, sm: 2, md: 4 }} gap={24}>
      {logos.map((logo, index) => (
        <Box
          key={index}
          className={`logo-cloud-card${logo.highlight ? ' featured' : ''}`}
          sx={{
            ...pageCard,
            display: 'flex',
            flexDirection: 'column',
            alignItems: 'center',
            gap: 1.5,
            px: 2,
            py: 3.5,
            textAlign: 'center',
            overflow: 'hidden',
            overflowWrap: 'anywhere',
            borderRadius: Number(cardRadius) || '12px',
            '&.featured': { borderColor: 'var(--page-btn-bg, var(--korv-primary))' },
          }}
        >
          <Offer logo={logo} shape={shapeOf(logo.imageShape || imageShape)} followsSiteTheme={followsSiteTheme} />
        </Box>
      ))}
    </CardGrid>
  )
}

interface OfferProps {
  logo: LogoItem
  /**
   * The sizes already looked up, not the stored name, so Offer needs no fallback.
   */
  shape: ReturnType<typeof shapeOf>
  followsSiteTheme: boolean
}

function Offer({ logo, shape, followsSiteTheme }: OfferProps) {
  const { label, meta, caption, description, features, ctaLink } = logo
  // Reduced to plain text before the test, so that markup without any words in it makes no button.
  const ctaText = htmlToPlainText(logo.ctaText)
  // When no usable address comes back, the picture goes together with its wrapper and leaves no
  // gap. The wrapper's height is fixed at the shape's height plus 8, 168 px for a rectangle, so
  // cards of one shape start their labels at the same level even where a narrow card shrinks the
  // picture.
  const picture = safeMediaUrl(logo.src)
  // Undefined sets no color at all, so the text keeps the one it would have without this.
  const strong = followsSiteTheme ? headingColor : undefined
  const soft = followsSiteTheme ? bodyColor : undefined
  // The automatic top margin on the button's box takes up the free height of the column, which
  // lines up the buttons of a row of equally high cards. It would stop working if these parts were
  // wrapped in another element.
  return (
    <>
      {picture && (
        <Box
          className="logo-cloud-card-image-wrap"
          sx={{ display: 'grid', placeItems: 'center', width: '100%', height: shape.height + 8 }}
        >
          <CoverPicture
            className="logo-cloud-card-image"
            src={picture}
            alt={htmlToPlainText(label) || htmlToPlainText(caption)}
            sx={{
              width: shape.width,
              maxWidth: '100%',
              aspectRatio: `${shape.width} / ${shape.height}`,
              borderRadius: shape.corner,
              ...(!followsSiteTheme && ownPicture),
            }}
          />
        </Box>
      )}
      {Boolean(label) && (
        <CardTitle
          className="logo-cloud-card-label"
          variant="body2"
          sx={{ ...capitals, fontWeight: 700, color: strong }}
        >
          {String(label)}
        </CardTitle>
      )}
      {Boolean(meta) && (
        <Typography
          className="logo-cloud-card-meta"
          variant="h4"
          component="p"
          sx={{ fontWeight: 800, lineHeight: 1.1, color: strong }}
        >
          {String(meta)}
        </Typography>
      )}
      {Boolean(caption) && (
        <Typography className="logo-cloud-card-caption" variant="body2" sx={{ fontWeight: 600, color: soft }}>
          {String(caption)}
        </Typography>
      )}
      {Boolean(description) && (
        <Typography className="logo-cloud-card-description" variant="body2" sx={{ opacity: 0.9, color: soft }}>
          {String(description)}
        </Typography>
      )}
      <CheckList className="logo-cloud-card-features" lines={plainTexts(features)} sx={{ color: soft }} />
      {ctaText && (
        <Box sx={{ mt: 'auto', pt: 1 }}>
          <LinkButton className="logo-cloud-card-cta" text={ctaText} link={ctaLink} variant="contained" />
        </Box>
      )}
    </>
  )
}
