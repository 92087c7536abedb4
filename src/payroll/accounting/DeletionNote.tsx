import DialogContentText from '@mui/material/DialogContentText'
import { type UseQueryResult, useQueries } from '@tanstack/react-query'
import { shortList } from '@/core/format'
import type { PayrollRecord } from '../common/payrollRecord'
import { finalizedPayrollQuery } from '../finalize/finalizedPayroll'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'
import { isPaymentSent } from '../workflow/payrollPayment'
import { postedJournals } from './books'

const summaryOf = (lookups: UseQueryResult<FinalizedPayrollRow | null>[]) => ({
  journals: lookups.flatMap(({ data }) => (data ? postedJournals(data) : [])),
  isPaid: lookups.some(({ data }) => isPaymentSent({ status: data?.payment_status })),
  isLooking: lookups.some(({ isLoading }) => isLoading),
  hasFailed: lookups.some(({ error }) => error),
})

function booksLine({ journals, isLooking, hasFailed }: ReturnType<typeof summaryOf>) {
  if (isLooking) return 'Looking for its journals in the books…'
  if (journals.length)
    return `The books keep what was posted: ${shortList(journals)}. Reverse it there, or finalize the same period again and sync it.`
  return hasFailed ? 'Whether a journal was posted to the books could not be read.' : ''
}

/** For the question before payslips are deleted: what may go with them, and what stays in the books. */
export function DeletionNote({ runs }: { runs: readonly PayrollRecord[] }) {
  const summary = useQueries({ queries: runs.map(finalizedPayrollQuery), combine: summaryOf })
  const books = booksLine(summary)
  return (
    <>
      <DialogContentText>
        The payslip can no longer be downloaded, and its payroll may go with it: out of the ledger, the year to date and
        the year-end slips.
      </DialogContentText>
      {summary.isPaid && (
        <DialogContentText>A payment has been sent for it already, which this does not take back.</DialogContentText>
      )}
      {books && <DialogContentText role="status">{books}</DialogContentText>}
    </>
  )
}
