/*
 * Builds the finalize request from a payroll record, sends it, and saves the returned payslip to
 * disk or to the portal. The same lists of fields decide what is sent and what is compared with an
 * already finalized payroll, so a field added to them affects both. Finalizing and fetching the
 * PDF are one request; the portal takes a second one after it.
 */
import { formatLocalDate } from '@/core/dates/timezoneUtils'
import { saveFile } from '@/core/files/saveFile'
import { humanizeCode } from '@/core/format'
import { apiClient } from '@/core/http/apiClient'
import { toCents } from '@/core/money/cents'
import { formatPayrollMoney } from '../common/payrollFormat'
import {
  amountOf,
  isVacationInGross,
  mapFields,
  PAYROLL_ONE_OFF_FIELDS,
  type PayrollRecord,
  RECURRING_DEDUCTION_FIELDS,
} from '../common/payrollRecord'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'
import { lastDayOfMonth } from '../periods/payPeriods'

/**
 * Unlike the inputs below, a result of 0 is sent as 0.
 */
const RESULTS = [
  'regular_hours',
  'overtime_hours',
  'holiday_hours',
  'regular_pay',
  'overtime_pay',
  'holiday_pay',
  'gross_pay',
  'vacation_pay',
  'total_deductions',
  'net_pay',
] as const

/** Sent only when they are not 0. */
const INPUTS = [
  'rate',
  'hours_worked',
  'vacation_percent',
  ...PAYROLL_ONE_OFF_FIELDS,
  ...RECURRING_DEDUCTION_FIELDS,
] as const

/**
 * Fills in what is missing: month 2026-02 without dates starts on 2026-02-01 and ends on the last
 * day of that month. With neither a month nor a start, the current local month is taken.
 */
function periodOf({ month, start_date, end_date }: PayrollRecord) {
  const ownMonth = month?.length === 7 ? month : undefined
  const start = start_date || `${ownMonth ?? formatLocalDate(new Date()).slice(0, 7)}-01`
  return { start_date: start, end_date: end_date || lastDayOfMonth(start), month: ownMonth ?? start.slice(0, 7) }
}

/** A record that holds only whose pay it is and for when, as a history row does, sends no amounts. */
export function finalizeRequest(payroll: PayrollRecord): PayrollRecord {
  const { recruiter_id, region = 'ca', pay_frequency, state, province, include_vacation_in_gross = null } = payroll
  // Where `amountOf` gives 0, a result goes out as the record has it, so 0 stays 0 and a missing
  // one stays undefined; an input is left out. For the US, `province` stands in for an empty
  // `state`.
  return {
    recruiter_id,
    region,
    ...periodOf(payroll),
    ...mapFields(RESULTS, (name) => amountOf(payroll[name]) || payroll[name]),
    ...mapFields(INPUTS, (name) => amountOf(payroll[name]) || undefined),
    ...(include_vacation_in_gross !== null && { include_vacation_in_gross: isVacationInGross(payroll) }),
    pay_frequency,
    ...(region === 'us' ? { state: state || province } : { province }),
  }
}

/** "Commission from $100.00 to $0.00": the entered amounts that finalizing this record would change. */
export const changedAmounts = (payroll: PayrollRecord, finalized: FinalizedPayrollRow): string[] =>
  [...PAYROLL_ONE_OFF_FIELDS, ...RECURRING_DEDUCTION_FIELDS, 'rate' as const]
    .filter((name) => finalized[name] !== undefined && toCents(finalized[name]) !== toCents(payroll[name]))
    .map((name) => {
      const [before, after] = [finalized, payroll].map((row) => formatPayrollMoney(row[name]))
      return `${humanizeCode(name)} from ${before} to ${after}`
    })

/** Whether finalizing this record would put other amounts in the place of those that were finalized. */
export function paysOtherwise(payroll: PayrollRecord, finalized: FinalizedPayrollRow): boolean {
  // A saved payroll is finalized as it is stored.
  if (payroll.net_pay === undefined) return false
  // A row built from the marks on a record has no net pay to compare, so it counts as different
  // and the user is asked.
  if (finalized.net_pay === undefined) return true
  // Compared in cents; fields that the finalized row lacks are passed over.
  return [...RESULTS, ...INPUTS].some(
    (name) => finalized[name] !== undefined && toCents(finalized[name]) !== toCents(payroll[name]),
  )
}

const payslipName = ({ start_date, end_date, recruiter_id }: PayrollRecord) =>
  `payslip_${start_date}_${end_date}_${recruiter_id}.pdf`

/** Gives the payslip of what was finalized. */
async function finalizeAndExport(request: PayrollRecord, email_to_employee: boolean) {
  const body = { ...request, email_to_employee, download: true }
  const { data } = await apiClient.post<Blob>('/automation/payroll/finalize-and-export', body, { responseType: 'blob' })
  return data
}

/**
 * The file is saved with the e-mail too. Its name comes from the request, whose dates are filled
 * in.
 */
export async function finalizePayroll(payroll: PayrollRecord, email_to_employee: boolean) {
  const request = finalizeRequest(payroll)
  saveFile(await finalizeAndExport(request, email_to_employee), payslipName(request))
}

/**
 * Turns bytes into characters one by one, since `btoa` takes only codes up to 255 and spreading a
 * large file into one `fromCharCode` call could exceed the limit on arguments.
 */
const toBase64 = (bytes: ArrayBuffer) =>
  btoa(Array.from(new Uint8Array(bytes), (byte) => String.fromCharCode(byte)).join(''))

/**
 * The order is fixed, as the second request carries the PDF from the first. If the second fails,
 * the payroll is finalized but not stored in the portal.
 */
export async function finalizeAndSaveToPortal(payroll: PayrollRecord) {
  const payslip = await finalizeAndExport(finalizeRequest(payroll), false)
  await apiClient.post('/main/payroll/save-finalized', {
    ...payroll,
    employee_id: payroll.recruiter_id,
    file_data: toBase64(await payslip.arrayBuffer()),
    file_name: payslipName(payroll),
    content_type: 'application/pdf',
  })
}
