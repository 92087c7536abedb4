/*
 * Lists the facts that advancedFacts draws from state and verdicts in a folded section; labels
 * serve as React keys, so they must be unique.
 */
import { Fact, Facts } from '@/core/ui/Facts'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import type { DomainCardProps } from '../useDomainCard'
import { advancedFacts } from './supportFacts'

export const AdvancedDiagnostics = ({ card: { state, verdicts, texts } }: DomainCardProps) => (
  <FoldedSection title={texts.cards.advanced.title}>
    <Facts>
      {advancedFacts(state, verdicts).map(({ label, value }) => (
        <Fact key={label} label={label}>
          {value}
        </Fact>
      ))}
    </Facts>
  </FoldedSection>
)
