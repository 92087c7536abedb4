/*
 * Renders an order's events as a list, in the reverse of the order they come in. Each entry has an
 * icon chosen by its type, a title and a time in the company's time zone; the note, the actor and
 * the extra data follow where there are such. The extra data is flattened into one line of text,
 * and the currency passed in serves only for amounts in it.
 */
import LocalShipping from '@mui/icons-material/LocalShippingOutlined'
import Notes from '@mui/icons-material/Notes'
import Payment from '@mui/icons-material/PaymentOutlined'
import Storefront from '@mui/icons-material/StorefrontOutlined'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { humanizeCode, withWords } from '@/core/format'
import { isRecord } from '@/core/isRecord'
import { formatCents } from '@/core/money/formatMoney'
import { EmptyState } from '@/core/ui/EmptyState'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { codeToTitle, lowerCode } from '../orders/orderCodes'
import { formatOrderTime } from '../orders/orderTime'
import type { OrderProps } from './openOrder'

/** By how the event's type begins. */
const ICONS = [
  { start: 'payment', Icon: Payment, color: 'success.text' },
  { start: 'fulfillment', Icon: LocalShipping, color: 'info.text' },
  { start: 'order', Icon: Storefront, color: 'primary.text' },
  { start: 'refund', Icon: Payment, color: 'error.text' },
]

/**
 * The first start that fits wins. A type such as 'note' fits none, so the lookup falls back to the
 * empty object and the defaults give the Notes icon in the secondary text colour.
 */
function timelineEventIcon(type: string | null | undefined) {
  const { Icon = Notes, color = 'text.secondary' } = ICONS.find(({ start }) => lowerCode(type).startsWith(start)) ?? {}
  return <Icon fontSize="small" sx={{ color }} />
}

/** What the back end adds to an event: "Carrier: Maple Post · Amount: CA$11.60". */
function detailsText(data: unknown, currency: string) {
  // Without a record there are no names to use as labels, so the value is shown as JSON.
  if (!isRecord(data)) return JSON.stringify(data)
  const details = Object.entries(data).map(([name, value]) => {
    // Nested values become JSON, as they would otherwise read "[object Object]". A name ending in
    // _cents skips this text: amount_cents with 1160 loses its suffix and is formatted as money.
    const text = typeof value === 'object' ? JSON.stringify(value) : value
    return `${humanizeCode(name.replace(/_cents$/, ''))}: ${name.endsWith('_cents') ? formatCents(value, currency) : text}`
  })
  return withWords(details.join(' · '))
}

export function TimelineTab({ order, currency }: OrderProps) {
  // Copied first, because reverse works in place and would turn round the list inside the order
  // itself.
  const events = [...(order.events ?? [])].reverse()
  return (
    <Section title="Timeline">
      {!events.length && <EmptyState>No timeline entries recorded yet.</EmptyState>}
      <Stack component="ul" spacing={2} sx={{ m: 0, p: 0, typography: 'body2', overflowWrap: 'anywhere' }}>
        {events.map(({ id, event_type, created_at, note, actor_name, actor_email, data }, index) => (
          <Box component="li" key={id ?? `at-${index}`} sx={{ display: 'flex', gap: 1.5 }}>
            {timelineEventIcon(event_type)}
            <div>
              <Row sx={{ rowGap: 0 }}>
                <strong>{codeToTitle(event_type)}</strong>
                <Muted variant="caption">{formatOrderTime(created_at, order.company?.timezone)}</Muted>
              </Row>
              {note && <Box sx={{ whiteSpace: 'pre-line' }}>{note}</Box>}
              {actor_name && <Muted>{actor_email ? `${actor_name} (${actor_email})` : actor_name}</Muted>}
              {data !== null && data !== undefined && <Muted variant="caption">{detailsText(data, currency)}</Muted>}
            </div>
          </Box>
        ))}
      </Stack>
    </Section>
  )
}
