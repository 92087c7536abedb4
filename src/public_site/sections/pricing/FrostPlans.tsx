/*
 * Draws pricing plans as bare markup with class names, and puts a picture beside them when the
 * settings hold a usable one. `FrostPlans` decides on the picture, its side and the button style,
 * while `FrostPlan` draws a single plan. The cards get few styles here, so the class names are
 * what the section's own styles hold on to; renaming one detaches them.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { safeMediaUrl } from '@/core/safety/links'
import { CoverPicture } from '../../kit/CoverPicture'
import { CardTitle } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import { htmlToPlainText } from '../../shared/richText'
import { bodyColor, capitals, headingColor } from '../parts/pageLook'
import type { Plan, PlansProps } from './pricing'

/** Plans whose arrangement comes from the section's own styles, with or without a picture at their side. */
export function FrostPlans({ plans, settings }: PlansProps) {
  const { sideImage, sideImageAlt, sideImagePosition, ctaStyle } = settings
  // An empty result means no picture, and the list is then returned without the surrounding grid,
  // so it takes the full width.
  const picture = safeMediaUrl(sideImage)
  const list = (
    <Box className="pricing-frost" sx={{ minWidth: 0 }}>
      {plans.map((plan, index) => (
        <FrostPlan key={index} plan={plan} isFilled={ctaStyle === 'pill' || plan.isFeatured} />
      ))}
    </Box>
  )
  if (!picture) return list

  const side = (
    <Box
      className="pricing-side"
      sx={{ minHeight: 260, borderRadius: 'var(--page-card-radius, 18px)', overflow: 'hidden' }}
    >
      <CoverPicture src={picture} alt={htmlToPlainText(sideImageAlt)} sx={{ height: { xs: 260, md: '100%' } }} />
    </Box>
  )
  // `String` lets a missing or non-text value through without throwing: "LEFT" counts as left,
  // while undefined becomes "undefined" and so means right. The side also sets the order in the
  // document, so on a phone, with its single column, a left picture stands above the plans and a
  // right one below them.
  const isLeft = String(sideImagePosition).toLowerCase() === 'left'
  return (
    <Box
      sx={{
        display: 'grid',
        gap: 3,
        gridTemplateColumns: {
          xs: 'minmax(0, 1fr)',
          md: isLeft ? 'minmax(0, 1fr) minmax(0, 2fr)' : 'minmax(0, 2fr) minmax(0, 1fr)',
        },
      }}
    >
      {isLeft && side}
      {list}
      {!isLeft && side}
    </Box>
  )
}

/**
 * `isFilled` is separate from `plan.isFeatured` because the "pill" style fills the button of each
 * plan, while the `featured` class stays with the featured ones.
 */
function FrostPlan({ plan, isFilled }: { plan: Plan; isFilled: boolean }) {
  const { name, price, ribbon, features, ctaText, ctaLink, isFeatured } = plan
  return (
    <Box className={`plan${isFeatured ? ' featured' : ''}`}>
      {ribbon && (
        <Typography className="ribbon" variant="caption" component="p" sx={{ ...capitals, fontWeight: 700 }}>
          {ribbon}
        </Typography>
      )}
      <CardTitle variant="h6" sx={{ color: headingColor }}>
        {name}
      </CardTitle>
      <Typography className="price" variant="h3" component="p" sx={{ color: headingColor }}>
        {price}
      </Typography>
      {features.length > 0 && (
        <Box component="ul" className="features" sx={{ m: 0, p: 0, listStyle: 'none', color: bodyColor }}>
          {features.map((line, index) => (
            <li key={index}>{line}</li>
          ))}
        </Box>
      )}
      <LinkButton className="cta" text={ctaText} link={ctaLink} variant={isFilled ? 'contained' : 'outlined'} />
    </Box>
  )
}
