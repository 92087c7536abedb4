import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import { useForm } from 'react-hook-form'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { StatusChip } from '@/core/ui/StatusChip'
import { fulfillmentDraftOf, isShippingOrder, TRACKING_FIELDS } from '../orders/fulfillment'
import type { ProductOrder } from '../orders/productOrder'
import { FulfillmentForm } from './FulfillmentForm'
import { InventoryIssueCard } from './InventoryIssueCard'
import { RefundForm } from './RefundForm'
import { ShippingAutomationCard } from './ShippingAutomationCard'
import { TimelineNoteForm } from './TimelineNoteForm'
import type { OrderProps } from './useOrderStep'

export function ActionsTab({ order, currency }: OrderProps) {
  const fulfillment = useForm({ defaultValues: fulfillmentDraftOf(order) })
  const isCommitted = order.inventory_committed

  function takeTracking(labeled: ProductOrder) {
    for (const field of TRACKING_FIELDS) if (labeled[field]) fulfillment.setValue(field, labeled[field])
  }

  return (
    <Stack spacing={2}>
      {isShippingOrder(order) ? (
        <ShippingAutomationCard order={order} currency={currency} onLabelBought={takeTracking} />
      ) : (
        <Alert severity="info">
          EasyPost order automation applies only to Shipping orders. Manual tracking remains available below.
        </Alert>
      )}
      {order.inventory_action_required ? (
        <InventoryIssueCard order={order} />
      ) : (
        <>
          <FoldedSection title="Fulfillment" defaultOpen>
            <FulfillmentForm order={order} form={fulfillment} />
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
