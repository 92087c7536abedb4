/*
 * Defines the stock queries and the shapes of their answers: the low-stock alerts, one product's
 * movements, and the filtered movements of all products. Both movement queries load through the
 * same log page helper and differ in path, parameters and cache key.
 */
import { keepPreviousData, queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import type { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { loadLogPage } from '../parts/logPage'
import type { Product } from '../products/product'
import { productPath, wholeCatalog } from '../products/productsApi'

/**
 * Taken from the keys of the English texts, so a reason added there widens this type by itself.
 */
export type MovementReason = keyof typeof productListTexts.english.stock.reasons

/** One change of a product's stock. The back end writes them. */
export interface StockMovement {
  id: number
  qty_change: number
  created_at?: string | null
  reason?: string | null
  note?: string | null
  /** Only in the list of all products. */
  product_name?: string
  product_sku?: string | null
}

export interface LowStockSummary {
  summary?: { count?: number; out_of_stock_count?: number; low_stock_count?: number }
  items: Product[]
}

export interface MovementFilter {
  product_id: number | null
  reason: string
  q: string
}

/**
 * The key starts with the catalog's own key, so invalidating the catalog by that prefix reaches
 * these alerts as well.
 */
export const lowStockQuery = queryOptions({
  queryKey: [...wholeCatalog.queryKey, 'low-stock'],
  // The body may be null, so the summary is read optionally and can end up undefined.
  async queryFn(): Promise<LowStockSummary> {
    const { data } = await apiClient.get<LowStockSummary | null>('/inventory/products/low-stock?limit=10')
    return { summary: data?.summary, items: listIn(data, 'items') }
  },
})

export const productMovementsQuery = (id: number) =>
  queryOptions({
    queryKey: ['product-movements', id],
    queryFn: () => loadLogPage<StockMovement>(`${productPath(id)}/movements`, { page: 1, page_size: 100 }),
  })

/**
 * The whole query is part of the key, so each combination of filters and page is cached
 * separately. The previous rows stay as a placeholder while a new combination loads.
 */
export const stockMovementsQuery = (query: MovementFilter & { page: number; page_size: number }) =>
  queryOptions({
    queryKey: ['stock-movements', query],
    queryFn: () => loadLogPage<StockMovement>('/inventory/stock-movements', query),
    placeholderData: keepPreviousData,
  })
