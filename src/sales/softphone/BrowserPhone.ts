import { errorMessage } from '@/core/http/errorMessage'
import { HttpError } from '@/core/http/httpClient'
import { telephony } from '@/core/platform/telephony'
import type { CallEvents, DeviceEvents, VoiceAudio, VoiceCall, VoiceDevice } from '@/core/platform/telephonyLibrary'
import { showBanner } from '../common/banner'
import type { AudioDiagnostics } from './audioDiagnostics'
import { EMPTY_AUDIO_DIAGNOSTICS, levelPercent, readAudioDiagnostics } from './audioDiagnostics'
import type { CallState, SoftphoneStatus } from './callStates'
import { fetchVoiceToken } from './voiceApi'

/** What the two phones say differently. */
export interface PhoneTexts {
  registering: string
  ready: string
  unregistered: string
  hardwareChanged: string
  initializeFailed: string
  enableFailed: string
  inputChosen?: string
  outputChosen?: string
}

export interface PhoneState extends SoftphoneStatus {
  isEnabling: boolean
  /** "broken": it failed, or lost its registration, and has to be replaced. */
  device: 'none' | 'registering' | 'registered' | 'broken'
  diagnostics: AudioDiagnostics
  deviceChangeDetected: boolean
  /** From the moment that a call is placed or comes in until it is over. */
  isCalling: boolean
  /** When an incoming call was answered. */
  answeredAt: number | null
  callerNumber: string
  isMuted: boolean
}

const NO_CALL = { isCalling: false, answeredAt: null, callerNumber: '', isMuted: false }
const NO_DEVICE = {
  isEnabling: false,
  device: 'none',
  diagnostics: EMPTY_AUDIO_DIAGNOSTICS,
  deviceChangeDetected: false,
} as const
const PERMISSION_ERRORS = ['NotAllowedError', 'PermissionDeniedError']
const TOKEN_EXPIRED = 20104

/** What the voice package or the browser says of its own problem; a request's failure is told as everywhere else. */
export const problemText = (problem: unknown, fallback: string) =>
  (problem instanceof Error && !(problem instanceof HttpError) && problem.message) || errorMessage(problem, fallback)

/** Enabling makes a new device with a new token; it never interrupts a call. */
export const mayEnable = ({ device, deviceChangeDetected, isCalling, isEnabling }: PhoneState) =>
  !isCalling && !isEnabling && (device === 'none' || device === 'broken' || deviceChangeDetected)

function ignoringErrors(step: () => void) {
  try {
    step()
  } catch {
    // What is being thrown away cannot fail in a way that matters.
  }
}

/**
 * A voice device from its enabling to its teardown, with its audio. It lives outside React, since the device reports at
 * any time; screens read `state` through `subscribe`. What a call does is up to the two kinds of phone.
 */
export abstract class BrowserPhone {
  state: PhoneState = { status: 'not_initialized', helperText: '', ...NO_DEVICE, ...NO_CALL }
  /** Apart from `state`, as it changes many times a second and only the meter shows it. */
  inputPercent = 0

  protected device?: VoiceDevice
  protected call?: VoiceCall
  private readonly listeners = new Set<() => void>()
  private stopWatchingAudio?: () => void
  /** Counts teardowns, so that an enabling that was overtaken by one stops. */
  private generation = 0

  constructor(private readonly texts: PhoneTexts) {}

  subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => void this.listeners.delete(listener)
  }

  async enable() {
    if (!mayEnable(this.state)) return
    let { generation } = this
    this.update({
      isEnabling: true,
      status: 'initializing',
      helperText: 'Allow microphone access when your browser prompts you.',
    })
    try {
      await telephony.askForMicrophone()
      const token = await fetchVoiceToken()
      const Device = await telephony.loadDeviceClass()
      if (generation !== this.generation) return
      this.tearDown()
      generation = this.generation
      this.update({ isEnabling: true })
      await this.adopt(new Device(token, { logLevel: 1, closeProtection: true })).register()
    } catch (problem) {
      if (generation === this.generation) this.failEnabling(problem)
    } finally {
      if (generation === this.generation) this.update({ isEnabling: false })
    }
  }

  tearDown() {
    const { device, call } = this
    this.generation += 1
    // Forgotten first, so that what they report while they end is ignored.
    this.device = undefined
    this.call = undefined
    this.stopWatchingAudio?.()
    this.stopWatchingAudio = undefined
    ignoringErrors(() => call?.disconnect())
    ignoringErrors(() => device?.destroy())
    this.inputPercent = 0
    this.update({ ...NO_DEVICE, ...NO_CALL })
  }

  chooseInput(deviceId: string) {
    const choose = (audio: VoiceAudio) => audio.setInputDevice(deviceId)
    return this.changeAudio(choose, this.texts.inputChosen, 'Failed to switch the microphone device.')
  }

  chooseOutput(deviceId: string) {
    const choose = (audio: VoiceAudio) =>
      Promise.all([audio.speakerDevices?.set(deviceId), audio.ringtoneDevices?.set(deviceId)])
    return this.changeAudio(choose, this.texts.outputChosen, 'Failed to switch the output device.')
  }

  protected update(changes: Partial<PhoneState>) {
    this.state = { ...this.state, ...changes }
    this.tell()
  }

  protected show(status: CallState, helperText = this.state.helperText) {
    if (status !== this.state.status || helperText !== this.state.helperText) this.update({ status, helperText })
  }

  /** Makes this the phone's call. The returned function listens to it for as long as it is. */
  protected follow(call: VoiceCall) {
    this.call = call
    return (event: keyof CallEvents, listener: CallEvents['error']) =>
      call.on(event, (problem) => this.call === call && listener(problem))
  }

  protected endCall(status: CallState, helperText: string) {
    this.call = undefined
    this.update({ ...NO_CALL, status, helperText })
  }

  protected disconnect() {
    this.call?.disconnect()
    this.device?.disconnectAll()
  }

  protected onRegistration(_isRegistered: boolean) {}

  protected onIncoming(_call: VoiceCall) {}

  private tell() {
    for (const listener of this.listeners) listener()
  }

  private adopt(device: VoiceDevice) {
    this.device = device
    this.update({ device: 'registering', diagnostics: readAudioDiagnostics(device) })
    this.watchAudio(device)
    const on = (event: Exclude<keyof DeviceEvents, 'incoming'>, listener: DeviceEvents['error']) =>
      device.on(event, (problem) => this.device === device && listener(problem))

    on('registering', () => this.showOutsideCall('initializing', this.texts.registering))
    on('registered', () => {
      this.update({ device: 'registered', diagnostics: readAudioDiagnostics(device) })
      this.showOutsideCall('ready', this.texts.ready)
      this.onRegistration(true)
    })
    on('unregistered', () => {
      this.update({ device: 'broken' })
      this.showOutsideCall('disconnected', this.texts.unregistered)
      this.onRegistration(false)
    })
    // Where this fails, the device soon reports that its token has expired.
    on('tokenWillExpire', () => void this.renewToken(device).catch(() => undefined))
    on('error', (problem) => {
      this.update({
        device: 'broken',
        status: 'device_error',
        helperText: problemText(problem, 'Twilio device error.'),
      })
      if (problem?.code === TOKEN_EXPIRED) this.onRegistration(false)
    })
    device.on('incoming', (call) => this.device === device && this.onIncoming(call))
    return device
  }

  private async renewToken(device: VoiceDevice) {
    const token = await fetchVoiceToken()
    if (this.device === device) device.updateToken(token)
  }

  private showOutsideCall(status: CallState, helperText: string) {
    if (!this.state.isCalling) this.show(status, helperText)
  }

  private watchAudio(device: VoiceDevice) {
    const { audio } = device
    const onLevel = (level: number) => {
      this.inputPercent = levelPercent(level)
      this.tell()
    }
    audio?.on('inputVolume', onLevel)
    const stopWatchingHardware = telephony.watchHardware(() =>
      this.update({
        diagnostics: readAudioDiagnostics(device),
        deviceChangeDetected: true,
        helperText: this.texts.hardwareChanged,
      }),
    )
    this.stopWatchingAudio = () => {
      audio?.removeListener('inputVolume', onLevel)
      stopWatchingHardware()
    }
  }

  private failEnabling(problem: unknown) {
    if (this.device) this.update({ device: 'broken' })
    if (PERMISSION_ERRORS.includes((problem as Error | undefined)?.name ?? ''))
      this.show('microphone_denied', problemText(problem, 'Microphone permission was denied.'))
    else this.show('device_error', problemText(problem, this.texts.initializeFailed))
    showBanner('error', problemText(problem, this.texts.enableFailed))
  }

  private async changeAudio(
    choose: (audio: VoiceAudio) => Promise<unknown>,
    doneText: string | undefined,
    failureText: string,
  ) {
    const { device } = this
    if (!device?.audio) return
    try {
      await choose(device.audio)
      if (this.device === device)
        this.update({ diagnostics: readAudioDiagnostics(device), helperText: doneText ?? this.state.helperText })
    } catch (problem) {
      showBanner('error', problemText(problem, failureText))
    }
  }
}
