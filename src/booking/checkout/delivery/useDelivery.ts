import { useQuery } from '@tanstack/react-query'
import { type CartLine, isDeliveredLine } from '../../basket/cartLine'
import type { DeliveryDetailsForm, DeliveryMethod } from './delivery'
import { deliveryApi } from './deliveryApi'
import { allowedDeliveryMethods, DELIVERY_METHODS, deliveryErrors } from './deliveryRules'
import { type ShippingRates, useShippingRates } from './useShippingRates'

export interface Delivery {
  /** The form with a method that is allowed. */
  form: DeliveryDetailsForm
  allowed: DeliveryMethod[]
  isLoading: boolean
  /** The tenant itself has told how it delivers. */
  isToldByTenant: boolean
  needsAddress: boolean
  rates: ShippingRates
  /** Why the order cannot be placed yet, in the client's words; empty when it can. */
  problem: string
}

const EVERY_METHOD = DELIVERY_METHODS.map(({ method }) => method)

/** How the products of a basket reach the client, and for how much. */
export function useDelivery(slug: string, lines: CartLine[], typed: DeliveryDetailsForm): Delivery {
  const products = lines.filter(isDeliveredLine)
  const hasProducts = products.length > 0
  const offered = useQuery({
    queryKey: ['delivery-methods', slug],
    queryFn: () => deliveryApi.methods(slug),
    enabled: Boolean(slug) && hasProducts,
  })
  const allowed = allowedDeliveryMethods(offered.data ?? EVERY_METHOD, products)
  const isAllowed = allowed.includes(typed.delivery_method)
  const form = isAllowed ? typed : { ...typed, delivery_method: allowed[0] ?? 'pickup' }
  const needsAddress = hasProducts && form.delivery_method !== 'pickup'
  const [error = ''] = hasProducts ? deliveryErrors(form, allowed) : []
  const { delivery_method, shipping } = form
  const items = products.map(({ product_id, quantity }) => ({ product_id, quantity }))
  const rates = useShippingRates(slug, needsAddress && !error ? { delivery_method, shipping, items } : null)

  function problem(): string {
    if (error || !needsAddress) return error
    if (rates.isLoading) return 'Fetching live shipping rates...'
    return rates.rates.length && !rates.selected ? 'Please select a shipping option.' : ''
  }

  return {
    form,
    allowed,
    isLoading: offered.isLoading,
    isToldByTenant: offered.isSuccess,
    needsAddress,
    rates,
    problem: problem(),
  }
}
