import type { OrderSignal } from '@/manager/operations/overviewSignals'
import type { StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { only, pageOf } from '../core/lists'

/** Other areas' lists, with only as much as the overview counts. An area that comes to show one takes its route from here. */
export function countedLists(manager: StaffRoutes, { store }: Backend) {
  manager.get('/manager/calendar', ({ rows, today }) => ({
    events: rows('availability_slots', ({ date }) => date >= today),
  }))

  manager.get('/inventory/products/low-stock', ({ rows }) => {
    const low = rows(
      'products',
      (product) => product.track_stock && (product.qty_on_hand ?? 0) <= (product.low_stock_threshold ?? 0),
    )
    return { summary: { count: low.length } }
  })

  manager.get('/inventory/product-orders', ({ rows, query }) => {
    const { items, pagination } = pageOf(rows('product_orders'), query)
    const orders = items.map((order): OrderSignal => {
      const { fulfillment_status, tracking_url_public } = store.table('order_progress').get(order.id) ?? {}
      return { ...only(order, ['id', 'payment_status', 'delivery_method']), fulfillment_status, tracking_url_public }
    })
    return { orders, pagination }
  })
}
