/*
 * Gives the sandbox's phone an event emitter and a set of invented audio devices to choose from.
 * Listeners are kept by event name and called at once, in the order they were added. Choosing a
 * device only changes what is remembered here; no sound is routed. Speakers and ringtone keep
 * separate choices over the same list of outputs.
 */
import type { AudioEvents, AudioHardware, VoiceAudio } from './telephonyLibrary'

type AnyListener = (...details: never[]) => void

/** The least of an event emitter that the stand-ins need. */
export class Emitter<Events extends Record<keyof Events, AnyListener>> {
  private readonly listeners = new Map<keyof Events, AnyListener[]>()

  on<Name extends keyof Events>(event: Name, listener: Events[Name]) {
    // Builds a new list instead of changing the old one, so a listener added or removed during
    // `emit` does not disturb the round in progress.
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener])
  }

  removeListener<Name extends keyof Events>(event: Name, listener: Events[Name]) {
    // Compares by identity, so it takes the same function that was added, and removes it as often
    // as it was added.
    this.listeners.set(event, this.listeners.get(event)?.filter((other) => other !== listener) ?? [])
  }

  emit<Name extends keyof Events>(event: Name, ...details: Parameters<Events[Name]>) {
    for (const listener of this.listeners.get(event) ?? []) listener(...details)
  }
}

const hardware = (builtIn: string, headset: string) =>
  new Map<string, AudioHardware>([
    ['default', { deviceId: 'default', label: builtIn }],
    ['headset', { deviceId: 'headset', label: headset }],
  ])

function speakers(available: Map<string, AudioHardware>) {
  let chosenId = 'default'
  return {
    // Made afresh from the chosen id; an id that is not in the list gives an empty set.
    get: () => new Set([...available.values()].filter(({ deviceId }) => deviceId === chosenId)),
    async set(deviceId: string) {
      chosenId = deviceId
    },
  }
}

/** Two made-up microphones and speakers. */
export class SandboxAudio extends Emitter<AudioEvents> implements VoiceAudio {
  readonly availableInputDevices = hardware('Sandbox microphone', 'Sandbox headset microphone')
  readonly availableOutputDevices = hardware('Sandbox speakers', 'Sandbox headset')
  readonly isOutputSelectionSupported = true
  /**
   * Field initialisers run from top to bottom, so the lists of devices must stand above the fields
   * that read them.
   */
  readonly speakerDevices = speakers(this.availableOutputDevices)
  readonly ringtoneDevices = speakers(this.availableOutputDevices)
  inputDevice = this.availableInputDevices.get('default') ?? null

  async setInputDevice(deviceId: string) {
    // An unknown id leaves no microphone chosen.
    this.inputDevice = this.availableInputDevices.get(deviceId) ?? null
  }
}
