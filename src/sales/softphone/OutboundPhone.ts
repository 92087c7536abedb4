/*
 * Places calls to the rep's current lead and keeps the shown status in step with the queue. Loads
 * of the queue or device status come in through `followQueue`, which stands still during a call.
 * `placeCall` takes the phone from connecting to a followed call, whose events then drive the
 * status. When such a call ends, the phone is freed first and the owner told afterwards, so that
 * the reload it may start is no longer ignored.
 */
import type { VoiceCall } from '@/core/platform/telephonyLibrary'
import { showBanner } from '../common/banner'
import type { QueueHistoryEntry, RepLead } from '../portal/queue/repQueue'
import { isProtectedLead } from '../portal/queue/repQueue'
import type { PhoneTexts } from './BrowserPhone'
import { BrowserPhone, problemText } from './BrowserPhone'
import { describeCallBlockReason } from './callBlockReasons'
import type { CallState } from './callStates'
import type { RepDeviceStatus } from './voiceApi'
import { isBrowserCalling } from './voiceApi'

const TEXTS: PhoneTexts = {
  registering: 'Registering the browser softphone with Twilio.',
  ready: 'Browser calling is ready for the current locked lead.',
  unregistered: 'The browser device was disconnected. Re-enable calling if needed.',
  hardwareChanged: 'Audio devices changed. Re-enable calling if you switched headset, earbuds, or microphone.',
  initializeFailed: 'Failed to initialize browser calling.',
  enableFailed: 'Failed to enable browser calling.',
  inputChosen: 'Microphone updated. Re-enable calling if you changed hardware after the device was already active.',
  outputChosen: 'Speaker updated. Re-enable calling if you changed headsets after browser calling was already active.',
}

/** How a call ended, by the queue history's word for it. A call that is over neither rings nor is answered. */
const STATE_OF_ACTION: Record<string, CallState> = {
  twilio_call_completed: 'completed',
  twilio_call_busy: 'busy',
  twilio_call_no_answer: 'no_answer',
  twilio_call_failed: 'failed',
  twilio_call_canceled: 'failed',
}

interface QueueSituation {
  deviceStatus: RepDeviceStatus | undefined
  lead: RepLead | null
  history: readonly QueueHistoryEntry[]
}

/** Calls the rep's current lead. Only its id goes to the telephony service: the number stays with the back end. */
export class OutboundPhone extends BrowserPhone {
  /**
   * The lead of the last load that was taken in, to notice when another one arrives.
   */
  private leadId?: number

  /**
   * Runs when an event ends a followed call, but not when connecting fails.
   */
  constructor(private readonly onCallEnded: () => void) {
    super(TEXTS)
  }

  /** Takes in a load of the queue or of the device status. */
  followQueue({ deviceStatus, lead, history }: QueueSituation) {
    // An admin may have changed the workflow: whoever is on the phone talks on, and the queue loads again afterwards.
    if (this.state.isCalling) return
    // Checked before `isEnabling`, since the teardown also stops an enabling that is still under
    // way.
    if (!isBrowserCalling(deviceStatus)) {
      this.tearDown()
      return this.show('not_initialized', '')
    }
    // The texts belong to the enabling now. `leadId` stays as it was, so a new lead is still
    // noticed at the next load.
    if (this.state.isEnabling) return

    // Only a new lead brings back "ready"; for the same one, a reload leaves the current status
    // and text standing.
    const isAnotherLead = lead?.id !== this.leadId
    this.leadId = lead?.id
    if (!isProtectedLead(lead))
      this.show('not_initialized', 'Protected mode is active, but there is no current locked lead yet.')
    else if (!this.device) this.show('not_initialized', describeIdlePhone(deviceStatus))
    else if (isAnotherLead && this.state.device === 'registered') this.show('ready', TEXTS.ready)

    // Takes the first match, so the order of `history` decides which call counts. Without a lead,
    // a call to any lead matches.
    const lastCall = history.find(
      (entry) => (!lead || entry.lead_id === lead.id) && entry.action_type?.startsWith('twilio_call_'),
    )
    // An entry with `twilio_call_busy` turns the status to "busy", over a "ready" set just above.
    // Actions that the table lacks change nothing.
    const ending = STATE_OF_ACTION[lastCall?.action_type ?? '']
    if (ending && this.state.device === 'registered') this.show(ending)
  }

  async placeCall(leadId: number) {
    const { device } = this
    if (!device || this.state.isCalling) return
    // Set before the wait for `connect`, so that a second click, a queue load or an enabling
    // cannot cut in.
    this.update({
      isCalling: true,
      status: 'connecting',
      helperText: 'Starting the browser call for your current locked lead.',
    })
    try {
      const call = await device.connect({ params: { lead_id: String(leadId) } })
      // A teardown during the wait has replaced or dropped the device, so a call that still comes
      // through is ended at once.
      if (this.device === device) this.listenTo(call)
      else call.disconnect()
    } catch (problem) {
      // The teardown has already reset the state, and a late failure must not overwrite it.
      if (this.device !== device) return
      this.endCall('failed', problemText(problem, 'Failed to connect the Twilio browser call.'))
      showBanner('error', problemText(problem, 'Failed to start browser call.'))
    }
  }

  /**
   * Leaves `isCalling` alone: the call's own "disconnect" event ends it and reports it.
   */
  hangUp() {
    try {
      this.disconnect()
    } catch {
      showBanner('error', 'Failed to hang up the current call.')
    }
  }

  private listenTo(call: VoiceCall) {
    const on = this.follow(call)
    // `endCall` lets go of the call, and `follow` ignores events of a call that was let go. A
    // "disconnect" after an "error" therefore neither replaces "failed" nor reports the end twice.
    const end = (status: CallState, helperText: string) => {
      this.endCall(status, helperText)
      this.onCallEnded()
    }
    on('ringing', () => this.show('ringing', 'The lead is ringing through Twilio.'))
    on('accept', () => this.show('in_call', 'Call connected. Use your headset and record the outcome when finished.'))
    on('disconnect', () => end('disconnected', 'Call disconnected. Refreshing lead activity now.'))
    on('cancel', () => end('no_answer', 'The call was canceled before the lead connected.'))
    on('reject', () => end('busy', 'The lead rejected the call or the line was unavailable.'))
    on('error', (problem) => end('failed', problemText(problem, 'The browser call failed.')))
    // A warning changes only the helper text, as the call goes on.
    on('warning', (problem) => this.show(this.state.status, problemText(problem, this.state.helperText)))
  }
}

/**
 * May stand below the class that uses it, because it is first called after the module has loaded.
 */
const describeIdlePhone = (status: RepDeviceStatus | undefined) =>
  status?.can_initialize_device
    ? 'Enable calling when you are ready to connect your browser headset.'
    : describeCallBlockReason(status?.blocking_reason)
