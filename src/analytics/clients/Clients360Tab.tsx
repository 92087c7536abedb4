/*
 * Joins the client search to the detail panel. The chosen client is owned by the parent: the
 * finder and the clear button report through onSelect, and the new choice comes back as a prop
 * that feeds both the chip and the panel.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { Client360Panel } from './Client360Panel'
import { ClientFinder } from './ClientFinder'
import type { ClientWindow } from './clientAnalytics'
import type { ClientFinderEntry } from './clientIndex'

interface Props {
  range: ClientWindow
  /**
   * Null while nobody is chosen; the panel is still rendered then, with empty strings for id and
   * email.
   */
  client: ClientFinderEntry | null
  onSelect: (client: ClientFinderEntry | null) => void
}

export function Clients360Tab({ range, client, onSelect }: Props) {
  // The chip falls back from name to email to id, so client 42 with neither reads "#42".
  return (
    <SectionCard
      title="Client 360 & Geo-Insights"
      description="Find a client by Department → Employee → Search, then view their 360 panel (geo/IP, device, booking behavior, and messaging)."
    >
      <ClientFinder range={range} client={client} onSelect={onSelect} />
      {client ? (
        <Row>
          <StatusChip
            color="primary"
            label={`Selected client: ${client.full_name || client.email || `#${client.id}`}`}
          />
          <Button size="small" onClick={() => onSelect(null)}>
            Clear selection
          </Button>
        </Row>
      ) : (
        <Muted>Tip: choose a Department, then Employee, then search by name/email/phone.</Muted>
      )}
      <Divider />
      <Client360Panel {...range} clientId={String(client?.id ?? '')} clientEmail={client?.email ?? ''} />
    </SectionCard>
  )
}
