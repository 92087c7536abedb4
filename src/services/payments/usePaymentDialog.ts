import { useEffect, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { normalizeCurrencyCode } from '@/core/money/currency'
import { parseNumber } from '@/core/ui/form/parseNumber'
import type { ChargePrefill } from './charge'
import type { PaymentRow } from './paymentRows'

export interface PaymentDialog {
  kind: 'history' | 'refund' | 'charge'
  row: PaymentRow
  prefill?: ChargePrefill
  /** The currency that a link names, for a booking that has none. */
  currency?: string
}

function dialogOf(search: string, rows: PaymentRow[] | undefined): PaymentDialog | undefined {
  const query = new URLSearchParams(search)
  const text = (name: string) => query.get(name) ?? ''
  const id = text('appointmentId')
  const row = id ? rows?.find(({ booking }) => String(booking.id) === id) : undefined
  if (!row) return undefined
  const [amount, extra, tip] = ['amount', 'extra', 'tip'].map((name) => parseNumber(text(name)))
  return {
    kind: text('intent') === 'refund' ? 'refund' : 'charge',
    row,
    prefill: { intent: text('intent'), note: text('note'), amount, extra, tip },
    currency: normalizeCurrencyCode(text('currency')),
  }
}

/** The open dialog. A link that names a booking opens one, and then leaves the address, so that a reload does not. */
export function usePaymentDialog(rows: PaymentRow[] | undefined) {
  const [dialog, setDialog] = useState<PaymentDialog>()
  const { pathname, search, hash } = useLocation()
  const navigate = useNavigate()

  useEffect(() => {
    const asked = dialogOf(search, rows)
    if (!asked) return
    setDialog(asked)
    // At this one address it is the query that names the workspace's view.
    const view = pathname === '/manager/dashboard' && new URLSearchParams(search).get('view')
    navigate({ pathname, hash, search: view ? `?${new URLSearchParams({ view })}` : '' }, { replace: true })
  }, [rows, pathname, search, hash, navigate])

  return [dialog, setDialog] as const
}
