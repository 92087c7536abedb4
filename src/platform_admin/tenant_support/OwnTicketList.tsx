/*
 * Renders the tenant's tickets as a scrolling list in which a click reports the ticket's id. It
 * holds no state: the query, the selection and the time zone come from the parent, which also
 * decides what a selection does.
 */
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemButton from '@mui/material/ListItemButton'
import ListItemText from '@mui/material/ListItemText'
import { formatInZone } from '@/core/dates/formatInZone'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { Load } from '@/core/ui/Loaded'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type SupportTicket, statusLabel, ticketTitle } from '../tickets/supportTicket'

interface Props {
  query: Load<SupportTicket[]>
  zone: string
  /**
   * Null matches no ticket, so no row is highlighted.
   */
  selectedId: number | null
  onSelect: (id: number) => void
}

export function OwnTicketList({ query, zone, selectedId, onSelect }: Props) {
  // Undefined until a first load succeeds, which differs from an empty array.
  const tickets = query.data
  // Each state is tested separately. "No tickets yet." needs a loaded, empty array, so it doesn't
  // flash up during loading or after a failed first load. If a later refetch fails, the query
  // still holds its earlier data, and the rows stay visible below the error with its retry.
  return (
    <SectionCard title="Your Tickets">
      {query.isLoading && <LoadingRows label="Loading tickets" />}
      <FailureAlert of={query} fallback="Unable to load tickets." words="fixed" onRetry={query.refetch} />
      {tickets?.length === 0 && <EmptyState>No tickets yet.</EmptyState>}
      {Boolean(tickets?.length) && (
        <List dense disablePadding sx={{ mx: -1, maxHeight: 560, overflowY: 'auto' }}>
          {tickets?.map((ticket) => (
            <ListItem key={ticket.id} disablePadding>
              <ListItemButton
                selected={ticket.id === selectedId}
                aria-current={ticket.id === selectedId}
                onClick={() => onSelect(ticket.id)}
                sx={{ px: 1, borderRadius: 1, overflowWrap: 'anywhere' }}
              >
                <ListItemText
                  primary={ticketTitle(ticket)}
                  secondary={`Status: ${statusLabel(ticket)} • ${formatInZone(ticket.last_activity_at, zone)}`}
                  slotProps={{ primary: { sx: { fontWeight: 600 } } }}
                />
              </ListItemButton>
            </ListItem>
          ))}
        </List>
      )}
    </SectionCard>
  )
}
