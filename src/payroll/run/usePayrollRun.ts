import { useQuery } from '@tanstack/react-query'
import { useCallback, useEffect, useState, useSyncExternalStore } from 'react'
import { formatLocalDate } from '@/core/dates/timezoneUtils'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import type { PayFrequency } from '../common/payrollRecord'
import { employeeRecordQuery } from './payrollApi'
import { createPayrollRun } from './payrollRunStore'

const openPage = () =>
  createPayrollRun({
    employee: null,
    region: 'ca',
    code: '',
    startDate: '',
    endDate: '',
    payFrequency: 'biweekly',
    month: formatLocalDate(new Date()).slice(0, 7),
  })

/** The page's one run, fed with the company's pay frequency and the chosen employee's recurring deductions. */
export function usePayrollRun() {
  const [run] = useState(openPage)
  const state = useSyncExternalStore(run.subscribe, run.getState)
  // Answers that come after the page was left find another run, and say nothing.
  useEffect(() => run.empty, [run])

  const [isFrequencyTouched, setFrequencyTouched] = useState(false)
  const company = useQuery(companyProfileQuery)
  const usualFrequency = company.data?.default_pay_frequency || company.data?.company_default_pay_frequency
  useEffect(() => {
    if (usualFrequency && !isFrequencyTouched) run.choose({ payFrequency: usualFrequency as PayFrequency })
  }, [run, usualFrequency, isFrequencyTouched])

  const choosePayFrequency = useCallback(
    (frequency: PayFrequency) => {
      setFrequencyTouched(true)
      run.choosePayFrequency(frequency)
    },
    [run],
  )

  const employeeId = state.choice.employee?.id
  const profile = useQuery(employeeRecordQuery(employeeId))
  useEffect(() => {
    if (profile.data && employeeId) run.applyProfile({ ...profile.data, id: employeeId })
  }, [run, profile.data, employeeId])

  return { run, state, choosePayFrequency, company, profile }
}
