/*
 * Lets platform staff look tenants up by text or by filters, lists them and saves the list as CSV.
 * Typing changes only the filters state; a button or Enter turns that state into a request, and
 * the request is what the query runs on. The rows pass through useLastLoaded to both the table and
 * the export, so the export holds what was last loaded and not what the filters say at the moment.
 */
import Button from '@mui/material/Button'
import { skipToken, useQuery } from '@tanstack/react-query'
import { type FormEvent, useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { saveCsv } from '@/core/files/csv'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { SearchField } from '@/core/ui/form/SearchField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { CreatedRangeFields } from '../common/CreatedRangeFields'
import { ConsolePage } from '../shared/ConsolePage'
import { filledIn, platformAdminApi } from '../shared/platformAdminApi'
import { tenantColumns } from './tenantColumns'
import { type TenantRow, tenantCsvRows } from './tenantRow'

/**
 * An empty string means that the filter is not set. has_domain is text as well, because it holds
 * the value of a select field.
 */
const NO_FILTERS = { q: '', created_from: '', created_to: '', has_domain: '' }

/**
 * Object keys are strings, so these options carry 'true' and 'false', not booleans.
 */
const DOMAIN_OPTIONS = optionsOf({ '': 'Any', true: 'Connected', false: 'Not connected' })

/** Nothing is asked for until somebody searches, and every press asks anew. */
function useTenantSearch() {
  // Undefined until the first search, which keeps the query on skipToken. The count is part of the
  // query key: searching twice for the same text gives counts 1 and 2, hence two keys and two
  // fetches instead of one cached answer.
  const [request, setRequest] = useState<{ path: string; params: object; count: number }>()
  const query = useQuery({
    queryKey: ['platform-admin', 'tenant-search', request],
    queryFn: request
      ? async () =>
          listIn<TenantRow>(await bodyOf(platformAdminApi.get(request.path, { params: request.params })), 'tenants')
      : skipToken,
  })
  // A new key starts without data, so query.data is undefined while a search runs and after it
  // fails. The rows loaded last stay on screen meanwhile.
  const { data: tenants = [], edition } = useLastLoaded(query.data)
  const search = (path: '/search' | '/tenants', params: object) =>
    setRequest({ path, params, count: (request?.count ?? 0) + 1 })
  return { query, tenants, edition, search }
}

export function AdminTenantSearch() {
  const [filters, setFilters] = useState(NO_FILTERS)
  // Merges into the filters of the current render. Changes that belong together must come in one
  // call, since the second of two calls in one event would undo the first.
  const filter = (changes: Partial<typeof filters>) => setFilters({ ...filters, ...changes })
  const { query, tenants, edition, search } = useTenantSearch()
  // Sends q along with the dates and the domain choice, unlike the quick search, which sends q
  // alone to another path.
  const searchWithFilters = () => search('/tenants', filledIn(filters))
  // The day in the file name is the UTC one, whatever the zone of the browser.
  const exportCsv = () => saveCsv(`tenants_export_${todayIn('UTC')}.csv`, tenantCsvRows(tenants), { newline: '\n' })

  function quickSearch(event: FormEvent) {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault()
    search('/search', { q: filters.q })
  }

  return (
    <ConsolePage title="Tenant Search">
      <SectionCard>
        <form onSubmit={quickSearch}>
          <Row sx={{ gap: 1.5 }}>
            <SearchField
              label="Search by name, slug, or email"
              value={filters.q}
              onChange={(q) => filter({ q })}
              sx={{ flex: '1 1 280px' }}
            />
            <Button type="submit" variant="contained">
              Search
            </Button>
            <Button variant="outlined" onClick={searchWithFilters}>
              Search + Filters
            </Button>
          </Row>
        </form>
      </SectionCard>
      <SectionCard title="Tenant Insights">
        <FilterBar
          actions={
            <>
              <Button variant="contained" onClick={searchWithFilters}>
                Apply filters
              </Button>
              <Button variant="outlined" disabled={!tenants.length} onClick={exportCsv}>
                Export CSV
              </Button>
            </>
          }
        >
          <CreatedRangeFields value={filters} onChange={filter} />
          <SelectField
            label="Custom domain"
            options={DOMAIN_OPTIONS}
            value={filters.has_domain}
            onChange={(has_domain) => filter({ has_domain })}
          />
        </FilterBar>
        <DataTable
          key={edition}
          label="Tenants"
          columns={tenantColumns}
          rows={tenants}
          query={query}
          pageSize={10}
          emptyText="No tenants found yet. Try adjusting filters."
        />
      </SectionCard>
    </ConsolePage>
  )
}
