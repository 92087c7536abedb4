import { useIsMutating } from '@tanstack/react-query'
import { type ActionOptions, useAction } from '@/core/http/useAction'
import { formatCents } from '@/core/money/formatMoney'
import { type MoneyOptions, useMoneyAction } from '@/core/money/useMoneyAction'
import { ownCurrency } from '../orders/orderPayment'
import { allOrders } from '../orders/ordersApi'
import type { ProductOrder } from '../orders/productOrder'

/** What others have paid back since the order was `shown`. */
export function refundedMeanwhile(shown: ProductOrder, latest: ProductOrder | null, confirmLabel: string) {
  if (!latest || (latest.refunded_cents ?? 0) === (shown.refunded_cents ?? 0)) return null
  const refunded = formatCents(latest.refunded_cents, ownCurrency(latest))
  return { text: `${refunded} of this order has been refunded by now.`, confirmLabel }
}

/** What is asked before something is done to send an order. */
export const refundQuestion = (shown: ProductOrder, latest: ProductOrder | null, confirmLabel: string) =>
  latest?.payment_status === 'refunded'
    ? { title: 'Send a refunded order?', text: 'The buyer has got all the money back.', confirmLabel }
    : refundedMeanwhile(shown, latest, confirmLabel)

const mutationKey = ['product-order-step']

export const useIsOrderBusy = () => useIsMutating({ mutationKey }) > 0

/** A change to the open order. One runs at a time: the reload after one would take another's form and its failure away. */
export function useOrderStep<Result, Input = void, Latest = undefined>(options: ActionOptions<Result, Input, Latest>) {
  return { ...useAction({ ...options, mutationKey }), isOrderBusy: useIsOrderBusy() }
}

/** A step that costs money. While its outcome is unknown, the order and the list are read again and again. */
export function useMoneyStep<Result, Input = void, Latest = undefined>(options: MoneyOptions<Result, Input, Latest>) {
  const action = useMoneyAction({ ...options, mutationKey, evidence: allOrders, once: true })
  return { ...action, isOrderBusy: useIsOrderBusy() }
}
