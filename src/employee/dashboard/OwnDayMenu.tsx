/*
 * Offers four ways to close hours of a day, all through the same dialog. A pick from the menu
 * stores its entry of `CHOICES` together with the day, and the entry's title, fields and note
 * shape the dialog. On Apply the entry's mode and the entered times form one action, which is
 * carried out on the day's slots. Then the day is reloaded, and success is announced if nothing
 * failed.
 */
import Alert from '@mui/material/Alert'
import { useState } from 'react'
import { notify } from '@/core/ui/notify'
import { RowMenu } from '@/core/ui/table/RowMenu'
import type { DayAction, DayActionMode } from '@/scheduling/shared/dayActions'
import { DayActionDialog } from '@/scheduling/shared/slot_calendar/DayActionDialog'
import { useFreeSpan } from '@/scheduling/shared/slot_calendar/useFreeSpan'
import type { CalendarSlot } from './ownCalendar'
import { applyDayAvailabilityAction, DAY_FAILURE } from './ownSlotChanges'

/**
 * `item` is the text in the menu and `title` the heading of the dialog. `fields` names the times
 * to ask for; closing the entire day needs none.
 */
interface Choice {
  mode: DayActionMode
  item: string
  title: string
  fields: string[]
  note?: string
}

const CHOICES: Choice[] = [
  { mode: 'close-day', item: 'Close entire day', title: 'Close entire day', fields: [] },
  { mode: 'close-before', item: 'Close BEFORE time…', title: 'Close BEFORE time', fields: ['Before (HH:MM)'] },
  { mode: 'close-after', item: 'Close AFTER time…', title: 'Close AFTER time', fields: ['After (HH:MM)'] },
  {
    mode: 'keep-range',
    item: 'Edit Available Window… (keep range)',
    title: 'Edit Available Window (keep range)',
    fields: ['Start', 'End'],
    note: 'Reserved time is never touched. We will remove only free slots outside this window.',
  },
]

interface Props {
  date: string
  /** The user's own, for a day without slots. */
  zone: string
  slots: CalendarSlot[] | undefined
  onReload: () => void
}

export function OwnDayMenu({ date, zone, slots, onReload }: Props) {
  // The day is kept with the choice, and the dialog shows only while the panel is on that day.
  // Otherwise a dialog opened for March 10 would act on March 11 once the date changed.
  const [choice, setChoice] = useState<Choice & { date: string }>()
  const span = useFreeSpan(slots ?? [])

  async function apply(action: DayAction) {
    // Without the day's slots, deleting none of them would pass for a success.
    if (!slots) throw new Error('The day has not loaded.')
    // Reloads after a failure too, since some of the slots may have been changed by then. The
    // error passes through `finally`, so the success note is skipped and the dialog gets the
    // rejection.
    await applyDayAvailabilityAction(action, date, slots).finally(onReload)
    notify('Availability updated ✔', { variant: 'success' })
  }

  const actions = CHOICES.map((one) => ({ label: one.item, onClick: () => setChoice({ ...one, date }) }))
  return (
    <>
      <RowMenu asButton label="Day ▾" actions={actions} disabled={!slots} />
      {choice?.date === date && (
        <DayActionDialog
          title={choice.title}
          fields={choice.fields}
          note={choice.note}
          initialTimes={span}
          apply={(times) => apply({ mode: choice.mode, ...times })}
          failureText={DAY_FAILURE}
          onClose={() => setChoice(undefined)}
        >
          <Alert severity="info">
            Date: <strong>{date}</strong>
            <br />
            Timezone: <strong>{slots?.[0]?.tz ?? zone}</strong>
          </Alert>
        </DayActionDialog>
      )}
    </>
  )
}
