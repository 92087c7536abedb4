/*
 * Lists support tickets for staff, filtered by status, subject, company and assignee. The filters
 * start from the `company` parameter of the address, and each change gives `deskTicketsQuery` a
 * new set to ask for. The last loaded tickets go to the table, whose columns depend on the
 * signed-in user's time zone. A failed load is reported below the table.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { Link, useSearchParams } from 'react-router'
import { formatInZone } from '@/core/dates/formatInZone'
import { humanizeCode } from '@/core/format'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { useStateUnder } from '@/core/useStateUnder'
import { isSupportAgent } from '../common/platformAdminUser'
import { useAdminUser } from '../common/useAdminUser'
import { ConsolePage } from '../shared/ConsolePage'
import { type SupportTicket, TICKET_STATUSES, ticketTitle } from '../tickets/supportTicket'
import { TicketStatusChip } from '../tickets/TicketStatusChip'
import { deskTicketsQuery, type TicketFilters } from './deskApi'
import { AgentName, BusinessName } from './ticketNames'

const NO_FILTERS: TicketFilters = { status: '', subject: '', company_id: '', assigned: 'all' }
/**
 * The empty value for "All" equals the starting status in NO_FILTERS, so the field shows "All" at
 * first. Only the labels are humanized; the filter holds the status code itself.
 */
const STATUS_OPTIONS = [
  { value: '', label: 'All' },
  ...TICKET_STATUSES.map((value) => ({ value, label: humanizeCode(value) })),
]
const ASSIGNED_OPTIONS = optionsOf({ all: 'All', me: 'Me', unassigned: 'Unassigned' })

/**
 * A function of the zone because Last Activity is formatted in it.
 */
const columnsIn = (zone: string): Column<SupportTicket>[] => [
  { label: 'ID', cell: ({ id }) => id },
  { label: 'Company', cell: ({ company_id }) => <BusinessName id={company_id} /> },
  { label: 'Subject', isHeadline: true, cell: ticketTitle },
  { label: 'Status', cell: (ticket) => <TicketStatusChip ticket={ticket} /> },
  { label: 'Assigned', cell: ({ assigned_admin_id: id }) => (id ? <AgentName id={id} /> : 'Unassigned') },
  { label: 'Last Activity', noWrap: true, cell: ({ last_activity_at }) => formatInZone(last_activity_at, zone) },
  {
    label: 'Actions',
    isAction: true,
    // Every row's button reads "View", so the label with the ticket's id tells them apart for
    // screen readers.
    cell: ({ id }) => (
      <Button size="small" component={Link} to={`/admin/tickets/${id}`} aria-label={`View ticket ${id}`}>
        View
      </Button>
    ),
  },
]

/** The support desk's inbox. Which tickets a member of staff gets is the back end's decision. */
export function AdminTicketList() {
  const { user, zone } = useAdminUser()
  // An address ending in ?company=42 gives '42', and one without the parameter gives ''. It stays
  // text, as the Company ID field edits it as text.
  const company_id = useSearchParams()[0].get('company') ?? ''
  // The company from the address overrides the empty one in NO_FILTERS, so a link for company 42
  // opens with that field filled in and the other filters unset.
  const [filters, setFilters] = useStateUnder(company_id, { ...NO_FILTERS, company_id })
  const filter = (changes: Partial<TicketFilters>) => setFilters({ ...filters, ...changes })
  const query = useQuery(deskTicketsQuery(filters))
  // A changed filter can leave `query.data` undefined until its answer arrives, so the table takes
  // its rows from useLastLoaded and not from the query directly.
  const tickets = useLastLoaded(query.data).data
  // Keeps the same column array while someone types in a filter; only another zone builds a new
  // one.
  const columns = useMemo(() => columnsIn(zone), [zone])

  // The table gets the query with its error set to null, so that the FailureAlert below it is what
  // reports a failed load, with fixed words and a retry. The text for an empty list depends on the
  // role, since a support agent may see nothing for want of coverage.
  return (
    <ConsolePage title="Tickets">
      <SectionCard>
        <FilterBar>
          <SelectField
            label="Status"
            options={STATUS_OPTIONS}
            value={filters.status}
            onChange={(status) => filter({ status })}
          />
          <TextField
            label="Subject"
            value={filters.subject}
            onChange={({ target }) => filter({ subject: target.value })}
          />
          <TextField
            label="Company ID"
            value={filters.company_id}
            onChange={({ target }) => filter({ company_id: target.value })}
          />
          <SelectField
            label="Assigned"
            options={ASSIGNED_OPTIONS}
            value={filters.assigned}
            onChange={(assigned) => filter({ assigned })}
          />
        </FilterBar>
        <DataTable
          label="Tickets"
          columns={columns}
          rows={tickets}
          query={{ ...query, error: null }}
          pageSize={10}
          filters={filters}
          emptyText={isSupportAgent(user) ? 'No coverage assigned or no tickets available.' : 'No tickets found.'}
        />
        <FailureAlert of={query} fallback="Unable to load tickets." words="fixed" onRetry={query.refetch} />
      </SectionCard>
    </ConsolePage>
  )
}
