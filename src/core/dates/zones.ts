import { localStore } from '../storage'

// The sign-in page loads this file: nothing heavy may be imported here.

function askForTimezone(): string {
  try {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || ''
  } catch {
    return ''
  }
}

let known: string | undefined

/** The browser's own zone, or the empty text when it reports none. A table that is drawn asks hundreds of times, the browser once. */
export function getBrowserTimezone(): string {
  if (known === undefined) {
    known = askForTimezone()
    queueMicrotask(() => {
      known = undefined
    })
  }
  return known
}

/** The identifier of a zone given as one or by its label: "Tokyo (Asia/Tokyo)" gives "Asia/Tokyo". */
export function normalizeTimezone(zone: string | null | undefined): string {
  const text = String(zone ?? '').trim()
  const [, region, plain] = text.match(/\(([^()]*\/[^()]*)\)$|^(\S+) \(\2\)$/) ?? []
  return region?.trim() ?? plain ?? text
}

/** Only such a zone may be sent or stored; an offset like "+02:00" is none. */
export function isKnownTimezone(zone: string | null | undefined): boolean {
  if (!/^[a-z]/i.test(zone ?? '')) return false
  try {
    return Boolean(new Intl.DateTimeFormat('en', { timeZone: zone as string }))
  } catch {
    return false
  }
}

/** The zone to show times in: the preferred one, else the browser's, else the one stored at sign-in, else UTC. */
export const resolveTimezone = (preferred: string | null = ''): string =>
  normalizeTimezone(preferred) ||
  normalizeTimezone(getBrowserTimezone()) ||
  normalizeTimezone(localStore.get('timezone')) ||
  'UTC'

export function formatTimezoneLabel(zone: string | null | undefined): string {
  const id = normalizeTimezone(zone)
  const city = id.split('/').pop()?.replaceAll('_', ' ') || id
  return id && `${city} (${id})`
}
