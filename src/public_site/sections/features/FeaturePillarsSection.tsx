/*
 * Paints a panel with a heading and a set of cards, laid out as a grid or as a carousel. Stored
 * records pass through parseRecords and readPillar, and the section renders nothing once no pillar
 * with words is left. sectionColors boils the swatches down to one flat record of colors, which
 * the panel, the badge and the cards share. The measures of the cards come from the same `card`
 * record as the colors that it may override.
 */
import Box from '@mui/material/Box'
import { isRecord } from '@/core/isRecord'
import { cssValue } from '@/core/safety/css'
import { parseRecords } from '../../kit/lists'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { htmlToPlainText } from '../../shared/richText'
import { AutoSlides } from '../parts/AutoSlides'
import { panel } from '../parts/panel'
import { readingWidth } from '../parts/SectionHeader'
import { numberOr } from '../parts/stored'
import { sectionColors } from './ownColors'
import { PanelHeader } from './PanelHeader'
import { PillarCard } from './PillarCard'
import { pillarSwatches, readPillar } from './pillar'

/**
 * Stored values of unchecked type: they are narrowed below, or handed on still unknown to the part
 * that reads them.
 */
interface Props {
  followSiteTheme?: unknown
  title?: unknown
  caption?: unknown
  badge?: unknown
  pillars?: unknown
  layout?: unknown
  card?: unknown
  maxWidth?: unknown
  titleAlign?: unknown
  intervalMs?: unknown
  background?: unknown
}

/**
 * The ground that the site gives its sections, made dark enough for white text. Where that ground is a gradient or
 * unset, the inner color is invalid and the accent is inherited in its place.
 */
const shadeSx = {
  color: 'oklch(from var(--page-link-color, #1d4ed8) min(l, 0.4) c h)',
  '&::before': {
    content: '""',
    position: 'absolute',
    inset: 0,
    color: 'oklch(from var(--page-secondary-bg) min(l, 0.48) calc(c * clamp(1, (l - 0.6) * 999, 3)) h)',
    background: 'linear-gradient(oklch(from currentColor l c h / 0.95), oklch(from currentColor l c h / 0.6))',
  },
}

export function FeaturePillarsSection(props: Props) {
  // An icon, a label or metrics alone don't make a pillar: `{ label: 'New' }` is dropped, so it
  // can't leave an almost empty card.
  const pillars = parseRecords(props.pillars)
    .map(readPillar)
    .filter(({ heading, summary, bullets }) => heading || summary || bullets.length)
  if (!pillars.length) return null

  // Only a literal false turns the site's look off; undefined, null or the text 'false' keep it.
  // sectionColors makes the same test, and the two must agree, or the shade would lie over the
  // section's own colors.
  const followsSite = props.followSiteTheme !== false
  const colors = sectionColors(pillarSwatches, props.followSiteTheme, props.card)
  const stored = isRecord(props.card) ? props.card : {}
  const sizes = {
    padding: numberOr(stored.padding, 24),
    gap: numberOr(stored.gap, 12),
    radius: numberOr(stored.radius, 24),
    iconSize: numberOr(stored.iconSize, 48),
  }
  // The `background` setting counts only when the site isn't followed. If cssValue gives nothing
  // for it, colors.section steps in, which may itself come from the card's `sectionBackground`.
  const background = (!followsSite && cssValue(props.background)) || colors.section
  const alignment = textAlign(props.titleAlign, 'center')
  const badge = htmlToPlainText(props.badge)
  const cards = pillars.map((pillar, index) => <PillarCard key={index} pillar={pillar} colors={colors} sizes={sizes} />)

  // The shade is absolute and fills the outer box, which is why that box is relative. The
  // container is relative too: as a later positioned sibling it paints above the shade, and
  // without that the shade would cover the text.
  return (
    <Box sx={{ ...panel, position: 'relative', overflow: 'hidden', py: { xs: 10, md: 14 }, background }}>
      {followsSite && <Box sx={shadeSx} />}
      <SectionContainer maxWidth={props.maxWidth || 'xl'} sx={{ position: 'relative', textAlign: alignment }}>
        {badge && (
          <Box
            sx={{
              ...readingWidth(alignment),
              mb: 3,
              px: 2.4,
              py: 0.75,
              width: 'fit-content',
              borderRadius: 999,
              background: colors.badge,
              color: colors.badgeText,
              fontSize: 12,
              letterSpacing: '.24em',
              fontWeight: 600,
              textTransform: 'uppercase',
            }}
          >
            {badge}
          </Box>
        )}
        <PanelHeader
          title={props.title}
          caption={props.caption}
          align={alignment}
          titleColor="#fff"
          captionColor="rgba(255,255,255,0.85)"
          textShadow="0 1px 14px rgba(15,23,42,0.35)"
        />
        {props.layout === 'carousel' ? (
          <AutoSlides
            slides={cards}
            intervalMs={props.intervalMs}
            dotLabel="Go to slide"
            sx={{ maxWidth: 420, mx: 'auto', color: '#fff' }}
          />
        ) : (
          <Box
            sx={{
              display: 'grid',
              gridTemplateColumns: 'repeat(auto-fit, minmax(min(320px, 100%), 1fr))',
              gap: `${numberOr(stored.gridGap, 32)}px`,
            }}
          >
            {cards}
          </Box>
        )}
      </SectionContainer>
    </Box>
  )
}
