/*
 * Puts a heading over a grid and draws one InfoCard for each entry its callers have prepared.
 * Without cards, the heading stands alone and no grid is made. The column settings are gathered by
 * the rest parameter and turned into counts by columnCounts.
 */
import { columnCounts } from '../../kit/columns'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { CardGrid } from '../parts/CardGrid'
import { SectionHeader } from '../parts/SectionHeader'
import { InfoCard } from './InfoCard'

export interface InfoCardsSettings {
  title?: unknown
  subtitle?: unknown
  titleAlign?: unknown
  columnsXs?: unknown
  columnsSm?: unknown
  columnsMd?: unknown
  gap?: unknown
  maxWidth?: unknown
}

/**
 * Taken from InfoCard's own props, so the two cannot drift apart.
 */
type Props = InfoCardsSettings & { cards: Parameters<typeof InfoCard>[0][] }

/** A heading over a grid of small cards. */
export const InfoCardsSection = ({ title, subtitle, titleAlign, gap, maxWidth, cards, ...columns }: Props) => (
  <SectionContainer maxWidth={maxWidth}>
    <SectionHeader title={title} text={subtitle} align={textAlign(titleAlign, 'center')} />
    {cards.length > 0 && (
      <CardGrid columns={columnCounts(columns)} gap={gap}>
        {cards.map((card, index) => (
          <InfoCard key={index} {...card} />
        ))}
      </CardGrid>
    )}
  </SectionContainer>
)
