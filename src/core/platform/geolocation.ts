// One reading of the device's position: by the native shell's plugin, else by the browser.
import { isNativeShell } from './nativeShell'

type PermissionOutcome = 'granted' | 'prompt' | 'denied' | 'unavailable'

interface DevicePosition {
  coords?: { latitude: number; longitude: number; accuracy?: number | null } | null
  timestamp?: number | null
}

/** Either the device answered, or `failure` says why not. */
export interface PositionReading {
  position?: DevicePosition | null
  failure?: PermissionOutcome | 'timeout' | 'unsupported'
  /** From asking for the position to the answer; absent when it was never asked for. */
  delayMs?: number
}

interface PluginPermissions {
  location?: string
  coarseLocation?: string
}

interface GeolocationPlugin {
  checkPermissions: () => Promise<PluginPermissions | undefined>
  requestPermissions: (options: { permissions: string[] }) => Promise<PluginPermissions | undefined>
  getCurrentPosition: (options: PositionOptions) => Promise<DevicePosition | null>
}

/**
 * In milliseconds. The timeout goes to the device and also sets how long `readPosition` waits; an
 * age of 0 refuses a cached position.
 */
const OPTIONS = { enableHighAccuracy: true, timeout: 10_000, maximumAge: 0 }
/**
 * Extra waiting time in the native shell, where a person may first have to answer the permission
 * dialog.
 */
const PERMISSION_DIALOG_MS = 20_000
/**
 * Keyed by the `code` of the browser's position error.
 */
const BROWSER_FAILURES: Record<number, PositionReading['failure']> = { 1: 'denied', 2: 'unavailable', 3: 'timeout' }

/**
 * Case does not matter, and a state that is unknown or missing becomes 'unavailable'.
 */
function normalizePermissionState(state: unknown): PermissionOutcome {
  const name = String(state).toLowerCase()
  if (name === 'prompt-with-rationale') return 'prompt'
  return name === 'granted' || name === 'prompt' || name === 'denied' ? name : 'unavailable'
}

async function readFromPlugin(plugin: GeolocationPlugin): Promise<PositionReading> {
  // Declared outside the `try` so that the `catch` still knows how far the permission had come.
  let state = 'prompt'
  // The precise permission goes before the coarse one, and an empty answer keeps the state known
  // so far.
  const stateIn = (answer?: PluginPermissions) => answer?.location || answer?.coarseLocation || state
  try {
    state = stateIn(await plugin.checkPermissions())
    if (state !== 'granted') state = stateIn(await plugin.requestPermissions({ permissions: ['location'] }))
    if (state !== 'granted') return { failure: normalizePermissionState(state) }
    // Taken after the permission steps, so the delay leaves out the time that the dialog stood
    // open.
    const askedAt = Date.now()
    const position = await plugin.getCurrentPosition(OPTIONS)
    return { position, delayMs: Date.now() - askedAt }
  } catch (error) {
    const isSwitchedOff = /location services are (not enabled|disabled)/i.test((error as Error | null)?.message ?? '')
    // The last known state explains the other errors. After 'granted' the failure is 'granted'
    // too: the reading was allowed, yet brought no position.
    return { failure: isSwitchedOff ? 'unavailable' : normalizePermissionState(state) }
  }
}

async function browserPermission(): Promise<PermissionOutcome> {
  try {
    return normalizePermissionState((await navigator.permissions.query({ name: 'geolocation' })).state)
  } catch {
    // A browser without this query, or one that rejects it, may still ask the person, so the
    // reading goes on.
    return 'prompt'
  }
}

async function readFromBrowser(): Promise<PositionReading> {
  if (!navigator.geolocation) return { failure: 'unsupported' }
  // Asked before the position, to have something to report for an error code outside the table.
  const permission = await browserPermission()
  const askedAt = Date.now()
  return new Promise((resolve) =>
    navigator.geolocation.getCurrentPosition(
      (position) => resolve({ position, delayMs: Date.now() - askedAt }),
      ({ code }) => resolve({ failure: BROWSER_FAILURES[code] ?? permission, delayMs: Date.now() - askedAt }),
      OPTIONS,
    ),
  )
}

const shellPlugin = () =>
  isNativeShell()
    ? (window as { Capacitor?: { Plugins?: { Geolocation?: GeolocationPlugin } } }).Capacitor?.Plugins?.Geolocation
    : undefined

/** Always resolves. A device's own timeout does not run while its question stands unanswered, so this has one too. */
export function readPosition(): Promise<PositionReading> {
  const plugin = shellPlugin()
  // With the plugin 10,000 + 20,000 = 30,000 ms, in the browser 10,000 ms.
  const patience = OPTIONS.timeout + (plugin ? PERMISSION_DIALOG_MS : 0)
  return new Promise((resolve) => {
    const timer = setTimeout(() => resolve({ failure: 'timeout', delayMs: patience }), patience)
    const reading = plugin ? readFromPlugin(plugin) : readFromBrowser()
    // A promise settles once, so an answer that comes after the timer changes nothing. An
    // unexpected rejection becomes 'unavailable', which keeps the promise from rejecting.
    reading.then(resolve, () => resolve({ failure: 'unavailable' })).finally(() => clearTimeout(timer))
  })
}
