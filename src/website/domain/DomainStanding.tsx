/*
 * Sums up the domain's state in a row of chips and a row of times, taking verdicts before raw
 * fields where both exist.
 */
import { fill } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { formatDomainTimestamp } from './domainFormats'
import { sslChip, statusChip } from './domainStatusChips'
import type { DomainCardProps } from './useDomainCard'

/** The chips and times under the card's title. */
export function DomainStanding({ card: { state, verdicts, texts } }: DomainCardProps) {
  const { labels } = texts
  // A confirmed live site shows as connected whatever the stored status says.
  const main = verdicts.isLiveConfirmed
    ? ({ label: texts.status.connected, color: 'success' } as const)
    : statusChip(state.status, texts.status)
  const ssl = sslChip(state.sslStatus, texts.ssl)
  // An unverified domain reads "not yet" even if a verification time is present. The "never" text
  // is for a verified domain that has no time to show.
  const verifiedTime = verdicts.isVerified ? formatDomainTimestamp(state.verifiedAt, labels.never) : labels.notYet

  return (
    <>
      <Row role="status" sx={{ my: 1 }}>
        <StatusChip {...main} />
        {ssl && <StatusChip {...ssl} />}
        {state.registrarHint && <StatusChip label={fill(labels.registrar, { name: state.registrarHint })} />}
      </Row>
      <Row sx={{ columnGap: 2, rowGap: 0 }}>
        <span>{fill(labels.lastChecked, { time: formatDomainTimestamp(state.lastChecked, labels.never) })}</span>
        <span>{fill(labels.verified, { time: verifiedTime })}</span>
      </Row>
    </>
  )
}
