import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { isAnswerLost } from '../sending/unansweredSubmit'
import { type ShippingRate, type ShippingRatesAnswer, shippingRateKey } from './delivery'
import { deliveryApi, type ShippingRatesQuestion } from './deliveryApi'

const SETTLE_MS = 350
const NO_LIVE_RATES = 'Live rates unavailable. You can continue with manual shipping.'

export interface ShippingRates {
  /** The rates for the present address are still to come; nobody can say yet what the order costs. */
  isLoading: boolean
  rates: ShippingRate[]
  selected: ShippingRate | null
  select: (key: string) => void
  /** What the client should know when there are no live rates. */
  message: string
}

/** The rates that may be charged. */
const offeredRates = (answer: ShippingRatesAnswer | null | undefined): ShippingRate[] =>
  answer?.available && Array.isArray(answer.rates) ? answer.rates : []

function messageOf(answer: ShippingRatesAnswer | null | undefined, error: unknown): string {
  // Asking changes nothing that may or may not have been done.
  if (error) return isOutcomeUnknown(error) ? NO_LIVE_RATES : errorMessage(error, NO_LIVE_RATES)
  return (answer?.fallback_manual && answer.message) || ''
}

/** Live rates for a complete address; `question` is null while there is nothing to ask. */
export function useShippingRates(slug: string, question: ShippingRatesQuestion | null): ShippingRates {
  // A word to the courier changes no price.
  const wanted = question ? JSON.stringify({ ...question, shipping: { ...question.shipping, instructions: '' } }) : ''
  const settled = useDebouncedValue(wanted, SETTLE_MS)
  const [chosen, setChosen] = useState('')
  const isSettled = wanted === settled
  const load = useQuery({
    queryKey: ['shipping-rates', slug, settled],
    queryFn: () => (question ? deliveryApi.rates(slug, question) : null),
    enabled: Boolean(slug && settled) && isSettled,
    // Without rates the order goes on with free shipping: a bad line, or a server that fails once, must not come to that.
    retry: (failures, error) => failures < 2 && isAnswerLost(error),
  })
  const isAnswered = Boolean(wanted) && isSettled && !load.isLoading
  const rates = isAnswered ? offeredRates(load.data) : []
  const called = (key: unknown) => rates.find((rate) => shippingRateKey(rate) === String(key))
  const preset = load.data?.default_rate_id
  return {
    isLoading: Boolean(wanted) && !isAnswered,
    rates,
    selected: called(chosen) ?? (preset ? called(preset) : rates[0]) ?? null,
    select: setChosen,
    message: isAnswered ? messageOf(load.data, load.error) : '',
  }
}
