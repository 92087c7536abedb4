/*
 * Joins the new ticket form, the ticket list and the open ticket on one page. The address holds
 * the selection in its "ticket" parameter, so a click in the list, a newly created ticket and the
 * browser's Back all take the same path. The list query lives here and is fetched again when the
 * open ticket reports activity, which brings its fresh copy to list and detail together.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { useSearchParams } from 'react-router'
import { resolveTimezone } from '@/core/dates/zones'
import { EmptyState } from '@/core/ui/EmptyState'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { ConsolePage } from '../shared/ConsolePage'
import { NewTicketForm } from './NewTicketForm'
import { OwnTicketDetail } from './OwnTicketDetail'
import { OwnTicketList } from './OwnTicketList'
import { ownTicketsQuery } from './tenantSupportApi'

const columnsSx = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'minmax(0, 35fr) minmax(0, 65fr)' },
}

/** Where a tenant's manager asks the platform for help. */
export function SupportTicketsPage() {
  // Resolved once per mount, so list and detail show times in the same zone.
  const [zone] = useState(() => resolveTimezone())
  const [query, setQuery] = useSearchParams()
  // A missing parameter becomes 0 and "abc" becomes NaN; both end as null, meaning that no ticket
  // is open.
  const selectedId = Number(query.get('ticket')) || null
  const isNarrow = useIsNarrow('md')
  const tickets = useQuery(ownTicketsQuery)
  // Taken out of the query result because that object changes with each fetch. With the whole
  // result as a dependency, the effect below would run again after its own refetch.
  const { refetch } = tickets
  const hasBoughtDesign = query.get('wd') === 'success'

  /** The open ticket is a step of its own, from which the browser's Back leads to the list. */
  const select = (id: number | null) =>
    setQuery(
      (current) => {
        // Only this parameter is touched; others, such as "wd", stay in the address. Opening
        // ticket 3 from the list adds a history entry, while going on to ticket 5 replaces it, so
        // a single Back still reaches the list.
        if (id) current.set('ticket', String(id))
        else current.delete('ticket')
        return current
      },
      { replace: selectedId !== null },
    )

  useEffect(() => {
    // The ticket that comes with the purchase may not be in a list loaded earlier, so it is
    // fetched anew.
    if (hasBoughtDesign) void refetch()
  }, [hasBoughtDesign, refetch])

  // On a narrow screen the list and the open ticket take turns; on a wider one both show, with a
  // hint while nothing is selected. The key on the detail mounts a new one for each ticket, so no
  // local state of one ticket reaches the next.
  return (
    <ConsolePage
      title="Support Tickets"
      subtitle="Create a ticket for website, booking, payroll, billing, or general help."
    >
      {hasBoughtDesign && (
        <Alert severity="success">Payment received. Your Website Design ticket was created. Open it below.</Alert>
      )}
      <NewTicketForm onCreated={select} />
      <Box sx={columnsSx}>
        {!(isNarrow && selectedId) && (
          <OwnTicketList query={tickets} zone={zone} selectedId={selectedId} onSelect={select} />
        )}
        {selectedId ? (
          <OwnTicketDetail
            key={selectedId}
            id={selectedId}
            listed={tickets.data?.find(({ id }) => id === selectedId)}
            zone={zone}
            onActivity={() => void refetch()}
            onBack={isNarrow ? () => select(null) : undefined}
          />
        ) : (
          !isNarrow && (
            <SectionCard title="Ticket Detail">
              <EmptyState>Select a ticket to view messages.</EmptyState>
            </SectionCard>
          )
        )}
      </Box>
    </ConsolePage>
  )
}
