/*
 * Shows a titled section with a grid of feature cards and, under a divider, a centered footer with
 * its own check list. The caller supplies all the texts, and FeatureCard fits each feature to the
 * shared card.
 */
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { CardGrid } from '../shared/blocks/CardGrid'
import { CheckList } from '../shared/blocks/CheckListItem'
import { IconTile } from '../shared/blocks/IconTile'
import { cardTitleLook } from '../shared/blocks/looks'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { SectionHeader } from '../shared/blocks/SectionHeader'
import type { Feature } from './feature'

/**
 * A description is either one text or a list. The spread passes exactly one prop for it: a text
 * goes in as body, a list as points. A feature without an icon gets no tile.
 */
const FeatureCard = ({ icon, title, description }: Feature) => (
  <MarketingCard
    icon={icon && <IconTile filled>{icon}</IconTile>}
    title={title}
    {...(typeof description === 'string' ? { body: description } : { points: description })}
  />
)

interface Props {
  id: string
  title: string
  subtitle: string
  /**
   * The titles serve as React keys, so they must differ within one grid.
   */
  features: readonly Feature[]
  footer: { title: string; description: readonly string[] }
}

export const FeatureGridSection = ({ id, title, subtitle, features, footer }: Props) => (
  <MarketingSection id={id}>
    <SectionHeader title={title} subtitle={subtitle} />
    <CardGrid columns={{ md: 3 }}>
      {features.map((feature) => (
        <FeatureCard key={feature.title} {...feature} />
      ))}
    </CardGrid>
    <Divider />
    <Stack sx={{ alignItems: 'center', gap: 1.5 }}>
      <Typography component="h3" sx={cardTitleLook}>
        {footer.title}
      </Typography>
      <CheckList items={footer.description} />
    </Stack>
  </MarketingSection>
)
