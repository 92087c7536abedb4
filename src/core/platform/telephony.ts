import type { VoiceDeviceClass } from './telephonyLibrary'

// The setting is asked here and not through `buildSettings`, so that a build leaves out the side that it does not use.
export const telephony = {
  /** Has the browser ask for the microphone. The stream only proves the permission; the stand-in carries no sound. */
  async askForMicrophone() {
    if (import.meta.env.VITE_TELEPHONY !== 'provider') return
    if (!navigator.mediaDevices?.getUserMedia)
      throw new Error('This browser does not support microphone access for Twilio browser calling.')
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true })
    for (const track of stream.getTracks()) track.stop()
  },

  /** Loads the voice package, with the first phone that is enabled. */
  async loadDeviceClass(): Promise<VoiceDeviceClass> {
    if (import.meta.env.VITE_TELEPHONY !== 'provider') return (await import('./telephonySandbox')).SandboxDevice
    const { Device } = await import('@twilio/voice-sdk')
    if (!Device) throw new Error('Twilio Voice SDK failed to load.')
    return Device
  },

  /** Tells when a headset or a microphone is plugged in or out, until the returned function is called. */
  watchHardware(listener: () => void) {
    navigator.mediaDevices?.addEventListener('devicechange', listener)
    return () => navigator.mediaDevices?.removeEventListener('devicechange', listener)
  },
}
