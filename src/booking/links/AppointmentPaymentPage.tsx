/*
 * Lets a client pay for one appointment straight from a link. The slug, the booking and the `pi`
 * of the address name a payment record, which Payment loads and splits into what Summary shows and
 * the account and secret that the card form needs. useCharge follows the payment and its
 * recording, and ChargeSteps decides which step is visible. confirmDue, handed to the form, reads
 * the record again and throws when it no longer matches the page. Received takes over once the
 * record counts as paid or the recording has succeeded.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { Link, useSearchParams } from 'react-router'
import { errorMessage, errorStatus } from '@/core/http/errorMessage'
import { formatCents } from '@/core/money/formatMoney'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { Amounts } from '../confirmation/Amounts'
import { useAppointmentLink } from '../confirmation/useAppointmentLink'
import { Waiting } from '../confirmation/Waiting'
import { PaymentForm } from './CardForm'
import { ChargeSteps } from './ChargeSteps'
import { PlainPage } from './PlainPage'
import { isPaid } from './startedPayment'
import { useCharge } from './useCharge'
import { type PaymentLinkRecord, visitLinkApi } from './visitLinkApi'

const RECEIVED = 'Payment received. Your appointment is confirmed.'
const PAID_MEANWHILE = 'This appointment had already been paid. Your card was not charged.'
const CHANGED_MEANWHILE = 'The amount due has changed, so your card was not charged. Please check it and pay again.'
const MOVED_MEANWHILE = 'This appointment was moved, so your card was not charged. Please check its time and pay again.'
const UNCHECKED = 'We could not check what is due, so your card was not charged. Please try again.'

type MaybeRecord = PaymentLinkRecord | null | undefined

/**
 * A filled payment_status outranks status: 'pending' beside a status of 'succeeded' counts as
 * unpaid. Upper and lower case do not matter, and a missing record is unpaid.
 */
const isPaidRecord = (record: MaybeRecord) =>
  ['paid', 'succeeded'].includes((record?.payment_status || record?.status || '').toLowerCase())

/** Why the client has to look again before paying; empty while all is as shown. */
function newsOf(shown: MaybeRecord, latest: MaybeRecord): string {
  // A record that is gone or paid by now gets this message too. After a paid one the client does
  // not stay with it, since confirmDue caches the record and the page turns to Received. The
  // amount is compared before the time, so a visit both moved and repriced reports the amount.
  if (!latest || isPaidRecord(latest) || latest.amount_cents !== shown?.amount_cents) return CHANGED_MEANWHILE
  return latest.when_label === shown?.when_label ? '' : MOVED_MEANWHILE
}

/**
 * The account and the secret are of use only together; when either is missing or empty, no card
 * form is shown.
 */
function preparedPayment({ stripe_account_id, client_secret }: PaymentLinkRecord) {
  return stripe_account_id && client_secret ? { account: stripe_account_id, secret: client_secret } : null
}

/** Pays for an appointment by its link, without a session. */
export function AppointmentPaymentPage({ slugOverride }: { slugOverride?: string }) {
  const { slug, bookingId } = useAppointmentLink(slugOverride)
  const [query] = useSearchParams()
  const pi = query.get('pi')?.trim() ?? ''
  // The key gives each link its own Payment. Without it a change of address would carry isOutdated
  // and the state of the former charge over to another visit.
  return <Payment key={[slug, bookingId, pi].join(' ')} slug={slug} bookingId={bookingId} pi={pi} />
}

function Payment({ slug, bookingId, pi }: { slug: string; bookingId: string; pi: string }) {
  const queries = useQueryClient()
  const queryKey = ['payment-link', slug, bookingId, pi]
  const read = () => visitLinkApi.payment(slug, bookingId, pi)
  const load = useQuery({ queryKey, queryFn: read })
  const [isOutdated, setIsOutdated] = useState(false)
  const record = load.data
  const wasPaid = isPaidRecord(record)
  const prepared = record && preparedPayment(record)
  const charge = useCharge({
    isOpen: !load.isLoading && !wasPaid,
    prepared,
    report: (payment) => visitLinkApi.reportPayment(bookingId, payment),
  })

  /** The page may have stood open while the visit was paid at the desk or moved, or its price changed. */
  async function confirmDue() {
    // This reads past the query cache, which would merely repeat what is on screen. A failed read
    // throws as well, so not knowing what is due counts as a refusal. A 410 may bring its own
    // message; other failures get the general one.
    const latest = await read().catch((error) => {
      throw new Error(errorStatus(error) === 410 ? errorMessage(error, UNCHECKED) : UNCHECKED)
    })
    const news = newsOf(record, latest)
    if (!news) return
    // Stored before the throw, so that the page shows the new terms and the next press compares
    // with them: with 5000 shown and 6000 due, the first press is refused and the second finds
    // 6000 on both sides.
    queries.setQueryData(queryKey, latest)
    setIsOutdated(true)
    throw new Error(news)
  }

  const title = 'Complete your payment'
  if (load.isLoading)
    return (
      <PlainPage title={title}>
        <Waiting>Loading payment page...</Waiting>
      </PlainPage>
    )
  // A charged card alone does not settle the page, the recording has to succeed too. Until then
  // Summary already says paid, while ChargeSteps waits or offers to try the recording again.
  const isSettled = wasPaid || charge.recording.isSuccess
  return (
    <PlainPage title={title} lead={record && (record.company_name || 'Korvanta')}>
      {record && <Summary record={record} isPaid={isSettled || isPaid(charge.payment)} />}
      {isSettled ? (
        <Received slug={slug} text={isOutdated && !charge.payment ? PAID_MEANWHILE : RECEIVED} />
      ) : (
        <ChargeSteps charge={charge} unrecorded="Payment succeeded but booking confirmation failed.">
          <FailureAlert of={load} fallback="Unable to load payment page." onRetry={load.refetch} />
          {load.isSuccess && !record && <Alert severity="info">Payment details not found.</Alert>}
          {prepared && <PaymentForm payment={prepared} charge={charge} confirmDue={confirmDue} />}
          {record && !prepared && (
            <Alert severity="warning">Payment is not available for this appointment right now.</Alert>
          )}
        </ChargeSteps>
      )}
    </PlainPage>
  )
}

/**
 * isPaid comes from the caller, because a fresh charge is known before the loaded record tells of
 * it. An amount of 0 is left out once paid, but still shown as due before.
 */
function Summary({ record, isPaid }: { record: PaymentLinkRecord; isPaid: boolean }) {
  const { service_name, provider_name, when_label, amount_cents, currency } = record
  const amount = formatCents(amount_cents, currency || 'USD')
  return (
    <Amounts
      rows={[
        { label: 'Service:', text: service_name || 'Appointment' },
        { label: 'Provider:', text: provider_name || '-' },
        when_label && { label: 'When:', text: when_label },
        // Nothing is due any more; what was paid is worth knowing.
        !(isPaid && !amount_cents) && { label: isPaid ? 'Paid:' : 'Amount\u00a0due:', text: amount, isStrong: true },
      ]}
    />
  )
}

const Received = ({ slug, text }: { slug: string; text: string }) => (
  <>
    <Alert severity="success">{text}</Alert>
    <Button variant="contained" size="large" component={Link} to={`${siteAddress(slug).homeHref}?page=my-bookings`}>
      My bookings
    </Button>
  </>
)
