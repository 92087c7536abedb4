import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { EmptyState } from '@/core/ui/EmptyState'
import { SearchField } from '@/core/ui/form/SearchField'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { asOptions, distinct, orNone } from '../../common/options'
import { DealCard } from './DealCard'
import { repDealsQuery } from './earningsApi'
import { NewDealCard } from './NewDealCard'
import { dealPasses } from './repFilters'
import { useStoredFilters } from './useStoredFilters'

export function SalesDeals() {
  const query = useQuery(repDealsQuery)
  const [filters, changeFilters] = useStoredFilters('sales_deals_filters', { query: '', statusFilter: '' })
  // Links are known only from the answers of this visit.
  const [links, setLinks] = useState<Record<number, string>>({})
  const [latest, setLatest] = useState({ id: 0, link: '' })
  const statuses = distinct((query.data ?? []).map(({ status }) => status))

  function keepLink(id: number, link: string) {
    setLatest({ id, link })
    setLinks((known) => ({ ...known, [id]: link || (known[id] ?? '') }))
  }

  return (
    <ConsolePage title="Deals" help="sales:help">
      <NewDealCard latest={latest} />
      <SectionCard>
        <FilterBar
          actions={
            <SegmentedControl
              label="Deal status"
              options={orNone('All', asOptions(statuses))}
              value={filters.statusFilter}
              onChange={(statusFilter) => changeFilters({ statusFilter })}
            />
          }
        >
          <SearchField
            label="Search prospect name/email"
            value={filters.query}
            onChange={(query) => changeFilters({ query })}
          />
        </FilterBar>
      </SectionCard>
      <Loaded query={query} what="deals">
        {(deals) => {
          const shown = deals.filter((deal) => dealPasses(deal, filters))
          if (!shown.length)
            return <EmptyState>{deals.length ? 'No deals match these filters.' : 'No deals yet.'}</EmptyState>
          return (
            <AutoGrid min={480} keepEmpty>
              {shown.map((deal) => (
                <DealCard
                  key={deal.id}
                  deal={deal}
                  link={links[deal.id] ?? ''}
                  onLink={(link) => keepLink(deal.id, link)}
                />
              ))}
            </AutoGrid>
          )
        }}
      </Loaded>
    </ConsolePage>
  )
}
