/*
 * Gives the day panel a button that closes the whole day after a question, and another that opens
 * a dialog for the available window. Both build their change from the current day and hand it to
 * the calendar's changeDay. Their failures take different routes: closing the day reports to the
 * calendar, while the window dialog receives its own failure text.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { countOf } from '@/core/format'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { Fact, Facts } from '@/core/ui/Facts'
import { Muted } from '@/core/ui/Muted'
import { DayActionDialog } from '../shared/slot_calendar/DayActionDialog'
import { shortDay } from '../shared/slot_calendar/slotDay'
import { useFreeSpan } from '../shared/slot_calendar/useFreeSpan'
import { applyAvailableWindow, closeWholeDay, DAY_FAILURE, employeeIdsOf, WINDOW_FAILURE } from './dayChanges'
import type { TeamCalendar } from './useTeamCalendar'

/** The day panel's two ways to close slots: all of them, or those outside a window. */
export function DayButtons({ calendar: { day, changeDay, report } }: { calendar: TeamCalendar }) {
  const [isEditingWindow, setIsEditingWindow] = useState(false)
  // Serves as the starting times of the window dialog.
  const span = useFreeSpan(day.entries)
  const closing = useAction({
    mutationFn: () => changeDay(closeWholeDay(day)),
    isRepeatable: true,
    // The calendar gets a readable text, with DAY_FAILURE as the fallback, and the original cause
    // beside it.
    onError: (cause) => report({ error: errorMessage(cause, DAY_FAILURE), cause }),
  })
  // Counts the employees concerned, not the slots, and becomes part of the question, as in "Close
  // Tue, Mar 10 for 3 employees?".
  const employees = countOf(employeeIdsOf(day).length, 'employee')

  async function close() {
    // Nothing is sent until the question is answered. The text mentions hidden slots because the
    // closing reaches further than the chips the user sees under the current filters.
    const isWanted = await ask({
      title: `Close ${shortDay(day.date)} for ${employees}?`,
      text: 'All their free slots of the day are removed, also those that the filters hide. Booked time stays.',
      confirmLabel: 'Close day',
      isDangerous: true,
    })
    // Not awaited: the pending state of the action disables the window button and shows the
    // loading sign on this one.
    if (isWanted) closing.run()
  }

  return (
    <>
      <Button variant="outlined" disabled={closing.isPending} onClick={() => setIsEditingWindow(true)}>
        Edit Available Window…
      </Button>
      <Button variant="outlined" color="error" loading={closing.isPending} onClick={close}>
        Close day
      </Button>
      {isEditingWindow && (
        <DayActionDialog
          title="Edit available window"
          fields={['Start', 'End']}
          initialTimes={span}
          apply={(times) => changeDay(applyAvailableWindow(times, day))}
          failureText={WINDOW_FAILURE}
          note="We will keep only the free slots that start within this range. Booked time is never touched."
          onClose={() => setIsEditingWindow(false)}
        >
          <Facts>
            <Fact label="Date:">{day.date}</Fact>
            <Fact label="Target:">
              {day.employeeId ? '1 employee' : `${employeeIdsOf(day).length} employee(s) (all visible)`}
            </Fact>
            <Fact label="Timezone mode:">per-employee local</Fact>
          </Facts>
          <Muted>
            Current available span detected from today’s <em>free</em> slots:
          </Muted>
        </DayActionDialog>
      )}
    </>
  )
}
