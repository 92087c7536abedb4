/*
 * Asks the back end which delivery methods a tenant offers and what live shipping costs; failures
 * reject and are left to the calling queries.
 */
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { publicPath } from '../../shared/publicPath'
import type { DeliveryMethod, DeliveryMethodsAnswer, ShippingAddress, ShippingRatesAnswer } from './delivery'

export interface ShippingRatesQuestion {
  delivery_method: DeliveryMethod
  shipping: ShippingAddress
  items: { product_id: number; quantity: number }[]
}

export const deliveryApi = {
  async methods(slug: string): Promise<DeliveryMethod[]> {
    const answer = await bodyOf(apiClient.get<DeliveryMethodsAnswer | null>(publicPath(slug, 'delivery-methods')))
    // An answer without a list counts as no method offered, whereas undefined data would make
    // useDelivery assume all of them.
    return Array.isArray(answer?.allowed_methods) ? answer.allowed_methods : []
  },
  rates: (slug: string, question: ShippingRatesQuestion) =>
    bodyOf(apiClient.post<ShippingRatesAnswer | null>(publicPath(slug, 'shipping', 'rates'), question)),
}
