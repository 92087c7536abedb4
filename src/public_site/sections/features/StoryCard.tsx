/*
 * Draws one story as a column, from the sign and tag down to chips and a link. Texts were made
 * plain and colors and sizes resolved before they get here, so the card only leaves out what is
 * empty. An elastic box between bullets and chips takes up spare height, which keeps chips and
 * links at the bottom of cards that share a grid row.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { CardTitle } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import { BulletList } from '../parts/BulletList'
import { PillRow } from './PillRow'
import { SignDisc } from './SignDisc'
import type { Story, StoryColors, StorySizes } from './story'

interface Props {
  story: Story
  colors: StoryColors
  /**
   * The lengths are strings with their unit, which MUI passes through as they are instead of
   * scaling them by the theme.
   */
  sizes: StorySizes
}

export function StoryCard({ story, colors, sizes }: Props) {
  const { sign, tag, title, description, bullets, chips, ctaText, ctaLink } = story
  // Border and hover ground are thinned from the one link color, so a new `cta` color changes them
  // all. Mixing with transparent lowers the opacity: #2563eb at 33% is that blue at 0.33 alpha. It
  // also works when the color is a CSS variable, which could not be taken apart here.
  const linkLook = {
    color: colors.cta,
    borderColor: `color-mix(in srgb, ${colors.cta} 33%, transparent)`,
    '&:hover': {
      color: colors.cta,
      borderColor: colors.cta,
      backgroundColor: `color-mix(in srgb, ${colors.cta} 8%, transparent)`,
    },
  }
  // The elastic box has a margin of -1 above and below. As a flex item it would get the column's
  // gap of 2 on both sides, 4 in all; the margins take 2 back, so without spare height the usual
  // gap of 2 remains.
  return (
    <Box
      sx={{
        display: 'flex',
        flexDirection: 'column',
        gap: 2,
        minWidth: 0,
        p: sizes.padding,
        borderRadius: sizes.radius,
        border: `1px solid ${colors.border}`,
        boxShadow: colors.shadow,
        background: colors.surface,
        backdropFilter: `blur(${sizes.blur})`,
        overflowWrap: 'anywhere',
        transition: 'transform 0.25s, box-shadow 0.25s',
        '&:hover': { transform: 'translateY(-6px)', boxShadow: colors.hoverShadow },
      }}
    >
      {(sign || tag) && (
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.5 }}>
          <SignDisc sign={sign} size={36} fontSize={16} background={colors.badge} color={colors.badgeText} />
          {tag && (
            <Typography
              variant="caption"
              sx={{ textTransform: 'uppercase', letterSpacing: '.16em', fontWeight: 600, color: colors.badgeText }}
            >
              {tag}
            </Typography>
          )}
        </Box>
      )}
      {title && (
        <CardTitle
          variant="h5"
          sx={{ fontSize: sizes.headingSize, fontWeight: 700, letterSpacing: '-0.01em', color: colors.heading }}
        >
          {title}
        </CardTitle>
      )}
      {description && (
        <Typography sx={{ fontSize: sizes.bodyFontSize, lineHeight: sizes.bodyLineHeight, color: colors.body }}>
          {description}
        </Typography>
      )}
      <BulletList
        texts={bullets}
        marker={{ size: 6, top: '0.65em', color: colors.badgeText, opacity: 0.75 }}
        sx={{
          gap: sizes.bulletGap,
          color: colors.body,
          fontSize: sizes.bulletFontSize,
          lineHeight: sizes.bulletLineHeight,
        }}
      />
      <Box sx={{ flex: 1, my: -1 }} />
      <PillRow
        texts={chips}
        sx={{ columnGap: 0.75, rowGap: 1 }}
        pill={{
          px: 1.2,
          py: 0.45,
          background: colors.chip,
          color: colors.chipText,
          border: `1px solid ${colors.chipBorder}`,
          fontSize: sizes.chipFontSize,
        }}
      />
      <LinkButton
        text={ctaText}
        link={ctaLink}
        variant="outlined"
        // Stronger than what the page says about its buttons.
        sx={{ alignSelf: 'flex-start', mt: 0.5, fontWeight: 600, '&&&': linkLook }}
      />
    </Box>
  )
}
