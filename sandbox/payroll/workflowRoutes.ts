/*
 * Sends a finalized payroll to a payment partner and reports how that stands. A request passes its
 * checks, runs the partner's step, and stores the outcome on the payroll row, from which the
 * status route reads it back. Two accounting partners get a journal posted; any other name only
 * yields a status and a reference.
 */
import { isPaymentUnderWay, type PayrollPayment } from '@/payroll/workflow/payrollPayment'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { refuse } from '../core/session'
import { postPayrollJournal } from './accounting/payrollJournal'
import type { FinalizedPayroll, Tenant } from './data'

/**
 * The status has a column of its own, which overrides one inside the stored payment. The
 * employee's outside id is read from the staff record at each call.
 */
const paymentOf = ({ find }: Tenant, row: FinalizedPayroll): PayrollPayment => ({
  ...row.payment,
  status: row.payment_status,
  external_employee_id: find('staff', row.employee_id).profile.external_payroll_employee_id as string | undefined,
})

function runWorkflow(request: StaffRequest, row: FinalizedPayroll, partner: string): PayrollPayment {
  if (partner !== 'xero' && partner !== 'quickbooks')
    return { status: partner === 'zapier' ? 'sent_to_zapier' : 'requested', partner_reference: `PAY-${row.id}` }
  const { journalId, problem } = postPayrollJournal(request, partner, row)
  // A posting problem is returned as an outcome, so it is stored with the payroll and can be shown
  // later.
  return problem
    ? { status: 'failed', last_error: problem }
    : { status: `posted_${partner}`, partner_reference: journalId }
}

export function workflowRoutes(payroll: StaffRoutes) {
  payroll.get('/automation/payroll/payment/status', (request) => ({
    payment: paymentOf(request, request.find('finalized_payrolls', request.query.finalized_payroll_id)),
  }))

  payroll.post('/automation/payroll/payment/request', (request) => {
    const row = request.find('finalized_payrolls', request.body.finalized_payroll_id)
    if (!row.is_latest) refuse(409, 'This payroll has been corrected or deleted since.')
    if (isPaymentUnderWay(paymentOf(request, row))) refuse(409, 'This payroll has already been sent.')
    const partner = String(request.body.partner ?? 'zapier')
    const { status, ...outcome } = runWorkflow(request, row, partner)
    const changes = { payment_status: status ?? 'requested', payment: { ...outcome, partner } }
    return { payment: paymentOf(request, request.change('finalized_payrolls', row.id, changes)) }
  })

  // The outside provider answers at once.
  payroll.post('/automation/payroll/employee-mapping/request', ({ find, change, body }) => {
    const { id, profile } = find('staff', body.employee_id)
    // An id that exists is kept, so repeated requests agree. Otherwise employee 7 gets EMP-1007.
    const external_payroll_employee_id = profile.external_payroll_employee_id || `EMP-${1000 + id}`
    change('staff', id, { profile: { ...profile, external_payroll_employee_id } })
  })
}
