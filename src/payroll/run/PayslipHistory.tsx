/*
 * Lists the saved payrolls for the current choice and lets each be finalized or deleted. The rows
 * come from a query built from `choice`, and `payrollOf` reshapes a row into the record that the
 * finalize buttons, the summary line and the deletion note take. Delete only stores the row in
 * `doomed`, which opens the dialog, and the request goes out from there. Success invalidates the
 * payroll queries, and as the history key begins with their key, the table is fetched again.
 */
import Button from '@mui/material/Button'
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatDate } from '@/core/dates/formatDate'
import { NO_VALUE } from '@/core/format'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { employeeName } from '@/manager/shared/employee'
import { DeletionNote } from '../accounting/DeletionNote'
import { twoDecimals } from '../common/payrollFormat'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollRecord } from '../common/payrollRecord'
import { FinalizeCaption, PayrollFinalizeButtons } from '../finalize/PayrollFinalizeButtons'
import { runLine } from '../finalize/useFinalizing'
import { deletePayrollEntry, type PayslipHistoryRow, payslipHistoryQuery } from './payrollApi'
import type { PayrollChoice } from './payrollChoice'

/**
 * These cells need nothing but the row, so they can sit outside the component. The Actions column
 * is added during rendering because it needs the employee, the choice and the setter.
 */
const COLUMNS: Column<PayslipHistoryRow>[] = [
  { label: 'Start', noWrap: true, cell: (row) => formatDate(row.start_date) },
  { label: 'End', noWrap: true, cell: (row) => formatDate(row.end_date) },
  { label: 'Region', cell: (row) => row.region?.toUpperCase() },
  { label: 'Net Pay ($)', numeric: true, cell: (row) => twoDecimals(row.net_pay) },
  { label: 'Finalized', cell: (row) => (row.finalized ? '✅' : NO_VALUE) },
]

/** Without the dates of a period the back end lists one month. */
function emptyTextOf({ startDate, endDate, month }: PayrollChoice) {
  const nothing = 'No saved payroll found for this employee'
  // This is the same test that `payslipHistoryQuery` uses to pick dates or month, so the text
  // describes what was really asked for. Change both together.
  if (startDate && endDate) return `${nothing}. Only the region chosen above is listed.`
  // A month such as 2024-03 becomes 2024-03-01, a full date that can be formatted, and only its
  // month and year are then shown.
  const shown = formatDate(`${month}-01`, null, { month: 'long', year: 'numeric' })
  return `${nothing} in ${shown}. Choose a pay period to see an earlier one.`
}

export function PayslipHistory({ employeeId, choice }: { employeeId: number; choice: PayrollChoice }) {
  const history = useQuery(payslipHistoryQuery(choice))
  // Null means that no dialog is open. The whole row is kept, so the dialog does not depend on the
  // row still being in the list.
  const [doomed, setDoomed] = useState<PayslipHistoryRow | null>(null)

  // A row names no employee, so the id and name come from outside it, and a missing region falls
  // back to the chosen one. Null dates become undefined, which leaves an entry without dates to be
  // told apart by its month.
  const payrollOf = (row: PayslipHistoryRow): PayrollRecord => ({
    recruiter_id: employeeId,
    employee_name: choice.employee ? employeeName(choice.employee) : undefined,
    region: row.region ?? choice.region,
    month: row.month,
    start_date: row.start_date ?? undefined,
    end_date: row.end_date ?? undefined,
    finalized: row.finalized,
  })
  const actions = (row: PayslipHistoryRow) => (
    <PayrollFinalizeButtons isSaved payroll={payrollOf(row)}>
      <Button size="small" color="error" onClick={() => setDoomed(row)}>
        Delete
      </Button>
    </PayrollFinalizeButtons>
  )

  // The length is turned into a boolean because React would print a bare 0 for an empty list.
  // While loading there is no data, so the caption stays away then too.
  return (
    <SectionCard>
      <DataTable
        label="Payslip history"
        columns={[...COLUMNS, { label: 'Actions', isAction: true, cell: actions }]}
        rows={history.data}
        query={history}
        emptyText={emptyTextOf(choice)}
        failureText="❌ Failed to fetch payslip history."
      />
      {Boolean(history.data?.length) && <FinalizeCaption />}
      {doomed && (
        <ConfirmAction
          title="Delete payroll entry"
          isDangerous
          action={{
            // The row itself is sent, not the result of `payrollOf`, so the region is the entry's
            // own and never one filled in from the choice.
            mutationFn: () => deletePayrollEntry(employeeId, doomed),
            invalidates: [allPayrollQueries],
            // The answer can be null, and `||` also replaces an empty message with the standard
            // text.
            successText: (answer) => answer?.message || '✅ Deleted successfully.',
          }}
          failureText="❌ An error occurred while deleting payroll."
          onClose={() => setDoomed(null)}
        >
          <DialogContentText>Are you sure you want to delete this payroll entry?</DialogContentText>
          <DialogContentText>{runLine(payrollOf(doomed))}</DialogContentText>
          {doomed.finalized && <DeletionNote payroll={payrollOf(doomed)} />}
        </ConfirmAction>
      )}
    </SectionCard>
  )
}
