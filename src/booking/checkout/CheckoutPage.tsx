/*
 * Shows the basket as a priced order and sends it. On every render the cart's lines go through
 * priced(), whose totals and way feed the cards below. Submitting runs checkPrice, which stops at
 * an invalid field, a tip that is not meant or a refused coupon; only then does order() read the
 * cart again, price it afresh and hand it to submit. Expired holds, chosen times, coupons and
 * sign-in report through the same explain function, and CheckoutProblemAlert shows the current
 * problem. A confirmation, once there, replaces the whole page.
 */
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { lazy, Suspense, useRef, useState } from 'react'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { type CartLine, cartLineTotal, isProductLine, isServiceLine } from '../basket/cartLine'
import { readCart, useCart } from '../basket/cartStore'
import { HoldBanner } from '../basket/HoldBanner'
import { holdCountdown } from '../basket/holds'
import { appointmentTime } from '../basket/lineTexts'
import { useHolds } from '../basket/useHolds'
import { isTipMeant } from '../common/isTipMeant'
import { useHiddenAssistant } from '../common/useHiddenAssistant'
import { CheckoutConfirmationPanel } from './CheckoutConfirmationPanel'
import { CheckoutLines } from './CheckoutLines'
import { CheckoutProblemAlert } from './CheckoutProblemAlert'
import { CheckoutSteps } from './CheckoutSteps'
import { CheckoutTotals } from './CheckoutTotals'
import { rememberDeliveryForm, useCheckoutDraft } from './checkoutDraft'
import type { CheckoutSettings } from './checkoutSettings'
import { useCoupon, withCountedCoupons } from './coupons'
import { useDelivery } from './delivery/useDelivery'
import { checkoutTotals, requestedTip } from './pricing'
import { SubmitCard } from './SubmitCard'
import type { ServiceResult } from './sending/directBooking'
import { checkoutPaymentMode, submitRefusal, submitWay } from './sending/submission'
import { UnansweredNotice } from './sending/UnansweredNotice'
import { useCheckoutSubmit } from './sending/useCheckoutSubmit'
import { useCheckoutClient } from './useCheckoutClient'
import { useChosenTime, type WizardChoice } from './useChosenTime'
import { usePackageCredits } from './usePackageCredits'

/**
 * React's lazy expects a module with a default export, so the named component is wrapped as one.
 * It is first fetched when the basket holds a product.
 */
const DeliveryDetails = lazy(async () => ({ default: (await import('./delivery/DeliveryDetails')).DeliveryDetails }))

const HOLD_EXPIRED = 'The hold window expired. Please reselect your service time before checking out.'
const ALREADY_BOOKED = 'You have already booked this time, so it was not put into your basket again.'
/**
 * Comes after the coupon's refusal in checkPrice, which puts the full stop and space between the
 * two.
 */
const COUPON_ADVICE = 'Nothing was booked yet: correct the code, or clear its field to go on without it.'
const NOT_STORED =
  'Your browser does not let this site store data, so you cannot stay signed in. Allow it, or continue as a guest.'

/**
 * What the surroundings may pass in. CheckoutRoute hands it through untouched, and whatever the
 * page does not pick out by name goes to useChosenTime as the choice.
 */
export interface CheckoutPlace extends WizardChoice {
  /** The place has a title of its own. */
  isTitled?: boolean
  /** Hears of a single appointment that was booked without a payment page. */
  onSuccess?: (booked: ServiceResult) => void
  /**
   * When left out, CheckoutSteps falls back to its own way back.
   */
  onBack?: () => void
}

interface Props extends CheckoutPlace {
  slug: string
  settings: CheckoutSettings
}

/**
 * Asks about one service line at a time: the next line waits for the answer to the one before, and
 * the first "no" ends the loop with false. With three services and a "no" to the second, the third
 * is never asked about. Product lines are skipped, so a basket without services gives true.
 */
async function areTipsMeant(lines: CartLine[], tipsOffered: boolean, currency: string): Promise<boolean> {
  for (const line of lines.filter(isServiceLine))
    if (!(await isTipMeant(requestedTip(line, tipsOffered), cartLineTotal(line), currency))) return false
  return true
}

/** The basket's last page: what is bought, for how much, by whom, and the button that books or pays. */
export function CheckoutPage({ slug, settings, isTitled, onSuccess, onBack, ...choice }: Props) {
  const { paymentsEnabled, tipsOffered, currency, holdMinutes } = settings
  const lines = withCountedCoupons(useCart(slug))
  const { client, signIn, endSession } = useCheckoutClient(slug)
  // Decided on the first render and then kept, so a hold that runs out while the page is open does
  // not count as abandoned. That case goes to onExpired below.
  const [wasAbandoned] = useState(() => holdCountdown(lines, holdMinutes).overall === 0)
  const { draft, change, changeDelivery } = useCheckoutDraft(client, wasAbandoned || !lines.length)
  const delivery = useDelivery(slug, lines, draft.delivery)
  const { isSubmitting, unanswered, problem, explain, dismiss, confirmation, submit, resend } = useCheckoutSubmit(
    slug,
    client?.email ?? draft.email,
    {
      // onSuccess hears only of exactly one result that succeeded. With two results others has one
      // entry, and the callback is not called even if both went through.
      onBooked({ serviceResults: [result, ...others] }) {
        if (result?.success && !others.length) onSuccess?.(result)
      },
      onSessionEnded() {
        // The client's name and email move into the draft, because order() takes both from there
        // as soon as client is null. Without this the buyer would have to type them again after
        // the session ended.
        if (client) change({ name: client.name, email: client.email })
        endSession()
      },
    },
  )
  // The credit that an unanswered booking may have spent, and the time that it may have taken, stay with its line.
  const isPaused = isSubmitting || Boolean(unanswered)
  const credits = usePackageCredits(slug, client, isPaused)
  const coupon = useCoupon(slug, lines, credits.isLoading, currency)
  // On a phone it would lie over the amounts.
  useHiddenAssistant('checkout', useIsNarrow())
  const page = useRef<HTMLElement>(null)
  const button = useRef<HTMLButtonElement>(null)
  useChosenTime(slug, choice, {
    onAccepted: dismiss,
    onRefused: explain,
    // Not an answer to something the client pressed, so the alert appears without taking the focus
    // or scrolling.
    onBought: () => explain(ALREADY_BOOKED, { isAnswer: false, severity: 'info' }),
  })
  const holds = useHolds(slug, holdMinutes, {
    isPaused,
    // One line of text for the message and one for each expired appointment. The alert keeps line
    // breaks, so they stand below each other.
    onExpired: (gone) =>
      explain([HOLD_EXPIRED, ...gone.map((line) => `${line.service_name}, ${appointmentTime(line)}`)].join('\n'), {
        isAnswer: false,
      }),
  })
  // Has to stay below every hook call: React needs the same hooks in the same order on each
  // render, with a confirmation or without.
  if (confirmation) return <CheckoutConfirmationPanel slug={slug} settings={settings} confirmation={confirmation} />

  // Without an address to fill in, it is short enough to stay in the window beside a long basket.
  const staying = !delivery.isNeeded && { position: { md: 'sticky' }, top: isTitled ? 0 : 96 }
  const shippingRate = delivery.rates.selected
  // Used both for what is shown and for what is sent, so the two follow the same rules. It takes
  // the lines as an argument because order() prices a fresher basket than the one on screen.
  const priced = (present: CartLine[]) => {
    const totals = checkoutTotals(present, { tipsOffered, shippingRate })
    const mode = checkoutPaymentMode(settings, present)
    return { totals, way: submitWay(mode, present, totals.total, totals.tips) }
  }
  const { totals, way } = priced(lines)

  /** What the client has answered is gone, with its buttons: the next step is to try again. */
  function goOn() {
    // The alert with the pressed button disappears, which would leave the focus nowhere. The next
    // frame moves it to the submit button.
    dismiss()
    requestAnimationFrame(() => button.current?.focus())
  }

  /** Nothing is sent for another price than the one that was typed, by a wrong amount or by a code that does not count yet. */
  async function checkPrice() {
    // Finds the first field marked invalid inside a list item and puts the cursor there; nothing
    // is sent until it is corrected.
    const mistyped = page.current?.querySelector<HTMLElement>('li [aria-invalid="true"]')
    if (mistyped) return mistyped.focus()
    if (!(await areTipsMeant(lines, tipsOffered, currency))) return
    // With no code waiting, the order goes out at once. Otherwise the code is applied first, and
    // order() runs only if the answer has no refusal; a refusal is shown instead.
    if (!coupon.isUnapplied) return order()
    coupon.apply({ onSuccess: ({ refusal }) => (refusal ? explain(`${refusal}. ${COUPON_ADVICE}`) : order()) })
  }

  function order() {
    // Read from the store, not from the render: this may run after the tip questions or the
    // coupon's answer, when the lines of the render that started it can be out of date. The names
    // lines, totals and way deliberately shadow the outer ones, so that nothing below uses an old
    // price.
    const lines = withCountedCoupons(readCart(slug))
    const { totals, way } = priced(lines)
    const refusal = submitRefusal({ way, lines, total: totals.total, paymentsEnabled })
    if (refusal) return explain(refusal)
    // Signing out forgets it; a guest's would await the next guest at the device.
    if (client && delivery.isNeeded) rememberDeliveryForm(delivery.form)
    const { name, email } = client ?? { name: draft.name.trim(), email: draft.email.trim() }
    // An empty phone of the client also falls through to the delivery form, but only if an address
    // is needed; otherwise the phone is sent as an empty string.
    const phone = client?.phone || (delivery.needsAddress ? delivery.form.shipping.phone : '')
    const buyer = { client: { name, email, phone }, delivery: delivery.form, shippingRate }
    // Marks copies of the lines as having an open shipping cost; the basket itself keeps its lines
    // unchanged.
    const taken = delivery.isCostOpen ? lines.map((line) => ({ ...line, is_shipping_open: true })) : lines
    submit({ slug, way, lines: taken, total: totals.total, currency, tipsOffered, ...buyer })
  }

  return (
    <Box ref={page} sx={{ display: 'grid', gap: 3 }}>
      {!isTitled && (
        <Typography variant="h3" component="h1" sx={{ color: 'var(--page-heading-color, inherit)' }}>
          Checkout
        </Typography>
      )}
      <HoldBanner {...holds} />
      <Box
        sx={{
          display: 'grid',
          gap: 3,
          alignItems: 'start',
          gridTemplateColumns: { md: lines.length ? '7fr 5fr' : undefined },
        }}
      >
        <Box inert={isSubmitting} sx={{ display: 'grid', gap: 2, minWidth: 0 }}>
          {!lines.length && <Typography>Your cart is empty.</Typography>}
          <CheckoutLines
            slug={slug}
            lines={lines}
            currency={currency}
            tipsOffered={tipsOffered}
            credits={client && credits}
          />
          {lines.length > 0 && (
            <Card sx={{ p: { xs: 2, sm: 2.5 } }}>
              <CheckoutTotals
                coupon={coupon}
                totals={totals}
                settings={settings}
                isSubmitting={isSubmitting}
                isShippingOpen={delivery.isCostOpen}
              />
            </Card>
          )}
        </Box>
        <Box sx={{ display: 'grid', gap: 2, minWidth: 0, ...staying }}>
          {lines.some(isProductLine) && (
            <Suspense fallback={<LoadingRows label="Loading delivery details" />}>
              <Box inert={isSubmitting}>
                <DeliveryDetails delivery={delivery} currency={currency} onChange={changeDelivery} />
              </Box>
            </Suspense>
          )}
          {problem && <CheckoutProblemAlert key={problem.text} slug={slug} problem={problem} onMoved={goOn} />}
          {unanswered && !isSubmitting && (
            <UnansweredNotice lines={unanswered.lines} onResend={() => resend(unanswered)} />
          )}
          {lines.length > 0 && (
            <SubmitCard
              slug={slug}
              lines={lines}
              way={way}
              total={totals.total}
              paymentsEnabled={paymentsEnabled}
              client={client}
              guest={draft}
              onGuestChange={change}
              onSignedIn={(token) => {
                // A false result means the sign-in could not be kept, so the buyer is told and can
                // go on as a guest.
                if (!signIn(token)) explain(NOT_STORED)
              }}
              deliveryProblem={delivery.problem}
              isSubmitting={isSubmitting}
              isPriceOpen={credits.isLoading || coupon.isChecking || delivery.isLoading}
              button={button}
              onSubmit={checkPrice}
            />
          )}
          <Box inert={isSubmitting}>
            <CheckoutSteps slug={slug} currency={currency} lines={lines} onBack={onBack} />
          </Box>
        </Box>
      </Box>
    </Box>
  )
}
