import { humanizeCode } from '@/core/format'
import type { Load } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { formatLastSync } from '../shared/calendarConnection'
import type { GoogleCalendarActivityItem } from './googleCalendarApi'

const TONES: Record<string, StatusColor> = { success: 'success', failed: 'error', error: 'error', skipped: 'default' }
const syncStatusTone = (status: string) => TONES[status] ?? 'info'

const columns: Column<GoogleCalendarActivityItem>[] = [
  { label: 'Status', cell: ({ status }) => <StatusChip color={syncStatusTone(status)} label={status} /> },
  {
    label: 'Event',
    cell: ({ operation, object_type, object_id, message }) => (
      <div>
        {humanizeCode(`${operation} · ${object_type}`)} #{object_id || '-'}
        <Muted>{message}</Muted>
      </div>
    ),
  },
  { label: 'Time', noWrap: true, cell: ({ created_at }) => formatLastSync(created_at) },
]

export const CalendarActivityCard = ({ activity }: { activity: Load<GoogleCalendarActivityItem[]> }) => (
  <SectionCard title="Recent Google Calendar activity">
    <DataTable
      label="Calendar activity"
      columns={columns}
      rows={activity.data}
      query={activity}
      emptyText="No Google Calendar activity yet."
    />
  </SectionCard>
)
