import Send from '@mui/icons-material/SendOutlined'
import Button from '@mui/material/Button'
import { inNewTab } from '@/core/ui/ExternalLink'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import type { Column } from '@/core/ui/table/DataTable'
import { allPayrollQueries } from '../common/payrollQueries'
import type { Steps } from '../common/useSteps'
import { type SavedPayslip, savedPayslipsApi } from './savedPayslipsApi'

export const payslipName = ({ recruiter_name, start_date }: SavedPayslip) => `${recruiter_name}, ${start_date}`

function PayslipActions({ payslip, take, isBusy }: Steps & { payslip: SavedPayslip }) {
  const { id } = payslip
  const download = () =>
    take({
      send: () => savedPayslipsApi.download(id, `payroll-${id}.pdf`),
      failureText: 'Failed to download the payslip.',
    })
  const issue = () =>
    take({
      send: () => savedPayslipsApi.issue(id),
      reloads: allPayrollQueries,
      successText: 'Payslip issued.',
      failureText: 'Failed to issue the payslip.',
    })
  return (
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
        disabled={isBusy}
        onClick={issue}
      >
        <Send fontSize="small" />
      </IconAction>
    </Row>
  )
}

export const savedPayslipColumns = (steps: Steps): Column<SavedPayslip>[] => [
  { label: 'Recruiter', cell: (payslip) => payslip.recruiter_name },
  { label: 'Month', noWrap: true, cell: (payslip) => payslip.month },
  { label: 'Start', noWrap: true, cell: (payslip) => payslip.start_date },
  { label: 'End', noWrap: true, cell: (payslip) => payslip.end_date },
  { label: 'Actions', isAction: true, cell: (payslip) => <PayslipActions payslip={payslip} {...steps} /> },
]
