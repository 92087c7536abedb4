/*
 * Acts as a phone line by polling the sandbox's switchboard over HTTP and turning the statuses it
 * reports into the events of the voice package. Registering checks the line once and then starts a
 * loop, which follows the current call or, when there is none, looks for an incoming one. Requests
 * made by a call and answers from the loop meet in one method that moves the status, so a change
 * is reported once. The device holds one call at a time and shares its request function, and with
 * it the current token, with that call.
 */
import { apiBaseUrl } from '../http/apiClient'
import { errorMessage } from '../http/errorMessage'
import { createHttpClient } from '../http/httpClient'
import type { CallEvents, DeviceEvents, VoiceCall, VoiceDevice } from './telephonyLibrary'
import { Emitter, SandboxAudio } from './telephonySandboxAudio'

/** A call as the sandbox's switchboard tells it. */
export interface LineCall {
  sid: string
  /** Only an incoming call has one: the number that is dialed never comes to the browser. */
  from?: string
  status: 'ringing' | 'in-progress' | 'completed' | 'busy' | 'no-answer' | 'canceled' | 'rejected' | 'failed'
}

/**
 * Several endings share an event: 'busy' and 'rejected' both arrive as `reject`, 'no-answer' and
 * 'canceled' both as `cancel`.
 */
const EVENT_OF_STATUS = {
  ringing: 'ringing',
  'in-progress': 'accept',
  completed: 'disconnect',
  busy: 'reject',
  rejected: 'reject',
  'no-answer': 'cancel',
  canceled: 'cancel',
  failed: 'error',
} as const

const POLL_MS = 400
const LEVEL_MS = 50

type Ask = (method: string, path: string, data?: object) => Promise<LineCall | null>

class SandboxCall extends Emitter<CallEvents> implements VoiceCall {
  /**
   * Undefined until the first status arrives, which lets that first one, even 'ringing', count as
   * a change.
   */
  status?: LineCall['status']
  isMuted = false

  constructor(
    readonly sid: string,
    readonly parameters: VoiceCall['parameters'],
    private readonly ask: Ask,
  ) {
    super()
  }

  get isOver() {
    return this.status !== undefined && this.status !== 'ringing' && this.status !== 'in-progress'
  }

  /** A call only moves forward, whatever order the answers arrive in. */
  moveTo(status: LineCall['status']) {
    // Drops what comes after the end, repeats, and a late 'ringing'. If 'in-progress' came from
    // `accept`, a slower poll that still says 'ringing' changes nothing.
    if (this.isOver || status === this.status || (status === 'ringing' && this.status)) return
    this.status = status
    this.emit(EVENT_OF_STATUS[status])
  }

  /**
   * Arrow fields keep their `this` when they are handed on as plain callbacks.
   */
  accept = () => this.request('accept')
  reject = () => this.request('reject')
  disconnect = () => this.request('hangup')

  mute(isMuted: boolean) {
    this.isMuted = isMuted
  }

  private request(step: string) {
    if (this.isOver) return
    // Returns without waiting; the result shows as an event. A missing call or a failed request
    // ends the call as 'failed'.
    this.ask('POST', `/calls/${this.sid}/${step}`).then(
      (call) => this.moveTo(call?.status ?? 'failed'),
      () => this.moveTo('failed'),
    )
  }
}

/** Stands in for the telephony service's device: a line to the sandbox's switchboard, without sound. */
export class SandboxDevice extends Emitter<DeviceEvents> implements VoiceDevice {
  readonly audio = new SandboxAudio()
  private readonly ask: Ask
  /**
   * Starts with the device and not with a call, and runs until `destroy` clears it.
   */
  private readonly meter = setInterval(() => this.reportLevel(), LEVEL_MS)
  private call?: SandboxCall
  private isDestroyed = false

  constructor(private token: string) {
    super()
    const switchboard = createHttpClient({ baseURL: `${apiBaseUrl.replace(/\/$/, '')}/switchboard` })
    this.ask = async (method, url, data) => {
      // Built for each request, so a token from `updateToken` counts from the next one on.
      const headers = { Authorization: `Bearer ${this.token}` }
      try {
        // The hang-up of a page that is closing must still arrive.
        const request = { method, url, data, headers, keepalive: method === 'POST' }
        return (await switchboard.request<{ call: LineCall | null }>(request)).data.call
      } catch (error) {
        throw new Error(errorMessage(error, 'The switchboard cannot be reached.'))
      }
    }
  }

  async register() {
    this.emit('registering')
    // A rejection here goes to the caller: 'registered' is not reported and the loop does not
    // start.
    await this.ask('GET', '/line')
    this.emit('registered')
    void this.listen()
  }

  updateToken(token: string) {
    this.token = token
  }

  async connect({ params }: { params: Record<string, string> }) {
    const placed = await this.ask('POST', '/calls', params)
    if (!placed) throw new Error('The call could not be placed.')
    // Handed over before it has a status. The loop reports the first one later, which gives the
    // caller time to add listeners.
    this.call = new SandboxCall(placed.sid, {}, this.ask)
    return this.call
  }

  disconnectAll() {
    this.call?.disconnect()
  }

  destroy() {
    // Ends the loop at its next check. It does not hang up; that is what `disconnectAll` is for.
    this.isDestroyed = true
    clearInterval(this.meter)
  }

  private async listen() {
    try {
      while (!this.isDestroyed) {
        await this.followLine()
        await new Promise((resolve) => setTimeout(resolve, POLL_MS))
      }
    } catch {
      // One failed poll ends the loop: the current call fails first, then the line is reported as
      // gone.
      this.call?.moveTo('failed')
      this.emit('unregistered')
    }
  }

  private async followLine() {
    const { call } = this
    // While a call is going on, the line is not asked for another one.
    if (call && !call.isOver) return call.moveTo((await this.ask('GET', `/calls/${call.sid}`))?.status ?? 'failed')
    const waiting = await this.ask('GET', '/line')
    // A call that has just ended may still be on the line and must not ring again. The device may
    // also have been destroyed during the request.
    if (!waiting || waiting.sid === call?.sid || this.isDestroyed) return
    this.call = new SandboxCall(waiting.sid, { From: waiting.from }, this.ask)
    this.emit('incoming', this.call)
  }

  /** Somebody seems to talk while a call is connected and not muted. */
  private reportLevel() {
    const isTalking = this.call?.status === 'in-progress' && !this.call.isMuted
    // Swings between 0.1 and 0.5 while talking; otherwise a faint 0.02.
    this.audio.emit('inputVolume', isTalking ? 0.3 + 0.2 * Math.sin(performance.now() / 300) : 0.02)
  }
}
