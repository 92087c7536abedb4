/*
 * Reads a payroll's payment status, requests a payment and asks for an employee's mapping. Both
 * payment calls unwrap their answers in the same way, so callers see one flat shape.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollPayment } from './payrollPayment'

type PaymentAnswer = (PayrollPayment & { payment?: PayrollPayment }) | null

/**
 * The payment may be nested or be the answer itself: { payment: { status: 'paid' } } and { status:
 * 'paid' } give the same result. A null answer becomes an empty object.
 */
const paymentIn = ({ data }: { data: PaymentAnswer }): PayrollPayment => data?.payment ?? (data || {})

export const payrollPaymentQuery = (finalized_payroll_id: number | null | undefined) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'payment', finalized_payroll_id],
    enabled: Boolean(finalized_payroll_id),
    queryFn: () =>
      apiClient
        .get<PaymentAnswer>('/automation/payroll/payment/status', { params: { finalized_payroll_id } })
        .then(paymentIn),
  })

export const requestPayrollPayment = (request: { finalized_payroll_id: number; partner: string }) =>
  apiClient.post<PaymentAnswer>('/automation/payroll/payment/request', request).then(paymentIn)

export async function requestEmployeeProviderMapping(request: { employee_id: number; provider: string }) {
  await apiClient.post('/automation/payroll/employee-mapping/request', request)
}
