/*
 * Builds the manager's page for team availability. One result of useTeamCalendar feeds the
 * filters, the grid, the day panel and the meeting dialog, so they share the same selected day,
 * filter and outcome lines. The choice of view is held here because both the filters and the grid
 * read and change it. The times for a new meeting double as the dialog's open state: the header's
 * button or the day panel sets them, and closing the dialog clears them.
 */
import FileDownloadOutlined from '@mui/icons-material/FileDownloadOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { Link } from 'react-router'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import type { CalendarView } from '@/core/ui/calendar/EventCalendar'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { IconAction } from '@/core/ui/IconAction'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { AddMeetingDialog } from './AddMeetingDialog'
import { exportSchedule } from './exportSchedule'
import { OutcomeLines } from './OutcomeLines'
import type { SlotTimes } from './slotChanges'
import { HOURS_PAGE, TeamDayPanel } from './TeamDayPanel'
import { TeamFilters } from './TeamFilters'
import { TeamSlotGrid } from './TeamSlotGrid'
import { useTeamCalendar } from './useTeamCalendar'

/** A month gives way to a day when the window is, or becomes, a phone's; it can be chosen again. */
function useCalendarView() {
  const isPhone = useIsNarrow()
  const [view, setView] = useState<CalendarView>(isPhone ? 'timeGridDay' : 'dayGridMonth')
  const [wasPhone, setWasPhone] = useState(isPhone)
  // State is adjusted during the render, so React renders again before the month is painted on a
  // phone. The switch happens only when the width crosses the limit: a month that narrows becomes
  // a day, while a day that widens stays a day.
  if (isPhone !== wasPhone) {
    // Without this the condition would hold in each following render, and React would stop with
    // too many re-renders.
    setWasPhone(isPhone)
    if (isPhone && view === 'dayGridMonth') setView('timeGridDay')
  }
  return { view, onViewChange: setView }
}

export function ManagerAvailabilityCalendar() {
  const calendar = useTeamCalendar()
  const { entries, day } = calendar
  const viewChoice = useCalendarView()
  // Undefined while the dialog is closed.
  const [meetingTimes, setMeetingTimes] = useState<SlotTimes>()
  // Runs with calendar.visible, so the exported entries are those that pass the filters and not
  // the whole load.
  const exporting = useAction({
    mutationFn: exportSchedule,
    onError: (cause) => calendar.report({ error: errorMessage(cause, 'Failed to export the schedule.'), cause }),
  })

  // A meeting added from here belongs to no slot, so it begins with 09:00 to 09:30 on the selected
  // day. The export waits for the first load, before which there are no entries to write.
  const actions = (
    <>
      {calendar.canAddSlots && (
        <Button variant="contained" component={Link} to={HOURS_PAGE}>
          Set opening hours
        </Button>
      )}
      <Button
        variant="outlined"
        onClick={() => setMeetingTimes({ date: day.date, start_time: '09:00', end_time: '09:30' })}
      >
        Add meeting
      </Button>
      <Button variant="outlined" loading={entries.isRefetching} onClick={calendar.reloadCalendar}>
        Refresh
      </Button>
      <IconAction
        label="Export CSV/XLSX"
        disabled={!entries.data}
        loading={exporting.isPending}
        onClick={() => exporting.run(calendar.visible)}
      >
        <FileDownloadOutlined />
      </IconAction>
    </>
  )

  return (
    <Section title="Team Availability" description="Manage bookable slots for employees." actions={actions}>
      <OutcomeLines outcome={calendar.outcome} onChange={calendar.report}>
        <FailureAlert of={entries} fallback="Failed to fetch events" words="fixed" onRetry={calendar.reloadCalendar} />
      </OutcomeLines>
      <SectionCard>
        <Stack spacing={2}>
          <TeamFilters calendar={calendar} {...viewChoice} />
          {entries.isLoading ? (
            <LoadingRows label="Loading calendar" rows={1} height={560} />
          ) : (
            <TeamSlotGrid calendar={calendar} {...viewChoice} />
          )}
        </Stack>
      </SectionCard>
      <TeamDayPanel calendar={calendar} onAddMeeting={setMeetingTimes} />
      {meetingTimes && (
        <AddMeetingDialog calendar={calendar} times={meetingTimes} onClose={() => setMeetingTimes(undefined)} />
      )}
    </Section>
  )
}
