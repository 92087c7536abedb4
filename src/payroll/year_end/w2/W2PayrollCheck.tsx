/*
 * Compares one W-2 form with the year's payroll summary for its employee, lists the boxes that
 * differ, and offers to overwrite them. With no difference it renders nothing.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Muted } from '@/core/ui/Muted'
import { twoDecimals } from '../../common/payrollFormat'
import type { FormDesk } from '../useFormDesk'
import { formLists } from '../yearEndForms'
import { w2Api, w2SummaryQuery } from './w2Api'
import { changedBoxes, type W2Form, w2DraftOf } from './w2Form'

/** Says where payroll has moved on since the form was made, and takes its amounts over. */
export function W2PayrollCheck({ form, desk }: { form: W2Form; desk: FormDesk }) {
  const { id, year, employee_id: employeeId } = form
  // Empty until the summary has loaded, and also when it has no boxes.
  const boxes = useQuery(w2SummaryQuery({ year, employeeId })).data?.box_summary ?? {}
  const changed = changedBoxes(form, boxes)
  if (!changed.length) return null

  const takeOver = () =>
    desk.take({
      // Payroll's boxes are spread last and so win, while boxes that payroll does not have keep
      // their value: box1 at 100 with a control number, joined with box1 at 120, gives 120 and the
      // same control number.
      send: () => w2Api.update(id, { ...w2DraftOf(form), json_boxes: { ...form.json_boxes, ...boxes } }),
      reloads: formLists('w2'),
      successText: `Form ${id} has payroll’s amounts.`,
      failureText: 'Update failed.',
    })
  return (
    <>
      <Muted variant="caption" component="div" sx={{ color: 'warning.text' }}>
        Differs from finalized payroll, which has{' '}
        {changed.map((key) => `${key.replace('box', 'Box ')}: ${twoDecimals(boxes[key])}`).join(', ')}
      </Muted>
      <Button size="small" disabled={desk.isBusy} onClick={takeOver}>
        Take over payroll’s amounts
      </Button>
    </>
  )
}
