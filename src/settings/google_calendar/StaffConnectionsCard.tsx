import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useMemo } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { CalendarConnectionChip } from '../shared/CalendarConnectionDetails'
import { formatLastSync, type GoogleCalendarConnection } from '../shared/calendarConnection'
import { type GoogleCalendarStatus, listedConnection } from './googleCalendarApi'

type StaffRow = NonNullable<GoogleCalendarStatus['employees']>[number] & { connection?: GoogleCalendarConnection }

const columns: Column<StaffRow>[] = [
  {
    label: 'Employee',
    cell: ({ name, email }) => (
      <div>
        <strong>{name}</strong>
        <Muted>{email}</Muted>
      </div>
    ),
  },
  { label: 'Status', cell: ({ connection }) => <CalendarConnectionChip connected={connection?.connected} /> },
  {
    label: 'Details',
    cell: ({ connection }) =>
      connection?.connected ? (
        <ConnectionSummary connection={connection} />
      ) : (
        <Muted>Employee must connect their own Google account.</Muted>
      ),
  },
]

export function StaffConnectionsCard({ status }: { status: GoogleCalendarStatus }) {
  const rows = useMemo(
    () =>
      (status.employees ?? []).map((employee) => ({ ...employee, connection: listedConnection(status, employee.id) })),
    [status],
  )
  return (
    <SectionCard title="Staff connection status">
      <DataTable
        label="Staff connection status"
        columns={columns}
        rows={rows}
        pageSize={25}
        emptyText="No employees yet."
      />
    </SectionCard>
  )
}

function ConnectionSummary({ connection }: { connection: GoogleCalendarConnection }) {
  const { provider_email, selected_calendar_name, selected_calendar_id, last_synced_at, last_error } = connection
  return (
    <Stack spacing={0.5} sx={{ minWidth: 0 }}>
      <Row sx={{ gap: 0.5 }}>
        <StatusChip label={provider_email || 'Google account'} />
        <StatusChip label={selected_calendar_name || selected_calendar_id || 'Calendar selected'} />
        {connection.sync_enabled ? <StatusChip color="success" label="Sync on" /> : <StatusChip label="Sync off" />}
        {connection.busy_blocking_enabled ? (
          <StatusChip color="warning" label="Busy blocking on" />
        ) : (
          <StatusChip label="Busy blocking off" />
        )}
      </Row>
      <Muted>Last sync: {formatLastSync(last_synced_at)}</Muted>
      {last_error && (
        <Typography variant="body2" sx={{ color: 'warning.text' }}>
          {last_error}
        </Typography>
      )}
    </Stack>
  )
}
