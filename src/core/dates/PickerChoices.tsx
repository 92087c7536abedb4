/*
 * Opens a popover under a field with a calendar, a list of months or a list of times, and hands
 * the choice back as text. The field's text is read into a Luxon DateTime to mark the present
 * choice, and the chosen DateTime is cut back to the form the field keeps. It is open for as long
 * as it is mounted, so the parent closes it by removing it when onClose is called.
 */
import Popover from '@mui/material/Popover'
import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon'
import { DateCalendar } from '@mui/x-date-pickers/DateCalendar'
import { DigitalClock } from '@mui/x-date-pickers/DigitalClock'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import { DateTime } from 'luxon'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { dateTexts } from '../i18n/resources/en/kit.dates'
import { has24Hours } from './readTyped'

interface Props {
  kind: 'date' | 'time' | 'month'
  value: string | null | undefined
  anchor: Element
  onChoose: (value: string) => void
  onClose: () => void
}

/** The calendar, the months or the times of day from which a field's value can be chosen. */
export function PickerChoices({ kind, value, anchor, onChoose, onClose }: Props) {
  const { locale } = useReadyTexts(kitTexts)
  const texts = useReadyTexts(dateTexts)
  const { heading, weekday } = texts.formats
  const isTime = kind === 'time'
  // Today may lack an hour.
  const given = DateTime.fromISO(isTime ? `2000-01-01T${value}` : `${value}`)
  // An empty or unreadable value makes an invalid DateTime, and null then starts the picker
  // without a choice. As a default value it counts only at mounting; later changes of `value` do
  // not move the selection.
  const choice = { autoFocus: true, defaultValue: given.isValid ? given : null }

  function choose(chosen: DateTime | null, progress?: string) {
    // A year alone is no choice yet.
    if (progress !== 'finish') return
    // An ISO text such as 2025-10-20T14:30:00.000-05:00 splits at the T; the cuts below then give
    // "14:30" for a time, "2025-10" for a month and "2025-10-20" for a date. If null was chosen,
    // both parts are empty and an empty text is reported.
    const [date = '', time = ''] = chosen?.toISO()?.split('T') ?? []
    onChoose(isTime ? time.slice(0, 5) : date.slice(0, kind === 'month' ? 7 : 10))
    onClose()
  }
  return (
    <LocalizationProvider
      dateAdapter={AdapterLuxon}
      adapterLocale={locale}
      localeText={{
        previousMonth: texts.previousMonth,
        nextMonth: texts.nextMonth,
        calendarViewSwitchingButtonAriaLabel: (view) => (view === 'year' ? texts.toDays : texts.toYears),
      }}
    >
      <Popover
        open
        anchorEl={anchor}
        onClose={onClose}
        marginThreshold={0}
        slotProps={{ paper: { role: 'dialog', 'aria-label': texts.choose[kind], sx: { maxWidth: '100%' } } }}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'left' }}
      >
        {isTime ? (
          <DigitalClock
            {...choice}
            ampm={!has24Hours(texts.formats)}
            timeStep={15}
            referenceDate={DateTime.local(2000)}
            onChange={choose}
          />
        ) : (
          <DateCalendar
            {...choice}
            {...(kind === 'month' && { views: ['year', 'month'], openTo: 'month' })}
            dayOfWeekFormatter={(day) => day.toFormat(weekday)}
            slotProps={{ calendarHeader: { format: heading } }}
            onChange={choose}
          />
        )}
      </Popover>
    </LocalizationProvider>
  )
}
