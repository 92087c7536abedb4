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

/** "5 января 2027 г.", as people type it where a translated screen shows it short; empty in English. */
export const longDate = (date: unknown) =>
  currentLanguage() === 'en' ? '' : formatDate(date, null, { dateStyle: 'long' }, currentLanguage())

/** Its day alone. */
export const localizedDate = (value: unknown) => kept(formatDate(value, null, undefined, currentLanguage()))
