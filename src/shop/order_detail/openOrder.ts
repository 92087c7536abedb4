import { useQuery, useQueryClient } from '@tanstack/react-query'
import { createContext, useState } from 'react'
import { orderQuery } from '../orders/ordersApi'
import type { ProductOrder } from '../orders/productOrder'

export interface OrderProps {
  order: ProductOrder
  /** The order's own, else the workspace's. */
  currency: string
}

interface OpenOrder {
  /** Shows the order that a step answered with, and leaves the tab and the forms as they are. */
  show: (order: ProductOrder) => void
  /** Loads the order again and starts anew: on the first tab, with fresh forms. */
  reload: () => void
}

export const OpenOrderContext = createContext<OpenOrder>({ show() {}, reload() {} })

/** The order of the dialog. Invalidating its query reads it again quietly, under what is being typed. */
export function useOpenOrder(id: number) {
  const queryClient = useQueryClient()
  const [round, setRound] = useState(0)
  const options = orderQuery(id, round)
  const { queryKey } = options

  const controls: OpenOrder = {
    async show(order) {
      // A read that began before the step would bring the older order back.
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData(queryKey, (shown) => ({ company: shown?.company, ...order }))
    },
    reload: () => setRound((last) => last + 1),
  }
  return { query: useQuery(options), round, controls }
}
