/*
 * Lays out questions and answers as a grid of cards; each question is also the React key, so it
 * must be unique.
 */
import { CardGrid } from './blocks/CardGrid'
import { MarketingCard } from './blocks/MarketingCard'
import type { FaqEntry } from './blocks/structuredData'

export const QuestionCards = ({ entries, perRow }: { entries: readonly FaqEntry[]; perRow: number }) => (
  <CardGrid columns={{ md: perRow }}>
    {entries.map(({ question, answer }) => (
      <MarketingCard key={question} title={question} body={answer} />
    ))}
  </CardGrid>
)
