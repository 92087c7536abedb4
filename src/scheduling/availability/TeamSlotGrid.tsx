/*
 * Puts the filtered entries into the shared slot calendar. The calendar gets an event's id, title
 * and colours from toEvent and its drawn content from itemContent; both are memoized, so they
 * change only with the theme or the bookings. Clicking an entry does no more than select its day,
 * and the actions are then offered in the day panel.
 */
import { useTheme } from '@mui/material/styles'
import { useCallback, useMemo } from 'react'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { SlotCalendar, SlotEvent } from '../shared/slot_calendar/SlotCalendar'
import { SlotLegend } from '../shared/slot_calendar/SlotChip'
import { joined, timesText } from '../shared/slot_calendar/slotDay'
import { slotEventColors } from '../shared/slot_calendar/slotLook'
import { employeeColor } from '../shifts/events/shiftEventStyles'
import { type DayEntry, type PlacedEntry, SLOT_KINDS, slotKindOf, toDayEntry } from './calendarEntries'
import { clientOf, employeeOf, slotEventTooltip } from './entryTexts'
import type { ViewProps } from './TeamFilters'

/**
 * Built once outside the component, so the memoized toolbar need not depend on it.
 */
const legend = <SlotLegend kinds={[SLOT_KINDS.available, { label: 'Booked', tone: 'error' }]} />

function SlotEventContent({ entry }: { entry: DayEntry }) {
  const { label, tone } = SLOT_KINDS[entry.slotKind]
  const client = clientOf(entry)
  return (
    <SlotEvent tone={tone} stripe={employeeColor(useTheme(), entry.recruiter_id)} tooltip={slotEventTooltip(entry)}>
      <span>
        <span className="slot-tag">{label}</span> <strong>{employeeOf(entry)}</strong>
      </span>
      <span>{joined(' • ', [timesText(entry), entry.service_name])}</span>
      {client && <span>{client}</span>}
    </SlotEvent>
  )
}

export function TeamSlotGrid({ calendar: { visible, bookings, day, setDate }, view, onViewChange }: ViewProps) {
  const theme = useTheme()
  const isPhone = useIsNarrow()
  // Entries here are not yet DayEntry objects and carry no slotKind, so it is worked out on the
  // spot. Ids may be numbers or texts and are made texts for the calendar.
  const toEvent = useCallback(
    (entry: PlacedEntry) => {
      const { label, tone } = SLOT_KINDS[slotKindOf(entry)]
      return { id: String(entry.id), title: label, ...slotEventColors(theme, tone) }
    },
    [theme],
  )
  // Becomes a new function when the bookings change, so that entries drawn before the bookings
  // arrived are drawn again with them.
  const itemContent = useCallback(
    (entry: PlacedEntry) => <SlotEventContent entry={toDayEntry(entry, bookings)} />,
    [bookings],
  )
  // On a phone the choice of views stands among the folded filters.
  const toolbar = useMemo(() => (isPhone ? { views: [view] } : { toolbar: legend }), [isPhone, view])
  // The start is a wall-clock text, so its first ten characters are the day: "2026-03-10T09:00"
  // selects "2026-03-10".
  return (
    <SlotCalendar
      {...toolbar}
      {...{ view, onViewChange, toEvent, itemContent }}
      items={visible}
      date={day.date}
      onDateChange={setDate}
      onItemClick={({ start }) => setDate(start.slice(0, 10))}
    />
  )
}
