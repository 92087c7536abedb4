import { buildSettings } from '../settings'

interface ShellBridge {
  isNativePlatform?: (() => boolean) | boolean
}

/** True inside the native app shell's web view. */
export function isNativeShell(): boolean {
  if (typeof window === 'undefined') return false
  const bridge = (window as { Capacitor?: ShellBridge }).Capacitor
  const native = bridge?.isNativePlatform
  return (
    (typeof native === 'function' ? native.call(bridge) : Boolean(native)) || window.location.protocol === 'capacitor:'
  )
}

/** True when the application runs as the mobile app. */
export const isAppMode = () => (buildSettings.appMode ? buildSettings.appMode === 'app' : isNativeShell())
