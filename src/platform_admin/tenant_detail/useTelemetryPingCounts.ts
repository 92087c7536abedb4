/*
 * Keeps the telemetry ping counts in React state, starting from session storage and following the
 * window's "telemetry:ping-status" events while the component is mounted.
 */
import { useEffect, useState } from 'react'
import { TELEMETRY_KEYS } from '@/core/session/staffSession'
import { sessionStore } from '@/core/storage'

interface TelemetryPingCounts {
  okCount: number
  failCount: number
}

/**
 * A count that is missing or not a number reads as 0.
 */
const storedCounts = (): TelemetryPingCounts => ({
  okCount: Number(sessionStore.get(TELEMETRY_KEYS.okCount)) || 0,
  failCount: Number(sessionStore.get(TELEMETRY_KEYS.failCount)) || 0,
})

/** How this tab's own telemetry pings have fared. */
export function useTelemetryPingCounts(): TelemetryPingCounts {
  const [counts, setCounts] = useState(storedCounts)

  useEffect(() => {
    function update(event: Event) {
      const told = (event as CustomEvent<TelemetryPingCounts | null>).detail
      // The event's own counts are used only if both are finite numbers. Otherwise both are read
      // again from storage, so a half-filled event can't mix with old state.
      setCounts(told && Number.isFinite(told.okCount) && Number.isFinite(told.failCount) ? told : storedCounts())
    }
    window.addEventListener('telemetry:ping-status', update)
    return () => window.removeEventListener('telemetry:ping-status', update)
  }, [])

  return counts
}
