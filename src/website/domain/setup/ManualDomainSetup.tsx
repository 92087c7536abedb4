/*
 * Lays out the manual way to connect a domain, from typing it to watching it go live. The domain
 * field and its buttons come first, then the certificate steps, the DNS records, the open notices,
 * the live address and the switch for notifications. Every part gets the same card from
 * useDomainCard, so a command sent by one button shows in all of them through the card's state. No
 * state is held here.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import Tooltip from '@mui/material/Tooltip'
import { fill } from '@/core/i18n/useTexts'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { isVerifiedState } from '../../shared/domainDiagnosis'
import { DomainField } from '../DomainField'
import { GenerateButton, LiveUrlButtons } from '../domainButtons'
import { EXAMPLE_DOMAIN } from '../domainFormats'
import { Notice } from '../Notice'
import type { DomainCardProps } from '../useDomainCard'
import { DnsRecords } from './DnsRecords'
import { RemoveDomainButton } from './RemoveDomainButton'
import { SetupNotices } from './SetupNotices'

export function ManualDomainSetup({ card }: DomainCardProps) {
  // verifyHint is filled while the back end's retry time lies ahead. It then takes the place of
  // the usual tooltip and also stands as a notice, since a tooltip alone is easily missed. The
  // span round the verify button is needed because a disabled button fires no pointer events, and
  // the tooltip must still open then.
  const { state, texts, domain, verifyHint } = card
  return (
    <Stack useFlexGap spacing={2}>
      <DomainField card={card} hint={fill(texts.manual.helper, { example: EXAMPLE_DOMAIN })} onEnter={card.generate}>
        <GenerateButton card={card} />
        <Tooltip describeChild title={verifyHint || texts.tooltips.verifyDns}>
          <span>
            <Button
              variant="outlined"
              loading={domain.action === 'verify'}
              disabled={!card.canVerify}
              onClick={card.verify}
            >
              {texts.buttons.verifyDns}
            </Button>
          </span>
        </Tooltip>
        <RemoveDomainButton card={card} />
      </DomainField>
      {verifyHint && <Notice severity="info" lines={[verifyHint]} />}
      {state.cdnProvider === 'cloudflare' && <CertificateSteps card={card} />}
      <DnsRecords card={card} />
      <SetupNotices card={card} />
      <Divider />
      <LiveAddress card={card} />
      <SwitchField
        label={texts.manual.notifyToggle}
        value={state.notifyEmailEnabled}
        disabled={domain.processing}
        onChange={card.setNotified}
      />
    </Stack>
  )
}

/** The steps that are done. */
function CertificateSteps({ card: { state, texts } }: DomainCardProps) {
  const { verifiedAt, sslStatus } = state
  // A certificate that is active has also been started, so both states count. With verifiedAt set,
  // `pending` shows two chips and `active` shows three; without it, `active` shows just the last
  // one.
  const hasStarted = sslStatus === 'pending' || sslStatus === 'active'
  return (
    <Row>
      {verifiedAt && <StatusChip label={texts.steps.dnsVerified} color="success" />}
      {verifiedAt && hasStarted && <StatusChip label={texts.steps.sslProvisioning} color="success" />}
      {sslStatus === 'active' && <StatusChip label={texts.steps.sslActive} color="success" />}
    </Row>
  )
}

function LiveAddress({ card }: DomainCardProps) {
  const { liveUrlTitle, liveUrlVerified, liveUrlPending } = card.texts.manual
  // Decides only the helper text. The address itself comes from the card either way, and until the
  // domain is verified the text names the platform host.
  const isLive = isVerifiedState(card.state.status)
  return (
    <Row sx={{ alignItems: 'flex-start', gap: 1.5 }}>
      <TextField
        label={liveUrlTitle}
        value={card.liveUrl}
        helperText={isLive ? liveUrlVerified : fill(liveUrlPending, { host: card.platformHost })}
        slotProps={{ htmlInput: { readOnly: true, dir: 'ltr' } }}
        sx={{ flex: '1 1 320px' }}
      />
      <Row sx={{ minHeight: 40 }}>
        <LiveUrlButtons card={card} />
      </Row>
    </Row>
  )
}
