import Button from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { useState } from 'react'
import { SearchField } from '@/core/ui/form/SearchField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { PageSizeSelect } from '@/core/ui/table/PagedListFooter'
import { knownCategories, priorityLabels } from './communication'
import type { CommunicationFilters, Communications } from './useCommunications'

const STATUSES = { active: 'Active', published: 'Published', draft: 'Draft', archived: 'Archived' }
const AUDIENCES = { '': 'All audiences', department: 'Departments', employee: 'Employees', mixed: 'Mixed' }
const SCANS = { '': 'All scans', pending: 'Pending', scanning: 'Scanning', clean: 'Clean', blocked: 'Blocked' }

export function CommunicationFilterBar({
  center,
  onMaintenance,
}: {
  center: Communications
  onMaintenance: () => void
}) {
  const { tab, filters, paging, context, lists } = center
  const [search, setSearch] = useState(filters.search)
  // What is typed goes along with the next load, whatever starts it.
  const filter = (changes?: Partial<CommunicationFilters>) => center.filter({ ...changes, search })
  const reload = () => (search === filters.search ? lists.refetch() : filter())
  const select = (name: keyof CommunicationFilters, label: string, labels: Record<string, string>) => (
    <SelectField
      label={label}
      options={optionsOf(labels)}
      value={filters[name]}
      onChange={(value) => filter({ [name]: value })}
    />
  )

  return (
    <FilterBar
      actions={
        <>
          <Tooltip
            describeChild
            title="Remove stale uploaded files that were never attached to an announcement or shared file."
          >
            <Button color="warning" onClick={onMaintenance}>
              Maintenance
            </Button>
          </Tooltip>
          <Button variant="outlined" onClick={reload}>
            Refresh
          </Button>
        </>
      }
    >
      <SearchField value={search} onChange={setSearch} onKeyDown={({ key }) => key === 'Enter' && reload()} />
      {select('status', 'Status', STATUSES)}
      {select('audience_type', 'Audience', AUDIENCES)}
      {tab === 'announcement' && select('priority', 'Priority', { '': 'All priorities', ...priorityLabels })}
      {tab === 'file' &&
        select('category', 'Category', {
          '': 'All categories',
          ...Object.fromEntries(knownCategories(context).map((name) => [name, name])),
        })}
      {tab === 'file' && select('scan_status', 'Scan', SCANS)}
      <PageSizeSelect
        value={paging.pageSize}
        onChange={(size) => {
          paging.onPageSizeChange(size)
          paging.onPageChange(1)
        }}
      />
    </FilterBar>
  )
}
