/*
 * Tells the client what pressing the button will do with their money. The text comes from a chain
 * of early returns in which the first match wins, and the alert around it turns green when
 * packages cover everything. Both ask isCoveredByPackages with the same lines and total, so colour
 * and text agree.
 */
import Alert from '@mui/material/Alert'
import type { ReactNode } from 'react'
import { type CartLine, isPackageLine, isProductLine } from '../basket/cartLine'
import { isCoveredByPackages, type SubmitWay } from './sending/submission'

interface Props {
  lines: CartLine[]
  way: SubmitWay
  total: number
}

function explain({ lines, way, total }: Props): ReactNode {
  if (isCoveredByPackages(lines, total))
    return 'This booking is fully covered by your package credits. No Stripe payment is required.'
  // Must come before the next test: 'capture' is not 'book' either, and would get the text about
  // the checkout page.
  if (way === 'capture') return "We'll save your card securely with Stripe. You'll be charged later by the manager."
  if (way !== 'book') return "You'll enter your payment details on Stripe's secure checkout page."
  // From here on the way is 'book'. A total of 0 ends here, so the refusals below speak only of
  // baskets with something to pay.
  if (total <= 0) return 'No payment is due for this booking.'
  // With both products and packages in the basket, only the products are named.
  if (lines.some(isProductLine))
    return 'Online payments are disabled for this company. Products require online payment.'
  if (lines.some(isPackageLine))
    return 'Online payments are disabled for this company. Package purchases require online payment.'
  return (
    <>
      Online payments are currently disabled for this company. Your booking will be created as <strong>unpaid</strong>.
    </>
  )
}

/** What happens with the client's money when the button is pressed. */
export const PaymentNotice = (props: Props) => (
  <Alert
    severity={isCoveredByPackages(props.lines, props.total) ? 'success' : 'info'}
    role="note"
    sx={{ boxShadow: 'none' }}
  >
    {explain(props)}
  </Alert>
)
