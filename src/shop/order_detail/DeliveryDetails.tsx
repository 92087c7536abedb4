/*
 * Shows where an order goes or how it is picked up, leaving out each part that is empty. Digital
 * orders show just their method's label, and orders without any details get a sentence saying so.
 */
import Box from '@mui/material/Box'
import { Muted } from '@/core/ui/Muted'
import { isDigitalOrder, isPickupOrder } from '../orders/fulfillment'
import type { ProductOrder } from '../orders/productOrder'

const COUNTRIES = new Map([
  ['CA', 'Canada (CA)'],
  ['US', 'United States (US)'],
])

/** Where an order goes, or how it is picked up. */
export function DeliveryDetails({ order }: { order: ProductOrder }) {
  const { shipping, pickup_instructions, delivery_method_label } = order
  if (isDigitalOrder(order)) return <Muted>{delivery_method_label}</Muted>
  if (!shipping && !pickup_instructions)
    return (
      <Muted>
        {isPickupOrder(order)
          ? 'Pickup order. No additional pickup instructions provided.'
          : 'No additional delivery instructions provided.'}
      </Muted>
    )

  // Pickup instructions can come without an address, so a missing `shipping` becomes an empty
  // object.
  const { name, phone, address1, address2, city, region, postal_code, country, instructions } = shipping ?? {}
  // "Toronto" and "ON" give "Toronto, ON"; without a region the comma goes too. " ca " is found as
  // "Canada (CA)", while a country outside the map is shown as it came.
  const lines = [
    address1,
    address2,
    city && [city, region].filter(Boolean).join(', '),
    postal_code,
    country && (COUNTRIES.get(country.trim().toUpperCase()) ?? country),
  ]
  return (
    <Box sx={{ typography: 'body2', overflowWrap: 'anywhere' }}>
      {name && (
        <div>
          <strong>Recipient:</strong> {name}
        </div>
      )}
      {phone && (
        <div>
          <strong>Contact:</strong> {phone}
        </div>
      )}
      {lines.map((line, index) => line && <div key={index}>{line}</div>)}
      {instructions && <Muted>Instructions: {instructions}</Muted>}
      {pickup_instructions && <Muted>Pickup instructions: {pickup_instructions}</Muted>}
    </Box>
  )
}
