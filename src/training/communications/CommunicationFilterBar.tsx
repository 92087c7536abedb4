/*
 * Draws the filter row above the manager's lists. Values and handlers come from the shared center
 * object, so a choice made here goes straight to that object and no filter state is held locally.
 * Which selects appear depends on the tab: priority belongs to announcements, category and scan
 * state to shared files.
 */
import Button from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { SearchField } from '@/core/ui/form/SearchField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { pressedKey } from '@/core/ui/pressedKey'
import { PageSizeSelect } from '@/core/ui/table/PagedListFooter'
import { knownCategories, priorityLabels } from './communication'
import type { CommunicationFilters, Communications } from './useCommunications'

/**
 * Unlike the two maps below, this one has no entry for showing everything, so the status select
 * offers four concrete states.
 */
const STATUSES = { active: 'Active', published: 'Published', draft: 'Draft', archived: 'Archived' }
const AUDIENCES = { '': 'All audiences', department: 'Departments', employee: 'Employees', mixed: 'Mixed' }
const SCANS = { '': 'All scans', pending: 'Pending', scanning: 'Scanning', clean: 'Clean', blocked: 'Blocked' }

interface Props {
  center: Communications
  onMaintenance: () => void
}

export function CommunicationFilterBar({ center, onMaintenance }: Props) {
  const { tab, filters, filter, paging, context } = center
  // The select helper wants a map from value to label, so each name stands for itself: ['Forms',
  // 'Safety'] becomes { Forms: 'Forms', Safety: 'Safety' }.
  const categories = Object.fromEntries(knownCategories(context).map((name) => [name, name]))
  // Hands filter an object with just the changed field, such as { status: 'draft' }. The name
  // doubles as the key to read the current value, so it must be a field of the filters.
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
          <Button variant="outlined" onClick={center.refresh}>
            Refresh
          </Button>
        </>
      }
    >
      <SearchField
        value={center.typedSearch}
        onChange={center.typeSearch}
        onKeyDown={(event) => pressedKey(event) === 'Enter' && center.search()}
      />
      {select('status', 'Status', STATUSES)}
      {select('audience_type', 'Audience', AUDIENCES)}
      {tab === 'announcement' && select('priority', 'Priority', { '': 'All priorities', ...priorityLabels })}
      {tab === 'file' && select('category', 'Category', { '': 'All categories', ...categories })}
      {tab === 'file' && select('scan_status', 'Scan', SCANS)}
      <PageSizeSelect
        value={paging.pageSize}
        onChange={(size) => {
          paging.onPageSizeChange(size)
          // A larger size can leave the current page past the end: 30 rows at 10 a page have a
          // page 3, at 50 a page they have only page 1.
          paging.onPageChange(1)
        }}
      />
    </FilterBar>
  )
}
