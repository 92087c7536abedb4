/*
 * Loads the manager's bookings, turns them into rows and settles the page's currency, which an
 * effect then hands on as the display currency.
 */
import { useQuery } from '@tanstack/react-query'
import { useEffect, useMemo } from 'react'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { useTexts } from '@/core/i18n/useTexts'
import { currencyFromRecord, getDisplayCurrency, rememberDisplayCurrency } from '@/core/money/currency'
import { managerBookingsQuery } from '../shared/managerBookingsApi'
import { toPaymentRow, toPaymentRows } from './paymentRows'

/** Every booking with its money, and the currency of the page, which the whole application then shows. */
export function usePaymentRows() {
  const texts = useTexts(paymentTexts)
  const query = useQuery(managerBookingsQuery)
  const { bookings, company } = query.data ?? {}
  // Undefined until the bookings are there, which tells loading from an empty list.
  const rows = useMemo(() => bookings && toPaymentRows(bookings, texts), [bookings, texts])
  // The first booking as the query lists it decides, not the top row after sorting.
  const named = (bookings?.[0] && toPaymentRow(bookings[0]).currency) || currencyFromRecord(company)
  useEffect(() => rememberDisplayCurrency(named), [named])
  return { query, rows, currency: named || getDisplayCurrency() }
}
