import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Button from '@mui/material/Button'
import type { ReactNode } from 'react'
import { withWords } from '@/core/format'
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { Waiting } from '../confirmation/Waiting'
import { isPaid } from './startedPayment'
import type { Charge } from './useCharge'

interface Props {
  charge: Charge
  /** What to say when a payment was made and the back end does not take note of it. */
  unrecorded: string
  /** What the page shows while the card is still to be charged. */
  children: ReactNode
}

/** Says what has become of a payment; once the card was charged, nothing here can charge it again. */
export function ChargeSteps({ charge, unrecorded, children }: Props) {
  const { payment, check, recording, hasFailed } = charge
  const again = (label: string, act: () => unknown) => (
    <Button color="inherit" size="small" onClick={() => void act()}>
      {label}
    </Button>
  )

  if (isPaid(payment)) {
    if (!recording.isError || recording.isFetching) return <Waiting>Your card was charged. One moment…</Waiting>
    return (
      <>
        <Alert severity="warning">
          <AlertTitle>Your card was charged</AlertTitle>
          {isOutcomeUnknown(recording.error) ? 'No answer came.' : errorMessage(recording.error, unrecorded)} Please try
          again: your card will not be charged a second time.
        </Alert>
        <Button variant="contained" size="large" onClick={() => void recording.refetch()}>
          Try again
        </Button>
      </>
    )
  }
  if (payment ? check.isFetching : check.isLoading) return <Waiting>Checking your payment…</Waiting>
  if (check.isError)
    return (
      <Alert severity="error" action={again('Try again', check.refetch)}>
        We could not reach the payment provider. Please check your connection.
      </Alert>
    )
  if (payment)
    return (
      <Alert severity="info" action={again('Check again', check.refetch)}>
        <AlertTitle>{withWords(`Payment status: ${payment.status}`)}</AlertTitle>
        Your bank is still working on this payment. There is no need to pay again.
      </Alert>
    )
  return (
    <>
      {hasFailed && <Alert severity="warning">The last payment was not completed. Your card was not charged.</Alert>}
      {children}
    </>
  )
}
