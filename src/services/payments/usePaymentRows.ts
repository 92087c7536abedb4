import { useQuery } from '@tanstack/react-query'
import { useEffect, useMemo } from 'react'
import { currencyFromRecord, getDisplayCurrency, rememberDisplayCurrency } from '@/core/money/currency'
import { managerBookingsQuery } from '../shared/managerBookingsApi'
import { toPaymentRow, toPaymentRows } from './paymentRows'

/** Every booking with its money, and the currency of the page, which the whole application then shows. */
export function usePaymentRows() {
  const query = useQuery(managerBookingsQuery)
  const answer = query.isError ? undefined : query.data
  const rows = useMemo(() => answer && toPaymentRows(answer.bookings), [answer])
  const first = answer?.bookings[0]
  const named = (first && toPaymentRow(first).currency) || currencyFromRecord(answer?.company)
  useEffect(() => rememberDisplayCurrency(named), [named])
  return { query, rows, currency: named || getDisplayCurrency() }
}
