import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useCallback, useEffect, useState, useSyncExternalStore } from 'react'
import { useSearchParams } from 'react-router'
import { formatLocalDate } from '@/core/dates/timezoneUtils'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import { isFinalized, type PayFrequency } from '../common/payrollRecord'
import { employeeRecordQuery } from './payrollApi'
import { type PayrollChoice, placeIn, placeOf } from './payrollChoice'
import { createPayrollRun } from './payrollRunStore'

const choiceIn = (address: URLSearchParams): PayrollChoice => ({
  employee: null,
  region: 'ca',
  code: '',
  startDate: address.get('from') ?? '',
  endDate: address.get('to') ?? '',
  payFrequency: (address.get('pay_frequency') || 'biweekly') as PayFrequency,
  month: formatLocalDate(new Date()).slice(0, 7),
})

/**
 * The page's one run, fed with the company's pay frequency and the chosen employee's recurring deductions. What is chosen
 * stands in the address, for whoever goes to the hours and comes back.
 */
export function usePayrollRun() {
  const [address, setAddress] = useSearchParams()
  const queryClient = useQueryClient()
  const [run] = useState(() =>
    createPayrollRun(choiceIn(address), (id) => queryClient.fetchQuery(employeeRecordQuery(id))),
  )
  const [linkedId, setLinkedId] = useState(Number(address.get('employee_id')) || undefined)
  const state = useSyncExternalStore(run.subscribe, run.getState)
  // Answers that come after the page was left find another run, and say nothing.
  useEffect(() => run.empty, [run])

  const [isFrequencyTouched, setFrequencyTouched] = useState(() => address.has('pay_frequency'))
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

  const { employee, startDate, endDate, region, code } = state.choice
  const employeeId = employee?.id
  const profile = useQuery(employeeRecordQuery(employeeId ?? linkedId))
  useEffect(() => {
    if (employeeId) setLinkedId(undefined)
    if (profile.data && employeeId) run.applyProfile(profile.data)
    else if (profile.data && linkedId && !company.isPending)
      run.choose({ employee: profile.data, ...placeIn(address, profile.data, company.data) })
  }, [run, profile.data, employeeId, linkedId, company.isPending, company.data, address])

  // The place of the profile, which may be corrected there meanwhile, and what a period was finalized under show by themselves.
  const own = employee && placeOf(employee, company.data)
  const isOwnPlace = own?.region === region && (own.code === code || isFinalized(state.record ?? {}))
  const chosen = {
    employee_id: String(employeeId),
    from: startDate,
    to: endDate,
    ...(isOwnPlace ? { region: '', province: '' } : { region, province: code }),
    pay_frequency: state.usualFrequency,
  }
  const isTold = Object.entries(chosen).every(([name, value]) => address.get(name) === value)
  useEffect(() => {
    if (employeeId && !isTold) setAddress({ ...Object.fromEntries(address), ...chosen }, { replace: true })
  })

  return { run, state, choosePayFrequency, company, profile }
}
