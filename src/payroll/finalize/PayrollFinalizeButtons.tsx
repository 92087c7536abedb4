import Download from '@mui/icons-material/DownloadOutlined'
import Send from '@mui/icons-material/SendOutlined'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { requestErrorMessage } from '@/leave/shared/requestErrors'
import { HintedButton } from '../common/HintedButton'
import type { PayrollRecord } from '../common/payrollRecord'
import { finalizePayroll } from './finalizeApi'
import { useFinalizing } from './useFinalizing'

const ACTIONS = [
  {
    sendsEmail: false,
    children: 'Finalize + Download Employee Payslip',
    hint: 'Finalize payroll, lock the run, and download the employee-safe payslip PDF without e-mailing the employee.',
    variant: 'contained',
    color: 'primary',
    startIcon: <Download />,
  },
  {
    sendsEmail: true,
    children: 'Finalize Payroll + Send to Employee',
    hint: 'Finalize payroll, lock the record, and e-mail the employee a payslip (manager copy downloaded too).',
    variant: 'outlined',
    color: 'success',
    startIcon: <Send />,
  },
] as const

interface Props {
  /** The editor's record, or only the employee, region and period of a saved one. */
  payroll: PayrollRecord
  disableFinalize?: boolean
  size?: 'small'
}

/** Two buttons for a `Row`; `FinalizeCaption` belongs under them. */
export function PayrollFinalizeButtons({ payroll, disableFinalize, size }: Props) {
  const finalizing = useFinalizing<{ record: PayrollRecord; sendsEmail: boolean }>({
    mutationFn: ({ record, sendsEmail }) => finalizePayroll(record, sendsEmail),
    successText: (_, { sendsEmail }) =>
      sendsEmail ? 'PDF downloaded and e-mailed to employee ✅' : 'PDF downloaded ✅',
    failureText: (error) => `Export failed: ${requestErrorMessage(error, 'Export failed.')}`,
  })

  function finalize(sendsEmail: boolean) {
    if (payroll.recruiter_id) finalizing.run({ record: payroll, sendsEmail })
    else notify('Missing recruiter or dates for export.', { variant: 'error' })
  }

  return ACTIONS.map(({ sendsEmail, ...button }) => (
    <HintedButton
      key={button.children}
      {...button}
      size={size}
      disabled={disableFinalize || finalizing.isBusy}
      loading={finalizing.sending?.sendsEmail === sendsEmail}
      loadingPosition="start"
      onClick={() => finalize(sendsEmail)}
    />
  ))
}

export const FinalizeCaption = () => (
  <Muted variant="caption">
    Employee Payslip actions finalize the payroll run first. The blue action downloads the employee-safe PDF without
    e-mail. The green action finalizes, downloads the manager copy, and e-mails the employee payslip.
  </Muted>
)
