import type { VoiceCall } from '@/core/platform/telephonyLibrary'
import { showBanner } from '../common/banner'
import type { PhoneState, PhoneTexts } from './BrowserPhone'
import { BrowserPhone, problemText } from './BrowserPhone'
import { describeInboundBlockReason } from './callBlockReasons'
import type { CallState } from './callStates'
import type { RepDeviceStatus } from './voiceApi'

const TEXTS: PhoneTexts = {
  registering: 'Registering the browser phone workspace with Twilio.',
  ready: 'Browser phone workspace is ready to receive inbound calls.',
  unregistered: 'The browser phone workspace was disconnected.',
  hardwareChanged:
    'Audio devices changed. Re-enable the phone workspace if you switched headset, earbuds, or microphone.',
  initializeFailed: 'Failed to initialize browser phone workspace.',
  enableFailed: 'Failed to enable inbound phone workspace.',
}

const REJECTED = 'Inbound call was rejected.'

interface Reports {
  /** The back end rings only reps whose device is registered. */
  onRegistration: (isRegistered: boolean) => void
  /** A call has connected or ended. */
  onCallChanged: () => void
}

export const isRinging = ({ isCalling, answeredAt }: PhoneState) => isCalling && answeredAt === null

function attempt(step: () => void, failureText: string) {
  try {
    step()
  } catch (problem) {
    showBanner('error', problemText(problem, failureText))
  }
}

/** Takes the calls that the back end routes to the rep. */
export class InboundPhone extends BrowserPhone {
  private isReportedRegistered = false

  constructor(private readonly reports: Reports) {
    super(TEXTS)
  }

  /** Says why the phone is off, while it is. One that is on puts right what the back end thinks of it. */
  followSetup(deviceStatus: RepDeviceStatus | undefined, hasMappings: boolean, isKnownRegistered?: boolean) {
    // The phone of another tab has signed the rep off as it closed, and no call would come any more.
    if (this.state.device === 'registered' && isKnownRegistered === false) this.onRegistration(true)
    if (this.device || this.state.isEnabling) return
    if (!hasMappings)
      return this.show('not_initialized', 'No inbound department mapping is active for your account yet.')
    const text = deviceStatus?.can_initialize_device
      ? 'Enable phone when you are ready to receive inbound calls in the browser.'
      : describeInboundBlockReason(deviceStatus?.blocking_reason)
    this.show('not_initialized', text)
  }

  answer = () => attempt(() => this.call?.accept(), 'Failed to answer inbound call.')

  hangUp = () =>
    isRinging(this.state) ? this.reject() : attempt(() => this.disconnect(), 'Failed to hang up inbound call.')

  reject = () =>
    attempt(() => {
      const { call } = this
      // Heard although the phone has let go of the call by then: the back end's picture has changed.
      call?.on('reject', this.reports.onCallChanged)
      call?.reject()
      this.endCall('completed', REJECTED)
    }, 'Failed to reject inbound call.')

  toggleMute = () =>
    attempt(() => {
      const isMuted = !this.state.isMuted
      this.call?.mute(isMuted)
      this.update({ isMuted })
    }, 'Failed to update mute state.')

  override tearDown() {
    super.tearDown()
    if (this.isReportedRegistered) this.onRegistration(false)
  }

  protected override onRegistration(isRegistered: boolean) {
    this.isReportedRegistered = isRegistered
    this.reports.onRegistration(isRegistered)
  }

  protected override onIncoming(call: VoiceCall) {
    const on = this.follow(call)
    const end = (status: CallState, helperText: string) => {
      this.endCall(status, helperText)
      this.reports.onCallChanged()
    }
    this.update({
      isCalling: true,
      answeredAt: null,
      callerNumber: call.parameters.From ?? '',
      status: 'ringing',
      helperText: 'An inbound caller is waiting. Answer or reject the call.',
    })
    on('accept', () => {
      this.update({ answeredAt: Date.now(), isMuted: false })
      this.show('in_call', 'Inbound call connected through the browser softphone.')
      this.reports.onCallChanged()
    })
    on('disconnect', () => end('disconnected', 'Inbound call ended. Refreshing workspace state.'))
    on('cancel', () => end('completed', 'Caller hung up before the connection completed.'))
    on('reject', () => end('completed', REJECTED))
    on('error', (problem) => end('failed', problemText(problem, 'Inbound call failed.')))
  }
}
