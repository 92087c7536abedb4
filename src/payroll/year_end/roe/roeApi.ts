import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { fetchFile } from '../../common/payrollFiles'
import { allPayrollQueries } from '../../common/payrollQueries'
import { formLists } from '../yearEndForms'
import type { NewRoe, RecordOfEmployment, RoeEmployeeSummary } from './recordOfEmployment'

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

export const roeSummaryQuery = (employeeId: number | null) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'roe', 'summary', employeeId],
    queryFn: async () => (await apiClient.get<RoeEmployeeSummary | null>(`/roe/summary/${employeeId}`)).data || null,
    enabled: employeeId !== null,
  })
