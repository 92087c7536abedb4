/*
 * Draws one testimonial as a tile: brand and badge on top, the quote in the middle, avatar and
 * author at the bottom. The caller decides the sizes and which of two looks applies, and both
 * looks offer the same four parts, so the markup is the same for either. Quotation marks are drawn
 * even around an empty quote, so the caller has to sort out testimonials without one.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { safeMediaUrl } from '@/core/safety/links'
import { CoverPicture } from '../../kit/CoverPicture'
import { htmlToPlainText } from '../../shared/richText'
import { bodyColor, headingColor, linkColor, pageCard } from '../parts/pageLook'

/** As the styling library takes them: numbers are in the theme's units. Only the avatar's is in px. */
export interface TileSizes {
  padding: number | string
  /** Between the tiles. */
  gap: number | string
  /** Between the rows of a tile, and within them. */
  rowGap: number | string
  innerGap: number | string
  radius: number | string
  /**
   * Has to be a number, as the corner radius is worked out from it; 0 or less leaves the avatar
   * out.
   */
  avatarSize: number
}

interface Props {
  testimonial: Record<string, unknown>
  sizes: TileSizes
  followsSiteTheme: boolean
}

/**
 * The card part dresses the tile, strong the quote and the author, soft the brand and the role. A
 * key added to one look is needed in the other too, since the tile spreads whichever is chosen.
 */
const siteLook = {
  card: pageCard,
  strong: { color: headingColor },
  soft: { color: bodyColor },
  badge: { color: linkColor },
}

const CREAM = '#fff4e4'
/**
 * The empty parts inherit the cream colour of the card, and soft texts are the same cream, a
 * little transparent. The grounds of badge and avatar are mixed from currentColor, so they follow
 * the text colour in both looks.
 */
const ownLook = {
  card: {
    color: CREAM,
    background: 'linear-gradient(150deg, #8f4f28, #4b2a1a)',
    border: '1px solid #c98a5b',
    boxShadow: '0 14px 34px rgba(75,42,26,0.28)',
  },
  strong: {},
  soft: { opacity: 0.88 },
  badge: {},
}

export function TestimonialTile({ testimonial, sizes, followsSiteTheme }: Props) {
  // The names must stay in the order of the variables on the left, because they are matched by
  // position.
  const [brand, badge, quote, author, role] = ['brand', 'badge', 'quote', 'author', 'role'].map((name) =>
    htmlToPlainText(testimonial[name]),
  )
  // Without a usable picture the avatar's box is still drawn, as a tinted square with rounded
  // corners, so that the authors of neighbouring tiles stay in line.
  const picture = safeMediaUrl(testimonial.avatar)
  const look = followsSiteTheme ? siteLook : ownLook
  const { avatarSize } = sizes

  // The bottom row has an automatic top margin: when a tile is stretched to the height of its
  // neighbours, the spare room goes above the author. The badge has one on its left, which keeps
  // it at the far end even without a brand.
  return (
    <Box
      sx={{
        ...look.card,
        display: 'flex',
        flexDirection: 'column',
        gap: sizes.rowGap,
        minHeight: 200,
        p: sizes.padding,
        borderRadius: sizes.radius,
        overflowWrap: 'break-word',
      }}
    >
      {(brand || badge) && (
        <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: sizes.innerGap }}>
          <Typography variant="body2" sx={{ fontWeight: 600, ...look.soft }}>
            {brand}
          </Typography>
          {badge && (
            <Box
              component="span"
              sx={{
                ...look.badge,
                flex: 'none',
                ml: 'auto',
                px: 1,
                py: 0.25,
                borderRadius: 999,
                fontSize: 10,
                fontWeight: 700,
                letterSpacing: '0.08em',
                textTransform: 'uppercase',
                background: 'color-mix(in srgb, currentColor 10%, transparent)',
              }}
            >
              {badge}
            </Box>
          )}
        </Box>
      )}
      <Typography sx={{ lineHeight: 1.55, ...look.strong }}>{`“${quote}”`}</Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: sizes.innerGap, mt: 'auto' }}>
        {avatarSize > 0 && (
          <Box
            sx={{
              flex: 'none',
              width: avatarSize,
              height: avatarSize,
              borderRadius: avatarSize / 3,
              overflow: 'hidden',
              background: 'color-mix(in srgb, currentColor 14%, transparent)',
            }}
          >
            <CoverPicture src={picture} sx={{ height: '100%' }} />
          </Box>
        )}
        <Box>
          <Typography variant="body2" sx={{ fontWeight: 700, ...look.strong }}>
            {author}
          </Typography>
          {role && (
            <Typography variant="caption" component="p" sx={look.soft}>
              {role}
            </Typography>
          )}
        </Box>
      </Box>
    </Box>
  )
}
