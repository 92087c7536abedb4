import { formatDate, formatDateTime } from '../dates/formatDate'
import { currentLanguage } from './currentLanguage'
import { rtlLanguages } from './languages'

/** Beside a Latin name, a date that is written right to left would fall apart. */
const kept = (text: string) => (rtlLanguages.has(currentLanguage()) ? `\u2068${text}\u2069` : text)

/** A timestamp or calendar date for a translated screen, in the language shown; by default on the user's clock. */
export const localizedTime = (value: unknown, zone?: string | null) =>
  kept(formatDateTime(value, zone, currentLanguage()))

/** The same for a screen whose English has a form of its own. */
export const timeInLanguage = (english: string, value: unknown, zone?: string | null) =>
  currentLanguage() === 'en' || !value ? english : localizedTime(value, zone)

/** Its day alone. */
export const localizedDate = (value: unknown) => kept(formatDate(value, null, undefined, currentLanguage()))
