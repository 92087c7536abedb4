/*
 * Shows the shipment held in the order's latest_shipment: carrier, price, tracking state, and
 * buttons to open or print its label. Values missing on the shipment are filled from the order or
 * the currency passed in. The label buttons appear only when the label URL passes isSafeLink.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { formatCents } from '@/core/money/formatMoney'
import { isSafeLink } from '@/core/safety/links'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { trackingStatusColor, trackingStatusLabel } from '../orders/orderCodes'
import { formatOrderTime } from '../orders/orderTime'
import type { OrderProps } from './openOrder'
import { printLabel } from './printLabel'
import { TrackingLink } from './TrackingLink'

export function LatestShipment({ order, currency }: OrderProps) {
  const shipment = order.latest_shipment
  // The early return lets everything below read the shipment's fields without null checks.
  if (!shipment) return <Muted>No EasyPost label has been purchased for this order yet.</Muted>

  const { carrier, service, rate_amount_cents: cents, tracking_code, label_url } = shipment
  // The shipment's own status wins over the order's; with neither, the chip is left out.
  const status = shipment.status || order.tracking_status
  // The typeof test keeps a rate of 0 as a real price, while null or undefined reads 'Rate
  // unavailable'.
  const rate = typeof cents === 'number' ? formatCents(cents, shipment.rate_currency || currency) : 'Rate unavailable'
  // A shipment not updated since purchase shows its purchase time, in the company's timezone.
  const updated = formatOrderTime(shipment.updated_at || shipment.purchased_at, order.company?.timezone)
  return (
    <Stack spacing={0.75} sx={{ p: 1.5, borderRadius: 1, bgcolor: 'background.default', typography: 'body2' }}>
      <Row>
        <strong>Latest purchased shipment</strong>
        {status && <StatusChip color={trackingStatusColor(status)} label={`Status: ${trackingStatusLabel(status)}`} />}
      </Row>
      <div>
        {carrier || 'Carrier'} {service} • {rate}
      </div>
      {tracking_code && <div>Tracking #: {tracking_code}</div>}
      {updated && <Muted>Last update: {updated}</Muted>}
      <Row>
        {isSafeLink(label_url) && (
          <>
            <Button size="small" variant="outlined" {...inNewTab(label_url)}>
              Open label
            </Button>
            <Button size="small" variant="outlined" onClick={() => printLabel(label_url)}>
              Print label
            </Button>
          </>
        )}
        <TrackingLink href={shipment.tracking_url || order.tracking_url_public} />
      </Row>
    </Stack>
  )
}
