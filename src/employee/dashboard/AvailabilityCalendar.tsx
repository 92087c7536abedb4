/*
 * Shows an employee's own slots and bookings in a calendar, with the chosen day's slots in a panel
 * below and a clicked booking in a details panel. One query feeds all three. The status filter and
 * the chosen date are kept here and handed down, so the calendar and the day panel follow the same
 * choice. A click on a slot chooses its day, while a click on an overlay opens its details.
 */
import Stack from '@mui/material/Stack'
import { useTheme } from '@mui/material/styles'
import { useQuery } from '@tanstack/react-query'
import { useCallback, useMemo, useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { refreshFailure } from '@/core/http/keptFresh'
import type { CalendarView } from '@/core/ui/calendar/EventCalendar'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import { SlotCalendar } from '@/scheduling/shared/slot_calendar/SlotCalendar'
import { SlotLegend } from '@/scheduling/shared/slot_calendar/SlotChip'
import {
  passesStatus,
  type SlotStatus,
  SlotStatusFilter,
  slotStatusOf,
} from '@/scheduling/shared/slot_calendar/SlotStatusFilter'
import { slotEventColors } from '@/scheduling/shared/slot_calendar/slotLook'
import { BookingDetailsPanel } from './BookingDetailsPanel'
import { DayPanel } from './DayPanel'
import { ownEventContent } from './OwnEventContent'
import { type CalendarItem, isOwnSlot, KINDS, type Overlay, ownCalendarQuery } from './ownCalendar'
import { WeekStrip } from './WeekStrip'

const legend = <SlotLegend kinds={Object.values(KINDS)} />

// The calendar places events by inline styles on their wrappers. A booking covers the reserved slot that it fills.
const cardSx = {
  minHeight: 520,
  '&:not(.month) :has(> .slot-overlay)': { insetInline: '0 !important', zIndex: '20 !important' },
}

/**
 * An overlay has a class only when `isAlone` is set; by it `cardSx` stretches the wrapper over the
 * full width outside the month view. A meeting is given the booked class as well as its own.
 */
function classOf(item: CalendarItem) {
  if (!isOwnSlot(item)) return item.isAlone ? 'slot-overlay' : undefined
  if (item.kind === 'meeting') return 'slot-booked slot-meeting'
  return `slot-${item.kind}`
}

export function AvailabilityCalendar() {
  const theme = useTheme()
  const isPhone = useIsNarrow()
  const zone = useBusinessZone()
  const query = useQuery(ownCalendarQuery(zone))
  // On a phone that lay there overnight it is another day: yesterday's visits must not read as today's.
  const [chosenDate, setChosenDate] = useState<string>()
  const date = chosenDate ?? todayIn(zone)
  // Today is stored as undefined, so `date` is worked out again at each render and moves on after
  // midnight. Any other day stays as chosen.
  const setDate = (day: string) => setChosenDate(day === todayIn(zone) ? undefined : day)
  const [chosenView, setView] = useState<CalendarView>('dayGridMonth')
  const [statuses, setStatuses] = useState<SlotStatus[]>([])
  const [clicked, setClicked] = useState<Overlay>()
  // `chosenView` is left untouched on a narrow screen, so it applies again once there is room.
  const view = isPhone ? 'timeGridDay' : chosenView

  const loaded = query.data
  // The filter is applied to slots alone; overlays stay whatever is chosen. Before the data
  // arrives the list is empty.
  const items = useMemo(() => {
    const { slots = [], overlays = [] } = loaded ?? {}
    return [...slots.filter((slot) => passesStatus(statuses, slotStatusOf(slot))), ...overlays]
  }, [loaded, statuses])
  // Undefined until the data is there, as distinct from an empty array for a day without slots.
  // The day's slots are not filtered here: the panel is given `statuses` beside them.
  const daySlots = useMemo(() => loaded?.slots.filter((slot) => slot.date === date), [loaded, date])
  // Looked up again in the newest data, by kind and id together, so an open panel follows a
  // refetch. If it is no longer found, the clicked copy stays on show and `isGone` is set.
  const latest = clicked && loaded?.overlays.find(({ kind, id }) => kind === clicked.kind && id === clicked.id)
  const toEvent = useCallback(
    (item: CalendarItem) => ({
      title: item.title,
      className: classOf(item),
      ...slotEventColors(theme, KINDS[item.kind].tone),
    }),
    [theme],
  )

  return (
    <Stack spacing={2}>
      <FailureAlert {...refreshFailure(query, 'Failed to load your availability.')} words="fixed" />
      <SectionCard className={view === 'dayGridMonth' ? 'month' : undefined} sx={cardSx}>
        <FilterBar actions={!isPhone && legend}>
          <SlotStatusFilter bookedLabel="Reserved" value={statuses} onChange={setStatuses} />
        </FilterBar>
        {isPhone && <WeekStrip date={date} onSelect={setDate} />}
        {query.isLoading ? (
          <LoadingRows label="Loading calendar…" rows={6} />
        ) : (
          <SlotCalendar
            {...{ view, date, items, toEvent }}
            hideToolbar={isPhone}
            itemContent={ownEventContent}
            onViewChange={setView}
            onDateChange={setDate}
            onItemClick={(item) => (isOwnSlot(item) ? setDate(item.date) : setClicked(item))}
          />
        )}
      </SectionCard>
      <DayPanel
        {...{ date, zone, statuses }}
        slots={daySlots}
        isReloading={query.isRefetching}
        onReload={async () => (await query.refetch()).data?.slots}
      />
      {clicked && (
        <BookingDetailsPanel
          overlay={latest ?? clicked}
          isGone={Boolean(loaded) && !latest}
          onClose={() => setClicked(undefined)}
        />
      )}
    </Stack>
  )
}
