/*
 * Builds the columns of the W-2 table: amounts, state lines, status and the actions for each form.
 * Status decisions and the takeover of payroll's amounts go through the page's desk, which is
 * given the request, the question to ask before it, the lists to reload and the texts for success
 * and failure. Editing and deleting are handed to the page's callbacks.
 */
import Button from '@mui/material/Button'
import { Row } from '@/core/ui/layout/Row'
import type { Column } from '@/core/ui/table/DataTable'
import { RowMenu } from '@/core/ui/table/RowMenu'
import type { Employee } from '@/manager/shared/employee'
import { AuditTrailButton, TaxFormPdfButton, TaxFormStatus } from '../formCells'
import { PayrollCheck } from '../PayrollCheck'
import { changedForm } from '../payrollBoxes'
import type { FormDesk } from '../useFormDesk'
import { boxAmount, changeOfIssued, type FormDecision, formLists, formOwner } from '../yearEndForms'
import { w2Api } from './w2Api'
import { stateLine, type W2Form, w2DraftOf } from './w2Form'

interface Page {
  desk: FormDesk
  directory: ReadonlyMap<number, Employee>
  onEdit: (form: W2Form) => void
  onDelete: (id: number) => void
}

function FormActions({ form, page: { desk, onEdit, onDelete } }: { form: W2Form; page: Page }) {
  const { id } = form
  const decide = (status: FormDecision) =>
    desk.take({
      // Sends the status alone, so boxes and state rows from a listed copy that may be out of date
      // are not written back.
      send: () => w2Api.update(id, { status }),
      // Fetches the form again and passes both copies to changedForm with the intended status. If
      // the form is gone, `reload` throws and no comparison takes place.
      questionBefore: async () => changedForm('w2', form.year, form, await w2Api.reload(form), status),
      reloads: formLists('w2'),
      successText: `Form ${id} ${status}.`,
      failureText: 'Status update failed.',
    })
  return (
    <Row sx={{ gap: 0.25 }}>
      {form.status === 'approved' && (
        <Button size="small" color="success" disabled={desk.isBusy} onClick={() => decide('issued')}>
          Issue
        </Button>
      )}
      <Button size="small" disabled={desk.isBusy} onClick={() => onEdit(form)}>
        Edit
      </Button>
      <AuditTrailButton type="w2" id={id} desk={desk} />
      <TaxFormPdfButton type="w2" form={form} year={form.year} desk={desk} />
      <RowMenu
        label={`More for W-2 ${id}`}
        actions={[
          { label: 'Approve', disabled: desk.isBusy, onClick: () => decide('approved') },
          { label: 'Reject', disabled: desk.isBusy, onClick: () => decide('rejected') },
          form.status !== 'issued' && { label: 'Delete', isDangerous: true, onClick: () => onDelete(id) },
        ]}
      />
    </Row>
  )
}

const takeOver = (listed: W2Form, desk: FormDesk) =>
  desk.take({
    async send() {
      // The update below sends a whole draft. Building it from the listed row could undo edits
      // that were saved after the list was loaded, so the stored form is read first.
      const form = await w2Api.reload(listed)
      const { box_summary } = await w2Api.summary(form.employee_id, form.year)
      // Payroll's boxes are spread last and win, while boxes it does not name keep their stored
      // value. Stored { box1: 900, box14: 'A' } with a summary of { box1: 950 } gives { box1: 950,
      // box14: 'A' }.
      await w2Api.update(form.id, { ...w2DraftOf(form), json_boxes: { ...form.json_boxes, ...box_summary } })
    },
    // Gives a question only when the listed status is 'issued'; for other statuses it is null.
    questionBefore: async () => changeOfIssued(listed),
    reloads: formLists('w2'),
    successText: `Form ${listed.id} has payroll’s amounts.`,
    failureText: 'Update failed.',
  })

const box = (label: string, key: string): Column<W2Form> => ({
  label,
  numeric: true,
  cell: (form) => boxAmount(form.json_boxes?.[key]),
})

/**
 * The cells read `page` from this call, so columns kept from an earlier call would go on using the
 * desk and directory they were built with.
 */
export const w2Columns = (page: Page): Column<W2Form>[] => [
  { label: 'ID', cell: (form) => form.id },
  { label: 'Employee', isHeadline: true, cell: (form) => formOwner(form, page.directory) },
  box('Box 1 Wages', 'box1'),
  box('Box 2 Fed Tax', 'box2'),
  box('Box 3 SS Wages', 'box3'),
  box('Box 5 Med Wages', 'box5'),
  {
    label: 'State/Localities',
    // State rows carry no id of their own, so the index is the key; the lines are plain text
    // without state that could end up on the wrong row.
    cell: (form) => form.state_localities?.map((state, index) => <div key={index}>{stateLine(state)}</div>),
  },
  {
    label: 'Status',
    cell: (form) => (
      <>
        <TaxFormStatus status={form.status} />
        <PayrollCheck type="w2" form={form} year={form.year}>
          <Button size="small" disabled={page.desk.isBusy} onClick={() => takeOver(form, page.desk)}>
            Take over payroll’s amounts
          </Button>
        </PayrollCheck>
      </>
    ),
  },
  { label: 'Actions', isAction: true, cell: (form) => <FormActions form={form} page={page} /> },
]
