/*
 * Shows the platform's audit log as a table that can be searched by text and narrowed by creation
 * date. The filters become request parameters that are also part of the query key, so a changed
 * filter fetches without a click, and Apply repeats the current request. Answers pass through
 * useLastLoaded to the table, which shows ten rows a page.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { humanizeCode } from '@/core/format'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { SearchField } from '@/core/ui/form/SearchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { CreatedRangeFields } from '../common/CreatedRangeFields'
import { ConsolePage } from '../shared/ConsolePage'
import { Lines } from '../shared/Lines'
import { filledIn, platformAdminApi } from '../shared/platformAdminApi'
import { type AuditLogEntry, concernsOf, payloadText } from './auditLogEntry'

const NO_FILTERS = { q: '', created_from: '', created_to: '' }

const columns: Column<AuditLogEntry>[] = [
  {
    label: 'Action',
    width: '38%',
    cell: ({ action, target_type, target_id, created_at }) => (
      <Lines
        title={humanizeCode(action)}
        details={[`Target: ${humanizeCode(target_type)} #${target_id} • ${formatDateTime(created_at)}`]}
      />
    ),
  },
  {
    label: 'Concerns',
    width: '32%',
    // An entry without any concerns yields false, which React renders as nothing, so the cell
    // stays empty.
    cell: (entry) => concernsOf(entry).length > 0 && <Lines details={concernsOf(entry)} />,
  },
  { label: 'Details', width: '30%', cell: (entry) => payloadText(entry) && <Lines details={[payloadText(entry)]} /> },
]

/** What was done through the platform. The back end filters; the pages are cut here. */
export function AdminAuditLogs() {
  const [filters, setFilters] = useState(NO_FILTERS)
  // Merges partial changes into the present filters: typing a search text leaves the two dates as
  // they are, and choosing dates keeps the text.
  const filter = (changes: Partial<typeof filters>) => setFilters({ ...filters, ...changes })
  const params = filledIn(filters)
  // The same `params` object goes into the key and the request, so an answer is cached under
  // exactly the filters that produced it. With structural sharing off, a new answer is not merged
  // into the previous one and counts as new data even when its content is equal.
  const query = useQuery({
    queryKey: ['platform-admin', 'audit-logs', params],
    // An answer can be long, so the one for the previous keystroke is given up.
    queryFn: async ({ signal }) =>
      listIn<AuditLogEntry>(await bodyOf(platformAdminApi.get('/audit-logs', { params, signal })), 'logs'),
    structuralSharing: false,
  })
  // `edition` is the table's key below: when it changes, the table mounts anew and drops its inner
  // state. An empty list is passed on as undefined rows.
  const logs = useLastLoaded(query.data)

  return (
    <ConsolePage title="Audit Logs">
      <SectionCard>
        <SearchField
          fullWidth
          label="Search by action, email, or target"
          value={filters.q}
          onChange={(q) => filter({ q })}
        />
        <FilterBar
          actions={
            <Button variant="contained" onClick={() => query.refetch()}>
              Apply
            </Button>
          }
        >
          <CreatedRangeFields value={filters} onChange={filter} />
        </FilterBar>
        <DataTable
          key={logs.edition}
          label="Audit logs"
          columns={columns}
          rows={logs.data?.length ? logs.data : undefined}
          query={query}
          pageSize={10}
          emptyText={null}
        />
      </SectionCard>
    </ConsolePage>
  )
}
