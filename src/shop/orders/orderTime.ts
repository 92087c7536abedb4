import { DateTime } from 'luxon'
import { resolveTimezone } from '@/core/dates/zones'

type Text = string | null | undefined

/** A timestamp without an offset is the company's wall clock, else UTC. */
export function readOrderTime(value: Text, companyZone: Text): DateTime | undefined {
  if (!value) return undefined
  const text = value.trim().replace(' ', 'T')
  for (const zone of [companyZone?.trim(), 'utc']) {
    const time = zone ? DateTime.fromISO(text, { zone, setZone: true }) : undefined
    if (time?.isValid) return time
  }
  const parsed = DateTime.fromJSDate(new Date(value))
  return parsed.isValid ? parsed : undefined
}

/** A time of an order as the viewer's clock shows it; empty when it cannot be read. */
export function formatOrderTime(value: Text, companyZone: Text, pattern = 'MMM d, yyyy h:mm a'): string {
  const time = readOrderTime(value, companyZone)
  if (!time) return ''
  const shown = time.setZone(resolveTimezone())
  return (shown.isValid ? shown : time.toUTC()).toFormat(pattern, { locale: 'en-US' })
}
