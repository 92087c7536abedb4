/*
 * Lays out the page on which a rep receives inbound calls in the browser. A single useInboundPhone
 * desk feeds all the cards: its workspace is what the back end last reported, and its state is
 * what the browser phone is doing now. The two can disagree for a while, so the page looks at both
 * when it decides whether there is a call to show. Actions go back through the desk or its phone,
 * and the cards keep no state of their own here.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { Chips } from '@/core/ui/Chips'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { Lines } from '@/platform_admin/shared/Lines'
import { dotted } from '../../crm/records/leadDisplay'
import { callerOf, DASH } from '../../inbound/inboundCall'
import type { InboundMapping } from '../../inbound/inboundRouting'
import { AudioDeviceSelects, InputLevel } from '../../softphone/AudioControls'
import { mayEnable } from '../../softphone/BrowserPhone'
import { CallStateChip, CallStatusBanner } from '../../softphone/CallStatusBanner'
import { isRinging } from '../../softphone/InboundPhone'
import { AvailabilityCard } from './AvailabilityCard'
import { ActiveCallPanel, describeMatch, IncomingCallDialog, LiveCallButtons } from './LiveCall'
import type { RepPhoneWorkspace } from './phoneApi'
import type { InboundDesk } from './useInboundPhone'
import { useInboundPhone } from './useInboundPhone'

export function InboundPhoneWorkspace() {
  // Called once for the page and passed down: a second call in a card would make another phone
  // with its own state.
  const desk = useInboundPhone()
  // Until the query has data the workspace is an empty object, so its fields have to be read as
  // possibly absent.
  const { workspace, state } = desk

  // The dialog stands outside Loaded, so a ringing call can be answered whatever the workspace
  // query is doing. The notice about mappings stands inside, because hasMappings is also false
  // before the first load. The call panel appears when either side knows of a call, be it the
  // browser phone or the back end's session.
  return (
    <ConsolePage
      title="Inbound Phone"
      subtitle="Separate live-call workspace for inbound phone handling. Outbound lead queue behavior remains unchanged."
    >
      <Loaded query={desk.query} what="inbound workspace" rows={6}>
        {() => (
          <>
            {!desk.hasMappings && (
              <Alert severity="info">
                You do not have any active inbound department mappings yet. Admin setup is required before this
                workspace can receive inbound calls.
              </Alert>
            )}
            <AutoGrid min={420}>
              <InboundPhoneCard desk={desk} />
              <AvailabilityCard desk={desk} />
              <WorkspaceSnapshot workspace={workspace} />
              {(state.isCalling || workspace.current_inbound_session) && <ActiveCallPanel desk={desk} />}
            </AutoGrid>
          </>
        )}
      </Loaded>
      {isRinging(state) && <IncomingCallDialog desk={desk} />}
    </ConsolePage>
  )
}

/**
 * Enabling needs two consents: the back end's device status must allow it, and mayEnable must
 * agree for the phone's present state. The arrow around phone.enable keeps the click event from
 * being passed as an argument. Refresh refetches both the workspace and the device status, ahead
 * of their regular polling.
 */
const InboundPhoneCard = ({ desk: { phone, state, canInitialize, refresh } }: { desk: InboundDesk }) => (
  <SectionCard
    title="Inbound Browser Phone"
    description="Register the browser device to receive inbound calls on your assigned departments."
    actions={
      <>
        <StatusChip color="primary" label="Twilio browser" />
        <CallStateChip status={state.status} />
        <Button size="small" onClick={refresh}>
          Refresh
        </Button>
      </>
    }
  >
    <CallStatusBanner status={state.status} helperText={state.helperText} />
    {state.deviceChangeDetected && (
      <Alert severity="warning">
        Audio devices changed after the browser phone was enabled. Re-enable the phone workspace so Twilio reconnects to
        the new headset or microphone.
      </Alert>
    )}
    <AudioDeviceSelects phone={phone} diagnostics={state.diagnostics} />
    <InputLevel phone={phone} />
    <Row>
      <Button variant="contained" disabled={!canInitialize || !mayEnable(state)} onClick={() => phone.enable()}>
        {state.isEnabling ? 'Enabling…' : 'Enable phone'}
      </Button>
      <LiveCallButtons phone={phone} state={state} />
    </Row>
  </SectionCard>
)

/**
 * A primary "support" mapping of priority 2 yields the parts "support", "priority 2" and
 * "primary". An absent priority counts as 0, and a mapping that is not primary passes a falsy last
 * part.
 */
const describeMapping = ({ department_key, priority = 0, is_primary }: InboundMapping) =>
  dotted(department_key, `priority ${priority}`, is_primary && 'primary')

/**
 * Reads the back end's view alone, so it may trail the browser phone until the next refetch.
 * Missing and empty departments give the same text, and the dash replaces empty texts as well as
 * absent ones.
 */
const WorkspaceSnapshot = ({
  workspace: { departments, current_inbound_session: session },
}: {
  workspace: RepPhoneWorkspace
}) => (
  <SectionCard title="Current Workspace Snapshot">
    <AutoGrid>
      <Section title="Department mappings">
        {departments?.length ? (
          <Chips chips={departments.map(describeMapping)} />
        ) : (
          <Muted>No active inbound department mappings.</Muted>
        )}
      </Section>
      <Section title="Active inbound session">
        {session ? (
          <Lines
            details={[
              `Caller: ${callerOf(session)}`,
              `Department: ${session.department_key || DASH}`,
              `Status: ${session.status || DASH}`,
              describeMatch('Matched: ', session),
            ]}
          />
        ) : (
          <Muted>No active inbound session is assigned to you right now.</Muted>
        )}
      </Section>
    </AutoGrid>
  </SectionCard>
)
