import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon'
import { DateCalendar } from '@mui/x-date-pickers/DateCalendar'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import { PickerDay, type PickerDayProps } from '@mui/x-date-pickers/PickerDay'
import { DateTime } from 'luxon'
import { createContext, use, useMemo } from 'react'
import { formatLongDate } from '@/core/dates/zonedMoment'
import { ACCENT, ON_ACCENT } from './calendarColors'

interface Props {
  /** "yyyy-MM-dd", like all days here. */
  date: string
  /** The first day that can be chosen. */
  today: string
  /** The days that are marked. */
  freeDates: ReadonlySet<string>
  /** For a caller that knows every free time there is: only marked days can be chosen, and no month before this one opens. */
  isFreeOnly?: boolean
  disabled?: boolean
  showDaysOutsideCurrentMonth?: boolean
  onSelect: (date: string) => void
}

const textOf = (day: DateTime) => day.toISODate() ?? ''
const dayOf = (date: string) => DateTime.fromISO(date, { zone: 'utc' })

/** A month of days, those with a free time marked by a dot. */
export function SlotPickerCalendar({ date, today, freeDates, isFreeOnly = false, onSelect, ...calendar }: Props) {
  // Another object would be another choice to the calendar, and take the visitor back to its month.
  const chosen = useMemo(() => dayOf(date), [date])
  const days = useMemo(() => ({ today, freeDates }), [today, freeDates])
  return (
    <LocalizationProvider dateAdapter={AdapterLuxon}>
      <Days value={days}>
        <DateCalendar
          {...calendar}
          views={['day']}
          timezone="UTC"
          value={chosen}
          minDate={isFreeOnly ? dayOf(today) : undefined}
          onChange={(day: DateTime | null) => day && onSelect(textOf(day))}
          shouldDisableDate={(day) => textOf(day) < today || (isFreeOnly && !freeDates.has(textOf(day)))}
          slots={{ day: Day }}
          sx={{ width: '100%', maxWidth: 340, mx: 'auto', '&& *': { fontFamily: 'inherit' } }}
        />
      </Days>
    </LocalizationProvider>
  )
}

const Days = createContext<Pick<Props, 'today' | 'freeDates'>>({ today: '', freeDates: new Set() })

/** A day of the business. What the calendar itself takes for today may be over there, or still to come. */
function Day(props: PickerDayProps) {
  const { today, freeDates } = use(Days)
  const date = textOf(props.day)
  const isFree = date >= today && freeDates.has(date)
  const isToday = date === today
  return (
    <PickerDay
      {...props}
      today={isToday}
      aria-current={isToday ? 'date' : undefined}
      aria-label={`${formatLongDate(date)}${isFree ? ', times available' : ''}`}
      sx={daySx(isFree)}
    />
  )
}

const daySx = (isFree: boolean) => ({
  position: 'relative',
  fontSize: '0.95rem',
  '&[aria-current]': { fontWeight: 800 },
  '&.Mui-selected, &.Mui-selected:hover, &.Mui-selected:focus': { backgroundColor: ACCENT, color: ON_ACCENT },
  ...(isFree && {
    '&::after': {
      content: '""',
      position: 'absolute',
      bottom: 4,
      width: 5,
      height: 5,
      borderRadius: '50%',
      backgroundColor: ACCENT,
    },
    '&.Mui-selected::after': { backgroundColor: ON_ACCENT },
  }),
})
