/*
 * Brings together the payment notice, the client's details and the submit button. It holds no
 * state of its own: typed details, sign-in and submission go to the parent through callbacks, and
 * their results come back as props. The client has three states that must stay apart: undefined
 * shows placeholder rows and disables the button, null is a guest whose details are checked, and a
 * value is a signed-in client. The first problem found both disables the button and is shown below
 * it as its description.
 */
import LockOutlined from '@mui/icons-material/LockOutlined'
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import type { RefObject } from 'react'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { type CartLine, isPackageLine } from '../basket/cartLine'
import { ClientDetails, type Guest, guestProblem } from './ClientDetails'
import { PaymentNotice } from './PaymentNotice'
import { type SubmitWay, submitLabel } from './sending/submission'
import type { CheckoutClient } from './useCheckoutClient'

interface Props {
  slug: string
  lines: CartLine[]
  /**
   * Chooses the notice and the button's label; any way but 'book' also puts a lock on the button.
   */
  way: SubmitWay
  total: number
  /**
   * Decides which message about packages may appear: the advice to log in before paying, or the
   * caption that packages need online payment.
   */
  paymentsEnabled: boolean
  /** Null for a guest, undefined while nobody knows. */
  client: CheckoutClient | null | undefined
  guest: Guest
  /**
   * Gets only the fields that have changed, so the parent has to merge them into the guest.
   */
  onGuestChange: (changed: Partial<Guest>) => void
  onSignedIn: (token: string) => void
  /** Why the goods cannot be sent yet. */
  deliveryProblem: string
  /**
   * Makes the client's details inert, so they cannot be changed while an order that uses them is
   * under way, and puts the button into its loading state, which also blocks a second press.
   */
  isSubmitting: boolean
  /** Nobody knows yet what the client will have to pay. */
  isPriceOpen: boolean
  button: RefObject<HTMLButtonElement | null>
  onSubmit: () => void
}

/** Who buys, what happens with their money, and the button that makes it happen. */
export function SubmitCard(props: Props) {
  const { slug, lines, way, total, paymentsEnabled, client, guest, deliveryProblem, isSubmitting, onSubmit } = props
  // A guest's own problem comes before the one of the delivery, so one text is shown at a time.
  // For a signed-in client the guest's fields are not checked, whatever they hold, and only the
  // delivery can stop the order.
  const missing = (client === null && guestProblem(guest)) || deliveryProblem
  return (
    <Card sx={{ display: 'grid', gap: 2.5, p: { xs: 2, sm: 2.5 } }}>
      <PaymentNotice lines={lines} way={way} total={total} />
      {client === undefined ? (
        <LoadingRows label="Loading your details" rows={2} height={56} />
      ) : (
        <Box inert={isSubmitting}>
          <ClientDetails
            slug={slug}
            client={client}
            guest={guest}
            onChange={props.onGuestChange}
            onSignedIn={props.onSignedIn}
          />
        </Box>
      )}
      {client === null && paymentsEnabled && lines.some(isPackageLine) && (
        <Alert severity="warning">
          The sessions of a package are booked from a client account. Log in or sign up above before you pay.
        </Alert>
      )}
      <Button
        ref={props.button}
        variant="contained"
        size="large"
        startIcon={way === 'book' ? undefined : <LockOutlined />}
        loading={isSubmitting || props.isPriceOpen}
        disabled={client === undefined || Boolean(missing)}
        aria-describedby={missing ? 'checkout-missing' : undefined}
        onClick={onSubmit}
      >
        {submitLabel(way, lines, total)}
      </Button>
      {missing && (
        <Typography id="checkout-missing" variant="body2">
          {missing}
        </Typography>
      )}
      {!client && !paymentsEnabled && lines.some(isPackageLine) && (
        <Typography variant="caption">
          Package purchases require online payment. Enable checkout to sell packages.
        </Typography>
      )}
    </Card>
  )
}
