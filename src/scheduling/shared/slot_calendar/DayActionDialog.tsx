import { type ReactNode, useState } from 'react'
import { TimeField } from '@/core/dates/TimeField'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import type { DayTimes } from '../dayActions'

interface Props {
  title: string
  /** The labels of the times that the action needs: none, the first, or both. */
  fields: readonly string[]
  /** Copied when the dialog opens: a reload behind it never changes what "Apply" will do. */
  initialTimes: DayTimes
  onTimesChange?: (times: DayTimes) => void
  apply: (times: DayTimes) => Promise<unknown>
  failureText: string
  /** What the action will be applied to. */
  children: ReactNode
  note?: string
  onClose: () => void
}

/** Asks for the times of an action that closes a day, or a part of it. */
export function DayActionDialog({ fields, initialTimes, onTimesChange, apply, note, children, ...dialog }: Props) {
  const [times, setTimes] = useState(initialTimes)
  const action = useAction({ mutationFn: apply, once: true, isRepeatable: true })

  function change(name: keyof DayTimes, time: string) {
    const next = { ...times, [name]: time }
    setTimes(next)
    onTimesChange?.(next)
  }

  return (
    <FormDialog
      {...dialog}
      maxWidth="xs"
      action={action}
      submitLabel="Apply"
      submitDisabled={fields.length === 1 && !times.first}
      onSubmit={() => action.run(times, { onSuccess: dialog.onClose })}
    >
      {children}
      {fields.length > 0 && (
        <AutoGrid min={140}>
          {fields.map((label, index) => {
            const name = index ? 'second' : 'first'
            return (
              <TimeField
                key={name}
                label={label}
                value={times[name]}
                onChange={({ target }) => change(name, target.value)}
              />
            )
          })}
        </AutoGrid>
      )}
      {note && <Muted>{note}</Muted>}
    </FormDialog>
  )
}
