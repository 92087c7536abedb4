/*
 * Lays out what staff can do with an open order. Two independent choices decide the content:
 * shipping orders get the automation card and others a note, and an order whose inventory needs
 * action gets the issue card in place of the fulfillment, note and refund forms. So those three
 * cannot be used here until `inventory_action_required` is cleared.
 */
import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { StatusChip } from '@/core/ui/StatusChip'
import { isShippingOrder } from '../orders/fulfillment'
import { FulfillmentForm } from './FulfillmentForm'
import { InventoryIssueCard } from './InventoryIssueCard'
import type { OrderProps } from './openOrder'
import { RefundForm } from './RefundForm'
import { ShippingAutomationCard } from './ShippingAutomationCard'
import { TimelineNoteForm } from './TimelineNoteForm'

export function ActionsTab({ order, currency }: OrderProps) {
  // Affects only the color and label of the badge at the refund section; the refund form is
  // rendered either way.
  const isCommitted = order.inventory_committed

  return (
    <Stack spacing={2}>
      {isShippingOrder(order) ? (
        <ShippingAutomationCard order={order} currency={currency} />
      ) : (
        <Alert severity="info">
          EasyPost order automation applies only to Shipping orders. Manual tracking remains available below.
        </Alert>
      )}
      {order.inventory_action_required ? (
        <InventoryIssueCard order={order} currency={currency} />
      ) : (
        <>
          <FoldedSection title="Fulfillment" defaultOpen>
            <FulfillmentForm order={order} />
          </FoldedSection>
          <FoldedSection title="Timeline Note" defaultOpen>
            <TimelineNoteForm order={order} />
          </FoldedSection>
          <FoldedSection
            title="Refund"
            badge={
              <StatusChip
                color={isCommitted ? 'success' : 'default'}
                label={isCommitted ? 'Inventory committed' : 'Inventory not committed'}
              />
            }
          >
            <RefundForm order={order} currency={currency} />
          </FoldedSection>
        </>
      )}
    </Stack>
  )
}
