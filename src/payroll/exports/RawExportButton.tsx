/*
 * Offers the raw export of the working record and refuses it while dates are missing or the totals
 * are not current. A click reads the run's state once, checks it and hands the record to
 * exportRawPayroll, which saves before it downloads; that is why the payroll queries are
 * invalidated afterwards.
 */
import Button from '@mui/material/Button'
import { useAction } from '@/core/http/useAction'
import { allPayrollQueries } from '../common/payrollQueries'
import { PAYROLL_NOTICE, say } from '../common/say'
import type { PayrollRun } from '../run/payrollRunStore'
import { totalsStateOf } from '../run/runState'
import { exportRawPayroll } from './exportsApi'

export function RawExportButton({ run }: { run: PayrollRun }) {
  const exporting = useAction({
    mutationFn: exportRawPayroll,
    invalidates: [allPayrollQueries],
    successText: '✅ Export completed.',
    failureText: '❌ Failed to export payroll.',
    notice: PAYROLL_NOTICE,
    isRepeatable: true,
  })

  function exportPayroll() {
    // Read at the click and not subscribed to, so edits to the record do not redraw the button.
    const state = run.getState()
    const { record } = state
    if (!record?.start_date || !record.end_date)
      return say('❌ Please set both start and end dates before exporting.', 'error')
    // The export saves the record first, totals and all.
    if (totalsStateOf(state) !== 'current')
      return say('❌ The totals are not up to date. Load the preview or recalculate before exporting.', 'error')
    // The same snapshot that passed the checks above.
    exporting.run(record)
  }

  return (
    <Button variant="outlined" color="warning" loading={exporting.isPending} onClick={exportPayroll}>
      Raw export (not a finalized paystub)
    </Button>
  )
}
