/*
 * Draws a limited number of items per day and sums up the rest in a "+N more" event. The calendar
 * reports its visible range, `crowdedDays` splits the items of that range into drawn and hidden
 * ones, and the result goes back as events. Clicking an item hands it to the caller, while
 * clicking the sum opens that day's view. Items, range and date reach the calendar deferred, so a
 * large redraw does not hold up the input that caused it.
 */
import type { EventClickInfo, EventDisplayInfo, EventInput } from '@fullcalendar/react'
import { useTheme } from '@mui/material/styles'
import useEventCallback from '@mui/utils/useEventCallback'
import { memo, type ReactNode, useDeferredValue, useMemo, useState } from 'react'
import { EventCalendar, type EventCalendarProps, type ShownRange } from '@/core/ui/calendar/EventCalendar'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { ClockNote, useWallClock } from '../businessClock'
import { crowdedDays } from './crowdedDays'
import type { Timed } from './slotDay'

export interface CrowdedCalendarProps<Item> extends Omit<EventCalendarProps, 'events' | 'eventContent' | 'eventClick'> {
  items: readonly Item[]
  /** An item's title and colors. Keep this and `itemContent` the same between renders. */
  toEvent: (item: Item) => EventInput
  itemContent?: (item: Item, info: EventDisplayInfo) => ReactNode
  onItemClick: (item: Item) => void
  /** Told when "+N more" leads to a day's own view. */
  onDayOpen?: (date: string) => void
}

/**
 * Skips the redraw while its props are unchanged, which is why events, content and handlers below
 * keep their identity between renders.
 */
const Calendar = memo(EventCalendar)

/** A calendar for thousands of items, on the business's clock. What a month's cell or a week's column cannot hold is in that day's view. */
export function CrowdedCalendar<Item extends Timed>(props: CrowdedCalendarProps<Item>) {
  const { items, toEvent, itemContent, onItemClick, onDayOpen, ...options } = props
  const { palette } = useTheme()
  const isPhone = useIsNarrow()
  const clock = useWallClock()
  // Undefined until the calendar first reports a range; until then no events are drawn.
  const [range, setRange] = useState<ShownRange>()
  // The click or key that changed them is answered first.
  const lateItems = useDeferredValue(items)
  const lateRange = useDeferredValue(range)
  const lateDate = useDeferredValue(options.date)

  const days = useMemo(() => (lateRange ? crowdedDays(lateItems, lateRange) : []), [lateItems, lateRange])
  const events = useMemo(
    () =>
      days.flatMap(({ date, drawn, hiddenCount }): EventInput[] => {
        // The times come after the spread, so they win over any that `toEvent` returns. `item`
        // ends up in `extendedProps`, where the click and content handlers find it.
        const shown = drawn.map((item) => ({ ...toEvent(item), start: item.startMs, end: item.endMs, isRest: 0, item }))
        if (!hiddenCount) return shown
        const colors = { color: 'transparent', contrastColor: palette.text.secondary }
        // Carries no `item`, which is how the handlers recognize it. `isRest` 1 sorts it behind
        // the day's items, since `eventOrder` starts with that field.
        return [...shown, { title: `+${hiddenCount} more`, start: date, allDay: true, isRest: 1, ...colors }]
      }),
    [days, toEvent, palette],
  )
  const content = useMemo(
    () =>
      itemContent &&
      ((info: EventDisplayInfo) => {
        const { item } = info.event.extendedProps
        // True asks the calendar for its default content, here the "+N more" title.
        return item ? itemContent(item, info) : true
      }),
    [itemContent],
  )
  const click = useEventCallback(({ event, view }: EventClickInfo) => {
    if (event.extendedProps.item) return onItemClick(event.extendedProps.item)
    const date = event.startStr.slice(0, 10)
    view.calendar.changeView('timeGridDay', date)
    onDayOpen?.(date)
  })
  const show = useEventCallback((next: ShownRange) => {
    // The calendar may report an equal range in a new object; storing it would render again and
    // tell the caller twice. It is compared with the current range, not the deferred one.
    if (next.from === range?.from && next.to === range.to && next.view === range.view) return
    setRange(next)
    options.onRangeChange?.(next)
  })

  // `options` is spread first so that the props after it win, among them the deferred date and the
  // wrapped range handler.
  return (
    <>
      <ClockNote />
      <Calendar
        {...options}
        {...clock}
        {...(content && { eventContent: content })}
        date={lateDate}
        events={events}
        eventOrder="isRest,start,-duration"
        eventOrderStrict={lateRange?.view === 'dayGridMonth'}
        dayMaxEvents={false}
        eventMaxStack={isPhone ? 3 : 12}
        allDaySlot={lateRange?.view === 'timeGridWeek' && days.some(({ hiddenCount }) => hiddenCount)}
        allDayText="More"
        eventClick={click}
        onRangeChange={show}
      />
    </>
  )
}
