import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { useLocation, useSearchParams } from 'react-router'
import type { CardPayment } from '@/core/platform/payments'
import type { MadePayment } from './chargeCard'
import { sharedCharge } from './sharedCharge'
import { findMade, isPaid, isReturn, type PreparedPayment, startedPayment, withoutReturn } from './startedPayment'

interface Options {
  /** False while the page does not know whether there is anything to pay. */
  isOpen: boolean
  /** The payment that the page is about to ask for, if it knows it already. */
  prepared?: PreparedPayment | null
  /** Tells the back end of a payment that was made; telling it twice does no harm. */
  report: (payment: CardPayment) => Promise<unknown>
}

/** Follows one payment by card from the form to the back end, over reloads and the pages of banks. */
export function useCharge({ isOpen, prepared, report }: Options) {
  const { pathname } = useLocation()
  const [query, setQuery] = useSearchParams()
  const [started] = useState(() => startedPayment.find(pathname, query))
  const [charged, setCharged] = useState<MadePayment | null>(null)
  const [openedAt] = useState(Date.now)

  useEffect(() => {
    if (isReturn(query)) setQuery(withoutReturn(query), { replace: true })
  }, [query, setQuery])

  const check = useQuery({
    queryKey: ['made-payment', pathname],
    async queryFn() {
      const made = await findMade(started, prepared)
      if (made) return made
      startedPayment.forget(pathname)
      if (started) sharedCharge.giveUp(pathname, started.secret)
      return null
    },
    enabled: isOpen && Boolean(started || prepared) && !charged,
  })
  const payment = charged ?? check.data
  const recording = useQuery({
    queryKey: ['reported-payment', pathname, payment?.id],
    async queryFn() {
      await report(payment as CardPayment)
      startedPayment.forget(pathname)
      sharedCharge.finish(pathname, payment as CardPayment)
      return true
    },
    enabled: isPaid(payment),
  })

  return {
    /** Null while the card is still to be charged. */
    payment: payment ?? null,
    check,
    recording,
    /** An earlier try of this visit that came to nothing. */
    hasFailed: Boolean(started) && check.data === null,
    /** The link had been paid in another tab when the button was pressed in this one. */
    isEarlier: Boolean(charged?.isEarlier),
    openedAt,
    onPaid: setCharged,
  }
}

export type Charge = ReturnType<typeof useCharge>
