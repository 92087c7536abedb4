import { normalizeTimezone } from './zones'

const MEDIUM_WITH_SECONDS: Intl.DateTimeFormatOptions = {
  year: 'numeric',
  month: 'short',
  day: 'numeric',
  hour: 'numeric',
  minute: '2-digit',
  second: '2-digit',
}

const TIMESTAMP = /^(\d{4}-\d\d-\d\d)(?:T(\d\d:\d\d(?::\d\d(?:[.,]\d+)?)?)(?:Z|([+-]\d\d):?(\d\d)?)?)?$/i

/** The moment of a server timestamp, which is UTC unless it names an offset; null when it is none. */
export function readTimestamp(value: unknown): Date | null {
  const parts = String(value).trim().replace(' ', 'T').match(TIMESTAMP)
  if (!parts) return null
  const [, date, time = '00:00', offsetHours = '+00', offsetMinutes = '00'] = parts
  const moment = new Date(`${date}T${time.replace(',', '.')}${offsetHours}:${offsetMinutes}`)
  return Number.isNaN(moment.getTime()) ? null : moment
}

// Making a formatter costs far more than using one, and tables show thousands of times in a few forms.
const formatters = new Map<string, Intl.DateTimeFormat>()

/** The browser's own locale where it is of this language. */
const localeOf = (language: string) =>
  new Intl.DateTimeFormat().resolvedOptions().locale.startsWith(language) ? undefined : language

function formatter(zone: string, format: Intl.DateTimeFormatOptions, language: string): Intl.DateTimeFormat {
  const key = language + zone + JSON.stringify(format)
  const known = formatters.get(key)
  if (known) return known
  // One calendar in every language, the one of the date fields, the mails and the back end.
  const options = { ...format, calendar: 'gregory', timeZone: normalizeTimezone(zone) || undefined }
  const made = new Intl.DateTimeFormat(localeOf(language), options)
  formatters.set(key, made)
  return made
}

/** A server timestamp in a zone, by default the browser's own, and in the language of the text around it: mostly English. */
export function formatInZone(
  value: unknown,
  zone?: string | null,
  format: Intl.DateTimeFormatOptions = MEDIUM_WITH_SECONDS,
  language = 'en',
): string {
  if (!value) return ''
  try {
    const moment = readTimestamp(value)
    if (moment) return formatter(zone ?? '', format, language).format(moment)
  } catch {
    // The zone is none: the browser's own rendering tells the time all the same.
  }
  return new Date(value as string).toLocaleString(localeOf(language), { calendar: 'gregory' })
}
