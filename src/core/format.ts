/** What stands where there is no value. */
export const NO_VALUE = '—'

const formatters = new Map<string, Intl.NumberFormat>()

const finite = (value: unknown): number | null =>
  value === null || value === undefined || value === '' || !Number.isFinite(Number(value)) ? null : Number(value)

/** A number with thousands separators and at most `digits` decimals, or exactly so many when `fixed`. */
export function formatNumber(value: unknown, { digits = 2, fixed = false } = {}): string {
  const number = finite(value)
  if (number === null) return NO_VALUE
  const key = `${digits} ${fixed}`
  const formatter =
    formatters.get(key) ??
    new Intl.NumberFormat('en-US', { minimumFractionDigits: fixed ? digits : 0, maximumFractionDigits: digits })
  formatters.set(key, formatter)
  return formatter.format(number)
}

export const formatHours = (hours: unknown, { digits = 2, fixed = false, unit = 'h' } = {}): string =>
  finite(hours) === null ? NO_VALUE : formatNumber(hours, { digits, fixed }) + unit

/** A value from 0 to 100. */
export const formatPercent = (percent: unknown, { digits = 0 } = {}): string =>
  finite(percent) === null ? NO_VALUE : `${formatNumber(percent, { digits, fixed: true })}%`

const DURATION_UNITS = Object.entries({ d: 86_400, h: 3600, min: 60, sec: 1 })

/** Seconds in their two largest units: "2 min 30 sec", "4 d 2 h". */
export function formatDuration(seconds: unknown): string {
  let rest = finite(seconds)
  if (rest === null) return NO_VALUE
  const parts: string[] = []
  for (const [unit, size] of DURATION_UNITS) {
    const count = Math.floor(rest / size)
    if (count) parts.push(`${count} ${unit}`)
    rest %= size
  }
  return parts.slice(0, 2).join(' ') || '0 sec'
}

export function formatFileSize(bytes: unknown): string {
  const size = finite(bytes)
  if (size === null) return NO_VALUE
  const power = Math.min(3, Math.max(0, Math.floor(Math.log2(size) / 10)))
  return `${formatNumber(size / 1024 ** power, { digits: 1 })} ${['B', 'KB', 'MB', 'GB'][power]}`
}

/** A back-end code as words: "partially_refunded" gives "Partially refunded", or "Partially Refunded" in title case. */
export function humanizeCode(code: unknown, { titleCase = false } = {}): string {
  const words = String(code ?? '')
    .replace(/[_\s]+/g, ' ')
    .trim()
    .toLowerCase()
  return words.replace(titleCase ? /(^| )\S/g : /^\S/, (first) => first.toUpperCase())
}

const CODES = /(^|[\s(])([a-z][a-z\d]*(?:_[a-z\d]+)*_[a-z]+)(?=[.,;:)]*(?:\s|$))/g

/** A line about a record, whose codes read as words: "Status: in_progress" gives "Status: in progress". */
export const withWords = (line: string) =>
  line.replace(CODES, (_found, before, code) => before + code.replaceAll('_', ' '))

/** "1 shift", "2 shifts". */
export const countOf = (count: number, one: string, many = `${one}s`) =>
  `${formatNumber(count)} ${count === 1 ? one : many}`

/** "Ida, Jun and 4 more", of a list that may be long. */
export const shortList = (texts: readonly string[], most = 5) =>
  texts.slice(0, most).join(', ') + (texts.length > most ? ` and ${texts.length - most} more` : '')
