import { useIsMutating, useQueryClient } from '@tanstack/react-query'
import { type ActionOptions, useAction } from '@/core/http/useAction'
import { openOrder, orderQuery } from '../orders/ordersApi'
import type { ProductOrder } from '../orders/productOrder'

export interface OrderProps {
  order: ProductOrder
  /** The order's own, else the workspace's. */
  currency: string
}

const mutationKey = ['product-order-step']

export const useIsOrderBusy = () => useIsMutating({ mutationKey }) > 0

/** A change to the open order. One runs at a time: the reload after one would take another's form and its failure away. */
export function useOrderStep<Result, Input = void>(options: ActionOptions<Result, Input>) {
  const action = useAction({ ...options, mutationKey })
  return { ...action, button: { disabled: useIsOrderBusy(), loading: action.isPending } }
}

export function useOpenOrder(id: number) {
  const queryClient = useQueryClient()
  return {
    /** Shows the order that a step answered with, and leaves the tab and the forms as they are. */
    show: (order: ProductOrder) =>
      queryClient.setQueryData(
        orderQuery(id).queryKey,
        (open) => open && { ...open, order: { company: open.order?.company, ...order } },
      ),
    reload: () => void queryClient.invalidateQueries(openOrder),
  }
}
