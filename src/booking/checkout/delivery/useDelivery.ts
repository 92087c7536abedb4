import { useQuery } from '@tanstack/react-query'
import { type CartLine, isDeliveredLine } from '../../basket/cartLine'
import type { DeliveryDetailsForm, DeliveryMethod } from './delivery'
import { deliveryApi } from './deliveryApi'
import { allowedDeliveryMethods, DELIVERY_METHODS, deliveryErrors } from './deliveryRules'
import { type ShippingRates, useShippingRates } from './useShippingRates'

export interface Delivery {
  /** Something has to be sent or picked up. */
  isNeeded: boolean
  /** The form with a method that is allowed. */
  form: DeliveryDetailsForm
  allowed: DeliveryMethod[]
  isLoading: boolean
  /** The tenant itself has told how it delivers. */
  isToldByTenant: boolean
  needsAddress: boolean
  rates: ShippingRates
  /** The order can be placed, and nobody could say what the way to the client costs. */
  isCostOpen: boolean
  /** Why the order cannot be placed yet, in the client's words; empty when it can. */
  problem: string
}

const EVERY_METHOD = DELIVERY_METHODS.map(({ method }) => method)

/** Why the rate of a parcel is not settled yet. */
function openRate({ isLoading, rates, selected }: ShippingRates): string {
  if (isLoading) return 'Fetching live shipping rates...'
  return rates.length && !selected ? 'Please select a shipping option.' : ''
}

/** How the products of a basket reach the client, and for how much. */
export function useDelivery(slug: string, lines: CartLine[], typed: DeliveryDetailsForm): Delivery {
  const products = lines.filter(isDeliveredLine)
  const isNeeded = products.length > 0
  const offered = useQuery({
    queryKey: ['delivery-methods', slug],
    queryFn: () => deliveryApi.methods(slug),
    enabled: Boolean(slug) && isNeeded,
  })
  const allowed = allowedDeliveryMethods(offered.data ?? EVERY_METHOD, products)
  const isAllowed = allowed.includes(typed.delivery_method)
  const form = isAllowed ? typed : { ...typed, delivery_method: allowed[0] ?? 'pickup' }
  const needsAddress = isNeeded && form.delivery_method !== 'pickup'
  const [error = ''] = isNeeded ? deliveryErrors(form, allowed) : []
  const { delivery_method, shipping } = form
  const items = products.map(({ product_id, quantity }) => ({ product_id, quantity }))
  const rates = useShippingRates(slug, needsAddress && !error ? { delivery_method, shipping, items } : null)

  const problem = error || openRate(rates)

  return {
    isNeeded,
    form,
    allowed,
    isLoading: offered.isLoading,
    isToldByTenant: offered.isSuccess,
    needsAddress,
    rates,
    isCostOpen: needsAddress && !problem && !rates.selected,
    problem,
  }
}
