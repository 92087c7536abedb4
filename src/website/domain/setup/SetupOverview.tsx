/*
 * Shows the domain field with its buttons, and below it the requested domain and the host that
 * serves the site. The hint under the field follows the text as it is typed, while both facts come
 * from the card's verdicts, with a placeholder for a missing value.
 */
import { NO_VALUE } from '@/core/format'
import { fill } from '@/core/i18n/useTexts'
import { Fact, Facts } from '@/core/ui/Facts'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DomainField } from '../DomainField'
import { GenerateButton, RefreshDomainButton } from '../domainButtons'
import { EXAMPLE_DOMAIN, EXAMPLE_HOST, normalizeDomainInput } from '../domainFormats'
import type { DomainCardProps } from '../useDomainCard'

function hostHint({ input, verdicts, texts }: DomainCardProps['card']) {
  const { wwwHint, hostHint } = texts.cards.overview
  const host = verdicts.liveHost || EXAMPLE_HOST
  if (!/^\s*www\./i.test(input.text)) return fill(hostHint, { host })
  const bare = normalizeDomainInput(input.text)
  return fill(wwwHint, { requested: bare || EXAMPLE_DOMAIN, host: bare ? `www.${bare}` : host })
}

export function SetupOverview({ card }: DomainCardProps) {
  const { cards, labels } = card.texts
  return (
    <SectionCard title={cards.overview.title} description={cards.overview.description}>
      <DomainField card={card} hint={hostHint(card)} onEnter={card.generate}>
        <GenerateButton card={card} />
        <RefreshDomainButton card={card} />
      </DomainField>
      <Facts>
        <Fact label={labels.requestedDomain}>{card.verdicts.requestedDomain || NO_VALUE}</Fact>
        <Fact label={labels.liveWebsiteHost}>{card.verdicts.liveHost || NO_VALUE}</Fact>
      </Facts>
    </SectionCard>
  )
}
