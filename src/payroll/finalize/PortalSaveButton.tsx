/*
 * A single button that finalizes a payroll and stores its payslip in the portal, for use outside
 * the row of finalize buttons. It checks the record first and shows an error instead of sending
 * one that is incomplete.
 */
import { notify } from '@/core/ui/notify'
import { requestErrorMessage } from '@/leave/shared/requestErrors'
import { HintedButton } from '../common/HintedButton'
import type { PayrollRecord } from '../common/payrollRecord'
import { finalizeAndSaveToPortal } from './finalizeApi'
import { useFinalizing } from './useFinalizing'

const HINT =
  'Save the internal finalized payroll PDF and metadata into the payslip portal/history table for later admin or employee-portal retrieval. This stores a persistent record; it is not the employee e-mail action.'

export function PortalSaveButton({ payroll, disableFinalize }: { payroll: PayrollRecord; disableFinalize: boolean }) {
  const saving = useFinalizing<{ record: PayrollRecord }>({
    mutationFn: ({ record }) => finalizeAndSaveToPortal(record),
    successText: '✅ Finalized payroll saved',
    failureText: (error) => `❌ ${requestErrorMessage(error, 'Save failed.')}`,
  })

  function save() {
    // Both dates are needed here, although `finalizeRequest` could fill them in:
    // `finalizeAndSaveToPortal` stores the record as it stands and names the file by its own
    // dates.
    if (payroll.recruiter_id && payroll.start_date && payroll.end_date) saving.run({ record: payroll })
    else notify('❌ Missing recruiter, start or end date.', { variant: 'error' })
  }

  return (
    <HintedButton
      hint={HINT}
      variant="outlined"
      disabled={disableFinalize || saving.isBusy}
      loading={Boolean(saving.sending)}
      onClick={save}
    >
      Finalize & Save to Portal History
    </HintedButton>
  )
}
