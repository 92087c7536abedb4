/*
 * Assembles the Zapier landing page from its metadata, the hero, the catalog and three sections
 * defined here: recipes, quick start and closing call. Lists come from the page data module, and
 * each section turns them into cards or rows. The components hold no state and take no props, so
 * their order in ZapierLandingPage alone decides the order on the page.
 */
import HubOutlined from '@mui/icons-material/HubOutlined'
import TimelineOutlined from '@mui/icons-material/TimelineOutlined'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { IconPointsCard } from '../landing/IconPointsCard'
import { onDeepGround } from '../shared/blocks/BrandPanel'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CardGrid } from '../shared/blocks/CardGrid'
import { CheckList } from '../shared/blocks/CheckListItem'
import { Columns } from '../shared/blocks/Columns'
import { CtaButton } from '../shared/blocks/CtaButton'
import { EnglishOnly } from '../shared/blocks/EnglishOnly'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { PageMeta } from '../shared/blocks/PageMeta'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'
import { ZapierCatalog } from './ZapierCatalog'
import { ZapierHero } from './ZapierHero'
import {
  zapierMeta,
  zapierPopularCombos,
  zapierQuickStartSteps,
  zapierRecipes,
  zapierSchema,
  zapierSettingsPath,
} from './zapierPageData'

/**
 * Recipes, QuickStart and Closing are constants declared further down. They are read when the page
 * renders, not when the module loads, so the order of declaration does no harm.
 */
export const ZapierLandingPage = () => (
  <EnglishOnly>
    <PageMeta {...zapierMeta} schema={zapierSchema} />
    <ZapierHero />
    <ZapierCatalog />
    <Recipes />
    <QuickStart />
    <Closing />
  </EnglishOnly>
)

/**
 * The cards get no level here, unlike those of WorkforcePage, because this section has a heading
 * of its own above them.
 */
const Recipes = () => (
  <MarketingSection tone="paper">
    <SectionHeader
      title="Automations you can ship today"
      subtitle="Connect chat, calendars, spreadsheets, CRMs, e-signature and accounting tools without writing code."
      align="start"
    />
    <CardGrid columns={{ md: 2 }}>
      {zapierRecipes.map((recipe) => (
        <IconPointsCard key={recipe.title} {...recipe} />
      ))}
    </CardGrid>
  </MarketingSection>
)

/**
 * The subtitle says "four steps", a count that is not derived from zapierQuickStartSteps, so keep
 * both in line. The steps share one icon and carry no numbers; their position is the only sign of
 * their order. Each combo is its own React key, so no two may be identical.
 */
const QuickStart = () => (
  <MarketingSection>
    <Columns>
      <Stack sx={{ gap: 2.5 }}>
        <SectionHeader
          title="Quick start: from trigger to automation"
          subtitle="Your first Zap takes four steps."
          align="start"
          small
        />
        <CheckList items={zapierQuickStartSteps} icon={<TimelineOutlined />} />
        <ButtonRow>
          <CtaButton cta={{ label: 'Add a Zapier hook', to: zapierSettingsPath }} />
          <CtaButton cta={{ label: 'Talk to our team', to: '/contact' }} variant="text" />
        </ButtonRow>
      </Stack>
      <MarketingCard icon={<HubOutlined color="primary" />} title="Popular combos">
        <Divider />
        {zapierPopularCombos.map((combo) => (
          <BodyText key={combo} small>
            {combo}
          </BodyText>
        ))}
      </MarketingCard>
    </Columns>
  </MarketingSection>
)

/**
 * The background comes after the spread of onDeepGround, so this gradient wins over any background
 * set there; swapping the two could undo it. The header leaves out the start alignment used in the
 * other sections, to match the centered buttons.
 */
const Closing = () => (
  <MarketingSection sx={{ ...onDeepGround, background: 'linear-gradient(135deg, #0b1533, #1b2f66)' }}>
    <SectionHeader
      title="Turn Korvanta into your automation engine"
      subtitle="Start with one event and one app. Add the next when you catch yourself copying something by hand."
    />
    <ButtonRow centered>
      <CtaButton cta={{ label: 'Configure Zapier', to: zapierSettingsPath }} size="large" />
      <CtaButton cta={{ label: 'Request a walkthrough', to: '/demo' }} variant="outlined" size="large" />
    </ButtonRow>
  </MarketingSection>
)
