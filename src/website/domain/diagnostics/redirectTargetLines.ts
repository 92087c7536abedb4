import { fill } from '@/core/i18n/useTexts'
import type { DomainCardProps } from '../useDomainCard'

/** Where the root domain should lead and where it does, as far as that is known. */
export function redirectTargetLines({ state, texts: { rootRedirect } }: DomainCardProps['card']) {
  const { rootRedirectExpectedTarget: expected, rootRedirectObservedLocation: observed } = state
  return [
    expected && fill(rootRedirect.expected, { target: expected }),
    observed && fill(rootRedirect.observed, { target: observed }),
  ]
}
