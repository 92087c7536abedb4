import { useIsMutating } from '@tanstack/react-query'
import { type ActionOptions, useAction } from '@/core/http/useAction'
import { type MoneyOptions, useMoneyAction } from '@/core/money/useMoneyAction'
import { allOrders } from '../orders/ordersApi'
import type { ProductOrder } from '../orders/productOrder'

/** What is asked before something is done to send an order. */
export const refundQuestion = (latest: ProductOrder | null) =>
  latest?.payment_status === 'refunded'
    ? { title: 'Send a refunded order?', text: 'The buyer has got all the money back.' }
    : null

const mutationKey = ['product-order-step']

export const useIsOrderBusy = () => useIsMutating({ mutationKey }) > 0

/** A change to the open order. One runs at a time: the reload after one would take another's form and its failure away. */
export function useOrderStep<Result, Input = void>(options: ActionOptions<Result, Input>) {
  return { ...useAction({ ...options, mutationKey }), isOrderBusy: useIsOrderBusy() }
}

/** A step that costs money. While its outcome is unknown, the order and the list are read again and again. */
export function useMoneyStep<Result, Input = void>(options: MoneyOptions<Result, Input>) {
  const action = useMoneyAction({ ...options, mutationKey, evidence: allOrders, once: true })
  return { ...action, isOrderBusy: useIsOrderBusy() }
}
