/*
 * Shows the live address of the website beside the requested domain, the time of its verification
 * and whether the site can be reached, with buttons to open or copy the address.
 */
import { NO_VALUE } from '@/core/format'
import { fill } from '@/core/i18n/useTexts'
import { Fact, Facts } from '@/core/ui/Facts'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { LiveUrlButtons } from '../domainButtons'
import { formatDomainTimestamp } from '../domainFormats'
import type { DomainCardProps } from '../useDomainCard'

export function LiveWebsite({ card }: DomainCardProps) {
  const { labels, cards } = card.texts
  // Either flag is enough for the closing sentence, as `isLiveConfirmed` can also rest on the back
  // end's summary alone. The sentence names the host, so it is left out while `liveHost` is empty.
  const { requestedDomain, liveHost, isReachable, isLiveConfirmed } = card.verdicts
  return (
    <SectionCard title={cards.live.title}>
      <Facts>
        <Fact label={cards.live.host}>{card.liveUrl}</Fact>
        <Fact label={labels.requestedDomain}>{requestedDomain || NO_VALUE}</Fact>
        <Fact label={cards.live.connectedAt}>{formatDomainTimestamp(card.state.verifiedAt, labels.notYet)}</Fact>
        <Fact label={cards.live.status}>{isReachable ? cards.live.live : cards.live.pending}</Fact>
      </Facts>
      {(isLiveConfirmed || isReachable) && liveHost && <Muted>{fill(cards.live.works, { host: liveHost })}</Muted>}
      <Row>
        <LiveUrlButtons card={card} />
      </Row>
    </SectionCard>
  )
}
