// What stands behind the deductions: the basic personal amount, the brackets, and the year so far.
import Box from '@mui/material/Box'
import { useQuery } from '@tanstack/react-query'
import { memo, type ReactNode } from 'react'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import { bracketTexts, formatPayrollMoney as money } from '../common/payrollFormat'
import type { PayrollRecord } from '../common/payrollRecord'
import { bpaFigures } from '../payslip/payslipLines'
import { payrollYtdQuery } from '../run/payrollApi'
import type { PayrollChoice } from '../run/payrollChoice'

/**
 * Digits of equal width keep the amounts aligned from line to line.
 */
const linesSx = { m: 0, p: 0, listStyle: 'none', display: 'grid', gap: 0.75, fontVariantNumeric: 'tabular-nums' }

/**
 * A list whose bullets are removed by linesSx; its children must be list items.
 */
const Lines = ({ children }: { children: ReactNode }) => (
  <Box component="ul" sx={{ ...linesSx, typography: 'body2' }}>
    {children}
  </Box>
)

const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <li>
    <strong>{label}:</strong> {children}
  </li>
)

/**
 * Three fields of the record are taken instead of the whole payroll, so that memo can skip drawing
 * when a new record still holds the same flags, brackets and pay date. Memo compares by reference,
 * so equal but newly made objects draw again.
 */
interface Props extends Pick<PayrollRecord, 'flags' | 'federal_brackets' | 'pay_date'> {
  choice: PayrollChoice
}

/**
 * The first two cards appear only when there is something in them; the year to date is always
 * drawn. The pay frequency is spread in after the flags, so the one from the current choice wins
 * over any in the flags. bracketTexts is handed straight to map and so also receives the index and
 * the array, which matters if it is ever given a second parameter. The index serves as key because
 * the bracket lines hold no state.
 */
export const TaxDetails = memo(function TaxDetails({ flags, federal_brackets: brackets, choice, pay_date }: Props) {
  return (
    <AutoGrid min={260}>
      {flags && Object.keys(flags).length > 0 && (
        <SectionCard title="Basic Personal Amount">
          <Lines>
            {bpaFigures({ ...flags, pay_frequency: choice.payFrequency }).map(([, label, value]) => (
              <Line key={label} label={label}>
                {value}
              </Line>
            ))}
          </Lines>
        </SectionCard>
      )}
      {brackets && brackets.length > 0 && (
        <SectionCard title="Federal Brackets Used">
          <Lines>
            {brackets.map(bracketTexts).map(({ from, to, rate }, index) => (
              <li key={index}>{`${from} – ${to} @ ${rate}`}</li>
            ))}
          </Lines>
        </SectionCard>
      )}
      <YearToDate choice={choice} pay_date={pay_date} />
    </AutoGrid>
  )
})

/**
 * A component of its own, so that the arrival of the totals redraws this card and leaves the other
 * two alone. The totals are read with optional chaining, so an answer without a body still draws
 * the lines.
 */
function YearToDate({ choice, pay_date }: Pick<Props, 'choice' | 'pay_date'>) {
  // The inner query runs first because its data is an argument of the outer one. That data is
  // undefined until the profile loads, so the outer query is built once without the company and
  // again with it. Both hooks run on every drawing, in the same order, as React requires.
  const yearToDate = useQuery(payrollYtdQuery(choice, useQuery(companyProfileQuery).data, pay_date))
  return (
    <SectionCard title="Year-to-Date Summary">
      <Loaded query={yearToDate} what="year-to-date totals" rows={2}>
        {(totals) => (
          <Lines>
            <Line label="Gross">{money(totals?.gross_pay)}</Line>
            <Line label="Tax Paid">{money(totals?.tax)}</Line>
            <Line label="Vacation Paid">{money(totals?.vacation_pay)}</Line>
            {choice.region === 'ca' && <Line label="RRSP">{money(totals?.retirement)}</Line>}
            {choice.region === 'us' && <Line label="401(k)">{money(totals?.retirement)}</Line>}
          </Lines>
        )}
      </Loaded>
    </SectionCard>
  )
}
