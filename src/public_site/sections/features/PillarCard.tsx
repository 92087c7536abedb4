/*
 * Draws one pillar as a column: disc, label, heading, summary, bullets and metrics, leaving out
 * label, heading or summary when empty. It decides nothing about the theme, since the colors
 * arrive already resolved from the section. The metrics row has an automatic top margin, so in a
 * card stretched to the height of its grid row it sits at the bottom.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { CardTitle } from '../../kit/headings'
import { BulletList } from '../parts/BulletList'
import { PillRow } from './PillRow'
import type { Pillar, PillarColors } from './pillar'
import { SignDisc } from './SignDisc'

/**
 * Plain numbers in px. The card adds the unit itself, because MUI would multiply a bare number for
 * padding, gap or radius by a theme value.
 */
interface PillarSizes {
  padding: number
  /**
   * Also spaces the bullets, at 2 px more but no less than 10: a gap of 12 gives 14, a gap of 4
   * gives 10.
   */
  gap: number
  radius: number
  /**
   * The letter in the disc grows with it but stays at 18 px or more: 48 gives 17.28 and so 18,
   * while 80 gives 28.8.
   */
  iconSize: number
}

interface Props {
  pillar: Pillar
  colors: PillarColors
  sizes: PillarSizes
}

export function PillarCard({ pillar, colors, sizes }: Props) {
  const { icon, label, heading, summary, bullets, metrics } = pillar
  const { padding, gap, radius, iconSize } = sizes
  // Text is set to the left here because the section's container passes its own alignment down,
  // which is centered by default.
  return (
    <Box
      sx={{
        display: 'flex',
        flexDirection: 'column',
        alignItems: 'flex-start',
        gap: `${gap}px`,
        width: '100%',
        maxWidth: 400,
        mx: 'auto',
        p: `${padding}px`,
        borderRadius: `${radius}px`,
        border: `1px solid ${colors.ring}`,
        background: colors.surface,
        color: colors.heading,
        boxShadow: colors.shadow,
        backdropFilter: 'blur(8px)',
        textAlign: 'left',
        overflowWrap: 'anywhere',
        transition: 'transform 0.3s, background 0.3s, box-shadow 0.3s',
        '&:hover': {
          transform: 'translateY(-4px)',
          background: colors.hoverSurface,
          boxShadow: '0 28px 60px rgba(15,23,42,0.24)',
        },
      }}
    >
      <SignDisc
        sign={icon}
        size={iconSize}
        fontSize={Math.max(18, 0.36 * iconSize)}
        background={colors.icon}
        color={colors.iconText}
      />
      {label && (
        <Typography
          variant="caption"
          sx={{ textTransform: 'uppercase', letterSpacing: '.16em', fontWeight: 600, color: colors.label }}
        >
          {label}
        </Typography>
      )}
      {heading && (
        <CardTitle variant="h5" sx={{ fontSize: '1.4rem', fontWeight: 700, lineHeight: 1.3, color: colors.heading }}>
          {heading}
        </CardTitle>
      )}
      {summary && (
        <Typography
          sx={{
            mt: 1,
            maxWidth: 380,
            fontSize: '1.03rem',
            lineHeight: 1.6,
            letterSpacing: '-0.01em',
            color: colors.body,
          }}
        >
          {summary}
        </Typography>
      )}
      <BulletList
        texts={bullets}
        marker={{ size: 5, top: '0.8em', color: colors.marker }}
        sx={{
          mt: 2,
          gap: `${Math.max(10, gap + 2)}px`,
          fontSize: '0.98rem',
          lineHeight: 1.62,
          color: colors.bullet,
          '& li': { position: 'relative', pl: 2.4 },
        }}
      />
      <PillRow
        texts={metrics}
        sx={{ gap: 1.2, mt: 'auto', pt: 2 }}
        pill={{
          px: 1.2,
          py: 0.5,
          background: colors.chip,
          color: colors.chipText,
          border: `1px solid ${colors.chipBorder}`,
          fontSize: '0.88rem',
          lineHeight: 1.2,
          whiteSpace: 'nowrap',
        }}
      />
    </Box>
  )
}
