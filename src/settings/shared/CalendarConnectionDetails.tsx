/*
 * Shows the state of a connected calendar account: its address, last sync, chosen calendar and
 * last error, with a chip for whether it is connected at all. No state is kept here; the
 * connection and the list of calendars come from the caller, and a choice goes back through
 * onChoose. When the list fails to load, the other facts stay in view and the failure offers a
 * retry.
 */
import Alert from '@mui/material/Alert'
import type { ReactNode } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { calendarConnectionTexts } from '@/core/i18n/resources/en/settings.calendarConnection'
import { Fact, Facts } from '@/core/ui/Facts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import type { Load } from '@/core/ui/Loaded'
import { StatusChip } from '@/core/ui/StatusChip'
import type { CalendarChoice, GoogleCalendar, GoogleCalendarConnection } from './calendarConnection'

interface ChipProps {
  /**
   * Left out, it counts as not connected.
   */
  connected?: boolean
  texts?: (typeof calendarConnectionTexts)['english']
}

export const CalendarConnectionChip = ({ connected, texts = calendarConnectionTexts.english }: ChipProps) =>
  connected ? <StatusChip color="success" label={texts.connected} /> : <StatusChip label={texts.notConnected} />

interface Props extends Pick<ChipProps, 'texts'> {
  connection: GoogleCalendarConnection
  calendars: Load<GoogleCalendar[]>
  disabled: boolean
  /**
   * Gets the name along with the id; a calendar without a summary is named by its id.
   */
  onChoose: (choice: CalendarChoice) => void
  /** In the language of `texts`. */
  showTime?: (time: string) => string
  /** Further settings, between the choice of calendar and the last error. */
  children?: ReactNode
}

/** What there is to know of a connected account, and the calendar that its bookings go to. */
export function CalendarConnectionDetails({
  connection,
  calendars,
  disabled,
  onChoose,
  texts = calendarConnectionTexts.english,
  showTime = formatDateTime,
  children,
}: Props) {
  const { last_synced_at } = connection
  // Without data the list is empty, so the select shows neither options nor a value.
  const listed = calendars.data ?? []
  // The select's value passes through this lookup, so a stored id that is not in the list shows as
  // no choice, not as a value without an option.
  const byId = (id: unknown) => listed.find((calendar) => calendar.id === id)
  return (
    <>
      <Facts>
        <Fact label={texts.account}>{connection.provider_email || texts.someAccount}</Fact>
        <Fact label={texts.lastSync}>{last_synced_at ? showTime(last_synced_at) : texts.never}</Fact>
      </Facts>
      <SelectField
        label={texts.calendar}
        options={listed.map(({ id, summary, primary }) => ({
          value: id,
          label: `${summary || id}${primary ? ` · ${texts.primary}` : ''}`,
        }))}
        value={byId(connection.selected_calendar_id)?.id ?? ''}
        onChange={(id) => onChoose({ selected_calendar_id: id, selected_calendar_name: byId(id)?.summary || id })}
        disabled={disabled}
        sx={{ maxWidth: 480 }}
      />
      <FailureAlert of={calendars} fallback={texts.calendarsFailed} onRetry={calendars.refetch} />
      {children}
      {connection.last_error && <Alert severity="warning">{connection.last_error}</Alert>}
    </>
  )
}
