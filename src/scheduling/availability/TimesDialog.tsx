import type { ReactNode } from 'react'
import { useForm } from 'react-hook-form'
import { type ActionOptions, useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormStartTime, FormTime } from '@/core/ui/form/FormTime'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import type { SlotTimes } from './slotChanges'

interface Props extends Pick<ActionOptions<unknown, SlotTimes>, 'changedMeanwhile' | 'findDone'> {
  title: string
  times: SlotTimes
  save: (times: SlotTimes) => Promise<unknown>
  failureText: string
  submitLabel?: string
  /** What stands above the three fields; `children` stand under them. */
  lead?: ReactNode
  children?: ReactNode
  onSaved: () => void
  onClose: () => void
}

/** Asks for the date, start and end of a slot, a booking or a meeting. */
export function TimesDialog({ times, save, changedMeanwhile, findDone, onSaved, lead, children, ...dialog }: Props) {
  const form = useForm({ defaultValues: times })
  const { control } = form
  const action = useAction({ mutationFn: save, changedMeanwhile, findDone, once: true, onSuccess: onSaved })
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
