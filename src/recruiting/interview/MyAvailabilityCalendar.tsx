/*
 * Loads the employee's interview slots, turns them into calendar events and draws them once they
 * have arrived. The settings from `useWallClock` are spread into the calendar beside the events.
 */
import { useQuery } from '@tanstack/react-query'
import { EventCalendar } from '@/core/ui/calendar/EventCalendar'
import { Loaded } from '@/core/ui/Loaded'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { ClockNote, useWallClock } from '@/scheduling/shared/businessClock'
import { interviewApi } from './interviewApi'
import type { InterviewSlot } from './interviewSlot'

const VIEWS = ['dayGridMonth', 'dayGridWeek', 'dayGridDay'] as const

/** Without a zone, so that the calendar shows the times as they are stored. */
const toEvents = (slots: InterviewSlot[]) =>
  slots.map(({ id, date, start_time, end_time, booked }) => ({
    id: String(id),
    title: booked ? 'Booked' : 'Available',
    start: `${date}T${start_time}`,
    end: `${date}T${end_time}`,
    display: booked ? 'block' : 'auto',
  }))

/** The signed-in employee's own slots, booked and open. */
export function MyAvailabilityCalendar() {
  const clock = useWallClock()
  // `select` converts on reading, so the cache keeps the slots as the API sent them. A slot on
  // 2027-06-07 at 09:30 starts at "2027-06-07T09:30". As `toEvents` is defined outside the
  // component, its identity is stable and it need not run again on each render.
  const events = useQuery({ queryKey: ['my-interview-slots'], queryFn: interviewApi.mySlots, select: toEvents })
  return (
    <StandalonePage>
      <WorkspacePageHero title="Calendar View" maxWidth={1200}>
        <Loaded query={events} what="your availability">
          {(loaded) => (
            <>
              <ClockNote />
              <EventCalendar {...clock} views={VIEWS} events={loaded} />
            </>
          )}
        </Loaded>
      </WorkspacePageHero>
    </StandalonePage>
  )
}
