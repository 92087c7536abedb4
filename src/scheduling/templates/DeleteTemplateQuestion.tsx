/*
 * Asks before deleting a shift template and, once that is confirmed, deletes it and invalidates
 * the template list. The messages and the follow-up come from the caller.
 */
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { Muted } from '@/core/ui/Muted'
import { type ShiftTemplate, toTemplateListEntry } from '../shared/shiftTemplate'
import { deleteShiftTemplate, shiftTemplatesQuery } from '../shared/shiftTemplatesApi'
import { describeTemplate } from './templateForm'

interface Props {
  template: ShiftTemplate
  successText?: string
  failureText: string
  /**
   * Runs once the deletion has succeeded, so a caller that still refers to the template can let go
   * of it.
   */
  onDeleted?: () => void
  onClose: () => void
}

export function DeleteTemplateQuestion({ template, successText, failureText, onDeleted, onClose }: Props) {
  return (
    <ConfirmAction
      isDangerous
      title="Delete template?"
      failureText={failureText}
      action={{
        // Only the id is sent; the rest of the template serves to describe it in the question.
        mutationFn: () => deleteShiftTemplate(template.id),
        invalidates: [shiftTemplatesQuery],
        successText,
        onSuccess: onDeleted,
      }}
      onClose={onClose}
    >
      <div>{describeTemplate(toTemplateListEntry(template))}</div>
      <Muted>It can no longer be chosen for new shifts. Those that came from it will stay.</Muted>
    </ConfirmAction>
  )
}
