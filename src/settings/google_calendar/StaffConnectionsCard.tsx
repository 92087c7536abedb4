/*
 * Gives an overview of the calendar connections of all listed employees, one row each. The
 * employee list and the connections both come from the status; `listedConnection` finds the
 * connection for an employee's id, and the table's cells read from the joined row. Nothing can be
 * changed here, so the card needs only the status and not the panel.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useMemo } from 'react'
import { localizedTime } from '@/core/i18n/localizedTime'
import { calendarConnectionTexts } from '@/core/i18n/resources/en/settings.calendarConnection'
import { googleCalendarTexts } from '@/core/i18n/resources/en/settings.googleCalendar'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { CalendarConnectionChip } from '../shared/CalendarConnectionDetails'
import type { GoogleCalendarConnection } from '../shared/calendarConnection'
import { type GoogleCalendarStatus, listedConnection } from './googleCalendarApi'

/**
 * An employee as the status lists them, with the connection that belongs to them. It is optional,
 * so the cells have to cope with an employee who has none.
 */
type StaffRow = NonNullable<GoogleCalendarStatus['employees']>[number] & { connection?: GoogleCalendarConnection }

export function StaffConnectionsCard({ status }: { status: GoogleCalendarStatus }) {
  const texts = useTexts(googleCalendarTexts).staff
  const connectionTexts = useTexts(calendarConnectionTexts)
  // Rebuilt only when the status object changes, so other renders hand the table the same array. A
  // status without employees gives no rows, and the table then shows its empty text.
  const rows = useMemo(
    () =>
      (status.employees ?? []).map((employee) => ({ ...employee, connection: listedConnection(status, employee.id) })),
    [status],
  )
  const columns: Column<StaffRow>[] = [
    {
      label: texts.employee,
      cell: ({ name, email }) => (
        <div>
          <strong>{name}</strong>
          <Muted>{email}</Muted>
        </div>
      ),
    },
    {
      label: texts.status,
      cell: ({ connection }) => <CalendarConnectionChip connected={connection?.connected} texts={connectionTexts} />,
    },
    {
      label: texts.details,
      // A connection that is present but not connected is treated like a missing one: both show
      // the note that the employee must connect, and no old account or error details.
      cell: ({ connection }) =>
        connection?.connected ? <ConnectionSummary connection={connection} /> : <Muted>{texts.mustConnect}</Muted>,
    },
  ]
  return (
    <SectionCard title={texts.title}>
      <DataTable label={texts.title} columns={columns} rows={rows} pageSize={25} emptyText={texts.empty} />
    </SectionCard>
  )
}

/**
 * Rendered only for a connected calendar. The chips name the account and the calendar, then state
 * sync and busy blocking in words for on as well as off, so a missing chip never has to be
 * interpreted.
 */
function ConnectionSummary({ connection }: { connection: GoogleCalendarConnection }) {
  const texts = useTexts(googleCalendarTexts).staff
  const connectionTexts = useTexts(calendarConnectionTexts)
  const { provider_email, selected_calendar_name, selected_calendar_id, last_synced_at, last_error } = connection
  // A calendar that is connected but has not synced yet has no time, so the "never" text is filled
  // into the last sync line.
  const time = last_synced_at ? localizedTime(last_synced_at) : connectionTexts.never
  // The calendar chip prefers the name, then the id, then a general word, so it is not left blank
  // when a name is not stored. The last error appears below the chips only when there is one, and
  // does not replace them.
  return (
    <Stack spacing={0.5} sx={{ minWidth: 0 }}>
      <Row sx={{ gap: 0.5 }}>
        <StatusChip label={provider_email || connectionTexts.someAccount} />
        <StatusChip label={selected_calendar_name || selected_calendar_id || texts.calendar} />
        {connection.sync_enabled ? (
          <StatusChip color="success" label={texts.syncOn} />
        ) : (
          <StatusChip label={texts.syncOff} />
        )}
        {connection.busy_blocking_enabled ? (
          <StatusChip color="warning" label={texts.busyBlockingOn} />
        ) : (
          <StatusChip label={texts.busyBlockingOff} />
        )}
      </Row>
      <Muted>{fill(texts.lastSync, { time })}</Muted>
      {last_error && (
        <Typography variant="body2" sx={{ color: 'warning.text' }}>
          {last_error}
        </Typography>
      )}
    </Stack>
  )
}
