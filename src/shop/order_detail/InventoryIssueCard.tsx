import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { use, useState } from 'react'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { codeToTitle } from '../orders/orderCodes'
import { type InventoryResolution, orderLists, ordersApi } from '../orders/ordersApi'
import type { ProductOrder } from '../orders/productOrder'
import { OpenOrderContext } from './openOrder'
import { useMoneyStep } from './useOrderStep'

const RESOLUTIONS: { action: InventoryResolution; label: string; done: string }[] = [
  { action: 'refund', label: 'Refund customer', done: 'Order resolved by refund.' },
  { action: 'backorder', label: 'Mark as backorder', done: 'Order marked as backorder.' },
  { action: 'stock_corrected', label: 'Retry after stock correction', done: 'Inventory retry completed.' },
]

/** What is to become of a paid order whose stock was not there. */
export function InventoryIssueCard({ order }: { order: ProductOrder }) {
  const [showsDetails, setShowsDetails] = useState(false)
  const { reload } = use(OpenOrderContext)
  const resolving = useMoneyStep({
    subject: `order-inventory:${order.id}`,
    mutationFn: ({ action }: (typeof RESOLUTIONS)[number]) => ordersApi.resolveInventoryIssue(order.id, action),
    invalidates: [orderLists],
    onSuccess(answer, { done }) {
      if (answer?.ok === false) notify(answer.message || answer.error || 'Resolution failed', { variant: 'error' })
      else notify(done, { variant: 'success' })
      reload()
    },
  })

  return (
    <SectionCard>
      <Alert severity="warning">
        Payment received, but inventory could not be committed. Choose one action to continue.
      </Alert>
      {resolving.isUnknown ? (
        <NoAnswerAlert action={resolving}>
          The decision may have been carried out: check the Payments and Timeline tabs before choosing again.
        </NoAnswerAlert>
      ) : (
        <FailureAlert of={resolving} fallback="Unable to resolve inventory issue" />
      )}
      <Row>
        {RESOLUTIONS.map((resolution) => (
          <Button
            key={resolution.action}
            variant={resolution.action === 'refund' ? 'contained' : 'outlined'}
            color={resolution.action === 'refund' ? 'error' : 'primary'}
            disabled={resolving.isOrderBusy || resolving.isUnknown}
            loading={resolving.isPending && resolving.variables === resolution}
            onClick={firstClickOnly(() => resolving.run(resolution))}
          >
            {resolution.label}
          </Button>
        ))}
        <Button size="small" aria-expanded={showsDetails} onClick={() => setShowsDetails(!showsDetails)}>
          {showsDetails ? 'Hide details' : 'Show details'}
        </Button>
      </Row>
      {showsDetails && (
        <Stack spacing={0.5}>
          <Muted>Reason: {codeToTitle(order.inventory_commit_failed_reason) || 'Insufficient stock'}</Muted>
          {order.inventory_commit_failed_items?.map(({ name, sku, requested, available }, index) => (
            <Muted key={index}>
              {name || 'Item'} (SKU: {sku || '-'}) - requested {requested}, available {available}
            </Muted>
          ))}
        </Stack>
      )}
    </SectionCard>
  )
}
