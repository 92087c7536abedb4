import { queryOptions } from '@tanstack/react-query'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { fetchFile } from '../../common/payrollFiles'
import { allPayrollQueries } from '../../common/payrollQueries'
import { LONGEST_PERIOD_DAYS, payslipsEndingIn } from '../../ledger/ledgerApi'
import { formLists } from '../yearEndForms'
import type { NewRoe, RecordOfEmployment, RoeEmployeeSummary } from './recordOfEmployment'

const FIRST_DAY_OF_ALL = '1970-01-01'

export const roeApi = {
  create: (roe: NewRoe) => apiClient.post('/roe/create', roe),
  setStatus: (id: number, status: 'approved' | 'rejected') =>
    apiClient.put(`/roe/${id}/update-status`, { status, comment: status === 'rejected' ? 'Rejected by manager' : '' }),
  remove: (id: number) => apiClient.delete(`/roe/${id}/delete`),
  pdf: (id: number) => fetchFile(`/roe/${id}/export-pdf`),
  xml: (id: number) => fetchFile(`/roe/${id}/export-xml`),
}

export const roeListQuery = queryOptions({
  ...formLists('roe'),
  queryFn: async () => listIn<RecordOfEmployment>((await apiClient.get('/roe/list')).data),
})

/** An employee's payslips since their first day, in the middle of whose period they may have come. */
export const roePayslipsQuery = (recruiter_id: number | null, hireDate?: string | null) => {
  const firstDay = hireDate || FIRST_DAY_OF_ALL
  return queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'roe', 'payslips', recruiter_id, firstDay],
    enabled: recruiter_id !== null,
    queryFn: () => payslipsEndingIn(firstDay, addDays(todayIn(), LONGEST_PERIOD_DAYS), recruiter_id),
  })
}

export const roeSummaryQuery = (employeeId: number | null) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'roe', 'summary', employeeId],
    queryFn: async () => (await apiClient.get<RoeEmployeeSummary | null>(`/roe/summary/${employeeId}`)).data || null,
    enabled: employeeId !== null,
  })
