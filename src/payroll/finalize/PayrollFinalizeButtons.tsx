/*
 * Shows the buttons that finalize one payroll run, with room for the caller's own buttons in the
 * same row. A click goes through `press`, which checks for an employee and then hands the step to
 * `useFinalizing`; that hook asks any question, sends the request and reports the result. Its
 * state comes back to the row to disable the buttons, to mark the one at work and to show a
 * warning when the outcome is unknown. The row is keyed by run, so this state isn't carried over
 * to another employee or period.
 */
import Download from '@mui/icons-material/DownloadOutlined'
import Send from '@mui/icons-material/SendOutlined'
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { HintedButton } from '../common/HintedButton'
import type { PayrollRecord } from '../common/payrollRecord'
import { underButtons } from '../common/underButtons'
import type { FinalizeStep } from './finalizeAgain'
import { runKeyOf, useFinalizing } from './useFinalizing'

/**
 * The order counts: a saved payroll gets the first two entries by `slice(0, 2)`, so the portal
 * step has to stay last. `as const` keeps each `step` a literal that fits `FinalizeStep`.
 */
const ACTIONS = [
  {
    step: 'download',
    children: 'Finalize + Download Employee Payslip',
    hint: 'Finalize payroll, lock the run, and download the employee-safe payslip PDF without e-mailing the employee.',
    variant: 'contained',
    color: 'primary',
    startIcon: <Download />,
  },
  {
    step: 'mail',
    children: 'Finalize Payroll + Send to Employee',
    hint: 'Finalize payroll, lock the record, and e-mail the employee a payslip (manager copy downloaded too).',
    variant: 'outlined',
    color: 'success',
    startIcon: <Send />,
  },
  {
    step: 'save',
    children: 'Finalize & Save to Portal History',
    hint: 'Save the internal finalized payroll PDF and metadata into the payslip portal/history table for later admin or employee-portal retrieval. This stores a persistent record; it is not the employee e-mail action.',
    variant: 'outlined',
    color: 'primary',
  },
] as const

interface Props {
  /** The editor's record, or only the employee, region and period of a saved one. */
  payroll: PayrollRecord
  /**
   * Holds for the finalize buttons only; `children` are rendered as they come.
   */
  disableFinalize?: boolean
  /** Of a saved payroll, the payslip is in the portal already. */
  isSaved?: boolean
  /**
   * Called after a success, with the record that was sent.
   */
  onFinalized?: (record: PayrollRecord) => void
  /** Further buttons of the row. */
  children: ReactNode
}

/** A row of buttons; `FinalizeCaption` belongs under it. */
export const PayrollFinalizeButtons = (props: Props) => <ButtonsOfRun key={runKeyOf(props.payroll)} {...props} />

/**
 * Apart from the exported component so that the key can remount it: when, say, the end date
 * changes, the hook below starts afresh.
 */
function ButtonsOfRun({ payroll, disableFinalize, isSaved, onFinalized, children }: Props) {
  const finalizing = useFinalizing(payroll, onFinalized)

  function press(step: FinalizeStep) {
    if (!payroll.recruiter_id) notify('Missing recruiter or dates for export.', { variant: 'error' })
    else finalizing.start(step)
  }

  // The buttons are disabled while a finalize runs anywhere on the page, but only the one whose
  // step is being sent here shows as loading. The warning about an unknown outcome waits until
  // nothing is running.
  return (
    <>
      <Row justify={isSaved ? 'end' : 'start'}>
        {ACTIONS.slice(0, isSaved ? 2 : 3).map(({ step, ...button }) => (
          <HintedButton
            key={step}
            {...button}
            size={isSaved ? 'small' : 'medium'}
            disabled={disableFinalize || finalizing.isBusy || finalizing.isUnknown}
            loading={finalizing.sending === step}
            loadingPosition={'startIcon' in button ? 'start' : 'center'}
            onClick={firstClickOnly(() => press(step))}
          />
        ))}
        {children}
      </Row>
      {finalizing.isUnknown && !finalizing.isBusy && (
        <Box sx={underButtons}>
          <NoAnswerAlert action={finalizing}>
            This payroll may have been finalized, and its payslip e-mailed. Look in the history, and ask the employee
            before you e-mail it again.
          </NoAnswerAlert>
        </Box>
      )}
    </>
  )
}

/**
 * Explains the download and the e-mail, the two steps that a saved payroll keeps too.
 */
export const FinalizeCaption = () => (
  <Muted variant="caption">
    Employee Payslip actions finalize the payroll run first. “Download Employee Payslip” gives the employee-safe PDF
    without e-mail. “Send to Employee” downloads the manager copy, and e-mails the employee payslip.
  </Muted>
)
