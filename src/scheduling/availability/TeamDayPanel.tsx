/*
 * Shows the selected day's entries as chips and runs what a manager does with them. A booked entry
 * opens its dialog, a free one passes its times up for a new meeting, and editing or deleting goes
 * through useAction with freshly read entries at hand for a question. Outcomes go to the page's
 * lines through report, and a change is followed by a new load, so the chips are redrawn from the
 * back end's answer rather than altered here.
 */
import Button from '@mui/material/Button'
import useEventCallback from '@mui/utils/useEventCallback'
import { Suspense, useDeferredValue, useState } from 'react'
import { Link } from 'react-router'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { EmptyState } from '@/core/ui/EmptyState'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { changedSlot, deletionQuestion, isGone } from '../shared/slot_calendar/changedSlot'
import { DeletedSlot } from '../shared/slot_calendar/DeletedSlot'
import { dayHeading } from '../shared/slot_calendar/slotDay'
import { BookedSlotDialog } from './BookedSlotDialog'
import type { DayEntry } from './calendarEntries'
import { DayButtons } from './DayButtons'
import { DaySlotChips } from './DaySlotChips'
import { deleteAvailabilitySlot, type SlotTimes, timesOf, updateAvailabilitySlot } from './slotChanges'
import { TimesDialog } from './TimesDialog'
import type { TeamCalendar } from './useTeamCalendar'

/** Where the hours are set that clients can book. */
export const HOURS_PAGE = '/manager/employee-availability'

interface Props {
  calendar: TeamCalendar
  /**
   * Gets the times of a free entry; the page keeps them and thereby opens the meeting dialog.
   */
  onAddMeeting: (times: SlotTimes) => void
}

/** The selected day's entries, and what can be done with each. */
export function TeamDayPanel({ calendar, onAddMeeting }: Props) {
  const { entries, day, report, reloadCalendar, canAddSlots: mayAdd } = calendar
  // A click on a date is answered before that day's chips are drawn.
  const listed = useDeferredValue(day)
  // Holds the entry as it was when clicked, so a later load does not change what the open dialog
  // shows.
  const [opened, setOpened] = useState<DayEntry>()
  const [edited, setEdited] = useState<DayEntry>()
  // Asks the back end again instead of using the entries on screen, which another person may have
  // changed since. The empty list stands in only when no load has ever succeeded.
  const readEntries = async () => (await entries.refetch()).data ?? []
  const takenBack = () => calendar.changeDay(Promise.resolve({}))
  const removal = useAction({
    read: readEntries,
    mutationFn: (slot: DayEntry) => deleteAvailabilitySlot(slot),
    questionBefore: (slot, latest) => deletionQuestion(slot, latest, mayAdd),
    findDone: isGone,
    // An answer of false is no thrown error, so onError would not see it; it is reported as a
    // failure here. The entries are loaded again in both cases.
    onSuccess(isDeleted, slot) {
      const success = <DeletedSlot slot={slot} mayAdd={mayAdd} onTakenBack={takenBack} />
      report(isDeleted ? { success } : { error: 'Failed to delete slot.' })
      // A free slot holds no booking, so the bookings are as they were.
      void entries.refetch()
    },
    onError: (cause) => report({ error: errorMessage(cause, 'Failed to delete slot.'), cause }),
  })
  // The function stays the same from render to render yet runs the latest closure, so the chips do
  // not get a new handler each time.
  const remove = useEventCallback((entry: DayEntry) => void removal.run(entry))
  const openDayEntry = useEventCallback((entry: DayEntry) =>
    entry.booked ? setOpened(entry) : onAddMeeting(timesOf(entry)),
  )

  // The heading follows the clicked day at once, while the chips may still show the day before it.
  // Their key is the date they list, so state inside them does not pass from one day to another.
  // The count is left undefined until entries have loaded, so loading does not look like an empty
  // day.
  return (
    <SectionCard
      title={dayHeading(day.date, entries.data && day.entries.length)}
      actions={
        <>
          {calendar.canCloseSlots && entries.data && <DayButtons calendar={calendar} />}
          <Button onClick={reloadCalendar}>Refresh</Button>
        </>
      }
    >
      {entries.data && !day.entries.length && (
        <EmptyState
          title="No availability for this day."
          action={
            mayAdd && (
              <Button component={Link} to={HOURS_PAGE}>
                Set opening hours in Employee Availability
              </Button>
            )
          }
        />
      )}
      <DaySlotChips
        key={listed.date}
        day={listed}
        canEdit={calendar.canEditSlots}
        isDeleting={removal.isPending}
        onOpen={openDayEntry}
        onEdit={setEdited}
        onDelete={remove}
      />
      <Suspense>
        {opened && <BookedSlotDialog entry={opened} report={report} onClose={() => setOpened(undefined)} />}
      </Suspense>
      {edited && (
        <TimesDialog
          title="Edit availability slot"
          times={timesOf(edited)}
          save={{
            read: readEntries,
            mutationFn: (times) => updateAvailabilitySlot(edited, times),
            // The typed times are ignored: what matters is whether the slot still is as it was
            // when editing began.
            questionBefore: (_, latest) => changedSlot(edited, latest),
          }}
          failureText="Failed to update slot."
          onSaved={() => {
            // Closing is not done here, since TimesDialog calls onClose itself after a successful
            // save.
            report({ success: 'Availability updated ✔' })
            calendar.reloadEntries()
          }}
          onClose={() => setEdited(undefined)}
        />
      )}
    </SectionCard>
  )
}
