import Alert from '@mui/material/Alert'
import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import { useTheme } from '@mui/material/styles'
import { useQuery } from '@tanstack/react-query'
import { DateTime } from 'luxon'
import { useState } from 'react'
import { EventCalendar } from '@/core/ui/calendar/EventCalendar'
import { eventColors } from '@/core/ui/calendar/eventColors'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { slotCalendarSettings } from '@/scheduling/shared/dayActions'
import { BookingDetailsPanel } from './BookingDetailsPanel'
import { DayPanel } from './DayPanel'
import { type CalendarSlot, KINDS, type Kind, type Overlay, ownCalendarQuery } from './ownCalendar'
import { WeekStrip } from './WeekStrip'

const STATUSES = [
  { value: 'available', label: 'Available' },
  { value: 'booked', label: 'Reserved' },
]
const legend = Object.values(KINDS).map(({ label, tone }) => (
  <Chip key={label} size="small" label={label} color={tone} />
))

export function AvailabilityCalendar() {
  const { palette } = useTheme()
  const isPhone = useIsNarrow()
  const { data, isError, isPending, refetch } = useQuery({ ...ownCalendarQuery, refetchOnMount: 'always' })
  const [date, setDate] = useState<string>(DateTime.local().toISODate())
  const [statuses, setStatuses] = useState<string[]>([])
  const [opened, setOpened] = useState<Overlay>()

  const { slots = [], overlays = [] } = (isError ? undefined : data) ?? {}
  const isShown = ({ booked }: CalendarSlot) => !statuses.length || statuses.includes(booked ? 'booked' : 'available')
  const daySlots = slots.filter((slot) => slot.date === date)

  function colorsOf(kind: Kind) {
    const { tone } = KINDS[kind]
    return eventColors(tone === 'default' ? palette.grey[600] : palette[tone].main)
  }
  const events = [
    ...slots.filter(isShown).map((slot) => ({
      title: slot.booked ? slot.title : [slot.title, slot.service_name].filter(Boolean).join(' • '),
      start: slot.startISO,
      end: slot.endISO,
      extendedProps: { day: slot.date },
      ...colorsOf(slot.kind),
    })),
    ...overlays.map((overlay) => ({
      title: overlay.title,
      start: overlay.start,
      end: overlay.end,
      extendedProps: { overlay },
      ...colorsOf(overlay.kind),
    })),
  ]

  return (
    <Stack spacing={2}>
      {isError && <Alert severity="error">Failed to load your availability.</Alert>}
      <SectionCard>
        <FilterBar actions={!isPhone && legend}>
          <MultiSelect
            label="Slot Status"
            placeholder={statuses.length ? undefined : 'All'}
            options={STATUSES}
            value={statuses}
            onChange={setStatuses}
          />
        </FilterBar>
        {isPhone && <WeekStrip date={date} onSelect={setDate} />}
        {isPending ? (
          <LoadingRows label="Loading calendar…" rows={6} />
        ) : (
          <EventCalendar
            {...slotCalendarSettings}
            view={isPhone ? 'timeGridDay' : 'dayGridMonth'}
            hideToolbar={isPhone}
            date={date}
            events={events}
            dateClick={({ dateStr }) => setDate(dateStr.slice(0, 10))}
            eventClick={({ event: { extendedProps } }) =>
              extendedProps.overlay ? setOpened(extendedProps.overlay) : setDate(extendedProps.day)
            }
          />
        )}
      </SectionCard>
      <DayPanel date={date} slots={daySlots} listed={daySlots.filter(isShown)} onReload={() => void refetch()} />
      {opened && <BookingDetailsPanel booking={opened} onClose={() => setOpened(undefined)} />}
    </Stack>
  )
}
