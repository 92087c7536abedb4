/*
 * Draws bookings as calendar events and reports the visible range to its owner. The calendar has
 * to announce its range first; until then no events are built, and afterwards only bookings within
 * that range are. Each event carries its booking along, which the text and the click handler read
 * back.
 */
import Box from '@mui/material/Box'
import { useTheme } from '@mui/material/styles'
import { memo, useMemo, useState } from 'react'
import { checkoutTexts } from '@/core/i18n/resources/en/manager.checkout'
import { useTexts } from '@/core/i18n/useTexts'
import {
  type CalendarView,
  EventCalendar,
  type EventCalendarProps,
  type ShownRange,
} from '@/core/ui/calendar/EventCalendar'
import { toneColor } from '@/core/ui/figures/tones'
import { ClockNote, useWallClock } from '@/scheduling/shared/businessClock'
import type { ManagerBooking } from '../shared/managerBooking'
import { bookingsIn, eventEnd, eventStart, eventText, serviceName, statusTone } from './bookingEvents'

/**
 * Drawing is skipped only while each of these stays the same by reference, so the list should be
 * memoised and the handlers kept stable.
 */
interface Props {
  bookings: readonly ManagerBooking[]
  view: CalendarView
  date: string | undefined
  onMove: (range: ShownRange) => void
  onOpen: (booking: ManagerBooking) => void
}

const lineSx = {
  '& .line': {
    px: { sm: 0.5 },
    fontSize: '0.75rem',
    minWidth: 0,
    overflow: 'hidden',
    whiteSpace: 'nowrap',
    // A phone's month has room for the time alone, and none for dots.
    textOverflow: { sm: 'ellipsis' },
  },
}

/**
 * Binds the group word and direction ahead of time, because the calendar calls the inner function
 * with nothing but the event.
 */
const eventContentWith =
  (groupText: string, dir: 'auto' | 'ltr'): EventCalendarProps['eventContent'] =>
  ({ event, timeText, view }) => {
    // A month's cells are narrower, so the text is told which view it is for. The title repeats it
    // in full where the line is cut.
    const text = eventText(event.extendedProps.booking, timeText, view.type === 'dayGridMonth', groupText)
    return (
      <div className="line" dir={dir} title={text}>
        {text}
      </div>
    )
  }

/** Laying out a month takes long, so it is not drawn anew when a dialog opens over it. */
export const BookingsCalendar = memo(function BookingsCalendar({ bookings, view, date, onMove, onOpen }: Props) {
  const { group, clock: clockText } = useTexts(checkoutTexts)
  const theme = useTheme()
  // A line is cut at its end, and one of English names ends on the right.
  const dir = theme.direction === 'rtl' ? 'auto' : 'ltr'
  // Kept between draws, so that the calendar is not given a new renderer each time.
  const eventContent = useMemo(() => eventContentWith(group, dir), [group, dir])
  const clock = useWallClock()
  const [range, setRange] = useState<ShownRange>()
  const events = useMemo(
    () =>
      (range ? bookingsIn(bookings, range) : []).map((booking) => {
        const tone = statusTone(booking)
        // The default tone is given a dark grey here; the others take their colour from the theme.
        const color = tone === 'default' ? theme.palette.grey[700] : toneColor(theme, tone)
        return {
          id: String(booking.id),
          title: serviceName(booking),
          start: eventStart(booking),
          end: eventEnd(booking),
          color,
          contrastColor: theme.palette.getContrastText(color),
          extendedProps: { booking },
        }
      }),
    [bookings, range, theme],
  )
  return (
    <Box sx={lineSx}>
      <ClockNote text={clockText} />
      <EventCalendar
        {...clock}
        views={[view]}
        height="80vh"
        allDaySlot={false}
        slotEventOverlap={false}
        scrollTime="07:00"
        eventDisplay="block"
        {...{ events, eventContent }}
        eventClick={({ event }) => onOpen(event.extendedProps.booking)}
        date={date}
        onRangeChange={(shown) => {
          // Kept here to cut the list of events, and passed on so that the owner can keep the
          // place.
          setRange(shown)
          onMove(shown)
        }}
      />
    </Box>
  )
})
