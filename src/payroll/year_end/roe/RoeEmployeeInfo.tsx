/*
 * Shows an employee's summary as three groups of labelled facts, with a hyphen where orHyphen
 * finds nothing to show. The object keys serve as labels and their order is the order on screen.
 */
import { Fact, Facts } from '@/core/ui/Facts'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { boxAmount, orHyphen } from '../yearEndForms'
import type { RoeEmployeeSummary } from './recordOfEmployment'

/**
 * The hyphen is checked first, so that a missing amount gets no dollar sign in front.
 */
const dollars = (amount: string | number | null | undefined) =>
  orHyphen(amount) === '-' ? '-' : `$${boxAmount(amount)}`

/**
 * Employee, ROE and pay may each be missing from the summary; their facts then stay in place
 * without a value, so the layout does not shift.
 */
export function RoeEmployeeInfo({ summary: { employee, roe, paystub } }: { summary: RoeEmployeeSummary }) {
  const groups = [
    {
      Name: employee?.name,
      Email: employee?.email,
      Role: employee?.role,
      SIN: employee?.sin,
      Status: employee?.status,
    },
    {
      'Province/State': employee?.province,
      'Last Day': roe?.last_day,
      'Latest Hours Worked': paystub?.hours_worked,
      'Latest EI': dollars(paystub?.ei),
    },
    {
      'Latest CPP': dollars(paystub?.cpp),
      'Latest Net Pay': dollars(paystub?.net_pay),
      'Latest Gross Pay': dollars(paystub?.gross_pay),
      'Hiring Date': employee?.hire_date,
    },
  ]
  // The groups are fixed in number and order, which makes the index good enough as a key.
  return (
    <Section title="Employee Info">
      <AutoGrid min={260} sx={{ alignItems: 'start', typography: 'body2' }}>
        {groups.map((facts, index) => (
          <Facts key={index}>
            {Object.entries(facts).map(([label, value]) => (
              <Fact key={label} label={`${label}:`}>
                {String(orHyphen(value))}
              </Fact>
            ))}
          </Facts>
        ))}
      </AutoGrid>
    </Section>
  )
}
