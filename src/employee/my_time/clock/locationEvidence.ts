// The position that goes with a punch or a batch of photos, when the clock-in policy asks for one.
import type { QueryClient } from '@tanstack/react-query'
import { type PositionReading, readPosition } from '@/core/platform/geolocation'
import type { LocationEvidence, PunchLocation } from '@/time/shared/punchLocations'
import { myTimeSummaryQuery } from '../timeClockApi'

const WEAK_ACCURACY_M = 500

export function toPunchLocation({ position, failure, delayMs }: PositionReading): PunchLocation {
  if (!position?.coords) return { permission_state: failure ?? 'unavailable', capture_delay_ms: delayMs }
  const { latitude, longitude, accuracy } = position.coords
  const accuracy_m = Number.isFinite(accuracy) ? Number(accuracy) : undefined
  return {
    lat: latitude,
    lng: longitude,
    accuracy_m,
    captured_at: new Date(position.timestamp || Date.now()).toISOString(),
    permission_state: (accuracy_m ?? 0) > WEAK_ACCURACY_M ? 'weak_accuracy' : 'granted',
    capture_delay_ms: delayMs,
  }
}

/**
 * Always resolves: a refusal or a failure travels as the permission state. `onCapture` tells that the wait begins; once
 * `left` aborts, nothing is waited for.
 */
export async function captureLocationEvidence(
  client: QueryClient,
  onCapture?: () => void,
  left?: AbortSignal,
): Promise<LocationEvidence> {
  const leaving = new Promise<undefined>((resolve) => left?.addEventListener('abort', () => resolve(undefined)))
  const summary = await Promise.race([client.ensureQueryData(myTimeSummaryQuery).catch(() => undefined), leaving])
  if (summary?.policy?.punch_location_mode !== 'optional') return {}
  onCapture?.()
  const reading = await Promise.race([readPosition(), leaving])
  return { location: toPunchLocation(reading ?? { failure: 'timeout' }) }
}

export type LocationState = PunchLocation['permission_state'] | 'capturing' | 'sending'

/** The states that have nothing to tell are left out. */
export const LOCATION_TEXTS: Partial<Record<LocationState, string>> = {
  capturing: 'Getting location evidence...',
  sending: 'Recording your punch...',
  timeout: 'Location could not be verified in time. Your punch was still recorded.',
  denied:
    'Location permission denied. Your punch was still recorded. The app can request location again on a future punch.',
  unavailable: 'Location services are unavailable. Your punch was still recorded.',
}
