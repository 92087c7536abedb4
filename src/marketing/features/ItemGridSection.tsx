/*
 * Draws a tinted section with a tagged heading and a grid of centered cards, three to a row from
 * the md breakpoint up. It keeps no state and takes finished links, so the caller decides where a
 * card leads.
 */
import { CardGrid } from '../shared/blocks/CardGrid'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import type { MarketingCta } from '../shared/blocks/marketingCta'
import { SectionHeader } from '../shared/blocks/SectionHeader'
import { Tag } from '../shared/blocks/Tag'

interface Props {
  eyebrow: string
  title: string
  subtitle: string
  /**
   * The headline doubles as the React key, so it must be unique within the list.
   */
  items: readonly { tag: string; headline: string; description: string; cta: MarketingCta }[]
}

/** Tagged items with a link each. */
export const ItemGridSection = ({ eyebrow, title, subtitle, items }: Props) => (
  <MarketingSection tone="tinted">
    <SectionHeader eyebrow={<Tag upperCase>{eyebrow}</Tag>} title={title} subtitle={subtitle} />
    <CardGrid columns={{ md: 3 }}>
      {items.map(({ tag, headline, description, cta }) => (
        <MarketingCard
          key={headline}
          lead={<Tag upperCase>{tag}</Tag>}
          title={headline}
          body={description}
          links={[cta]}
          centered
        />
      ))}
    </CardGrid>
  </MarketingSection>
)
