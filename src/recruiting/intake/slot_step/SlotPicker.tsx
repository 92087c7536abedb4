/*
 * Shows a calendar of the days that have slots next to the times of one day. The slots are grouped
 * by day, and those days feed both the calendar's free dates and the list of buttons. Only the
 * picked date is kept here: the selected slot belongs to the parent and passes straight through to
 * the buttons.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import { lazy, Suspense, useMemo, useState } from 'react'
import { momentInZone } from '@/core/dates/zonedMoment'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { groupSlotsByDay, type InterviewSlot } from '../../interview/interviewSlot'
import { SlotButtons } from '../../interview/SlotButtons'
import { column, SoftText } from '../../portal/pageParts'

/**
 * `lazy` expects a module with a default export, so the named one is wrapped.
 */
const SlotPickerCalendar = lazy(async () => ({
  default: (await import('@/booking/shared/slot_picker/SlotPickerCalendar')).SlotPickerCalendar,
}))

interface Props {
  slots: InterviewSlot[]
  /** The zone in which the times are shown. */
  timezone: string
  selectedSlotId?: InterviewSlot['id']
  onSelect: (slot: InterviewSlot) => void
  loading: boolean
  error: unknown
  onRetry: () => void
  disabled: boolean
}

/** A month in which only days with slots can be picked, and the times of the picked day. */
export function SlotPicker({ slots, timezone, loading, error, onRetry, disabled, ...choice }: Props) {
  const days = useMemo(() => groupSlotsByDay(slots), [slots])
  const freeDates = useMemo(() => new Set(days.map(({ date }) => date)), [days])
  // The empty string matches no day, so the first day is shown until the candidate picks another.
  const [pickedDate, setPickedDate] = useState('')
  const [firstDay] = days

  // Loading and failure are dealt with before the empty list, or a list that has not arrived would
  // read as 'No available slots'. The hooks stand above these returns because they must run on
  // every render.
  if (loading)
    return (
      <Box sx={{ display: 'grid', placeItems: 'center', minHeight: 340 }}>
        <CircularProgress aria-label="Loading interview slots" />
      </Box>
    )
  if (error) return <FailureAlert error={error} fallback="Failed to load available slots." onRetry={onRetry} />
  if (!firstDay)
    return (
      <Alert severity="info">No available slots at the moment. Please check back soon or contact the recruiter.</Alert>
    )

  // Looked up anew on each render, since slots can leave the list. If the 14th was picked and its
  // last slot goes, the first day takes over instead of an empty one.
  const shown = days.find(({ date }) => date === pickedDate) ?? firstDay
  // A slot with a zone of its own may still lie ahead on a day that is over in the list's.
  const [today = ''] = [firstDay.date, momentInZone(new Date().toISOString(), timezone)?.date].sort()
  // If no moment can be read for the zone, `today` is the first day, because sorting puts
  // undefined last.
  return (
    <AutoGrid min={300} sx={{ alignItems: 'start', rowGap: 0 }}>
      <Suspense fallback={<LoadingRows label="Loading calendar" rows={1} height={336} />}>
        <SlotPickerCalendar
          isFreeOnly
          showDaysOutsideCurrentMonth
          date={shown.date}
          today={today}
          freeDates={freeDates}
          disabled={disabled}
          onSelect={setPickedDate}
        />
      </Suspense>
      <Box sx={{ ...column(1), pt: { md: 2 } }}>
        <SoftText variant="caption">Times shown in {timezone}</SoftText>
        <SlotButtons
          {...choice}
          slots={shown.slots}
          timezone={timezone}
          separator=" — "
          minWidth={130}
          disabled={disabled}
        />
      </Box>
    </AutoGrid>
  )
}
