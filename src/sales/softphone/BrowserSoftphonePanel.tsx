/*
 * Lets a rep enable browser calling, check the audio and call the current lead. It keeps no state
 * itself: the buttons and texts follow from the phone's state, the lead and the back end's
 * permission, and clicks go to the phone, whose next state changes the panel. The phone object is
 * passed on to the audio controls because the level meter subscribes to it directly.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { Chips } from '@/core/ui/Chips'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { Lines } from '@/platform_admin/shared/Lines'
import type { RepLead } from '../portal/queue/repQueue'
import { AudioDeviceSelects, InputLevel } from './AudioControls'
import type { PhoneState } from './BrowserPhone'
import { mayEnable } from './BrowserPhone'
import { CallStatusBanner } from './CallStatusBanner'
import { describeCallBlockReason } from './callBlockReasons'
import type { OutboundPhone } from './OutboundPhone'

interface Props {
  /**
   * The live object, for its actions and the level meter; what the rest of the panel shows is
   * taken from `state`.
   */
  phone: OutboundPhone
  state: PhoneState
  lead: RepLead | null
  /** Whether the back end lets this rep register a device. */
  canInitialize: boolean
}

/**
 * The enable button needs `isEnabling` beside `mayEnable`, which is false during an enabling:
 * without it the button would vanish instead of showing its progress. Calling needs a device, a
 * callable lead and no call or enabling under way. The reason why a lead is blocked is held back
 * during a call, so that it does not contradict the call in progress.
 */
export function BrowserSoftphonePanel({ phone, state, lead, canInitialize }: Props) {
  const { diagnostics, isEnabling, isCalling } = state
  // Without a lead this is false too, which disables the call button; the block reason asks for a
  // lead separately.
  const isLeadCallable = Boolean(lead?.can_call_via_twilio)
  // Support is checked before the label, since the diagnostics of a device carry a fallback such
  // as "Default speaker" even where the browser offers no choice of output.
  const output = diagnostics.supportsOutputSelection
    ? diagnostics.selectedOutputLabel || 'Not selected yet'
    : 'Browser output selection is not supported in this browser'

  return (
    <SectionCard
      title="Browser Softphone"
      description="Use your browser audio device to call the current locked lead without exposing the raw phone number."
      actions={<Chips chips={[{ label: 'Twilio-protected', color: 'primary' }]} />}
    >
      {lead?.company_name && (
        <Typography variant="subtitle2" component="p">
          Current lead: {lead.company_name}
        </Typography>
      )}
      <CallStatusBanner status={state.status} helperText={state.helperText} />
      {state.deviceChangeDetected && (
        <Alert severity="warning">
          Audio devices changed after browser calling was enabled. Re-enable calling so Twilio reconnects to the new
          headset, earbuds, or microphone.
        </Alert>
      )}
      <Section
        title="Audio diagnostics"
        description="Confirm the browser is using the correct microphone before calling. Device names appear after microphone access is allowed."
      >
        <InputLevel phone={phone} withHint />
        <AudioDeviceSelects phone={phone} diagnostics={diagnostics} />
        <Lines
          details={[
            `Selected input: ${diagnostics.selectedInputLabel || 'Not selected yet'}`,
            `Selected output: ${output}`,
          ]}
        />
      </Section>
      <Row>
        {(isEnabling || mayEnable(state)) && (
          <Button variant="contained" disabled={!canInitialize || isEnabling} onClick={() => phone.enable()}>
            {isEnabling ? 'Enabling…' : 'Enable calling'}
          </Button>
        )}
        <Button
          variant="contained"
          color="success"
          disabled={state.device === 'none' || !isLeadCallable || isCalling || isEnabling}
          onClick={firstClickOnly(() => lead && phone.placeCall(lead.id))}
        >
          {isCalling ? 'Calling…' : 'Call via Twilio'}
        </Button>
        <Button variant="outlined" disabled={!isCalling} onClick={() => phone.hangUp()}>
          Hang up
        </Button>
      </Row>
      {lead && !isLeadCallable && !isCalling && (
        <Muted variant="caption">{describeCallBlockReason(lead.call_disabled_reason)}</Muted>
      )}
    </SectionCard>
  )
}
