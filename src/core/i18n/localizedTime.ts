import { formatDate, formatDateTime } from '../dates/formatDate'
import { currentLanguage } from './currentLanguage'
import { rtlLanguages } from './languages'

/** Beside a Latin name, a date that is written right to left would fall apart. */
const kept = (text: string) => (rtlLanguages.has(currentLanguage()) ? `\u2068${text}\u2069` : text)

/** A timestamp or calendar date for a translated screen, in the language shown; by default on the user's clock. */
export const localizedTime = (value: unknown, zone?: string | null, ending = '') =>
  kept(formatDateTime(value, zone, currentLanguage()) + ending)

/** The same for a screen whose English has a form of its own. The zone that this names at its end is named in every language. */
export const timeInLanguage = (english: string, value: unknown, zone?: string | null) =>
  currentLanguage() === 'en' || !value ? english : localizedTime(value, zone, english.match(/ \([^()]+\)$/)?.[0])

const TYPED_DAYS = [
  { year: 'numeric', month: 'long', day: 'numeric' },
  { year: 'numeric', month: 'numeric', day: 'numeric' },
  { year: 'numeric', month: '2-digit', day: '2-digit' },
] as const

// Thousands of rows have a few hundred days.
const typedForms = new Map<string, string[]>()

/** How people type a calendar date that a translated screen shows: "5 января 2027", "05.01.2027", "2027/1/5". */
export function typedDays(date: unknown): string[] {
  const language = currentLanguage()
  if (language === 'en') return []
  const known = typedForms.get(`${language}${date}`)
  if (known) return known
  const made = TYPED_DAYS.map((format) => formatDate(date, null, format, language))
  typedForms.set(`${language}${date}`, made)
  return made
}

/** Its day alone. */
export const localizedDate = (value: unknown) => kept(formatDate(value, null, undefined, currentLanguage()))
