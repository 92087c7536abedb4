import type { ReactNode } from 'react'
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormTime } from '@/core/ui/form/FormTime'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { signalSlotsRefresh } from '@/services/shared/slotsRefresh'
import type { SlotTimes } from './slotChanges'

interface Props {
  title: string
  times: SlotTimes
  save: (times: SlotTimes) => Promise<unknown>
  successText: string
  failureText: string
  submitLabel?: string
  children?: ReactNode
  onSaved?: () => void
  onClose: () => void
}

/** Asks for the date, start and end of a slot, a booking or a meeting. */
export function TimesDialog({ times, save, successText, onSaved, children, ...dialog }: Props) {
  const { control, getValues } = useForm({ defaultValues: times })
  const action = useAction({ mutationFn: save, successText, once: true, onSuccess: signalSlotsRefresh })
  return (
    <FormDialog
      {...dialog}
      action={action}
      onSubmit={() => action.run(getValues(), { onSuccess: onSaved ?? dialog.onClose })}
    >
      {children}
      <AutoGrid min={150}>
        <FormDate control={control} name="date" label="Date" />
        <FormTime control={control} name="start_time" label="Start" />
        <FormTime control={control} name="end_time" label="End" />
      </AutoGrid>
    </FormDialog>
  )
}
