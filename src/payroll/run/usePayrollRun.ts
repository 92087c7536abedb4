import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect, useState, useSyncExternalStore } from 'react'
import { useSearchParams } from 'react-router'
import { formatLocalDate } from '@/core/dates/timezoneUtils'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import { useFinalizedPayroll } from '../finalize/finalizedPayroll'
import { employeeRecordQuery } from './payrollApi'
import type { PayrollBasis } from './payrollChoice'
import { createPayrollRun } from './payrollRunStore'

const basisIn = (address: URLSearchParams): PayrollBasis => ({
  employee: null,
  startDate: address.get('from') ?? '',
  endDate: address.get('to') ?? '',
  month: formatLocalDate(new Date()).slice(0, 7),
  picked: {
    region: address.get('region'),
    code: address.get('province'),
    payFrequency: address.get('pay_frequency'),
    isForDays: address.has('to'),
  },
})

/**
 * The page's one run, fed with the company's pay frequency and the chosen employee's recurring deductions. What is chosen
 * stands in the address, for whoever goes to the hours and comes back.
 */
export function usePayrollRun() {
  const [address, setAddress] = useSearchParams()
  const queryClient = useQueryClient()
  const [run] = useState(() => createPayrollRun(basisIn(address), queryClient))
  const [linkedId, setLinkedId] = useState(Number(address.get('employee_id')) || undefined)
  const state = useSyncExternalStore(run.subscribe, run.getState)
  useEffect(() => {
    // The last that a page hears before it is loaded anew, or dropped by a phone.
    document.addEventListener('visibilitychange', run.keepTyped)
    return () => {
      document.removeEventListener('visibilitychange', run.keepTyped)
      // Answers that come after the page was left find another run, and say nothing.
      run.empty()
    }
  }, [run])

  const company = useQuery(companyProfileQuery)
  useEffect(() => {
    if (company.data) run.choose({ company: company.data })
  }, [run, company.data])

  const { employee, startDate, endDate, picked } = state.basis
  const employeeId = employee?.id
  const profile = useQuery(employeeRecordQuery(employeeId ?? linkedId))
  const isPaid = Boolean(useFinalizedPayroll(state.record ?? {}))
  useEffect(() => {
    if (employeeId) setLinkedId(undefined)
    if (profile.data && employeeId && !isPaid) run.applyProfile(profile.data)
    else if (profile.data && !employeeId && !company.isPending) run.choose({ employee: profile.data, picked })
  }, [run, profile.data, employeeId, picked, isPaid, company.isPending])

  const chosen = {
    employee_id: String(employeeId),
    from: startDate,
    to: endDate,
    region: picked.region ?? '',
    province: picked.code ?? '',
    pay_frequency: picked.payFrequency ?? '',
  }
  const isTold = Object.entries(chosen).every(([name, value]) => address.get(name) === value)
  useEffect(() => {
    if (employeeId && !isTold) setAddress({ ...Object.fromEntries(address), ...chosen }, { replace: true })
  })

  return { run, state, company, profile }
}
