import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { formatDateTime } from '@/core/dates/formatDate'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { type Option, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import {
  type ActivityFilter,
  type IntegrationActivityEntry,
  integrationObjectTypeOptions,
  integrationProviderOptions,
  integrationStatusOptions,
  listIntegrationActivity,
  unfilteredActivity,
} from './integrationActivity'

const TONES: Record<string, StatusColor> = { success: 'success', error: 'error' }
const ALL = { value: '', label: <em>All</em> }

const SELECTS = [
  { name: 'provider', label: 'Provider', options: [ALL, ...integrationProviderOptions] },
  { name: 'object_type', label: 'Type', options: [ALL, ...integrationObjectTypeOptions] },
  { name: 'status', label: 'Status', options: [ALL, ...integrationStatusOptions] },
] as const

const labelOf = (options: Option[], code: string) =>
  options.find(({ value }) => value === code)?.label ?? humanizeCode(code)

const columns: Column<IntegrationActivityEntry>[] = [
  { label: 'Date', noWrap: true, cell: (entry) => formatDateTime(entry.created_at) },
  { label: 'Provider', cell: (entry) => labelOf(integrationProviderOptions, entry.provider) },
  { label: 'Type', cell: (entry) => labelOf(integrationObjectTypeOptions, entry.object_type) },
  { label: 'Status', cell: ({ status }) => <StatusChip color={TONES[status]} label={status} /> },
  { label: 'External ID', cell: (entry) => entry.external_id || NO_VALUE },
  { label: 'Triggered by', cell: (entry) => entry.triggered_by?.name || NO_VALUE },
  { label: 'Message', cell: (entry) => entry.error_message || NO_VALUE },
]

export function IntegrationActivityLog() {
  const [filter, setFilter] = useState(unfilteredActivity)
  const activity = useQuery({
    queryKey: ['integration-activity', filter],
    queryFn: () => listIntegrationActivity({ ...filter, limit: 50 }),
  })
  const change = (name: keyof ActivityFilter, value: string) => setFilter({ ...filter, [name]: value })

  return (
    <SectionCard title="Integration activity">
      <FilterBar
        actions={
          <Button variant="outlined" disabled={activity.isFetching} onClick={() => activity.refetch()}>
            Refresh
          </Button>
        }
      >
        {SELECTS.map(({ name, ...select }) => (
          <SelectField<string> key={name} {...select} value={filter[name]} onChange={(value) => change(name, value)} />
        ))}
        <DateField
          label="Start date"
          value={filter.start_date}
          onChange={({ target }) => change('start_date', target.value)}
        />
        <DateField
          label="End date"
          value={filter.end_date}
          onChange={({ target }) => change('end_date', target.value)}
        />
      </FilterBar>
      <DataTable
        label="Integration activity"
        columns={columns}
        rows={activity.isError ? undefined : activity.data}
        query={activity}
        failureText="Failed to load activity"
        emptyText="No activity yet."
      />
    </SectionCard>
  )
}
