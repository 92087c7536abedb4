/*
 * Checks that a time shown on the reader's clock names its zone in every language. English keeps
 * the text it is given, and the other languages format the timestamp anew and take over the zone
 * from that text's end.
 */
import { expect, test, vi } from 'vitest'
import { formatSlotInViewerZone } from '../dates/datePatterns'
import { setCurrentLanguage } from './currentLanguage'
import { timeInLanguage } from './localizedTime'

// 14:30 at UTC-5 is 19:30 UTC, which is 03:30 on the next day at UTC+8, so the date moves from the
// 19th to the 20th. The Farsi text is wrapped in isolating marks, which keep it whole beside Latin
// text.
test.each([
  ['en', '2027-01-20 - 03:30 (GMT+8)'],
  ['ru', '20 янв. 2027 г., 3:30 (GMT+8)'],
  ['zh', '2027年1月20日 3:30 (GMT+8)'],
  ['fa', '\u2068۲۰ ژانویه ۲۰۲۷، ۳:۳۰ (GMT+8)\u2069'],
])('in "%s", a time on the reader’s own clock says whose it is', (language, text) => {
  // The reader's clock is the process's zone, so it is fixed here; otherwise the result would
  // depend on the machine.
  vi.stubEnv('TZ', 'Asia/Singapore')
  setCurrentLanguage(language)
  // Its ending " (GMT+8)" is what timeInLanguage cuts out and appends to the translated date.
  const english = formatSlotInViewerZone('2027-01-19', '14:30', 'America/Toronto')
  expect(timeInLanguage(english, '2027-01-19T14:30-05:00').replace(/\s/g, ' ')).toBe(text)
})
