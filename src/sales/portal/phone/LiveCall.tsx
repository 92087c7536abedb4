/*
 * Provides the controls and caller details for a live inbound call, in a panel and in a dialog for
 * the ringing phase. The phone's state decides which buttons work, while the back end's session
 * supplies the department, the matched record and a fallback for the caller. A click calls the
 * phone directly, and the changed state comes back through the desk. The phone's methods are
 * handed over as bare functions, so they must work without being called on the phone object.
 */
import Button from '@mui/material/Button'
import { useEffect, useState } from 'react'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { Lines } from '@/platform_admin/shared/Lines'
import { prefixed } from '../../common/prefixed'
import type { InboundCall } from '../../inbound/inboundCall'
import { callerOf, DASH, matchName } from '../../inbound/inboundCall'
import type { PhoneState } from '../../softphone/BrowserPhone'
import { type InboundPhone, isRinging } from '../../softphone/InboundPhone'
import type { InboundDesk } from './useInboundPhone'

/**
 * Without a session or a matched preview, prefixed gets an empty value instead of a name.
 */
export const describeMatch = (prefix: string, session: InboundCall | null | undefined) =>
  prefixed(prefix, session?.matched_preview && matchName(session.matched_preview))

/**
 * The phone's own number comes first, since the session arrives with a separate request. An empty
 * number falls through to the session too.
 */
const callerLabel = ({ state, workspace }: InboundDesk) =>
  state.callerNumber || callerOf(workspace.current_inbound_session, 'Unknown caller')

/**
 * Hanging up needs a call in any phase, muting an answered one: answeredAt is still null while it
 * rings.
 */
export const LiveCallButtons = ({ phone, state }: { phone: InboundPhone; state: PhoneState }) => (
  <>
    <Button variant="outlined" color="error" disabled={!state.isCalling} onClick={firstClickOnly(phone.hangUp)}>
      Hang up
    </Button>
    <Button variant="outlined" disabled={state.answeredAt === null} onClick={phone.toggleMute}>
      {state.isMuted ? 'Unmute' : 'Mute'}
    </Button>
  </>
)

function CallTimer({ answeredAt }: { answeredAt: number | null }) {
  // Starting at 0 makes the first difference negative, which the timer shows as 0 until the first
  // tick.
  const [now, setNow] = useState(0)
  useEffect(() => {
    // No interval runs before the call is answered. The cleanup below stops the old one when
    // answeredAt changes or the timer leaves the page.
    if (answeredAt === null) return
    const timer = setInterval(() => setNow(Date.now()), 1000)
    return () => clearInterval(timer)
  }, [answeredAt])
  // Answered at 1,000,000 with now at 1,003,400 gives 3.4 seconds, shown as "3s". The lower limit
  // of 0 also covers a new call whose answer time is later than the last tick of the former one.
  // Without an answer time the difference is 0.
  return `Timer: ${Math.max(0, Math.floor((now - (answeredAt ?? now)) / 1000))}s`
}

/**
 * The empty state text under "none" is deliberate input for the panel: being falsy, it lets the
 * session's status show instead.
 */
const PHASES = {
  active: { chip: { label: 'In call', color: 'success' }, state: 'Connected' },
  incoming: { chip: { label: 'Incoming', color: 'warning' }, state: 'Ringing' },
  none: { chip: { label: 'Waiting' }, state: '' },
} as const

export function ActiveCallPanel({ desk }: { desk: InboundDesk }) {
  const { phone, state } = desk
  const { availability, current_inbound_session: session } = desk.workspace
  // isCalling is true while ringing as well, so isRinging has to split the two. If only the back
  // end has a session, the chip reads "Waiting" and the call state is the session's status, or
  // "Idle" without one.
  const phase = state.isCalling ? PHASES[isRinging(state) ? 'incoming' : 'active'] : PHASES.none

  return (
    <SectionCard
      title="Active Call Panel"
      description="Caller context and live control surface for the current inbound call."
      actions={<StatusChip {...phase.chip} />}
    >
      <Lines
        title={`Caller: ${callerLabel(desk)}`}
        details={[
          `Department: ${session?.department_key || availability?.department_key || DASH}`,
          `Call state: ${phase.state || session?.status || 'Idle'}`,
          <CallTimer key="timer" answeredAt={state.answeredAt} />,
          describeMatch('Matched context: ', session),
        ]}
      />
      <Row>
        <Button variant="contained" color="success" disabled={!isRinging(state)} onClick={phone.answer}>
          Answer
        </Button>
        <Button variant="outlined" disabled={!isRinging(state)} onClick={phone.reject}>
          Reject
        </Button>
        <LiveCallButtons phone={phone} state={state} />
      </Row>
    </SectionCard>
  )
}

/**
 * It is constantly open while mounted, so the parent must mount it only during ringing. Closing it
 * is wired to reject, just like the Reject button.
 */
export function IncomingCallDialog({ desk }: { desk: InboundDesk }) {
  // The department of the rep's availability comes first here and the session's second, the
  // reverse of the panel's order.
  const { availability, current_inbound_session: session } = desk.workspace
  return (
    <ConfirmDialog
      open
      isUnasked
      title="Incoming Call"
      confirmLabel="Answer"
      cancelLabel="Reject"
      onConfirm={desk.phone.answer}
      onClose={desk.phone.reject}
    >
      <Lines
        title={callerLabel(desk)}
        details={[
          `Department: ${availability?.department_key || session?.department_key || DASH}`,
          describeMatch('Matched: ', session),
        ]}
      />
    </ConfirmDialog>
  )
}
