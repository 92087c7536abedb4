import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { normalizeCurrencyCode } from '@/core/money/currency'
import { parseNumber } from '@/core/ui/form/parseNumber'
import { readIntoList } from '../shared/managerBookingsApi'
import type { ChargePrefill } from './charge'
import { type PaymentRow, toPaymentRow } from './paymentRows'

export interface PaymentDialog {
  kind: 'history' | 'refund' | 'charge'
  row: PaymentRow
  prefill?: ChargePrefill
  /** The currency that a link names, for a booking that has none. */
  currency?: string
}

function dialogOf(query: Record<string, string>, row: PaymentRow): PaymentDialog {
  const { intent = '', note = '', amount = '', extra = '', tip = '', currency } = query
  return {
    kind: intent === 'refund' ? 'refund' : 'charge',
    row,
    prefill: { intent, note, amount: parseNumber(amount), extra: parseNumber(extra), tip: parseNumber(tip) },
    currency: normalizeCurrencyCode(currency),
  }
}

/** The open dialog. A link that names a booking opens one, and then leaves the address, so that a reload does not. */
export function usePaymentDialog() {
  const [dialog, setDialog] = useState<PaymentDialog>()
  const { pathname, search, hash } = useLocation()
  const navigate = useNavigate()
  const id = Number(new URLSearchParams(search).get('appointmentId')) || 0
  // The dialog needs this one alone, and all the others take a while.
  const asked = useQuery({
    queryKey: ['booking-to-charge', id],
    queryFn: async ({ client }) => (await readIntoList(client, id)) ?? null,
    enabled: id > 0,
  })

  useEffect(() => {
    if (!asked.data) return
    setDialog(dialogOf(Object.fromEntries(new URLSearchParams(search)), toPaymentRow(asked.data)))
    // At this one address it is the query that names the workspace's view.
    const view = pathname === '/manager/dashboard' && new URLSearchParams(search).get('view')
    navigate({ pathname, hash, search: view ? `?${new URLSearchParams({ view })}` : '' }, { replace: true })
  }, [asked.data, pathname, search, hash, navigate])

  return { dialog, setDialog, asked }
}
