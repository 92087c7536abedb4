/*
 * Sets the address the root domain should lead to against the one observed, with the verdict on
 * the redirect and advice on forwarding.
 */
import { NO_VALUE } from '@/core/format'
import { fill } from '@/core/i18n/useTexts'
import { Fact, Facts } from '@/core/ui/Facts'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { EXAMPLE_HOST } from '../domainFormats'
import { Notice } from '../Notice'
import type { DomainCardProps } from '../useDomainCard'

export function RootRedirectAdvice({ card: { state, verdicts, texts } }: DomainCardProps) {
  const { advice, states } = texts.rootRedirect
  const { rootRedirect, rootTarget } = verdicts
  return (
    <SectionCard title={advice.title}>
      <Notice severity={rootRedirect.severity} lines={[advice.notice]} />
      <Facts>
        <Fact label={advice.state}>{states[rootRedirect.state]}</Fact>
        <Fact label={advice.expected}>{rootTarget || NO_VALUE}</Fact>
        <Fact label={advice.observed}>{state.rootRedirectObservedLocation || NO_VALUE}</Fact>
      </Facts>
      <Muted>{fill(advice.forwarding, { host: rootTarget || `https://${EXAMPLE_HOST}` })}</Muted>
    </SectionCard>
  )
}
