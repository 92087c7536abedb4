/*
 * Assembles the shop area from its route modules and hands the store the functions that fill its
 * tables with demo data. Shipping settings are seeded at once, whereas products, orders and the
 * digital library are registered with `seedOnUse` by the names of their tables.
 */
import { staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { carrierPages } from './carrierPages'
import { carrierRoutes } from './carrierRoutes'
import { seedChainShop } from './demo/chainShop'
import { seedDigitalLibrary, seedOrders, seedShippingSettings } from './demo/sunriseShop'
import { digitalRoutes } from './digitalRoutes'
import { orderRoutes } from './orderRoutes'
import { productRoutes } from './productRoutes'
import { refundRoutes } from './refundRoutes'
import { shippingSettingsRoutes } from './shippingSettings'

/** The manager's side of the shop, and the carrier behind it. */
export const shop: SandboxArea = {
  afterSeeds(backend) {
    const { store } = backend
    seedShippingSettings(backend)
    // One seeder serves all three tables, so they are named together.
    store.seedOnUse(['products', 'product_orders', 'stock_movements'], () => seedOrders(backend))
    store.seedOnUse(['digital_assets', 'digital_deliveries', 'license_keys', 'digital_access_events'], () =>
      seedDigitalLibrary(backend),
    )
  },
  seedChain: (backend) =>
    backend.store.seedOnUse(['products', 'product_orders', 'stock_movements'], () => seedChainShop(backend)),
  routes(app, backend) {
    // The staff routes share this one `manager`; `carrierPages` is given the bare `app` instead.
    const manager = staffRoutes(app, backend)
    productRoutes(manager, backend)
    shippingSettingsRoutes(manager, backend)
    orderRoutes(manager, backend)
    refundRoutes(manager, backend)
    carrierRoutes(manager, backend)
    carrierPages(app, backend)
    digitalRoutes(manager, backend)
  },
}
