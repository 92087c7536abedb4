import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { normalizeCurrencyCode } from '@/core/money/currency'
import { parseNumber } from '@/core/ui/form/parseNumber'
import { readBooking } from '../shared/managerBookingsApi'
import type { ChargePrefill } from './charge'
import { type PaymentRow, toPaymentRow } from './paymentRows'

export interface PaymentDialog {
  kind: 'history' | 'refund' | 'charge'
  row: PaymentRow
  prefill?: ChargePrefill
  /** The currency that a link names, for a booking that has none. */
  currency?: string
}

function dialogOf(search: string, row: PaymentRow): PaymentDialog {
  const query = new URLSearchParams(search)
  const text = (name: string) => query.get(name) ?? ''
  const [amount, extra, tip] = ['amount', 'extra', 'tip'].map((name) => parseNumber(text(name)))
  return {
    kind: text('intent') === 'refund' ? 'refund' : 'charge',
    row,
    prefill: { intent: text('intent'), note: text('note'), amount, extra, tip },
    currency: normalizeCurrencyCode(text('currency')),
  }
}

/** The open dialog. A link that names a booking opens one, and then leaves the address, so that a reload does not. */
export function usePaymentDialog() {
  const [dialog, setDialog] = useState<PaymentDialog>()
  const { pathname, search, hash } = useLocation()
  const navigate = useNavigate()
  const id = Number(new URLSearchParams(search).get('appointmentId')) || 0
  // The dialog needs this one alone, and all the others take a while.
  const { data: booking } = useQuery({
    queryKey: ['booking-to-charge', id],
    queryFn: async () => (await readBooking(id)) ?? null,
    enabled: id > 0,
  })

  useEffect(() => {
    if (!booking) return
    setDialog(dialogOf(search, toPaymentRow(booking)))
    // At this one address it is the query that names the workspace's view.
    const view = pathname === '/manager/dashboard' && new URLSearchParams(search).get('view')
    navigate({ pathname, hash, search: view ? `?${new URLSearchParams({ view })}` : '' }, { replace: true })
  }, [booking, pathname, search, hash, navigate])

  return [dialog, setDialog] as const
}
