/*
 * A form dialog for a date, a start and an end, used with whatever action the caller passes as
 * save. Submitting runs that action with the current field values; on success onSaved gets the
 * answer and the dialog closes, each through its own callback.
 */
import type { ReactNode } from 'react'
import { useForm } from 'react-hook-form'
import { type ActionOptions, useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormStartTime, FormTime } from '@/core/ui/form/FormTime'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import type { SlotTimes } from './slotChanges'

interface Props<Latest> {
  title: string
  times: SlotTimes
  /**
   * An onSuccess or once given in here has no effect, because both are set after it is spread; use
   * onSaved instead.
   */
  save: ActionOptions<unknown, SlotTimes, Latest>
  failureText: string
  submitLabel?: string
  /** What stands above the three fields; `children` stand under them. */
  lead?: ReactNode
  children?: ReactNode
  onSaved: (answer: unknown, times: SlotTimes) => void
  onClose: () => void
}

/** Asks for the date, start and end of a slot, a booking or a meeting. */
export function TimesDialog<Latest = undefined>(props: Props<Latest>) {
  const { times, save, onSaved, lead, children, ...dialog } = props
  // The defaults are taken at the first render only, so other times need a newly mounted dialog.
  // Callers get this by rendering it only while there is something to edit.
  const form = useForm({ defaultValues: times })
  const { control } = form
  const action = useAction({ ...save, once: true, onSuccess: onSaved })
  return (
    <FormDialog
      {...dialog}
      action={action}
      onSubmit={() => action.run(form.getValues(), { onSuccess: dialog.onClose })}
    >
      {lead}
      <AutoGrid min={150}>
        <FormDate control={control} name="date" label="Date" />
        <FormStartTime form={form} name="start_time" endName="end_time" label="Start" />
        <FormTime control={control} name="end_time" label="End" />
      </AutoGrid>
      {children}
    </FormDialog>
  )
}
