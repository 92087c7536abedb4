import Alert from '@mui/material/Alert'
import type { ReactNode } from 'react'
import { Fact, Facts } from '@/core/ui/Facts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import type { Load } from '@/core/ui/Loaded'
import { StatusChip } from '@/core/ui/StatusChip'
import {
  type CalendarChoice,
  formatLastSync,
  type GoogleCalendar,
  type GoogleCalendarConnection,
} from './calendarConnection'

export const CalendarConnectionChip = ({ connected }: { connected?: boolean }) =>
  connected ? <StatusChip color="success" label="Connected" /> : <StatusChip label="Not connected" />

interface Props {
  connection: GoogleCalendarConnection
  calendars: Load<GoogleCalendar[]>
  disabled: boolean
  onChoose: (choice: CalendarChoice) => void
  /** Further settings, between the choice of calendar and the last error. */
  children?: ReactNode
}

/** What there is to know of a connected account, and the calendar that its bookings go to. */
export function CalendarConnectionDetails({ connection, calendars, disabled, onChoose, children }: Props) {
  const listed = calendars.data ?? []
  const byId = (id: unknown) => listed.find((calendar) => calendar.id === id)
  return (
    <>
      <Facts>
        <Fact label="Connected account">{connection.provider_email || 'Google account'}</Fact>
        <Fact label="Last sync">{formatLastSync(connection.last_synced_at)}</Fact>
      </Facts>
      <SelectField
        label="Selected calendar"
        options={listed.map(({ id, summary, primary }) => ({
          value: id,
          label: `${summary || id}${primary ? ' · Primary' : ''}`,
        }))}
        value={byId(connection.selected_calendar_id)?.id ?? ''}
        onChange={(id) => onChoose({ selected_calendar_id: id, selected_calendar_name: byId(id)?.summary || id })}
        disabled={disabled}
        sx={{ maxWidth: 480 }}
      />
      <FailureAlert of={calendars} fallback="Unable to load the calendars." onRetry={calendars.refetch} />
      {children}
      {connection.last_error && <Alert severity="warning">{connection.last_error}</Alert>}
    </>
  )
}
