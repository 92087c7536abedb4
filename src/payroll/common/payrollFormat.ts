// Payroll amounts are not prices: a plain "$" whatever the tenant's currency, and no thousands separators.
import { amountOf, type Levy, type TaxBracket } from './payrollRecord'

export const twoDecimals = (value: unknown) => amountOf(value).toFixed(2)

export const formatPayrollMoney = (value: unknown) => `$${twoDecimals(value)}`

/**
 * Takes a percent as it is: 5.95 gives "5.950%". Bracket rates are fractions instead, and
 * `bracketTexts` multiplies them: 0.15 gives "15.00%".
 */
export const formatRatePercent = (value: unknown) => `${amountOf(value).toFixed(3)}%`

/**
 * The margin keeps a rounding remainder such as 0.00005 from counting as an amount. Negative
 * amounts do count.
 */
export const isNonZeroAmount = (value: unknown) => Math.abs(amountOf(value)) > 0.0001

export const bracketTexts = ({ from, to, rate }: TaxBracket) => ({
  from: formatPayrollMoney(from),
  to: amountOf(to) ? formatPayrollMoney(to) : '∞',
  rate: `${twoDecimals(amountOf(rate) * 100)}%`,
})

export const LEVY_LABELS: Record<Levy, string> = {
  federal_tax: 'Federal Tax',
  provincial_tax: 'Provincial Tax',
  state_tax: 'State Tax',
  cpp: 'CPP',
  qpp: 'QPP',
  ei: 'EI',
  rqap: 'RQAP',
  fica: 'FICA',
  medicare: 'Medicare',
}
