/** The part of the telephony service's voice package that the application uses; the stand-in offers the same. */

interface Reports<Events> {
  on<Name extends keyof Events>(event: Name, listener: Events[Name]): unknown
}

type Listener = () => void
type ProblemListener = (problem?: { message?: string; code?: number }) => void

export interface CallEvents {
  ringing: Listener
  accept: Listener
  disconnect: Listener
  cancel: Listener
  reject: Listener
  error: ProblemListener
  warning: ProblemListener
}

export interface VoiceCall extends Reports<CallEvents> {
  /** An incoming call names its caller in `From`. */
  parameters: Record<string, string | undefined>
  accept(): void
  reject(): void
  disconnect(): void
  mute(isMuted: boolean): void
}

export interface AudioHardware {
  deviceId: string
  label: string
}

interface Speakers {
  get(): ReadonlySet<AudioHardware>
  set(deviceId: string): Promise<void>
}

export interface AudioEvents {
  /** From 0 to 1, many times a second. */
  inputVolume: (level: number) => void
}

export interface VoiceAudio extends Reports<AudioEvents> {
  availableInputDevices: ReadonlyMap<string, AudioHardware>
  availableOutputDevices: ReadonlyMap<string, AudioHardware>
  inputDevice: AudioHardware | null
  isOutputSelectionSupported: boolean
  speakerDevices?: Speakers
  ringtoneDevices?: Speakers
  setInputDevice(deviceId: string): Promise<void>
  removeListener(event: 'inputVolume', listener: AudioEvents['inputVolume']): unknown
}

export interface DeviceEvents {
  registering: Listener
  registered: Listener
  unregistered: Listener
  /** A few seconds before: a device whose token has expired takes no call any more, and still counts as registered. */
  tokenWillExpire: Listener
  error: ProblemListener
  incoming: (call: VoiceCall) => void
}

export interface VoiceDevice extends Reports<DeviceEvents> {
  audio: VoiceAudio | null
  register(): Promise<void>
  updateToken(token: string): void
  connect(options: { params: Record<string, string> }): Promise<VoiceCall>
  disconnectAll(): void
  destroy(): void
}

export type VoiceDeviceClass = new (token: string, options: { logLevel: 1; closeProtection: boolean }) => VoiceDevice
