/*
 * Lists the logged edits of payroll values in a read-only table, with the old value beside the new
 * one. A single query supplies the rows, and the whole query goes to the table too, so that it can
 * show loading and failure by itself. There is no paging or filter: what the query returns is what
 * the table gets.
 */
import { useQuery } from '@tanstack/react-query'
import { isoToZonedInput } from '@/core/dates/timezoneUtils'
import { resolveTimezone } from '@/core/dates/zones'
import { humanizeCode } from '@/core/format'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type PayrollEditLogEntry, payrollEditLogQuery } from './payrollAuditApi'

const COLUMNS: Column<PayrollEditLogEntry>[] = [
  { label: 'Editor', width: '20%', cell: (edit) => edit.edited_by },
  { label: 'Recruiter', width: '18%', cell: (edit) => edit.recruiter_name },
  { label: 'Month', width: '10%', cell: (edit) => edit.month },
  { label: 'Field', width: '16%', cell: (edit) => humanizeCode(edit.field) },
  { label: 'Old Value', width: '10%', numeric: true, cell: (edit) => edit.old_value },
  { label: 'New Value', width: '10%', numeric: true, cell: (edit) => edit.new_value },
  {
    label: 'Edited At',
    width: '16%',
    // The time is shown in the resolved timezone, not as stored. Replacing the "T" turns the form
    // made for an input into readable text, such as "2024-03-01 09:30".
    cell: (edit) => isoToZonedInput(edit.edited_at, resolveTimezone()).replace('T', ' '),
  },
]

export function PayrollAuditHistoryPage() {
  const edits = useQuery(payrollEditLogQuery)
  return (
    <WorkspacePageHero title="Payroll Audit History">
      <DataTable
        label="Audit history"
        columns={COLUMNS}
        rows={edits.data}
        query={edits}
        emptyText="No audit history found."
      />
    </WorkspacePageHero>
  )
}

/**
 * The layout is added here, so that the page component can also be placed inside another one.
 */
export const PayrollAuditHistoryRoute = () => (
  <StandalonePage>
    <PayrollAuditHistoryPage />
  </StandalonePage>
)
