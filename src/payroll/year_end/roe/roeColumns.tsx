/*
 * Describes the columns of the ROE table and what can be done with a row. The actions run through
 * the shared desk, which gets the request, the question to put before it and the texts to show.
 * Export as XML and approval are checked against payroll first; deletion is handed back to the
 * page, which asks for confirmation.
 */
import Code from '@mui/icons-material/CodeOutlined'
import PictureAsPdf from '@mui/icons-material/PictureAsPdfOutlined'
import Button from '@mui/material/Button'
import { useQueryClient } from '@tanstack/react-query'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import type { Employee } from '@/manager/shared/employee'
import { AuditTrailButton } from '../formCells'
import type { FormDesk } from '../useFormDesk'
import { boxAmount, changeOfIssued, shortDate } from '../yearEndForms'
import { type RecordOfEmployment, roeEmployeeId, roeOwner } from './recordOfEmployment'
import { outdatedRoe, roeApi, roeListQuery } from './roeApi'

/**
 * Any status without an entry gets the warning colour in its cell.
 */
const STATUS_COLORS: Record<string, StatusColor> = { approved: 'success', rejected: 'error' }

/**
 * What the rows need from the page around them, passed on as one object.
 */
interface Page {
  desk: FormDesk
  directory: ReadonlyMap<number, Employee>
  /**
   * Asks for the deletion; the row itself removes nothing.
   */
  onDelete: (roe: RecordOfEmployment) => void
}

/**
 * A component and not a plain cell function, because it calls a hook.
 */
function RoeActions({ roe, page: { desk, directory, onDelete } }: { roe: RecordOfEmployment; page: Page }) {
  const { id, status, issued_at } = roe
  const client = useQueryClient()
  const employeeId = roeEmployeeId(roe)
  // A function, so that the requests start when an action is taken and not for each row drawn.
  // Without a hire date in the directory the payslips are looked up from the first day of all.
  const outdated = () => outdatedRoe(client, roe, employeeId, directory.get(employeeId)?.hire_date)
  // The preview asks nothing beforehand, unlike the XML, which is offered as a download.
  const previewPdf = () =>
    desk.fetchAndView(async () => ({ kind: 'pdf', title: 'ROE PDF Preview', file: await roeApi.pdf(id) }), {
      failureText: 'Failed to export PDF.',
    })
  const offerXml = () =>
    desk.fetchAndView(
      async () => ({ kind: 'download', title: 'Download ROE XML', file: await roeApi.xml(id), fileName: 'roe.xml' }),
      { questionBefore: outdated, failureText: 'Failed to export XML.' },
    )
  const decide = (decision: 'approved' | 'rejected') =>
    desk.take({
      send: () => roeApi.setStatus(id, decision),
      // The first question found is the one put. Approval starts with payroll's; if that is null,
      // or the decision is a rejection, changeOfIssued has its say. A record with a date of issue
      // is passed on as 'issued' even if its status reads 'approved'. The name is added because
      // the record does not hold it in the field that changeOfIssued reads.
      questionBefore: async () =>
        (decision === 'approved' && (await outdated())) ||
        changeOfIssued({ status: issued_at ? 'issued' : status, employee_name: roeOwner(roe, directory) }),
      reloads: roeListQuery,
      successText: `ROE ${id} marked as ${decision}.`,
      failureText: 'Failed to update ROE status.',
    })

  // PDF and XML appear for the exact status 'approved'. The other buttons stay for every status,
  // so a decision can be turned round later, but are disabled while the desk is busy.
  return (
    <Row sx={{ gap: 0.5 }}>
      <AuditTrailButton type="roe" id={id} desk={desk} />
      {status === 'approved' && (
        <>
          <IconAction label={`PDF of ROE ${id}`} hint="PDF" onClick={previewPdf}>
            <PictureAsPdf fontSize="small" />
          </IconAction>
          <IconAction label={`XML of ROE ${id}`} hint="XML" onClick={offerXml}>
            <Code fontSize="small" />
          </IconAction>
        </>
      )}
      <Button size="small" disabled={desk.isBusy} onClick={() => decide('approved')}>
        Approve
      </Button>
      <Button size="small" color="warning" disabled={desk.isBusy} onClick={() => decide('rejected')}>
        Reject
      </Button>
      <Button size="small" color="error" disabled={desk.isBusy} onClick={() => onDelete(roe)}>
        Delete
      </Button>
    </Row>
  )
}

/**
 * Built per page, since the name needs the directory and the actions need the desk.
 */
export const roeColumns = (page: Page): Column<RecordOfEmployment>[] => [
  { label: 'ID', cell: (roe) => roe.id },
  { label: 'Employee', isHeadline: true, cell: (roe) => roeOwner(roe, page.directory) },
  { label: 'Last Day', noWrap: true, cell: (roe) => roe.last_day },
  { label: 'Hours', numeric: true, cell: (roe) => roe.hours },
  { label: 'Pay', numeric: true, cell: (roe) => boxAmount(roe.pay) },
  {
    label: 'Status',
    // A missing status is treated as an empty one: it shows a hyphen, in the warning colour.
    cell: ({ status = '' }) => <StatusChip label={status || '-'} color={STATUS_COLORS[status] ?? 'warning'} />,
  },
  { label: 'Issued', noWrap: true, cell: (roe) => shortDate(roe.issued_at) },
  { label: 'Actions', isAction: true, cell: (roe) => <RoeActions roe={roe} page={page} /> },
]
