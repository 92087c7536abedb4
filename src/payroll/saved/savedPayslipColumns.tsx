/*
 * Builds the columns of the saved payslips table, with download, view and e-mail actions in each
 * row. Downloads go through the steps that the page passes in, so they share its busy flag.
 * E-mailing is a money action of the row's own, started after a confirmation, and it stays blocked
 * while its outcome is unknown.
 */
import Send from '@mui/icons-material/SendOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { formatDate } from '@/core/dates/formatDate'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { ask } from '@/core/ui/ask'
import { inNewTab } from '@/core/ui/ExternalLink'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import type { Column } from '@/core/ui/table/DataTable'
import { allPayrollQueries } from '../common/payrollQueries'
import { PAYROLL_NOTICE } from '../common/say'
import { underButtons } from '../common/underButtons'
import type { Steps } from '../common/useSteps'
import { type SavedPayslip, savedPayslipsApi } from './savedPayslipsApi'

/**
 * Tells rows apart in spoken labels: one recruiter can have several payslips, so the start date is
 * added.
 */
export const payslipName = ({ recruiter_name, start_date }: SavedPayslip) =>
  `${recruiter_name}, ${formatDate(start_date)}`

/**
 * A component and not an inline cell, because the money action is a hook and needs a place of its
 * own per row.
 */
function PayslipActions({ payslip, take, isBusy }: Steps & { payslip: SavedPayslip }) {
  const { id } = payslip
  const download = () =>
    take({
      send: () => savedPayslipsApi.download(id, `payroll-${id}.pdf`),
      failureText: 'Failed to download the payslip.',
    })
  // The subject carries the payslip's id, so an unknown outcome for payslip 42 does not block the
  // sending of payslip 43.
  const issuing = useMoneyAction({
    subject: `payslip-mail:${id}`,
    mutationFn: () => savedPayslipsApi.issue(id),
    invalidates: [allPayrollQueries],
    successText: `Payslip e-mailed to ${payslip.recruiter_name}.`,
    failureText: 'Failed to issue the payslip.',
    notice: PAYROLL_NOTICE,
  })
  // Nothing is sent until the question is answered with yes. The question says that an earlier
  // mail does not prevent a new one.
  async function issue() {
    const isWanted = await ask({
      title: 'E-mail this payslip?',
      text: `${payslip.recruiter_name} is e-mailed the payslip of ${formatDate(payslip.start_date)} to ${formatDate(payslip.end_date)}, also when it was sent before.`,
      confirmLabel: 'E-mail it',
    })
    if (isWanted) issuing.run()
  }

  // Download waits for the shared flag alone. The issue button also waits for its own request and
  // stays disabled after a lost answer, where the alert below takes over. View is a link and is
  // not held back by either.
  return (
    <>
      <Row>
        <Button size="small" disabled={isBusy} onClick={download}>
          Download
        </Button>
        <Button size="small" component="a" {...inNewTab(`/payroll/download/${id}`)}>
          View
        </Button>
        <IconAction
          label={`Manually Issue ${payslipName(payslip)}`}
          hint="Manually Issue"
          disabled={isBusy || issuing.isPending || issuing.isUnknown}
          onClick={issue}
        >
          <Send fontSize="small" />
        </IconAction>
      </Row>
      {issuing.isUnknown && !issuing.isPending && (
        <Box sx={underButtons}>
          <NoAnswerAlert action={issuing}>
            This payslip may have been e-mailed. Ask the employee before you send it again.
          </NoAnswerAlert>
        </Box>
      )}
    </>
  )
}

/**
 * The steps are handed to every row's actions, so the list must be built again when the busy flag
 * changes.
 */
export const savedPayslipColumns = (steps: Steps): Column<SavedPayslip>[] => [
  { label: 'Recruiter', cell: (payslip) => payslip.recruiter_name },
  { label: 'Month', noWrap: true, cell: (payslip) => payslip.month },
  { label: 'Start', noWrap: true, cell: (payslip) => formatDate(payslip.start_date) },
  { label: 'End', noWrap: true, cell: (payslip) => formatDate(payslip.end_date) },
  { label: 'Actions', isAction: true, cell: (payslip) => <PayslipActions payslip={payslip} {...steps} /> },
]
