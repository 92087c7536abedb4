/*
 * Polls the payment status for the token in the address and turns to a thank-you once it is paid.
 * Each attempt is counted in a ref, and after enough of them the waiting text gives way to a
 * warning while the polling goes on.
 */
import Alert from '@mui/material/Alert'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useRef } from 'react'
import { useSearchParams } from 'react-router'
import { Waiting } from '../confirmation/Waiting'
import { KioskPage } from './KioskPage'
import { kioskApi } from './kioskApi'

const EVERY_MS = 2000
const PATIENT_ATTEMPTS = 15

/** Waits after a payment at the counter until the back end has confirmed it. */
export function KioskSuccessPage() {
  const [query] = useSearchParams()
  const token = query.get('token') ?? ''
  const attempts = useRef(0)
  const status = useQuery({
    queryKey: ['kiosk-status', token],
    async queryFn() {
      // A failed request counts as not paid yet, so a short loss of connection costs one attempt
      // and shows no error.
      const isPaid = await kioskApi.isPaid(token).catch(() => false)
      attempts.current += 1
      // The first attempt runs at once and 14 pauses of 2 seconds follow, so the warning comes
      // after about 28 seconds plus the time of the requests.
      return { isPaid, isLate: attempts.current >= PATIENT_ATTEMPTS }
    },
    enabled: Boolean(token),
    // Being late does not stop the polling, so a late confirmation still replaces the warning.
    refetchInterval: ({ state }) => (state.data?.isPaid ? false : EVERY_MS),
    refetchIntervalInBackground: true,
  })
  const { isPaid = false, isLate = false } = status.data ?? {}

  const title = token ? 'Processing payment…' : 'Payment'
  return (
    <KioskPage title={isPaid ? 'Payment complete' : title}>
      {isPaid && <Alert severity="success">Thank you! You can close this screen.</Alert>}
      {!token && <Alert severity="error">Missing payment token.</Alert>}
      {token && !isPaid && !isLate && (
        <Waiting>
          <Typography>Please wait while we confirm your payment.</Typography>
        </Waiting>
      )}
      {!isPaid && isLate && (
        <Alert severity="warning">Payment is still processing. It will appear in the manager dashboard shortly.</Alert>
      )}
    </KioskPage>
  )
}
