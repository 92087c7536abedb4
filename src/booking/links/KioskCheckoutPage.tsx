/*
 * Shows the bill of a visit on the counter's device, lets the client add a tip and sends the
 * browser to a hosted payment page. The amounts are read from the token in the address, and
 * kioskTotal works out tip and total from them and the client's choice. A press of the button
 * first has the tip confirmed, then usePaymentPage checks that the visit is still unpaid, asks for
 * a payment address and opens it. Amounts are held in cents throughout, apart from the typed tip
 * and the confirmation.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { useParams } from 'react-router'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { formatCentsWithCurrency } from '@/core/money/cents'
import { browser } from '@/core/platform/browser'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { NumberField } from '@/core/ui/form/NumberField'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { isTipMeant } from '../common/isTipMeant'
import { usePageRestore } from '../common/usePageRestore'
import { Amounts } from '../confirmation/Amounts'
import { type KioskAmounts, kioskTotal, readKioskToken } from '../shared/kioskMoney'
import { TIP_OPTIONS, type TipChoice } from '../shared/tipChoices'
import { KioskPage } from './KioskPage'
import { kioskApi } from './kioskApi'
import { useStaffPutAway } from './useStaffPutAway'

/** The client pays for a finished visit on the device at the counter. */
export function KioskCheckoutPage() {
  const { token = '' } = useParams()
  // No request is needed to draw the page, as the token itself carries the amounts. A token that
  // yields none leads to the error instead of the checkout.
  const amounts = readKioskToken(token)
  useStaffPutAway()
  const choose = amounts?.tipsOffered ? ' and choose a tip' : ''
  return (
    <KioskPage title="Client checkout" lead={amounts && `Review your total${choose} before paying.`}>
      {amounts ? (
        <KioskCheckout key={token} token={token} amounts={amounts} />
      ) : (
        <Alert severity="error">Invalid or expired checkout link.</Alert>
      )}
    </KioskPage>
  )
}

function KioskCheckout({ token, amounts }: { token: string; amounts: KioskAmounts }) {
  const [choice, setChoice] = useState<TipChoice>('0')
  const [typed, setTyped] = useState<number | null>(null)
  const payment = usePaymentPage(token)
  const { tip, total } = kioskTotal(amounts, choice, typed)
  // An empty field is null and does not block the button; an entry that is not a number is NaN and
  // does. Under any other choice a leftover entry is ignored here.
  const isMistyped = choice === 'custom' && Number.isNaN(typed)
  // The question is put in major units, as the tip and the bill without it: a tip of 500 in a
  // total of 5500 is asked about as 5 on 50. Without a yes nothing starts. The payment itself gets
  // the tip in cents.
  const pay = async () => {
    if (await isTipMeant(tip / 100, (total - tip) / 100, amounts.currency)) payment.run(tip)
  }
  const money = (cents: number) => formatCentsWithCurrency(cents, amounts.currency)

  return (
    <>
      <Amounts
        rows={[
          { label: 'Base', text: money(amounts.base) },
          { label: 'Extras', text: money(amounts.extra) },
          amounts.tipsOffered && { label: 'Tip', text: money(tip) },
          { label: 'Total', text: money(total), isStrong: true },
        ]}
      />
      {amounts.tipsOffered && (
        <Box sx={{ display: 'grid', gap: 1.5, '& button': { flex: 1, minHeight: 48 } }}>
          <Typography variant="h6" component="h2">
            Add a tip
          </Typography>
          <SegmentedControl label="Add a tip" options={TIP_OPTIONS} value={choice} onChange={setChoice} />
          {choice === 'custom' && (
            <NumberField
              label={`Custom tip (${amounts.currency})`}
              value={typed}
              onChange={setTyped}
              sx={{ maxWidth: 'none' }}
              fullWidth
            />
          )}
        </Box>
      )}
      <Typography variant="caption" sx={{ color: 'text.secondary' }}>
        Tax will be calculated at checkout when Stripe Automatic Tax is enabled.
      </Typography>
      <FailureAlert of={payment} fallback="Unable to start checkout." />
      <Button
        variant="contained"
        size="large"
        fullWidth
        loading={payment.isPending || payment.isSuccess}
        disabled={isMistyped}
        onClick={pay}
        sx={{ py: 1.5, fontSize: '1.15rem' }}
      >
        Pay by card
      </Button>
    </>
  )
}

/** Sends the browser to the payment page; busy until it has left. */
function usePaymentPage(token: string) {
  const payment = useAction({
    once: true,
    // It only leads to a payment page.
    isRepeatable: true,
    // The check comes first, so that no payment page is requested for a visit already settled. If
    // the check itself fails, its error ends the step as well. The tip is the one amount sent
    // along with the token; the total on screen is not passed on.
    async mutationFn(tipCents: number) {
      // Staff may have taken the money otherwise while the device waited.
      if (await kioskApi.isPaid(token)) throw new UserError('This visit has already been paid.')
      const address = await kioskApi.start(token, tipCents)
      if (!address) throw new UserError('Checkout link unavailable.')
      browser.open(address)
    },
  })
  // Success keeps the button busy while the browser leaves. A client who steps back may find the
  // page as it was left, and without this reset the button would stay busy.
  usePageRestore(payment.reset)
  return payment
}
