/*
 * Warns that a year-end slip covering this payroll was already issued, so other amounts would
 * leave it out of date. The region picks the kind of slip and the pay date picks its year.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import type { PayrollRecord } from '../common/payrollRecord'
import { computePayDate } from '../editor/payDate'
import { employeeFormsQuery } from '../year_end/yearEndForms'

/** For a payroll of a year whose slip the employee has already. */
export function IssuedFormNote({ payroll }: { payroll: PayrollRecord }) {
  const { recruiter_id, region } = payroll
  const [type, name] = region === 'us' ? (['w2', 'W-2'] as const) : (['t4', 'T4'] as const)
  // The year of payment counts, not that of the work: December days paid on 2027-01-03 look up the
  // slip of 2027.
  const year = computePayDate(payroll, useQuery(companyProfileQuery).data).slice(0, 4)
  const forms = useQuery(employeeFormsQuery(type, recruiter_id, Number(year)))
  if (!forms.data?.some(({ status }) => status === 'issued')) return null
  return (
    <Alert severity="warning">
      The {name} of {year} has been issued. If you finalize other amounts here, make it anew afterwards, under “
      {name.replace('-', '')}”.
    </Alert>
  )
}
