/*
 * Lists a rep's deals under a search box and a status switch, with a card for making a new deal on
 * top. The deals come from one query, and dealPasses applies the stored filters to them on each
 * render. Invite links take another path: a DealCard reports a link through onLink, the page puts
 * it at the front of its own state, and from there it goes back down to that deal's card and, as
 * the latest one, to NewDealCard.
 */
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
import { type DealLink, NewDealCard } from './NewDealCard'
import { dealPasses } from './repFilters'
import { useStoredFilters } from './useStoredFilters'

export function SalesDeals() {
  const query = useQuery(repDealsQuery)
  const [filters, changeFilters] = useStoredFilters('sales_deals_filters', { query: '', statusFilter: '' })
  // Known only from the answers of this visit, the latest first.
  const [links, setLinks] = useState<DealLink[]>([])
  // The choices come from the loaded deals themselves, so until the query has data there are none
  // besides All.
  const statuses = distinct((query.data ?? []).map(({ status }) => status))

  return (
    <ConsolePage title="Deals" help="sales:help">
      <NewDealCard latest={links[0]} />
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
          // Two cases end here, and the unfiltered length tells them apart: filters that let
          // nothing through, or a rep without deals.
          if (!shown.length)
            return <EmptyState>{deals.length ? 'No deals match these filters.' : 'No deals yet.'}</EmptyState>
          // A card gets the newest non-empty link of its deal: with "b" for deal 7 in front of "a"
          // for deal 7 it shows "b", and an empty link in front is skipped. The updater form of
          // setLinks keeps both links when two answers arrive close together.
          return (
            <AutoGrid min={480} keepEmpty>
              {shown.map((deal) => (
                <DealCard
                  key={deal.id}
                  deal={deal}
                  link={links.find(({ id, link }) => id === deal.id && link)?.link ?? ''}
                  onLink={(link) => setLinks((known) => [{ id: deal.id, link }, ...known])}
                />
              ))}
            </AutoGrid>
          )
        }}
      </Loaded>
    </ConsolePage>
  )
}
