/*
 * Shows the results of the domain checks as colored chips, offers to run them again, and explains
 * the root redirect in a notice. DNS and certificate colors come from the raw state, those of the
 * redirect and the worker route from the verdicts.
 */
import Button from '@mui/material/Button'
import { fill } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { DiagnoseButton } from '../domainButtons'
import { formatDomainTimestamp } from '../domainFormats'
import { sslChip } from '../domainStatusChips'
import { Notice } from '../Notice'
import type { DomainCardProps } from '../useDomainCard'
import { redirectTargetLines } from './redirectTargetLines'

/**
 * Only an explicit false warns. Null and undefined mean that no result is known and stay neutral.
 */
function dnsColor(isFound?: boolean | null) {
  if (isFound) return 'success'
  return isFound === false ? 'warning' : 'default'
}

export function DomainDiagnostics({ card }: DomainCardProps) {
  // The retry button is disabled during any action of the card, but its spinner turns only for
  // 'ssl_retry'.
  const { state, verdicts, texts, domain } = card
  return (
    <SectionCard title={texts.cards.diagnostics.title}>
      <Row>
        <StatusChip label="TXT" color={dnsColor(state.dnsTxtOk)} />
        <StatusChip label="CNAME" color={dnsColor(state.dnsCnameOk)} />
        {state.sslStatus && <StatusChip label="SSL" color={sslChip(state.sslStatus, texts.ssl)?.color} />}
        {state.sslError && <StatusChip label={texts.cards.diagnostics.sslError} color="error" />}
        <StatusChip label={texts.rootRedirect.title} color={verdicts.rootRedirect.severity} />
        <StatusChip label={texts.workerRoute.title} color={verdicts.workerRoute.severity} />
      </Row>
      <Row>
        <DiagnoseButton card={card} label={texts.buttons.testNow} />
        {verdicts.isSslRetryOffered && (
          <Button
            size="small"
            variant="contained"
            color="secondary"
            loading={domain.action === 'ssl_retry'}
            disabled={domain.processing}
            onClick={card.retrySsl}
          >
            {texts.buttons.retrySsl}
          </Button>
        )}
      </Row>
      <RootRedirectCheck card={card} />
    </SectionCard>
  )
}

function RootRedirectCheck({ card }: DomainCardProps) {
  const { rootRedirect, labels } = card.texts
  const { state: verdict, severity } = card.verdicts.rootRedirect
  const { rootRedirectCheckedAt: checkedAt, rootRedirectCheckedScheme: scheme } = card.state
  const { rootRedirectStatusCode: code, rootRedirectError: error } = card.state
  // A scheme of 'https' is shown as HTTPS in the "via" text; without a scheme the placeholder is
  // filled with nothing.
  const way = scheme ? fill(labels.via, { way: scheme.toUpperCase() }) : ''
  // Notice leaves out falsy lines, so each entry may end in false, null or ''. A status code of 0
  // is turned into false first. The "checked" line needs only a time or a scheme, and a scheme
  // alone is shown with the "never" text.
  return (
    <Notice
      severity={severity}
      title={`${rootRedirect.title}: ${rootRedirect.states[verdict]}`}
      lines={[
        rootRedirect.advisory,
        ...redirectTargetLines(card),
        Boolean(code) && fill(rootRedirect.statusCode, { code }),
        (checkedAt || way) && fill(labels.checked, { time: formatDomainTimestamp(checkedAt, labels.never), way }),
        error && fill(labels.checkDetail, { error }),
      ]}
    />
  )
}
