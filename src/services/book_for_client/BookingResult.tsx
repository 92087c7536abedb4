/*
 * Shows what came of a booking request and, separately, the payment link made for it.
 * BookingResult chooses one of three views from the state of the action: a refused time, a
 * finished booking, or the general failure view. BookingLinkBox is given a link that already
 * exists and offers it for reading, opening and copying.
 */
import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Button from '@mui/material/Button'
import { errorMessage, errorStatus } from '@/core/http/errorMessage'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import type { MoneyAction } from '@/core/money/useMoneyAction'
import { CopyButton } from '@/core/ui/CopyButton'
import { ExternalLink, inNewTab } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import type { CreatedLink } from '../payment_links/manualPayment'
import { SendFailure } from '../payments/SendFailure'
import type { BookingOutcome } from './clientBooking'

/**
 * Both the checkbox label and the advice to untick it use this text, so the advice names the box
 * as it appears on screen.
 */
export const REQUIRE_PAYMENT = 'Require payment before confirming booking'

const FAILED = 'Booking failed'

/** What became of the last "Create Booking". */
export function BookingResult({ creation }: { creation: MoneyAction<BookingOutcome> }) {
  const { data: outcome, error } = creation
  // Comes first because a taken time is an ordinary event: it gets a warning with the message from
  // `create`, and the desk picks another time.
  if (errorStatus(error) === 409)
    return (
      <>
        <Alert severity="warning">{errorMessage(error, FAILED)}</Alert>
        <FailureAlert of={creation} error={null} fallback={FAILED} />
      </>
    )
  // A warning here still means that the booking was made; only its link went wrong.
  if (outcome)
    return (
      <Alert severity={outcome.severity}>
        <AlertTitle>{outcome.visit}</AlertTitle>
        {outcome.text}
      </Alert>
    )
  // Also reached before anything has been sent, when there is neither error nor outcome. If the
  // answer was lost and the lookup found nothing, the desk is told to check first, since sending
  // again could book twice.
  return (
    <SendFailure
      action={creation}
      fallback={FAILED}
      unknownText="The booking may have been created: check Manager Bookings before making it again."
      onboarding={{
        text: `Card payments are not set up yet. To book now, untick "${REQUIRE_PAYMENT}".`,
        finish: paymentTexts.english.finishSetup,
      }}
    />
  )
}

/**
 * The invoice part appears only if the link has an invoice id, as in "Appointment #12 • Invoice
 * #7". A long address may break anywhere, so it does not widen the box.
 */
export const BookingLinkBox = ({ appointmentId, link }: { appointmentId?: number; link: CreatedLink }) => (
  <Alert severity="success" role="note" sx={{ overflowWrap: 'anywhere' }}>
    <AlertTitle>Hosted payment link ready</AlertTitle>
    <div>
      Appointment #{appointmentId}
      {link.invoiceId && ` • Invoice #${link.invoiceId}`}
    </div>
    <ExternalLink href={link.url} color="inherit" />
    <Row sx={{ mt: 1 }}>
      <Button size="small" variant="contained" {...inNewTab(link.url)}>
        Open link
      </Button>
      <CopyButton text={link.url} label="Copy link" sx={{ color: 'inherit' }} />
    </Row>
  </Alert>
)
