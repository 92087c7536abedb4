import { currentLanguage, useLanguage } from '../i18n/currentLanguage'
import type { LanguageCode } from '../i18n/languages'
import { readyTexts, useReadyTexts } from '../i18n/readyTexts'
import { dateTexts } from '../i18n/resources/en/kit.dates'
import type { Section } from '../i18n/section'
import { latinDigits } from '../latinDigits'
import { parseDateString } from './parseDateText'

/** How the language shown writes dates and times. */
export type DateTexts = typeof dateTexts extends Section<infer Texts> ? Texts : never

const ENGLISH = dateTexts.english
const DAYS: Partial<Record<LanguageCode, string>> = { ru: 'dd.MM.yyyy', fa: 'yyyy/MM/dd', zh: 'yyyy/MM/dd' }

/** Where their file did not come they are English, but for the order of a day: else 5 February would be sent as 2 May. */
function inOrderOf(language: LanguageCode, texts: DateTexts): DateTexts {
  const date = DAYS[language]
  if (!date || texts !== ENGLISH) return texts
  const { formats, placeholders } = texts
  return { ...texts, formats: { ...formats, date }, placeholders: { ...placeholders, date: date.toLowerCase() } }
}

export const useDateTexts = () => inOrderOf(useLanguage(), useReadyTexts(dateTexts))

/** Each month's name begins so in English, or else in the language shown. */
const monthNumber = (name: string, { months }: DateTexts) =>
  [ENGLISH.months, months].map((names) => names.split('|').indexOf(name) + 1).find(Boolean)

/** The numbers and months of "1/5/2027" or "Jan 5, 2027"; `undivided` takes apart what was typed without a sign between. */
function partsOf(typed: string, undivided: RegExp, { months }: DateTexts): string[] {
  const text = latinDigits(typed).trim().toLowerCase()
  return undivided.exec(text)?.slice(1) ?? text.match(new RegExp(`\\d+|${ENGLISH.months}|${months}`, 'g')) ?? []
}

/**
 * `order` is as in "Mdy". While somebody types, "20" may still become "2027", and a last "1" become "15"; "27" stays a year.
 * "98" is when somebody was hired. A year outside three centuries is mistyped, or another calendar's.
 */
function dayOf(parts: string[], order: string, isLeft: boolean, texts: DateTexts): string {
  if (parts.length !== order.length || (!isLeft && /^[1-3]$/.test(parts.at(-1) ?? ''))) return ''
  const [year = '', month = '', day = '1'] = ['y', 'M', 'd'].map((letter) => parts[order.indexOf(letter)])
  const isShort = year.length === 2 && (isLeft || !/19|20|21/.test(year))
  const century = isShort ? (Number(year) < 70 ? 20 : 19) : ''
  const number = monthNumber(month, texts) ?? month
  const text = `${century}${year}-${String(number).padStart(2, '0')}-${day.padStart(2, '0')}`
  return /^(19|2[01])\d\d-\d\d-\d\d$/.test(text) && parseDateString(text) ? text : ''
}

/** "yyyy-MM-dd" of a day in the order of the user's language, or with its year or its month's name first; else empty. */
export function readDate(typed: string, isLeft: boolean, texts = ENGLISH): string {
  const order = texts.formats.date.replace(/(\w)\w*\W?/g, '$1')
  const undivided = order === 'yMd' ? /^(\d\d|\d{4})(\d\d)(\d\d)$/ : /^(\d\d)(\d\d)(\d\d|\d{4})$/
  const parts = partsOf(typed, undivided, texts)
  const named = ['Mdy', 'dMy'][parts.findIndex((part) => monthNumber(part, texts))]
  return dayOf(parts, parts[0]?.length === 4 ? 'yMd' : (named ?? order), isLeft, texts)
}

/** A search with its days as lists hold them: "5.1.2027" is "2027-01-05". */
export function withPlainDays(search: string): string {
  const texts = inOrderOf(currentLanguage(), readyTexts(dateTexts))
  return latinDigits(search).replace(/(?<!\S)\d+[./]\d+[./]\d+(?!\S)/g, (day) => readDate(day, true, texts) || day)
}

/** "yyyy-MM" of "January 2027", "1/2027" or "2027-01"; else empty. "02/15" may still become a whole date. */
export function readMonth(typed: string, isLeft: boolean, texts = ENGLISH): string {
  const parts = partsOf(typed, /^(\d\d)(\d{4})$/, texts)
  if (!isLeft && !parts.some((part) => part.length === 4)) return ''
  return dayOf(parts, parts[0]?.length === 4 ? 'yM' : 'My', isLeft, texts).slice(0, 7)
}

export const has24Hours = ({ time }: DateTexts['formats']) => time.startsWith('HH')

/**
 * "HH:mm" of "9:30 pm", "9p", "14:00", "21.30" or "下午9点30分"; else empty. "4:30" may be in the morning or the afternoon,
 * unless the language counts to 24: there "130" waits, which may still become "1300".
 */
export function readTime(typed: string, isLeft: boolean, { formats } = ENGLISH): string {
  const text = latinDigits(typed)
    .trim()
    .toLowerCase()
    .replace(/^([上下])午(.*)/, (_, half, time) => time + (half === '上' ? 'a' : 'p'))
  const [, hours = '', minutes = '00', half] =
    /^\s*(\d\d?)(?:\D?([0-5]\d)(?::\d\d)?)?[点时分]?\s*(?:([ap])\.?\s?(?:m\.?)?)?$/.exec(text) ?? []
  const hour = half && Number(hours) <= 12 ? (Number(hours) % 12) + (half === 'p' ? 12 : 0) : Number(hours)
  const isWhole = has24Hours(formats) && (isLeft || hours.length === 2 || /\D/.test(text))
  const isClear = half ? half === 'p' || hour < 12 : hour === 0 || hour > 11 || isWhole
  return hours && isClear && hour < 24 ? `${String(hour).padStart(2, '0')}:${minutes}` : ''
}
