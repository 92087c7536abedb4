/*
 * Defines the columns of the T4 table: who the slip belongs to, its main boxes, its status with
 * any findings, and its actions. The page passes in the desk, the steps and the directory, and the
 * cells close over them, so the columns must be built anew when one of these changes. The cells
 * change no data themselves; each button hands over to a step, or to the page's onDelete.
 */
import Button from '@mui/material/Button'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import type { Column } from '@/core/ui/table/DataTable'
import { RowMenu } from '@/core/ui/table/RowMenu'
import type { Employee } from '@/manager/shared/employee'
import { AuditTrailButton, TaxFormPdfButton, TaxFormStatus } from '../formCells'
import { PayrollCheck } from '../PayrollCheck'
import type { FormDesk } from '../useFormDesk'
import { boxAmount, formOwner, shortDate } from '../yearEndForms'
import { checkCaption, checkFindings, T4_BOXES, type T4Slip, type T4ValidationResult } from './t4Slip'
import type { T4Steps } from './t4Steps'

interface CheckedSlip extends T4Slip {
  /**
   * Absent until the slip has been checked, and again once its boxes differ from those that were
   * checked.
   */
  check?: T4ValidationResult
}

interface Page {
  desk: FormDesk
  steps: T4Steps
  year: number
  isManager: boolean
  directory: ReadonlyMap<number, Employee>
  /**
   * Only asks for the deletion: the page sets the id and shows the question, and the request
   * follows from there.
   */
  onDelete: (id: number) => void
}

/**
 * The status and the role decide what is offered. Issue appears only to a manager and only on an
 * approved slip; View/Edit is there for everyone, as the dialog itself decides whether it is
 * read-only.
 */
function SlipActions({ slip, page }: { slip: T4Slip; page: Page }) {
  const { id, status } = slip
  const { desk, steps, year, isManager, onDelete } = page
  const isIssued = status === 'issued'
  // An entry whose condition fails becomes false and is filtered out. A manager gets five entries
  // on an issued slip: both XML ones, Approve, Reject and Validate, but not Delete. Someone else
  // gets none on an approved slip, and then the menu is left out altogether.
  const more = [
    isIssued && { label: 'Download XML', onClick: () => steps.offerSlipXml(slip) },
    isIssued && { label: 'Preview XML', onClick: () => steps.previewSlipXml(id) },
    isManager && { label: 'Approve', onClick: () => steps.setStatus(slip, 'approved') },
    isManager && { label: 'Reject', onClick: () => steps.setStatus(slip, 'rejected') },
    isManager && { label: 'Validate', onClick: () => steps.validate(slip) },
    isManager && !isIssued && { label: 'Delete', isDangerous: true, onClick: () => onDelete(id) },
  ].filter((action) => action !== false)

  return (
    <Row sx={{ gap: 0.25 }}>
      {isManager && status === 'approved' && (
        <Button size="small" color="success" disabled={desk.isBusy} onClick={() => steps.setStatus(slip, 'issued')}>
          Issue
        </Button>
      )}
      <Button size="small" onClick={() => steps.edit(id)}>
        View/Edit
      </Button>
      <AuditTrailButton type="t4" id={id} desk={desk} />
      <TaxFormPdfButton type="t4" form={slip} year={year} desk={desk} />
      {more.length > 0 && (
        <RowMenu label={`More for T4 ${id}`} actions={more.map((action) => ({ ...action, disabled: desk.isBusy }))} />
      )}
    </Row>
  )
}

/**
 * The first eight of the nine boxes, so box46 shows in the dialog but not in the table. The order
 * of T4_BOXES therefore decides which boxes get a column.
 */
const BOX_COLUMNS = T4_BOXES.slice(0, 8).map(
  ({ key }): Column<T4Slip> => ({
    label: key.toUpperCase(),
    numeric: true,
    // A slip may have no boxes, or lack this one; boxAmount then gets undefined.
    cell: (slip) => boxAmount(slip.json_boxes?.[key]),
  }),
)

export const t4Columns = (page: Page): Column<CheckedSlip>[] => [
  { label: 'ID', cell: (slip) => slip.id },
  { label: 'Employee', isHeadline: true, cell: (slip) => formOwner(slip, page.directory) },
  ...BOX_COLUMNS,
  {
    label: 'Status',
    // The check is split off, so that the status and payroll cells get the slip without it. An
    // issued slip's hint names rejection first, because “Generate All” leaves issued slips alone.
    cell: ({ check, ...slip }) => (
      <>
        <TaxFormStatus status={slip.status} />
        {check && (
          <Muted variant="caption" component="div" role="status">
            {checkCaption(check)}
            <div>{checkFindings(check)}</div>
          </Muted>
        )}
        <PayrollCheck type="t4" form={slip} year={page.year}>
          <Muted variant="caption" component="div">
            {slip.status === 'issued' && (page.isManager ? 'Reject it, then ' : 'Once a manager has rejected it, ')}
            “Generate All” makes it anew.
          </Muted>
        </PayrollCheck>
      </>
    ),
  },
  { label: 'Created', noWrap: true, cell: (slip) => shortDate(slip.created_at) },
  { label: 'Actions', isAction: true, cell: (slip) => <SlipActions slip={slip} page={page} /> },
]
