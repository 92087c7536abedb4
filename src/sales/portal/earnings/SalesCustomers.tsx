/*
 * Lists the companies a rep has won, narrowed by subscription and by a search text. Both filters
 * are kept through useStoredFilters and applied in the browser to the full list that one query
 * loads, so changing them needs no new request. Each match is drawn as a card with its plan, last
 * payment and public address.
 */
import Button from '@mui/material/Button'
import ToggleButton from '@mui/material/ToggleButton'
import ToggleButtonGroup from '@mui/material/ToggleButtonGroup'
import { useQuery } from '@tanstack/react-query'
import { formatDate } from '@/core/dates/formatDate'
import { readTimestamp } from '@/core/dates/formatInZone'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { Chips } from '@/core/ui/Chips'
import { CopyButton } from '@/core/ui/CopyButton'
import { EmptyState } from '@/core/ui/EmptyState'
import { inNewTab } from '@/core/ui/ExternalLink'
import { SearchField } from '@/core/ui/form/SearchField'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import type { StatusColor } from '@/core/ui/StatusChip'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { tenantSiteAddress } from '@/platform_admin/shared/tenantSiteAddress'
import { repCustomersQuery } from './earningsApi'
import type { RepCustomer } from './repFilters'
import { customerPasses, hasSubscription } from './repFilters'
import { useStoredFilters } from './useStoredFilters'

/**
 * The keys are what is stored and compared, the values what the buttons say; the order here is the
 * order of the buttons. Renaming a key would leave stored filters pointing at a button that no
 * longer exists.
 */
const FILTERS = { all: 'All', active: 'Active', trialing: 'Trialing', past_due: 'Past due', canceled: 'Canceled' }
/**
 * A status without an entry, such as canceled or inactive, gets a chip with no colour of its own.
 */
const STATUS_COLORS: Record<string, StatusColor> = { active: 'success', trialing: 'info', past_due: 'warning' }
const PAID_ON = { month: 'short', day: '2-digit', year: 'numeric' } as const

/**
 * The numbers on the buttons are counted over all customers and ignore the search. With 5
 * customers, 3 of them active and 1 of those matching the text, the Active button says 3 while the
 * line above says 1 of 5. Pressing the selected button again makes the group report null, which is
 * turned into all, so one filter stays selected.
 */
export function SalesCustomers() {
  const query = useQuery(repCustomersQuery)
  const [filters, changeFilters] = useStoredFilters('sales_customers_filters', { filter: 'all', query: '' })

  return (
    <ConsolePage title="Customers">
      <Loaded query={query} what="customers">
        {(customers) => {
          // Kept apart from the full list because the empty state needs both: no match among
          // existing customers reads differently from having no customers at all.
          const shown = customers.filter((customer) => customerPasses(customer, filters))
          return (
            <>
              <SectionCard>
                <FilterBar
                  actions={<Muted role="status">{`Showing ${shown.length} of ${customers.length} customers`}</Muted>}
                >
                  <SearchField
                    label="Search customers"
                    value={filters.query}
                    onChange={(query) => changeFilters({ query })}
                  />
                </FilterBar>
                <ToggleButtonGroup
                  exclusive
                  size="small"
                  color="primary"
                  aria-label="Subscription"
                  value={filters.filter}
                  onChange={(_event, filter) => changeFilters({ filter: filter ?? 'all' })}
                  sx={{ flexWrap: 'wrap' }}
                >
                  {Object.entries(FILTERS).map(([filter, label]) => (
                    <ToggleButton key={filter} value={filter}>
                      {label} ({customers.filter((customer) => hasSubscription(customer, filter)).length})
                    </ToggleButton>
                  ))}
                </ToggleButtonGroup>
              </SectionCard>
              <AutoGrid min={420} keepEmpty>
                {shown.map((customer) => (
                  <CustomerCard key={customer.id} customer={customer} />
                ))}
              </AutoGrid>
              {!shown.length && (
                <EmptyState>
                  {customers.length
                    ? 'No customers found for this filter.'
                    : 'No customers yet. Customers appear after someone subscribes through your link.'}
                </EmptyState>
              )}
            </>
          )
        }}
      </Loaded>
    </ConsolePage>
  )
}

/**
 * Works from the customer alone and holds no state; the filters decide beforehand whether a card
 * is drawn.
 */
function CustomerCard({ customer }: { customer: RepCustomer }) {
  // Lower case makes the colour lookup independent of spelling: Past_Due becomes past_due and gets
  // the warning colour. A missing or blank status counts as inactive.
  const status = customer.subscription_status?.toLowerCase() || 'inactive'
  // Shared by the copy button and the Open button, so both lead to the same address.
  const link = tenantSiteAddress(customer.slug)
  // The timestamp is checked before it is formatted. If readTimestamp gives null, && passes that
  // on, and the card says that there was no successful payment instead of showing a date.
  const lastPaid = readTimestamp(customer.last_paid_at) && formatDate(customer.last_paid_at, undefined, PAID_ON)

  return (
    <SectionCard title={customer.name} description={`${customer.slug} • ${customer.email || NO_VALUE}`}>
      <Row justify="between">
        <Chips
          chips={[{ label: humanizeCode(status), color: STATUS_COLORS[status] }, humanizeCode(customer.plan_key)]}
        />
        <Muted>Last paid: {lastPaid ?? 'No successful payment yet'}</Muted>
      </Row>
      <Row>
        <CopyButton label="Copy slug" text={customer.slug} copiedText="Slug copied." failureText="" />
        <CopyButton label="Copy public link" text={link} copiedText="Public link copied." failureText="" />
        <Button size="small" variant="outlined" component="a" {...inNewTab(link)}>
          Open
        </Button>
      </Row>
    </SectionCard>
  )
}
