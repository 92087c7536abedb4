import { notify } from '@/core/ui/notify'
import { requestErrorMessage } from '@/leave/shared/requestErrors'
import { HintedButton } from '../shared/HintedButton'
import type { PayrollRecord } from '../shared/payrollRecord'
import { finalizeAndSaveToPortal } from './finalizeApi'
import { useFinalizing } from './useFinalizing'

const HINT =
  'Save the internal finalized payroll PDF and metadata into the payslip portal/history table for later admin or employee-portal retrieval. This stores a persistent record; it is not the employee e-mail action.'

export function PortalSaveButton({ payroll, disableFinalize }: { payroll: PayrollRecord; disableFinalize: boolean }) {
  const saving = useFinalizing({
    mutationFn: finalizeAndSaveToPortal,
    successText: '✅ Finalized payroll saved',
    onError: (error) => notify(`❌ ${requestErrorMessage(error, 'Save failed.')}`, { variant: 'error' }),
  })

  function save() {
    if (payroll.recruiter_id && payroll.start_date && payroll.end_date) saving.run(payroll)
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
