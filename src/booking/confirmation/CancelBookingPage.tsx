/*
 * Loads the booking that a link names, shows its policy and cancels it on request. Cancellation
 * holds the query and the action and picks one view from them, in a fixed order: broken link,
 * loading, failed load, cancelled, no longer changeable, failed attempt, and last the form.
 * CancelForm only displays and reports the click. Before the cancellation, the latest booking is
 * compared with the loaded one, so that the question can name a new start or a fee.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { errorBody, errorStatus } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CallButton } from '../common/CallButton'
import { canChange, VISIT_OVER } from '../common/canChange'
import { cancellationFee, cancelWords, feeQuestion } from '../common/cancelAnswer'
import { movedMeanwhile } from '../common/movedMeanwhile'
import { MoneyBack } from './Amounts'
import { type AppointmentLink, appointmentLinkApi, linkedBookingQuery } from './appointmentLinkApi'
import { BackToSite } from './BackToSite'
import type { PublicBookingConfirmation } from './bookingRecords'
import { LinkedPage } from './LinkedPage'
import { linkedVisit, startText } from './linkedVisit'
import { Outcome } from './Outcome'
import { ShownTime } from './ShownTime'
import { isCompleteLink, useAppointmentLink } from './useAppointmentLink'
import { Waiting } from './Waiting'

/** Cancels a booking by its link, without a session. */
export function CancelBookingPage({ slugOverride }: { slugOverride?: string }) {
  const link = useAppointmentLink(slugOverride)
  // The key ties the state below to one link: with another link, Cancellation starts afresh and
  // shows no success or error of the booking before.
  return (
    <LinkedPage slug={link.slug} title="Cancel Booking">
      <Cancellation key={[link.slug, link.bookingId, link.token].join(' ')} link={link} />
    </LinkedPage>
  )
}

/** The back end has said no: another try would be told the same. */
const isRefusal = (error: unknown) => String(errorStatus(error)).startsWith('4')

function Cancellation({ link }: { link: AppointmentLink }) {
  const load = useQuery(linkedBookingQuery(link))
  const startIn = (booking: PublicBookingConfirmation) => startText(linkedVisit(booking, link.bookingId))
  const cancellation = useAction({
    read: () => appointmentLinkApi.read(link),
    questionBefore(_, latest) {
      const now = startIn(latest)
      // With nothing loaded yet, the latest start is compared with itself and so counts as not
      // moved.
      const moved = movedMeanwhile(load.data ? startIn(load.data) : now, now, 'Cancel Booking')
      const fee = cancellationFee(latest, link.bookingId)
      // Without a fee, only a move can give a reason to ask.
      if (!fee) return moved
      const text = [moved?.text, feeQuestion(fee)].filter(Boolean).join('\n')
      const asked = { title: 'Cancel Booking', confirmLabel: 'Cancel Booking', cancelLabel: 'Keep booking' }
      // The order of the spreads counts: what `moved` brings replaces the standard title and
      // labels, but the text joined from both and the danger mark win over it. With a fee and no
      // move, the text is the fee's question alone.
      return { ...asked, ...moved, text, isDangerous: true }
    },
    mutationFn: () => appointmentLinkApi.cancel(link),
    // A missed visit has an ending too, but does not count as done here.
    findDone: (_, latest) => linkedVisit(latest, link.bookingId).ending === 'Cancelled',
    onSuccess: () => void window.dispatchEvent(new Event('booking:changed')),
    invalidates: [linkedBookingQuery(link)],
    isRepeatable: true,
    once: true,
  })

  // Stands below the hooks, because React needs them to run in the same order on every render.
  if (!isCompleteLink(link)) return <Alert severity="error">Invalid cancellation link.</Alert>
  if (load.isLoading) return <Waiting>Loading booking…</Waiting>
  if (!load.data) return <FailureAlert of={load} fallback="Could not load booking details." onRetry={load.refetch} />
  // Asked before `canChange`, so that a cancelled booking is called cancelled and not merely over.
  // An idle action means that this page did not cancel it, which decides between the two sentences
  // below.
  if (cancellation.isSuccess || linkedVisit(load.data, link.bookingId).ending === 'Cancelled')
    return (
      <Outcome
        look="over"
        title="Booking cancelled"
        lead={
          <Typography>
            {cancellation.isIdle ? 'This booking has already been cancelled.' : 'Booking cancelled successfully.'}{' '}
            {cancelWords(cancellation.data)}
          </Typography>
        }
      >
        <MoneyBack visit={linkedVisit(load.data, link.bookingId)} currency={load.data.company?.currency} />
        <BackToSite slug={link.slug} variant="contained" sx={{ justifySelf: 'center' }} />
      </Outcome>
    )
  if (!canChange(linkedVisit(load.data, link.bookingId))) return <Alert severity="info">{VISIT_OVER}</Alert>
  // A status such as 409 gets no button for another try, while a 503 or a lost connection does.
  // The back end's `policy_message`, where there is one, serves as the fallback text.
  if (cancellation.error) {
    // Does not cancel again by itself: clearing the error brings the form back, with the booking
    // freshly loaded, and the client has to press once more.
    const tryAgain = () => {
      cancellation.reset()
      void load.refetch()
    }
    return (
      <>
        <FailureAlert
          of={cancellation}
          fallback={String(errorBody(cancellation.error).policy_message || 'Cancellation failed.')}
          onRetry={isRefusal(cancellation.error) ? undefined : tryAgain}
        />
        <CallButton phone={load.data.company?.phone} />
      </>
    )
  }
  return (
    <CancelForm link={link} booking={load.data} isBusy={cancellation.isPending} onCancel={() => cancellation.run()} />
  )
}

interface FormProps {
  link: AppointmentLink
  booking: PublicBookingConfirmation
  isBusy: boolean
  onCancel: () => void
}

function CancelForm({ link, booking, isBusy, onCancel }: FormProps) {
  const { service, shown } = linkedVisit(booking, link.bookingId)
  // Within this function `window` is a number of hours, not the browser's object.
  const { cancellation_window_hours: window, max_cancels_per_month: limit } = booking
  const fee = cancellationFee(booking, link.bookingId)
  // Zero hours is a rule and gets its line, so only null and undefined are left out; a monthly
  // limit of 0 is dropped. With 24 hours, a limit of 0 and no fee, one line remains. With no line
  // at all, the whole notice is left out.
  const policy = [
    window != null && `Free cancellation up to ${window} h before start.`,
    Boolean(limit) && `Max cancels / month: ${limit}`,
    fee && `Cancellation fee: ${fee}`,
  ].filter(Boolean)

  return (
    <Card sx={{ display: 'grid', gap: 2.5, p: { xs: 2.5, sm: 4 } }}>
      <Typography variant="h4" component="h1">
        Cancel Booking
      </Typography>
      <div>
        <Typography>
          Service: <strong>{service || '(unknown)'}</strong>
        </Typography>
        <Typography>
          Date & Time: <ShownTime {...shown} />
        </Typography>
      </div>
      {policy.length > 0 && (
        <Alert severity="warning">
          <strong>Cancellation Policy</strong>
          <Box component="ul" sx={{ m: 0, mt: 0.5, pl: 2.5 }}>
            {policy.map((rule) => (
              <li key={String(rule)}>{rule}</li>
            ))}
          </Box>
        </Alert>
      )}
      <Button variant="contained" color="error" size="large" loading={isBusy} onClick={onCancel}>
        Cancel Now
      </Button>
    </Card>
  )
}
