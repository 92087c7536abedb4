/*
 * Turns the audio side of a voice device into plain data for the screens, and a raw input level
 * into a percentage. The result is a snapshot: it does not follow the hardware, so the phone reads
 * it again after each change. Before there is a device, the empty set stands in.
 */
import type { AudioHardware, VoiceDevice } from '@/core/platform/telephonyLibrary'

export interface AudioDeviceOption {
  id: string
  label: string
}

/** What a phone shows of its audio set-up. */
export interface AudioDiagnostics {
  initialized: boolean
  inputDevices: AudioDeviceOption[]
  outputDevices: AudioDeviceOption[]
  selectedInputId: string
  selectedInputLabel: string
  selectedOutputId: string
  selectedOutputLabel: string
  supportsOutputSelection: boolean
}

export const EMPTY_AUDIO_DIAGNOSTICS: AudioDiagnostics = {
  initialized: false,
  inputDevices: [],
  outputDevices: [],
  selectedInputId: '',
  selectedInputLabel: '',
  selectedOutputId: '',
  selectedOutputLabel: '',
  supportsOutputSelection: false,
}

/** Browsers name audio hardware only once the microphone is allowed. */
const deviceLabel = (device: AudioHardware | null | undefined, fallback: string) =>
  device?.label || (device?.deviceId === 'default' ? `${fallback} (Default)` : fallback)

/**
 * Numbers count from 1: a second microphone without a name becomes "Microphone 2", and a first one
 * with the id "default" becomes "Microphone 1 (Default)".
 */
const listAudioDevices = (devices: ReadonlyMap<string, AudioHardware> | undefined, word: string) =>
  [...(devices?.values() ?? [])].map((device, index) => ({
    id: device.deviceId,
    label: deviceLabel(device, `${word} ${index + 1}`),
  }))

export function readAudioDiagnostics({ audio }: VoiceDevice): AudioDiagnostics {
  // Several speakers can be active at once, but only the first is shown as selected.
  const [speaker] = audio?.speakerDevices?.get() ?? []
  return {
    initialized: true,
    inputDevices: listAudioDevices(audio?.availableInputDevices, 'Microphone'),
    outputDevices: listAudioDevices(audio?.availableOutputDevices, 'Speaker'),
    selectedInputId: audio?.inputDevice?.deviceId ?? '',
    selectedInputLabel: deviceLabel(audio?.inputDevice, 'Default microphone'),
    selectedOutputId: speaker?.deviceId ?? '',
    selectedOutputLabel: deviceLabel(speaker, 'Default speaker'),
    supportsOutputSelection: Boolean(audio?.isOutputSelectionSupported),
  }
}

/**
 * Gives a whole number from 0 to 100: 0.424 becomes 42 and 1.3 becomes 100. `|| 0` catches NaN,
 * which would pass through both limits.
 */
export const levelPercent = (level: number) => Math.round(Math.min(100, Math.max(0, level * 100 || 0)))
