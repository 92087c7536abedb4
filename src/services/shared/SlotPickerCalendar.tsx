import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon'
import { DateCalendar } from '@mui/x-date-pickers/DateCalendar'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import { DateTime } from 'luxon'
import { useMemo } from 'react'
import { formatLongDate, momentInZone } from './bookingTimes'

const ACCENT = 'var(--page-calendar-accent, var(--page-btn-bg, var(--korv-primary)))'
const ON_ACCENT = 'var(--page-calendar-accent-contrast, var(--page-btn-color, #fff))'

/** Today's date on the clock of a zone, by default the viewer's. */
export const todayIn = (zone?: string | null): string => momentInZone(new Date().toISOString(), zone)?.date ?? ''

/** The browser's language, for months of the common calendar whose weeks begin on Sunday, as far as the browser knows how. */
function calendarLocale(): string {
  try {
    const options = { calendar: 'gregory', firstDayOfWeek: 'sun' } as Intl.LocaleOptions
    return new Intl.Locale(navigator.language, options).toString()
  } catch {
    return 'en-US'
  }
}

interface Props {
  /** "yyyy-MM-dd", like all days here. */
  date: string
  /** The first day that can be chosen. */
  today: string
  /** The days that are marked. */
  freeDates: ReadonlySet<string>
  onSelect: (date: string) => void
}

const textOf = (day: DateTime) => day.toISODate() ?? ''

/** A month of days, those with a free time marked by a dot. */
export function SlotPickerCalendar({ date, today, freeDates, onSelect }: Props) {
  // Another object would be another choice to the calendar, and take the visitor back to its month.
  const chosen = useMemo(() => DateTime.fromISO(date, { zone: 'utc' }), [date])
  const isFree = (day: string) => day >= today && freeDates.has(day)
  return (
    <LocalizationProvider dateAdapter={AdapterLuxon} adapterLocale={calendarLocale()}>
      <DateCalendar
        views={['day']}
        timezone="UTC"
        value={chosen}
        onChange={(day: DateTime | null) => day && onSelect(textOf(day))}
        shouldDisableDate={(day) => textOf(day) < today}
        disableHighlightToday
        slotProps={{
          day: ({ day }) => {
            const text = textOf(day)
            return {
              'aria-label': `${formatLongDate(text)}${isFree(text) ? ', times available' : ''}`,
              'aria-current': text === today ? 'date' : undefined,
              sx: daySx(isFree(text)),
            }
          },
        }}
        sx={{ width: '100%', maxWidth: 340, mx: 'auto', '&& *': { fontFamily: 'inherit' } }}
      />
    </LocalizationProvider>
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
