/*
 * Asks the tenant's public addresses for its products, as a filtered list or singly by id, and
 * resolves to the body of the response.
 */
import { apiClient, noCompanyHeaderConfig } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import { publicPath } from '../shared/publicPath'
import type { PublicProduct } from '../shared/publicProduct'

export interface ProductsQuery {
  q?: string
  category?: string
  sort: string
  stock: 'in' | 'all'
}

export const productsApi = {
  async list(slug: string, params: ProductsQuery): Promise<PublicProduct[]> {
    const options = noCompanyHeaderConfig({ params })
    return toList(await bodyOf(apiClient.get<PublicProduct[]>(publicPath(slug, 'products'), options)))
  },
  // A failed request rejects, and the detail page reads the error's status to tell a missing
  // product from other failures.
  get: (slug: string, productId: string) =>
    bodyOf(apiClient.get<PublicProduct>(publicPath(slug, 'products', productId), noCompanyHeaderConfig())),
}
