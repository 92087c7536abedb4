/*
 * Checks how amounts and plain numbers are written in each language. English goes through
 * formatters of its own, so its four texts differ in form, while the other languages share one
 * path that differs only in how the currency is named. The display currency and the language are
 * module state, set before anything is formatted.
 */
import { expect, test } from 'vitest'
import { rememberDisplayCurrency } from '../money/currency'
import { setCurrentLanguage } from './currentLanguage'
import { localizedCents, localizedCentsWithCurrency, localizedDollars, localizedMoney } from './localizedMoney'
import { fill } from './section'

// The columns follow the four calls below. CAD is the business's own currency, so it goes by the
// bare sign outside English; US dollars then need their code, as in "68,00 USD".
test.each([
  ['en', ['CA$1,268.50', 'CA$68.00', '68.00 CAD', '$68.00']],
  ['ru', ['1 268,50 $', '68,00 $', '68,00 $', '68,00 USD']],
  ['fa', ['$۱٬۲۶۸٫۵۰', '$۶۸٫۰۰', '$۶۸٫۰۰', 'USD ۶۸٫۰۰']],
  ['zh', ['$1,268.50', '$68.00', '$68.00', 'USD 68.00']],
])(
  'a Canadian business reads its money in "%s", and tells another country’s dollars from its own',
  (language, texts) => {
    rememberDisplayCurrency('CAD')
    setCurrentLanguage(language)
    // The two calls in cents divide by 100 outside English, so 6800 reads as 68.00; "cad" in small
    // letters must still count as the business's own currency.
    const shown = [
      localizedMoney(1268.5),
      localizedCents(6800, 'cad'),
      localizedCentsWithCurrency(6800, 'CAD'),
      localizedDollars(68, 'USD'),
    ]
    // Formatters put in invisible direction marks and no-break spaces. The marks are dropped and
    // the spaces made plain, so that only what a reader sees is compared.
    expect(shown.map((text) => text.replace(/\u200e/g, '').replace(/\s/g, ' '))).toEqual(texts)
  },
)

// No language is set here: the rows differ only in the text handed to fill, and the number's
// digits and decimal sign are expected to follow it. Thousands stay ungrouped, so 1045.5 becomes
// "1045,5" in the Russian text.
test.each([
  ['Service: {{price}}', 'Service: 1045.5'],
  ['У услуги: {{price}}', 'У услуги: 1045,5'],
  ['مقدار خدمت: {{price}}', 'مقدار خدمت: ۱۰۴۵٫۵'],
])('"%s" writes a number as its language does', (text, filled) => {
  expect(fill(text, { price: 1045.5 })).toBe(filled)
})
