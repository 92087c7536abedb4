/*
 * Renders the shipping section of one order. `trackingOf` merges what the order and its label
 * know, and a null from it ends in a placeholder sentence. Otherwise chips, tracking code,
 * latest-update box and link button follow, each left out when its own value is missing; the
 * button also needs `isSafeLink` to accept the link.
 */
import OpenInNewOutlined from '@mui/icons-material/OpenInNewOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { isSafeLink } from '@/core/safety/links'
import { inNewTab } from '@/core/ui/ExternalLink'
import { StatusChip } from '@/core/ui/StatusChip'
import { shipmentStatusColor } from '@/public_site/shared/portalFormat'
import { labelOf } from '../../shared/parcel'
import { timeText } from '../ui/timeText'
import { type ClientPortalOrder, trackingOf } from './clientOrder'

/** Where the parcel is, as far as anybody knows. */
export function ShipmentDetails({ order }: { order: ClientPortalOrder }) {
  const tracking = trackingOf(order)
  if (!tracking) return <Typography>Shipping details will appear here once your order is prepared.</Typography>
  const { carrier, service, code, link, status, statusText } = tracking
  // Read again next to `trackingOf`, because the merged result carries no dates. An order tracked
  // by its own fields alone has no label, and so no update box.
  const shipment = labelOf(order)
  const updated = shipment?.updated_at || shipment?.created_at
  // Falsy entries are filtered out at the join below. With no carrier, service "Ground" and no
  // purchase time it reads "Carrier assigned • Ground".
  const latest = [
    carrier || 'Carrier assigned',
    service,
    shipment?.purchased_at && `Purchased ${timeText(shipment.purchased_at)}`,
  ]
  const by = [carrier, service].filter(Boolean).join(' • ')
  return (
    <Box sx={{ display: 'grid', justifyItems: 'start', gap: 1.5 }}>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
        {statusText && <StatusChip label={`Status: ${statusText}`} color={shipmentStatusColor(status)} />}
        {by && <StatusChip label={`Carrier: ${by}`} />}
      </Box>
      {code && <Typography sx={{ overflowWrap: 'anywhere' }}>Tracking code: {code}</Typography>}
      {shipment && (
        <Box sx={{ width: '100%', p: 2, borderRadius: 2, bgcolor: 'action.hover' }}>
          <Typography sx={{ fontWeight: 600 }}>Latest shipment update</Typography>
          <Typography variant="body2">{latest.filter(Boolean).join(' • ')}</Typography>
          {updated && <Typography variant="body2">Last update: {timeText(updated)}</Typography>}
        </Box>
      )}
      {isSafeLink(link) && (
        <Button variant="outlined" {...inNewTab(link)} endIcon={<OpenInNewOutlined />}>
          Track package
        </Button>
      )}
    </Box>
  )
}
