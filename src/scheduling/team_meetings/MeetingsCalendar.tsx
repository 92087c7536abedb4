/*
 * Draws meetings as blocks on a week grid and reports clicks on them to the caller. Each meeting
 * becomes a calendar event that carries the meeting itself, so the content renderer can hand that
 * object back to `onOpen` or `onDelete`. Nothing is loaded here: the caller supplies the list and
 * learns through `onRangeChange` which dates to load.
 */
import Delete from '@mui/icons-material/Delete'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { EventCalendar, type ShownRange } from '@/core/ui/calendar/EventCalendar'
import { IconAction } from '@/core/ui/IconAction'
import { meetingTitle } from '../shared/availabilitySlots'
import { ClockNote, useWallClock } from '../shared/businessClock'
import type { TeamMeeting } from './teamMeeting'

/**
 * Date and time are joined without an offset: 2026-03-10 and 09:00 give 2026-03-10T09:00. Both
 * ends take the one `date`, so a meeting lies within a single day.
 */
const toEvent = (meeting: TeamMeeting) => ({
  id: String(meeting.id),
  title: meetingTitle(meeting),
  start: `${meeting.date}T${meeting.start_time}`,
  end: `${meeting.date}T${meeting.end_time}`,
  extendedProps: { meeting },
})

/**
 * With `flex: 1` and `minWidth: 0` a long title is clipped instead of pushing the delete button to
 * the next line. Stretching makes the free height beside that button clickable too.
 */
const titleSx = {
  flex: 1,
  minWidth: 0,
  alignSelf: 'stretch',
  alignItems: 'start',
  justifyContent: 'start',
  p: '3px',
  overflow: 'hidden',
  font: 'inherit',
  fontSize: '0.75rem',
  textAlign: 'start',
  '&.Mui-focusVisible': { outline: '2px solid', outlineOffset: -2 },
}

interface Actions {
  onOpen: (meeting: TeamMeeting) => void
  /**
   * Reports the wish only; asking and deleting are up to the caller.
   */
  onDelete: (meeting: TeamMeeting) => void
}

/** Two buttons side by side; the event itself is none, since a button cannot hold another. */
const MeetingEventContent = ({ meeting, onOpen, onDelete }: Actions & { meeting: TeamMeeting }) => (
  <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'start', width: '100%', height: '100%' }}>
    <ButtonBase sx={titleSx} onClick={() => onOpen(meeting)}>
      {meetingTitle(meeting)}
    </ButtonBase>
    <IconAction
      label={`Delete ${meetingTitle(meeting)}`}
      color="inherit"
      sx={{ p: '4px', fontSize: 16 }}
      onClick={() => onDelete(meeting)}
    >
      <Delete fontSize="inherit" />
    </IconAction>
  </Box>
)

interface Props extends Actions {
  meetings: TeamMeeting[]
  onRangeChange: (range: ShownRange) => void
}

/** Meetings carry no zone: they stand at their stored times. */
export const MeetingsCalendar = ({ meetings, onRangeChange, ...actions }: Props) => (
  <Box sx={{ '& .meeting-inner': { p: 0, flexGrow: 1, minWidth: 0 } }}>
    <ClockNote />
    <EventCalendar
      {...useWallClock()}
      view="timeGridWeek"
      height="80vh"
      scrollTime="07:00"
      allDaySlot={false}
      slotEventOverlap={false}
      eventDisplay="block"
      eventInnerClass="meeting-inner"
      eventMinHeight={26}
      onRangeChange={onRangeChange}
      events={meetings.map(toEvent)}
      eventContent={({ event }) => <MeetingEventContent {...actions} meeting={event.extendedProps.meeting} />}
    />
  </Box>
)
