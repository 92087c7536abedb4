import { expect, test } from 'vitest'
import { rememberDisplayCurrency } from '../money/currency'
import { setCurrentLanguage } from './currentLanguage'
import { localizedCents, localizedCentsWithCurrency, localizedDollars, localizedMoney } from './localizedMoney'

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
    const shown = [
      localizedMoney(1268.5),
      localizedCents(6800, 'cad'),
      localizedCentsWithCurrency(6800, 'CAD'),
      localizedDollars(68, 'USD'),
    ]
    expect(shown.map((text) => text.replace(/\u200e/g, '').replace(/\s/g, ' '))).toEqual(texts)
  },
)
