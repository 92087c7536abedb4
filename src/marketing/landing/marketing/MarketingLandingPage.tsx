/*
 * Lays out one marketing page from a single config record. The record's hero, text sections, card
 * lists and tinted highlights are drawn in that order, and the FAQ and closing block follow. The
 * closing call to action and its links are shared constants instead of config fields, so editing
 * them changes every page that uses this layout. The config flows one way, from the exported
 * component into the small local components below, and nothing here holds state.
 */
import AutorenewOutlined from '@mui/icons-material/AutorenewOutlined'
import BarChartOutlined from '@mui/icons-material/BarChartOutlined'
import CampaignOutlined from '@mui/icons-material/CampaignOutlined'
import InsightsOutlined from '@mui/icons-material/InsightsOutlined'
import Launch from '@mui/icons-material/Launch'
import TimelineOutlined from '@mui/icons-material/TimelineOutlined'
import Stack from '@mui/material/Stack'
import { ButtonRow } from '../../shared/blocks/ButtonRow'
import { CardGrid } from '../../shared/blocks/CardGrid'
import { CheckList } from '../../shared/blocks/CheckListItem'
import { CtaButton } from '../../shared/blocks/CtaButton'
import { EnglishOnly } from '../../shared/blocks/EnglishOnly'
import { CardSurface } from '../../shared/blocks/MarketingCard'
import { MarketingSection } from '../../shared/blocks/MarketingSection'
import { inAppCta } from '../../shared/blocks/marketingCta'
import { PageMeta } from '../../shared/blocks/PageMeta'
import { BodyText, SectionHeader } from '../../shared/blocks/SectionHeader'
import { FeatureChipCard, type IconTable } from '../FeatureChipCard'
import { LandingClosing } from '../LandingClosing'
import { LandingFaq } from '../LandingFaq'
import { LandingHero } from '../LandingHero'
import type { TextBlock } from '../landingRecords'
import { PictureRow, TextColumn } from '../TextColumn'
import { TintedPanel } from '../TintedPanel'
import {
  type MarketingLandingConfig,
  type MarketingList,
  type MarketingTextSection,
  marketingLandingClosingCta,
  marketingLandingSecondaryLinks,
} from './marketingLandingConfig'

/**
 * CardList hands this table to each FeatureChipCard along with the feature. A feature that needs a
 * new icon name needs an entry here too.
 */
const marketingLandingIcons: IconTable = {
  campaign: CampaignOutlined,
  lifecycle: AutorenewOutlined,
  analytics: BarChartOutlined,
  insights: InsightsOutlined,
  timeline: TimelineOutlined,
}

/**
 * Vertical padding of 1.5 spacing units at both breakpoints, which is 12px under MUI's default 8px
 * spacing. TextSection's card and Highlight use it; CardList does not, so card lists keep the
 * section's own padding.
 */
const closeTogether = { py: { xs: 1.5, md: 1.5 } }

/** The layout of the marketing hub and of its three detail pages. */
export const MarketingLandingPage = ({ config }: { config: MarketingLandingConfig }) => (
  <EnglishOnly>
    <PageMeta {...config.meta} schema={config.schema} />
    <LandingHero hero={config.hero} />
    {config.sections?.map((section) => (
      <TextSection key={section.title} section={section} />
    ))}
    {config.lists?.map((list) => (
      <CardList key={list.title} list={list} />
    ))}
    {config.highlights?.map((highlight) => (
      <Highlight key={highlight.title} highlight={highlight} />
    ))}
    <LandingFaq config={config} />
    <LandingClosing
      cta={marketingLandingClosingCta}
      links={marketingLandingSecondaryLinks}
      secondaryIcon={<Launch />}
    />
  </EnglishOnly>
)

function TextSection({ section }: { section: MarketingTextSection }) {
  // A picture switches the whole layout to a row, and the card below is used only without one.
  // Both branches pass the id on, because links reach the section by that fragment.
  if (section.image) return <PictureRow id={section.id} block={section} image={section.image} />
  // The nested ul rule puts a long list in two columns from md up. Column templates act only on a
  // grid container and no display is set here, so the effect depends on how TextColumn styles its
  // list.
  return (
    <MarketingSection id={section.id} sx={closeTogether}>
      <CardSurface sx={{ p: { md: 6 }, '& ul': { gridTemplateColumns: { md: '1fr 1fr' }, columnGap: 4 } }}>
        <TextColumn block={section} />
      </CardSurface>
    </MarketingSection>
  )
}

/**
 * Two cards stand in a row from sm, then the list's own number from md. Five cards without a
 * columns value make rows of three and two. Titles serve as React keys, so they must differ within
 * one list.
 */
const CardList = ({ list }: { list: MarketingList }) => (
  <MarketingSection>
    <SectionHeader eyebrow={list.overline} title={list.title} subtitle={list.intro} />
    <CardGrid columns={{ sm: 2, md: list.columns ?? 3 }}>
      {list.items.map((item) => (
        <FeatureChipCard key={item.title} feature={item} icons={marketingLandingIcons} />
      ))}
    </CardGrid>
  </MarketingSection>
)

/**
 * A link marked outlined gets the primary colour; any other value, or none, gets secondary. The
 * href is the React key, so two links in one panel need different targets. CheckList is rendered
 * even when the highlight has no points.
 */
const Highlight = ({ highlight }: { highlight: TextBlock }) => (
  <MarketingSection sx={closeTogether}>
    <TintedPanel sx={{ gap: 2 }}>
      <Stack direction={{ md: 'row' }} sx={{ justifyContent: 'space-between', alignItems: { md: 'center' }, gap: 2 }}>
        <SectionHeader eyebrow={highlight.overline} title={highlight.title} align="start" small />
        {highlight.links && (
          <ButtonRow>
            {highlight.links.map((link) => (
              <CtaButton
                key={link.href}
                cta={inAppCta(link)}
                color={link.variant === 'outlined' ? 'primary' : 'secondary'}
                arrow
              />
            ))}
          </ButtonRow>
        )}
      </Stack>
      <Stack sx={{ gap: 2, maxWidth: 800 }}>
        {highlight.body && <BodyText>{highlight.body}</BodyText>}
        <CheckList items={highlight.points} />
      </Stack>
    </TintedPanel>
  </MarketingSection>
)
