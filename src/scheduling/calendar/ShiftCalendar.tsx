import type { EventApi, EventDisplayInfo, EventInput } from '@fullcalendar/react'
import { useTheme } from '@mui/material/styles'
import useEventCallback from '@mui/utils/useEventCallback'
import { type ReactNode, useDeferredValue, useMemo, useState } from 'react'
import { EventCalendar, type EventCalendarProps, type ShownRange } from '@/core/ui/calendar/EventCalendar'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import type { DecoratedShift } from '../common/decorateShift'
import { ClockNote, useWallClock } from '../shared/businessClock'
import { DayShiftsDialog } from './DayShiftsDialog'
import { type CalendarDay, fitToView } from './fitToView'
import { type PlacedShift, placeShift } from './placedShift'

interface Props extends Omit<EventCalendarProps, 'events' | 'eventContent' | 'eventClick' | 'dateClick'> {
  shifts: readonly DecoratedShift[]
  /** A shift's title, colors and own data. Keep it the same between renders. */
  toEvent: (placed: PlacedShift) => EventInput
  nameOf: (shift: DecoratedShift) => string
  shiftContent?: (info: EventDisplayInfo) => ReactNode
  backgrounds?: readonly EventInput[]
  onShiftClick: (placed: PlacedShift) => void
  onDayClick?: (date: string) => void
  /** Drawn in place of its stored shift until the caller drops it. */
  move?: PlacedShift | null
  /** Without it nothing can be dragged. */
  onMove?: (move: PlacedShift) => void
}

const DAY = 86_400_000
const HOURS = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const

const settings: EventCalendarProps = {
  eventTimeFormat: HOURS,
  slotHeaderFormat: HOURS,
  slotHeaderInterval: '01:00',
  scrollTime: '08:00',
  eventDisplay: 'block',
  displayEventEnd: true,
  slotEventOverlap: false,
  expandRows: true,
  allDayText: 'More',
  // A request cannot say that a shift has no times, or lasts longer than a day.
  eventAllow: ({ allDay, start, end }) => !allDay && end.getTime() - start.getTime() <= DAY,
}

const hiddenCount = ({ shifts, drawn }: CalendarDay) => shifts.length - drawn.length
const placedOf = (event: EventApi): PlacedShift | undefined => event.extendedProps.placed

/** Shifts on a month, week or day grid, each at its own zone's wall clock. A day with more than fit gets an item that lists them all. */
export function ShiftCalendar(props: Props) {
  const { shifts, toEvent, nameOf, shiftContent, backgrounds, onShiftClick, onDayClick, move, onMove, ...options } =
    props
  const { palette } = useTheme()
  const isPhone = useIsNarrow()
  const clock = useWallClock()
  const [shown, setShown] = useState<ShownRange>()
  const [listedDate, setListedDate] = useState('')

  // Sorting a large team's month into days takes a moment, in which the grid has already turned.
  const filled = useDeferredValue(shown)

  const stored = useMemo(() => shifts.map(placeShift), [shifts])
  const days = useMemo(() => {
    const placed = move
      ? stored.map((one) => (one.shift.id === move.shift.id ? { ...move, shift: one.shift } : one))
      : stored
    return filled ? fitToView(placed, filled, move?.shift.id, isPhone ? 'phone' : 'wide') : []
  }, [stored, move, filled, isPhone])

  const events = useMemo(() => {
    function shiftEvent(placed: PlacedShift): EventInput {
      const event = toEvent(placed)
      const place = { id: String(placed.shift.id), start: placed.start, end: placed.end || undefined }
      return { ...event, ...place, extendedProps: { ...event.extendedProps, placed } }
    }
    const moreEvent = (day: CalendarDay): EventInput => ({
      // A phone's column has room for the number; "More" stands before the row.
      title: `+${hiddenCount(day)}${isPhone ? '' : ' more'}`,
      start: day.date,
      allDay: true,
      editable: false,
      color: palette.action.selected,
      contrastColor: palette.text.primary,
    })
    const drawn = days.flatMap((day) => day.drawn.map(shiftEvent))
    return [...drawn, ...days.filter(hiddenCount).map(moreEvent), ...(backgrounds ?? [])]
  }, [days, toEvent, backgrounds, palette, isPhone])

  const click = useEventCallback(({ event }: { event: EventApi }) => {
    const placed = placedOf(event)
    if (placed) onShiftClick(placed)
    else if (event.display !== 'background') setListedDate(event.startStr.slice(0, 10))
  })
  const drop = useEventCallback(({ event }: { event: EventApi }) => {
    const placed = placedOf(event)
    if (placed) onMove?.({ shift: placed.shift, start: event.startStr.slice(0, 16), end: event.endStr.slice(0, 16) })
  })
  const content = useMemo(
    () => shiftContent && ((info: EventDisplayInfo) => (placedOf(info.event) ? shiftContent(info) : true)),
    [shiftContent],
  )
  const listed = days.find(({ date }) => date === listedDate)

  function show(range: ShownRange) {
    if (range.from === shown?.from && range.to === shown.to && range.view === shown.view) return
    setShown(range)
    options.onRangeChange?.(range)
  }

  return (
    <>
      <ClockNote zones={shifts.map(({ timezone }) => timezone)} />
      <EventCalendar
        {...settings}
        {...clock}
        {...options}
        {...(content && { eventContent: content })}
        events={events}
        allDaySlot={days.some(hiddenCount)}
        editable={Boolean(onMove)}
        eventClick={click}
        eventDrop={drop}
        eventResize={drop}
        dateClick={({ dateStr }) => onDayClick?.(dateStr.slice(0, 10))}
        onRangeChange={show}
      />
      {listed && (
        <DayShiftsDialog day={listed} nameOf={nameOf} onOpen={onShiftClick} onClose={() => setListedDate('')} />
      )}
    </>
  )
}
