/*
 * Holds two read-only parts of the editor: notices about doubtful values, and the debugging data
 * that came with a record. The notices are independent, so several can show at once, and none of
 * them blocks anything here. The tax notice needs a tax of exactly 0; a missing tax raises
 * nothing.
 */
import Alert from '@mui/material/Alert'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { amountOf, type DebugShift, type PayrollRecord } from '../common/payrollRecord'

/**
 * The comparison is strict: 10 raises nothing, 10.5 does. The alert spells out its own 10, so both
 * must change together.
 */
const UNUSUAL_VACATION_PERCENT = 10

/** What looks wrong, and is worth a second look before finalizing. */
export const PayrollChecks = ({ payroll }: { payroll: PayrollRecord }) => (
  <>
    {amountOf(payroll.vacation_percent) > UNUSUAL_VACATION_PERCENT && (
      <Alert severity="warning">Vacation pay exceeds 10 % — double-check this amount.</Alert>
    )}
    {payroll.region === 'ca' && !payroll.province && (
      <Alert severity="warning">Province is not selected — deductions may be incorrect.</Alert>
    )}
    {payroll.tax === 0 && <Alert severity="info">Tax is 0 %. Is this correct?</Alert>}
  </>
)

/**
 * The non-breaking spaces keep each heading on one line.
 */
const SHIFT_COLUMNS: Column<DebugShift>[] = [
  { label: 'Date', noWrap: true, cell: (shift) => shift.date },
  { label: 'Clock\u00a0In', cell: (shift) => shift.clock_in },
  { label: 'Clock\u00a0Out', cell: (shift) => shift.clock_out },
  { label: 'Duration\u00a0(hrs)', numeric: true, cell: (shift) => shift.duration_hours },
]

/**
 * Either card needs a list with entries, so a record without debugging data draws nothing, and the
 * table's empty text never comes into use.
 */
export const PayrollDiagnostics = ({ payroll: { debug_shifts, debug_logs } }: { payroll: PayrollRecord }) => (
  <>
    {debug_shifts && debug_shifts.length > 0 && (
      <SectionCard title={'🛠\u00a0Shift\u00a0Breakdown\u00a0(Debug)'}>
        <DataTable label="Shift breakdown" columns={SHIFT_COLUMNS} rows={debug_shifts} emptyText="" noCards />
      </SectionCard>
    )}
    {debug_logs && debug_logs.length > 0 && (
      <SectionCard title="🧾 Debug Logs">
        <TextList items={debug_logs} />
      </SectionCard>
    )}
  </>
)
