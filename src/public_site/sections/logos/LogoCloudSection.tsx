/*
 * Puts together a logo section: header, supporting text, tabs and then the logos in one of three
 * layouts. Entries are normalized and filtered here, so the layouts get a list without empty ones,
 * and the stored settings are handed on whole for them to pick from. Header and tabs do not depend
 * on the logos; without any, just the layout is left out.
 */
import Box from '@mui/material/Box'
import { GivenText } from '../../kit/GivenText'
import { parseJsonArray } from '../../kit/lists'
import { normalizeLogoItem } from '../../kit/logoItem'
import { SectionContainer } from '../../kit/SectionContainer'
import { bodyColor, capitals } from '../parts/pageLook'
import { readingWidth, SectionHeader } from '../parts/SectionHeader'
import { LogoBadges } from './LogoBadges'
import { LogoCards } from './LogoCards'
import { LogoGrid } from './LogoGrid'
import { LogoTabs } from './LogoTabs'
import type { LogoCloudSettings } from './logoCloudSettings'

/**
 * Anything but center and right, a missing value included, means left.
 */
const sideOf = (stored: unknown) => (stored === 'center' || stored === 'right' ? stored : 'left')
const layouts = { grid: LogoGrid, badges: LogoBadges, cards: LogoCards }

export function LogoCloudSection(settings: LogoCloudSettings) {
  // The default for tabsAlign applies when it is undefined; an empty text passes through and lets
  // the tabs follow the title.
  const { followSiteTheme, title, caption, supportingText, titleAlign, tabs, tabsAlign = 'center', maxWidth } = settings
  // Nulls go first, as the next filter reads fields of each entry. A caption alone is enough to
  // keep one.
  const logos = parseJsonArray(settings.logos)
    .map(normalizeLogoItem)
    .filter((logo) => logo !== null)
    .filter(({ src, label, caption: line }) => src || label || line)
  const variant = String(settings.variant).toLowerCase()
  // Narrowed to the known names before the lookup: 'CARDS' was lowercased to cards, while 'wall'
  // or a missing variant gives the grid.
  const Layout = layouts[variant === 'badges' || variant === 'cards' ? variant : 'grid']
  const textSide = sideOf(settings.supportingTextAlign || titleAlign)

  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader
        title={title}
        text={caption}
        align={sideOf(titleAlign)}
        variant="h6"
        sx={{ '& > :is(h1, h2)': capitals, mb: supportingText ? 1.5 : 3 }}
      />
      <GivenText sx={{ mb: 3, color: bodyColor, textAlign: textSide, ...readingWidth(textSide) }}>
        {supportingText}
      </GivenText>
      <LogoTabs tabs={tabs} side={sideOf(tabsAlign || titleAlign)} />
      {logos.length > 0 && (
        <Box sx={{ mt: 3 }}>
          <Layout logos={logos} settings={settings} followsSiteTheme={followSiteTheme !== false} />
        </Box>
      )}
    </SectionContainer>
  )
}
