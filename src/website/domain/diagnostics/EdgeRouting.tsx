/*
 * Shows the verdict on the edge route as a notice, with buttons to copy the route, repeat the
 * check and open the CDN dashboard. The verdict and the required route come derived from
 * `card.verdicts`; the time, mode and error of the last check are read from the raw state.
 */
import { NO_VALUE } from '@/core/format'
import { fill } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DomainCopyButton } from '../DomainCopyButton'
import { DiagnoseButton, OutsideButton } from '../domainButtons'
import { formatDomainTimestamp } from '../domainFormats'
import { cdnDashboardUrl } from '../domainLinks'
import { Notice } from '../Notice'
import { stateWord } from '../reportedWords'
import type { DomainCardProps } from '../useDomainCard'

export function EdgeRouting({ card }: DomainCardProps) {
  const { workerRoute: texts, labels } = card.texts
  // Both parts of `route` have fallbacks in `domainVerdicts`, so the copy buttons have a text even
  // before the back end names a route.
  const { workerRoute: verdict, route } = card.verdicts
  const { workerRouteCheckedAt: checkedAt, workerRouteDetectionMode: mode, workerRouteError: error } = card.state
  // Empty without a mode. The "checked" line is filled when either a time or a mode is known; a
  // mode alone leaves NO_VALUE in the place of the time.
  const way = mode ? fill(labels.via, { way: stateWord(mode, card.report) }) : ''
  return (
    <SectionCard title={texts.title}>
      <Notice
        severity={verdict.severity}
        title={`${texts.label}: ${texts.states[verdict.state]}`}
        lines={[
          texts.manual,
          texts.probing,
          fill(texts.required, route),
          error && fill(labels.checkDetail, { error }),
          (checkedAt || way) && fill(labels.checked, { time: formatDomainTimestamp(checkedAt, NO_VALUE), way }),
        ]}
      />
      <Row>
        <DomainCopyButton label={texts.copyPattern} what={texts.title} text={route.pattern} />
        <DomainCopyButton label={texts.copyWorker} what={texts.label} text={route.worker} />
        <DiagnoseButton card={card} label={texts.recheck} />
        <OutsideButton href={cdnDashboardUrl}>{texts.openDashboard}</OutsideButton>
        <DomainCopyButton
          label={texts.copyInstruction}
          what={texts.label}
          text={`${route.pattern} -> ${route.worker}`}
        />
      </Row>
    </SectionCard>
  )
}
