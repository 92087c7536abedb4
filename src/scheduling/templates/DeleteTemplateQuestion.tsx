import { useQuery } from '@tanstack/react-query'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { Muted } from '@/core/ui/Muted'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { useRangeShifts } from '../calendar/useRangeShifts'
import { shiftTemplateName } from '../shared/shift'
import { type ShiftTemplate, toTemplateListEntry } from '../shared/shiftTemplate'
import { deleteShiftTemplate, shiftTemplatesQuery } from '../shared/shiftTemplatesApi'
import { describeTemplate } from './templateForm'

interface Props {
  template: ShiftTemplate
  successText?: string
  failureText: string
  onDeleted?: () => void
  onClose: () => void
}

export function DeleteTemplateQuestion({ template, successText, failureText, onDeleted, onClose }: Props) {
  return (
    <ConfirmAction
      isDangerous
      title="Delete template?"
      confirmLabel="Delete"
      failureText={failureText}
      action={{
        mutationFn: () => deleteShiftTemplate(template.id),
        invalidates: [shiftTemplatesQuery],
        successText,
        onSuccess: onDeleted,
      }}
      onClose={onClose}
    >
      <div>{describeTemplate(toTemplateListEntry(template))}</div>
      <ComingShifts name={template.name} />
    </ConfirmAction>
  )
}

/** What was made from a template outlasts it. */
function ComingShifts({ name }: { name: string }) {
  const today = todayIn()
  const employees = useQuery(employeesQuery()).data ?? []
  const { data } = useRangeShifts(
    { from: today, to: addDays(today, 27) },
    employees.map(({ id }) => id),
  )
  const count = data?.filter((shift) => shiftTemplateName(shift) === name).length
  return (
    <Muted>
      It can no longer be chosen for new shifts.
      {Boolean(count) && ` ${countOf(count ?? 0, 'shift')} of the next four weeks came from it, and will stay.`}
    </Muted>
  )
}
