/*
 * Keeps the state for quoting and buying a shipping label. Loading rates fills the quote with the
 * rates, the shipment id and a preselected rate; choosing replaces only the selected rate; buying
 * sends the shipment id and that rate, then shows the order that comes back. Rates therefore have
 * to be loaded before a purchase. Both actions share one warning, which is cleared when either
 * starts.
 */
import { useQueryClient } from '@tanstack/react-query'
import { use, useState } from 'react'
import { errorBody, errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import { allOrders, orderLists, ordersApi, type ShippingRate } from '../orders/ordersApi'
import type { ProductOrder } from '../orders/productOrder'
import { OpenOrderContext } from './openOrder'
import { refundQuestion, useMoneyStep } from './useOrderStep'

/**
 * Gives one string id for a rate, preferring rate_id to id, and an empty string when there is no
 * rate or neither field is set.
 */
export const rateId = (rate: ShippingRate | undefined) => String(rate?.rate_id ?? rate?.id ?? '')

const NO_QUOTE = { rates: [] as ShippingRate[], shipmentId: '', chosen: '' }

/** The carrier's rates for an order, and the purchase of a label at one of them: one label a quote. */
export function useShippingLabel(shown: ProductOrder) {
  const { id: orderId } = shown
  const queryClient = useQueryClient()
  const { show } = use(OpenOrderContext)
  const [quote, setQuote] = useState(NO_QUOTE)
  const [warning, setWarning] = useState('')

  const purchase = useMoneyStep({
    subject: `order-label:${orderId}`,
    read: () => ordersApi.detail(orderId),
    mutationFn: () =>
      ordersApi.buyLabel(orderId, { shipment_id: quote.shipmentId || undefined, rate_id: quote.chosen }),
    // A tracking code that differs from the one on screen means that a label was bought meanwhile,
    // so a second one needs consent. If the code is the same or there is no label, the question
    // about refunds takes its place.
    questionBefore(_, order) {
      const label = order?.latest_shipment
      if (!label || label.tracking_code === shown.latest_shipment?.tracking_code)
        return refundQuestion(shown, order, 'Buy label')
      const text = `A label has been bought for this order by now: ${label.carrier || 'Carrier'} ${label.tracking_code}.`
      return { text, confirmLabel: 'Buy another' }
    },
    successText: 'Shipping label purchased successfully.',
    invalidates: [orderLists],
    onMutate: () => setWarning(''),
    onSuccess(order) {
      if (order) show(order)
      // Else the card would go on saying that no label has been purchased.
      else void queryClient.invalidateQueries(allOrders)
    },
    onError(error) {
      // Without an answer the label may have been bought all the same, so saying that the purchase
      // failed could be false.
      if (isOutcomeUnknown(error)) return
      const text = errorMessage(error, 'Unable to purchase label.')
      const isStale = errorBody(error).error === 'rate_not_available'
      setWarning(isStale ? 'Selected rate is stale/unavailable. Refresh rates and choose again.' : text)
      notify(text, { variant: 'error' })
    },
  })

  const quoting = useAction({
    mutationFn: () => ordersApi.rates(orderId),
    isRepeatable: true,
    onMutate: () => setWarning(''),
    onSuccess(answer) {
      const rates = listIn<ShippingRate>(answer, 'rates')
      // The default rate from the answer wins over the first in the list; with no rates nothing is
      // chosen.
      const chosen = rates.length ? String(answer?.default_rate_id || rateId(rates[0])) : ''
      setQuote({ rates, chosen, shipmentId: String(answer?.shipment_id ?? '') })
      // Clears the result of the last purchase, which belonged to the old quote, so that a label
      // can be bought from this one.
      purchase.reset()
      if (!rates.length) setWarning('No shipping rates were returned. Adjust address/settings and retry.')
    },
    onError(error) {
      const text = errorMessage(error, 'Unable to load shipping rates.')
      const isOutdated = errorBody(error).error === 'migration_required'
      // A failed refresh drops the old rates too, so nothing can be bought from a quote that could
      // not be renewed.
      setQuote(NO_QUOTE)
      setWarning(text)
      notify(isOutdated ? 'Shipping automation requires latest backend migration.' : text, { variant: 'error' })
    },
  })

  return { quote, choose: (chosen: string) => setQuote({ ...quote, chosen }), warning, quoting, purchase }
}
