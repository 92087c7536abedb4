import Box from '@mui/material/Box'
import GlobalStyles from '@mui/material/GlobalStyles'
import { useTheme } from '@mui/material/styles'
import useEventCallback from '@mui/utils/useEventCallback'
import type { ReactNode } from 'react'
import type { CalendarView, EventCalendarProps } from '@/core/ui/calendar/EventCalendar'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { CrowdedCalendar, type CrowdedCalendarProps } from './CrowdedCalendar'
import type { Timed } from './slotDay'
import { type SlotTone, slotLook, slotVariables } from './slotLook'

const HOURS = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const
// The grid scrolls by itself, so a phone needs room around it for the thumb that scrolls the page.
const TIME_GRID_HEIGHT = { phone: 460, wide: 640 }

const slotCalendarSettings: EventCalendarProps = {
  displayEventEnd: true,
  eventDisplay: 'block',
  eventInnerClass: 'slot-inner',
  eventTimeFormat: HOURS,
  expandRows: true,
  navLinks: true,
  navLinkDayClick: 'timeGridDay',
  scrollTime: '08:00',
  slotEventOverlap: false,
  slotHeaderFormat: HOURS,
  slotHeaderInterval: '01:00',
  // A quarter of an hour holds one line.
  slotMinHeight: 34,
}

// Global, because the calendar draws the list behind a crowded hour outside of its own box.
const eventStyles = (
  <GlobalStyles
    styles={{
      '.slot-inner:has(> .slot-event)': { padding: '0 !important', flexGrow: 1, minWidth: 0, alignSelf: 'stretch' },
      '.slot-event': {
        boxSizing: 'border-box',
        width: '100%',
        height: '100%',
        padding: '1px 4px',
        overflow: 'hidden',
        borderInlineStart: '3px solid var(--slot-stripe)',
        fontSize: '0.6875rem',
        lineHeight: 1.35,
      },
      '.slot-event > *': { display: 'block', overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' },
      '.slot-tag': { color: 'var(--slot-ink)', fontSize: '0.5625rem', fontWeight: 700, textTransform: 'uppercase' },
    }}
  />
)

interface Props<Item> extends CrowdedCalendarProps<Item> {
  view: CalendarView
  onViewChange: (view: CalendarView) => void
  /** The day whose slots are listed beneath, and acted on: in the day view the one that is shown. */
  date: string
  onDateChange: (date: string) => void
}

/** The calendar of bookable slots, the manager's and the employee's. */
export function SlotCalendar<Item extends Timed>({ onViewChange, onDateChange, ...calendar }: Props<Item>) {
  const selectDate = useEventCallback(({ dateStr }: { dateStr: string }) => onDateChange(dateStr.slice(0, 10)))
  const gridHeight = TIME_GRID_HEIGHT[useIsNarrow() ? 'phone' : 'wide']
  const isMonth = calendar.view === 'dayGridMonth'
  const selectedCell = `& [role$=cell][data-date="${calendar.date}"]`
  return (
    <Box sx={{ [selectedCell]: isMonth ? { boxShadow: 'inset 0 0 0 2px var(--fc-classic-button-outline)' } : {} }}>
      {eventStyles}
      <CrowdedCalendar
        {...slotCalendarSettings}
        {...calendar}
        height={isMonth ? 'auto' : gridHeight}
        dateClick={selectDate}
        onDayOpen={onDateChange}
        onRangeChange={({ view, from }) => {
          onViewChange(view)
          if (view === 'timeGridDay') onDateChange(from)
        }}
      />
    </Box>
  )
}

interface EventProps {
  tone: SlotTone
  /** The color of its edge, where that is not the tone's. */
  stripe?: string
  tooltip: string
  /** One element a line; a long line is cut. */
  children: ReactNode
}

/** The content of one event of a `SlotCalendar`. */
export const SlotEvent = ({ tone, stripe, tooltip, children }: EventProps) => (
  <div className="slot-event" title={tooltip} style={slotVariables(slotLook(useTheme(), tone), stripe)}>
    {children}
  </div>
)
