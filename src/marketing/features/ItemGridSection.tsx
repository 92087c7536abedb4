import { CardGrid } from '../shared/blocks/CardGrid'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import type { MarketingCta } from '../shared/blocks/marketingCta'
import { SectionHeader } from '../shared/blocks/SectionHeader'
import { Tag } from '../shared/blocks/Tag'

interface Props {
  eyebrow?: string
  title?: string
  subtitle?: string
  items: readonly { tag?: string; headline?: string; description?: string; cta?: MarketingCta }[]
  itemAlign?: 'left' | 'center'
}

/** Tagged items with a link each; nothing without items. */
export function ItemGridSection({ eyebrow, title, subtitle, items, itemAlign }: Props) {
  if (items.length === 0) return null
  return (
    <MarketingSection tone="tinted">
      <SectionHeader eyebrow={eyebrow && <Tag upperCase>{eyebrow}</Tag>} title={title} subtitle={subtitle} />
      <CardGrid columns={{ md: 3 }}>
        {items.map(({ tag, headline, description, cta }, index) => (
          <MarketingCard
            key={headline ?? index}
            lead={tag && <Tag upperCase>{tag}</Tag>}
            title={headline}
            body={description}
            links={cta && [cta]}
            centered={itemAlign === 'center'}
          />
        ))}
      </CardGrid>
    </MarketingSection>
  )
}
