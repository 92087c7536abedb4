/*
 * Turns one payroll page config into bands of cards, with a function for each band. They share no
 * state and do not depend on each other: each takes the whole config, reads its own part, and
 * returns null when its list is absent or empty, so a page can place them all without checking
 * first. The cards pass through one grid helper that gives them the same entrance, and icons are
 * resolved by name from one table. Titles or labels serve as React keys, so they must be unique
 * within a list.
 */
import AnalyticsOutlined from '@mui/icons-material/AnalyticsOutlined'
import DescriptionOutlined from '@mui/icons-material/DescriptionOutlined'
import SavingsOutlined from '@mui/icons-material/SavingsOutlined'
import SecurityOutlined from '@mui/icons-material/SecurityOutlined'
import TimelineOutlined from '@mui/icons-material/TimelineOutlined'
import type { Theme } from '@mui/material/styles'
import { Children, type ComponentProps } from 'react'
import { ButtonRow } from '../../shared/blocks/ButtonRow'
import { CardGrid } from '../../shared/blocks/CardGrid'
import { CtaButton } from '../../shared/blocks/CtaButton'
import { IconTile } from '../../shared/blocks/IconTile'
import { brandColor, liftOnHover } from '../../shared/blocks/looks'
import { MarketingCard } from '../../shared/blocks/MarketingCard'
import { MarketingSection } from '../../shared/blocks/MarketingSection'
import { inAppCta } from '../../shared/blocks/marketingCta'
import { Reveal, type RevealPreset } from '../../shared/blocks/Reveal'
import { SectionHeader } from '../../shared/blocks/SectionHeader'
import { Tag } from '../../shared/blocks/Tag'
import { FeatureChipCard, IconChip, type IconTable } from '../FeatureChipCard'
import type { PayrollMarketingConfig } from './payrollMarketingConfig'

interface Props {
  config: PayrollMarketingConfig
}

/**
 * The keys are the icon names that configs may use. A callout types its icon as a plain string, so
 * the compiler does not catch a misspelled name there.
 */
const payrollMarketingIcons: IconTable = {
  compliance: SecurityOutlined,
  analytics: AnalyticsOutlined,
  document: DescriptionOutlined,
  timeline: TimelineOutlined,
  retirement: SavingsOutlined,
}

const payrollCardReveal: RevealPreset = { from: 'translateY(16px)', seconds: 0.35, amount: 0.2 }

const lift = liftOnHover(2)

/**
 * Needs the theme for the brand color, hence a function where the other cards use a constant. It
 * spreads lift first, so these cards keep the hover effect. The edge is on the inline start, which
 * is the right side in a right-to-left layout.
 */
const withEdge = (theme: Theme) => ({ ...lift, borderInlineStart: `4px solid ${brandColor(theme)}` })

/**
 * Wraps each card separately, so that each one is revealed by itself and not the grid as a whole.
 * Children.map carries the key of a card over to its wrapper, which is why Reveal needs none of
 * its own.
 */
const RevealedCards = ({ columns, children }: ComponentProps<typeof CardGrid>) => (
  <CardGrid columns={columns}>
    {Children.map(children, (card) => (
      <Reveal preset={payrollCardReveal}>{card}</Reveal>
    ))}
  </CardGrid>
)

export function PayrollFeatures({ config }: Props) {
  // Covers both undefined and an empty array. Returning null matters, since a bare length of 0
  // would be printed on the page as text.
  if (!config.features?.length) return null
  return (
    <MarketingSection>
      <SectionHeader eyebrow={config.featuresHeading} title={config.featuresTitle} subtitle={config.featuresIntro} />
      <RevealedCards>
        {config.features.map((feature) => (
          <FeatureChipCard key={feature.title} feature={feature} icons={payrollMarketingIcons} sx={lift} />
        ))}
      </RevealedCards>
    </MarketingSection>
  )
}

/**
 * This band has no section header, so its card titles are level h2 to keep the heading order of
 * the page. One or two highlights give two columns, three or more give three.
 */
export function PayrollHighlights({ config: { highlights } }: Props) {
  if (!highlights?.length) return null
  return (
    <MarketingSection tone="tinted">
      {/* Fewer than three would stand lost in a band without a heading. */}
      <RevealedCards columns={{ md: highlights.length < 3 ? 2 : 3 }}>
        {highlights.map(({ overline, title, body, points, links }) => (
          <MarketingCard
            key={title}
            lead={<Tag>{overline}</Tag>}
            title={title}
            level="h2"
            body={body}
            points={points}
            links={links?.map(inAppCta)}
            sx={withEdge}
          />
        ))}
      </RevealedCards>
    </MarketingSection>
  )
}

/**
 * The number on a card is its array index plus one, so the order of the config is the order of the
 * process: the first entry, index 0, shows 1.
 */
export function PayrollSteps({ config }: Props) {
  if (!config.steps?.length) return null
  return (
    <MarketingSection>
      <SectionHeader eyebrow={config.stepsHeading} title={config.stepsTitle} subtitle={config.stepsIntro} />
      <RevealedCards columns={{ md: 3 }}>
        {config.steps.map(({ title, description }, index) => (
          <MarketingCard
            key={title}
            lead={
              <IconTile filled round size={34}>
                {index + 1}
              </IconTile>
            }
            title={title}
            body={description}
            sx={lift}
          />
        ))}
      </RevealedCards>
    </MarketingSection>
  )
}

/**
 * Like the highlights, these cards stand without a header and use h2. A callout without links gets
 * no foot. The address is the key of a button, so two links in one callout must not share an href.
 */
export function PayrollCallouts({ config: { callouts } }: Props) {
  if (!callouts?.length) return null
  return (
    <MarketingSection compact>
      <RevealedCards columns={{ sm: 2 }}>
        {callouts.map(({ icon, label, title, body, links }) => (
          <MarketingCard
            key={title}
            lead={<IconChip icons={payrollMarketingIcons} icon={icon} label={label} />}
            title={title}
            level="h2"
            body={body}
            foot={
              links && (
                <ButtonRow>
                  {links.map((link) => (
                    <CtaButton key={link.href} cta={inAppCta(link)} color="secondary" arrow />
                  ))}
                </ButtonRow>
              )
            }
            sx={lift}
          />
        ))}
      </RevealedCards>
    </MarketingSection>
  )
}

export function PayrollNextStepsSection({ config: { nextSteps } }: Props) {
  // The optional chain covers a missing nextSteps; links itself is required by the type and needs
  // no check of its own.
  if (!nextSteps?.links.length) return null
  // The defaults replace undefined only, so an empty string in the config stays empty.
  const { overline = 'Next steps', title = 'Explore the rest of payroll', description, links } = nextSteps
  return (
    <MarketingSection>
      <SectionHeader eyebrow={overline} title={title} subtitle={description} />
      <RevealedCards columns={{ sm: 2, md: 4 }}>
        {links.map(({ label, description, href, cta = 'Open' }) => (
          <MarketingCard key={label} title={label} body={description} links={[{ label: cta, to: href }]} sx={lift} />
        ))}
      </RevealedCards>
    </MarketingSection>
  )
}
