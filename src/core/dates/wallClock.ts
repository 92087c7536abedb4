// Between instants and a zone's clock on the browser's own zone data: the date library would be a tenth of what the checkout loads.

const MINUTE_MS = 60_000
const DAY_MS = 24 * 60 * MINUTE_MS

const offsetFormats = new Map<string | undefined, Intl.DateTimeFormat>()

/** How far a zone's clock is ahead of UTC at an instant, in minutes; NaN for a zone that is none. */
function offsetAt(instant: number, zone: string | undefined): number {
  try {
    const format =
      offsetFormats.get(zone) ?? new Intl.DateTimeFormat('en-US', { timeZone: zone, timeZoneName: 'longOffset' })
    offsetFormats.set(zone, format)
    const [, sign, hours = 0, minutes = 0] = format.format(instant).match(/GMT([+-])(\d\d):(\d\d)/) ?? []
    return (sign === '-' ? -1 : 1) * (Number(hours) * 60 + Number(minutes))
  } catch {
    return Number.NaN
  }
}

function offsetText(minutes: number): string {
  const clock = new Date(Math.abs(minutes) * MINUTE_MS).toISOString().slice(11, 16)
  return (minutes < 0 ? '-' : '+') + clock
}

/** "2026-03-08T11:00:00.000-04:00": an instant on a zone's clock, by default the browser's. Null for a zone that is none. */
export function zonedTimestamp(moment: Date, zone?: string): string | null {
  const offset = offsetAt(moment.getTime(), zone)
  if (Number.isNaN(offset)) return null
  const asIfUtc = new Date(moment.getTime() + offset * MINUTE_MS).toISOString()
  return zone === 'UTC' ? asIfUtc : asIfUtc.replace('Z', offsetText(offset))
}

/**
 * The instant at which a zone's clock reads "yyyy-MM-ddTHH:mm", seconds optional; null when there is no such date or zone.
 * Of a time that comes twice it is the first; one that the clock skips moves forward with it.
 */
export function instantOnClock(reading: string, zone?: string): Date | null {
  const asIfUtc = Date.parse(`${reading}Z`)
  const date = reading.slice(0, 10)
  // Browsers take the 31st of February for a day in March.
  if (Number.isNaN(asIfUtc) || !new Date(date).toISOString().startsWith(date)) return null
  const before = offsetAt(asIfUtc - DAY_MS, zone)
  if (Number.isNaN(before)) return null
  const fits = (offset: number) => offsetAt(asIfUtc - offset * MINUTE_MS, zone) === offset
  const offset = [before, offsetAt(asIfUtc + DAY_MS, zone)].find(fits) ?? before
  return new Date(asIfUtc - offset * MINUTE_MS)
}
