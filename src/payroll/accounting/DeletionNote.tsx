/*
 * Warns, inside the question before payslips are deleted, about what the deletion leaves behind.
 * It looks up the payroll's ledger row and derives from it whether a payment went out and which
 * journals were posted. The general warning does not wait for that lookup, so the question can be
 * read at once.
 */
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import { shortList } from '@/core/format'
import type { PayrollRecord } from '../common/payrollRecord'
import { finalizedPayrollQuery } from '../finalize/finalizedPayroll'
import { isPaymentSent } from '../workflow/payrollPayment'
import { postedJournals } from './books'

/** For the question before payslips are deleted: what may go with them and, of a payroll that is known, what stays in the books. */
export function DeletionNote({ payroll = {} }: { payroll?: PayrollRecord }) {
  // A failed refetch keeps the data read earlier, so the error and the list of journals can show
  // together.
  const { data: finalized, isLoading, error } = useQuery(finalizedPayrollQuery(payroll))
  // Empty both while the row is unread and when nothing was posted; the loading and error texts
  // below tell these cases apart.
  const journals = finalized ? postedJournals(finalized) : []
  return (
    <>
      <DialogContentText>
        The payslip can no longer be downloaded, and its payroll may go with it: out of the ledger, the year to date and
        the year-end slips. What has been paid or posted to the books stays.
      </DialogContentText>
      {isPaymentSent({ status: finalized?.payment_status }) && (
        <DialogContentText>A payment has been sent for it already.</DialogContentText>
      )}
      <DialogContentText role="status">
        {isLoading && 'Looking for its journals in the books…'}
        {error && 'Whether a journal was posted to the books could not be read.'}
        {journals.length > 0 &&
          `The books keep what was posted: ${shortList(journals)}. Reverse it there, or finalize the same period again and sync it.`}
      </DialogContentText>
    </>
  )
}
