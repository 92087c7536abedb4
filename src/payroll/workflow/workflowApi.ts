import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollRecord } from '../common/payrollRecord'
import type { PayrollPayment } from './payrollPayment'

type PaymentAnswer = (PayrollPayment & { payment?: PayrollPayment }) | null

const paymentIn = ({ data }: { data: PaymentAnswer }): PayrollPayment => data?.payment ?? (data || {})

/** The id of the newest finalized payroll of a record's employee, region and period; null when there is none. */
export function finalizedPayrollIdQuery({ recruiter_id, start_date, end_date, region }: PayrollRecord) {
  const run = { recruiter_id, start_date, end_date, region }
  const params = { ...run, finalized_only: true, latest_only: true, page_size: 1, page: 1 }
  return queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'finalized-id', run],
    enabled: Boolean(recruiter_id && start_date && end_date),
    async queryFn() {
      const { data } = await apiClient.get<{ rows?: PayrollRecord[] }>('/automation/payroll/raw', { params })
      const [row] = data?.rows ?? []
      // The ledger also lists shorter periods that lie within these dates.
      const isOfRun = (row?.start_date ?? start_date) === start_date && (row?.end_date ?? end_date) === end_date
      return (isOfRun && row?.id) || null
    },
  })
}

export const payrollPaymentQuery = (finalized_payroll_id: number | null | undefined) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'payment', finalized_payroll_id],
    enabled: Boolean(finalized_payroll_id),
    queryFn: () =>
      apiClient
        .get<PaymentAnswer>('/automation/payroll/payment/status', { params: { finalized_payroll_id } })
        .then(paymentIn),
  })

export const requestPayrollPayment = (request: { finalized_payroll_id: number; partner?: string }) =>
  apiClient.post<PaymentAnswer>('/automation/payroll/payment/request', request).then(paymentIn)

export async function requestEmployeeProviderMapping(request: { employee_id: number; provider: string }) {
  await apiClient.post('/automation/payroll/employee-mapping/request', request)
}
