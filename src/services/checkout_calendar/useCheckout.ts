/*
 * Turns what was typed for one booking into ways to settle it. `buildAmounts` makes `amounts` of
 * the input, and the charge, the link and the kiosk take their sums from there. The saved card and
 * the refund leave for another address through one shared handover, while the link, the kiosk and
 * the completion are actions of their own. `isBusy` covers them together, so that the screen can
 * hold back a second way while one is pending.
 */
import { useLocation } from 'react-router'
import { readKioskToken } from '@/booking/shared/kioskMoney'
import { UserError } from '@/core/http/errorMessage'
import { pathSegment } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { checkoutTexts } from '@/core/i18n/resources/en/manager.checkout'
import { collectTexts } from '@/core/i18n/resources/en/manager.collectPayment'
import { useTexts } from '@/core/i18n/useTexts'
import { browser } from '@/core/platform/browser'
import { putSessionAway } from '@/core/session/handedOver'
import { type Amounts, bookingCurrency, buildAmounts } from '../bookings/amountBuilder'
import { refundAddress } from '../bookings/paymentsAddress'
import { requireSameMoney, useAmountInput, useAmountsHandover } from '../bookings/presentAmounts'
import { amountOverpaid, amountOwed } from '../common/bookingPayment'
import { useBookingLink } from '../payment_links/bookingLink'
import { bookingStep } from '../shared/bookingStep'
import { useChangedTexts } from '../shared/changedBooking'
import type { ManagerBooking } from '../shared/managerBooking'
import { managerBookingsApi, readIntoList } from '../shared/managerBookingsApi'
import { serviceName } from './bookingEvents'

/** Where the payments view opens its charge dialog with these amounts. The page's own query goes along. */
function savedCardAddress(booking: ManagerBooking, { base, extra, tip, total }: Amounts, search: string) {
  // A plain decimal for the address, without currency or locale: 1250 becomes "12.50".
  const major = (cents: number) => (cents / 100).toFixed(2)
  // Starting from the current query keeps its other parameters; `set` below replaces those that
  // share a name with a field, such as `view`.
  const query = new URLSearchParams(search)
  const fields = {
    view: 'payments-hub',
    appointmentId: booking.id,
    intent: 'collect',
    currency: bookingCurrency(booking),
    amount_override_cents: total,
    amount_cents: base,
    extra_amount_cents: extra,
    tip_amount_cents: tip,
    amount: major(total),
    extra: major(extra),
    tip: major(tip),
  }
  for (const [name, value] of Object.entries(fields)) query.set(name, String(value))
  return `/manager/payments-hub?${query}`
}

/**
 * The device asks for what the back end takes to be owed, and for the extra. Where nothing is owed, the base that the desk
 * has typed is no part of that, and goes along as an extra.
 */
async function kioskToken(booking: ManagerBooking, { base, extra }: Amounts) {
  // The first token is needed to learn which base the back end counts. With nothing owed, a typed
  // base of 5000, an extra of 1000 and a counted base of 0, the second call asks for 1000 + 5000 -
  // 0 = 6000 as the extra. The typed tip plays no part here.
  const token = await managerBookingsApi.kioskToken(booking.id, extra)
  const counted = readKioskToken(token ?? '')
  // The first token stands if it cannot be read, if something is owed, or if its base already
  // covers the typed one. The extra is therefore only ever raised.
  if (!counted || amountOwed(booking) !== null || counted.base >= base) return token
  return managerBookingsApi.kioskToken(booking.id, extra + base - counted.base)
}

/** One booking's amounts, and the ways to settle it. */
export function useCheckout(booking: ManagerBooking) {
  const { dialog: words } = useTexts(checkoutTexts)
  const texts = useTexts(collectTexts)
  const changed = useChangedTexts()
  const { search } = useLocation()
  const [input, setInput] = useAmountInput(booking)
  const amounts = buildAmounts(input)
  const link = useBookingLink(booking, amounts?.total ?? 0, words.noInvoiceAmount)

  const handover = useAmountsHandover(booking)
  const kiosk = useAction({
    read: (_: Amounts, client) => readIntoList(client, booking.id),
    async mutationFn(typed, latest) {
      // Its result is dropped, so it can stop the run only by throwing. It comes first so that no
      // token is asked for in that case.
      requireSameMoney(booking, latest, texts)
      const token = await kioskToken(booking, typed)
      if (!token) throw new UserError(words.noKiosk)
      const page = `/kiosk/pay/${pathSegment(token)}`
      // Comes after the token check, so an attempt that yields no token leaves the session in
      // place.
      putSessionAway(page)
      browser.open(page)
    },
    isRepeatable: true,
    once: true,
  })
  const completion = useAction({
    ...bookingStep(booking, 'complete', changed),
    successText: words.completed,
    once: true,
  })

  return {
    ...{ input, setInput, amounts, link, handover, kiosk, completion },
    isBusy: link.isPending || handover.isPending || kiosk.isPending || completion.isPending,
    chargeSavedCard: () => amounts && handover.goTo(savedCardAddress(booking, amounts, search)),
    // Works without typed amounts, since the sum comes from the booking. The charge and the kiosk
    // do nothing until `amounts` exists.
    refundOverpaid: () => handover.goTo(refundAddress(booking, amountOverpaid(booking))),
    createLink: () =>
      link.run({ cents: amounts?.total ?? 0, description: `Booking #${booking.id} • ${serviceName(booking)}` }),
    startKiosk: () => amounts && kiosk.run(amounts),
  }
}

export type Checkout = ReturnType<typeof useCheckout>
