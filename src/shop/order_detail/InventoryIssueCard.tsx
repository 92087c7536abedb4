/*
 * Offers three ways out for a paid order whose stock could not be committed, and sends the chosen
 * one to the server as a money step. A click goes through resolve(), which asks for confirmation
 * before a refund, then run() calls the API and the outcome is shown as a toast before the order
 * is reloaded. While a request is pending on the order, or its result is unknown, the choice
 * buttons stay disabled so a second decision cannot be stacked on the first.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { use, useState } from 'react'
import { formatMoney } from '@/core/money/formatMoney'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { ask } from '@/core/ui/ask'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { codeToTitle } from '../orders/orderCodes'
import { remainingRefundable } from '../orders/orderPayment'
import { type InventoryResolution, orderLists, ordersApi } from '../orders/ordersApi'
import { OpenOrderContext, type OrderProps } from './openOrder'
import { useMoneyStep } from './useOrderStep'

/**
 * The whole entry is the mutation's variable: action goes to the server, label is the button text
 * and done is the toast on success. The buttons appear in this order, and 'refund' alone gets the
 * red, filled style.
 */
const RESOLUTIONS: { action: InventoryResolution; label: string; done: string }[] = [
  { action: 'refund', label: 'Refund customer', done: 'Order resolved by refund.' },
  { action: 'backorder', label: 'Mark as backorder', done: 'Order marked as backorder.' },
  { action: 'stock_corrected', label: 'Retry after stock correction', done: 'Inventory retry completed.' },
]

/** What is to become of a paid order whose stock was not there. */
export function InventoryIssueCard({ order, currency }: OrderProps) {
  const [showsDetails, setShowsDetails] = useState(false)
  const { reload } = use(OpenOrderContext)
  const resolving = useMoneyStep({
    subject: `order-inventory:${order.id}`,
    // The server gets the action code and nothing else; no amount is sent, so the sum shown in the
    // question is for reading only.
    mutationFn: ({ action }: (typeof RESOLUTIONS)[number]) => ordersApi.resolveInventoryIssue(order.id, action),
    invalidates: [orderLists],
    onSuccess(answer, { done }) {
      // A request that completes can still carry a refusal. Only an explicit ok of false counts as
      // one; an empty answer or one without ok takes the success branch.
      if (answer?.ok === false) notify(answer.message || answer.error || 'Resolution failed', { variant: 'error' })
      else notify(done, { variant: 'success' })
      // Runs after a refusal too, so the card is redrawn from the order as the server now has it.
      reload()
    },
  })

  async function resolve(resolution: (typeof RESOLUTIONS)[number]) {
    // The fallback is for a null or undefined balance. A remaining balance of 0 is kept and shown
    // as 0, not replaced by the order total.
    const amount = formatMoney(remainingRefundable(order) ?? order.total_amount, currency)
    // For backorder and stock correction the first test is already true, so ask() is never reached
    // and no dialog opens.
    const isWanted =
      resolution.action !== 'refund' ||
      (await ask({
        title: `Refund ${order.client_name || 'the customer'}?`,
        text: `All of the order is paid back: ${amount}. To refund only what is missing and send the rest, mark it as backorder first.`,
        confirmLabel: 'Refund all',
        isDangerous: true,
      }))
    // Pass the entry itself, not a copy: the spinner is placed by comparing resolving.variables
    // with the mapped entry by identity.
    if (isWanted) resolving.run(resolution)
  }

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
            onClick={firstClickOnly(() => resolve(resolution))}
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
