import { readyTexts } from '../i18n/readyTexts'
import { dateTexts } from '../i18n/resources/en/kit.dates'

/** Why a field with this text holds no date or time: it counts as none, and the user takes it for one. */
export const typedProblem = (typed = '') =>
  readyTexts(dateTexts)[typed.split(/[-/.]/).length === 3 ? 'noSuchDate' : 'incomplete']

/** Local midnight of a "yyyy-MM-dd" day; null for anything else, timestamps included. */
export function parseDateString(text: string | Date | null | undefined): Date | null {
  if (text instanceof Date) return Number.isNaN(text.getTime()) ? null : text
  const [year, month, day] = (text ?? '').split('-').map(Number)
  return year && month && day ? calendarDay(year, month, day) : null
}

/** Local midnight of the first day of a "yyyy-MM" month. */
export function parseMonthString(text: string | null | undefined): Date | null {
  const [year, month] = (text ?? '').split('-').map(Number)
  return year && month ? calendarDay(year, month, 1) : null
}

/** An "HH:mm" time of day, on a day that has every hour. */
export function parseTimeString(text: string | null | undefined): Date | null {
  const [hours = Number.NaN, minutes = Number.NaN] = text ? text.split(':').map(Number) : []
  const time = new Date(2000, 0, 1)
  time.setHours(hours, minutes, 0, 0)
  return Number.isNaN(time.getTime()) ? null : time
}

/** The platform would turn 31 February into a day of March. */
function calendarDay(year: number, month: number, day: number): Date | null {
  const date = new Date(year, month - 1, day)
  return date.getMonth() === month - 1 ? date : null
}
