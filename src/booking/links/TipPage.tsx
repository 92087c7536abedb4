/*
 * Leads the client from a visit's link to a paid tip: load the visit, choose an amount, pay by
 * card, record the payment, give thanks. `Tip` holds the prepared tip, and its presence switches
 * from the amount to the card form. `useCharge` holds the state of the payment, and the thanks
 * replace the steps only when recording has succeeded, not as soon as the card is charged. A
 * payment found to come from another window is announced above either view.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatCents } from '@/core/money/formatMoney'
import { Amounts } from '../confirmation/Amounts'
import type { AppointmentLink } from '../confirmation/appointmentLinkApi'
import { useAppointmentLink } from '../confirmation/useAppointmentLink'
import { Waiting } from '../confirmation/Waiting'
import { reviewsSettingsQuery } from '../shared/publicSettings'
import { TipCardForm } from './CardForm'
import { ChargeSteps } from './ChargeSteps'
import { LinkProblem } from './LinkProblem'
import { PlainPage } from './PlainPage'
import { type PreparedTip, TipAmount } from './TipAmount'
import { isPrerendered, tipCurrency } from './tipCurrency'
import { useCharge } from './useCharge'
import { VisitThanks } from './VisitThanks'
import { visitLinkApi } from './visitLinkApi'

/** Tips the provider of a visit by its link, without a session. */
export function TipPage({ slugOverride }: { slugOverride?: string }) {
  const link = useAppointmentLink(slugOverride)
  // The key mounts `Tip` anew for another link. Otherwise a payment prepared for one visit could
  // still be on the screen when the next one opens.
  return <Tip key={[link.slug, link.bookingId, link.token].join(' ')} link={link} />
}

function Tip({ link }: { link: AppointmentLink }) {
  // Null until `TipAmount` reports a prepared payment.
  const [tip, setTip] = useState<PreparedTip | null>(null)
  const load = useQuery({
    queryKey: ['tipped-visit', link],
    async queryFn({ client }) {
      // Started before the visit is awaited, so the two load side by side. The `catch` is attached
      // at once, so failed settings become null and cannot fail the query.
      const settings = client.fetchQuery(reviewsSettingsQuery(link.slug)).catch(() => null)
      const visit = await visitLinkApi.open(link, 'tip')
      // A visit that was not found is returned as it is and leads to the "not found" message.
      // Missing presets, or settings that failed, give 5, 10 and 20; an empty list of presets is
      // kept and means no suggestions.
      return visit && { ...visit, currency: tipCurrency(visit), offers: (await settings)?.tip_presets ?? [5, 10, 20] }
    },
  })
  // A prerendered page keeps the charge closed, and the markup below shows a note there in place
  // of the card form.
  const charge = useCharge({
    isOpen: !isPrerendered(),
    report: (payment) => visitLinkApi.recordTip(link.slug, payment),
  })

  const visit = load.data
  // Undefined until the visit is there, and '' when it names neither provider nor service;
  // `PlainPage` draws no lead in both cases.
  const lead = visit && [visit.provider, visit.service].filter(Boolean).join(' • ')
  return (
    <PlainPage title="Tip your artist" lead={lead}>
      {charge.isEarlier && (
        <Alert severity="info">
          You have already paid a tip of {formatCents(charge.payment?.amount, visit?.currency)} in another window.
          Nothing more was charged.
        </Alert>
      )}
      {charge.recording.isSuccess ? (
        <VisitThanks
          link={link}
          text="Thanks! Your tip was recorded."
          next={{ page: 'review', label: 'Leave/Update a Review' }}
        />
      ) : (
        <ChargeSteps charge={charge} unrecorded="Failed to record tip.">
          {load.isLoading && <Waiting>Loading…</Waiting>}
          {!load.isLoading && <LinkProblem error={load.error} onRetry={load.refetch} />}
          {load.isSuccess && !visit && <Alert severity="info">Appointment not found.</Alert>}
          {visit && !tip && <TipAmount link={link} visit={visit} onPrepared={setTip} />}
          {visit && tip && (
            <>
              <Amounts rows={[{ label: 'Your tip', text: formatCents(tip.cents, visit.currency), isStrong: true }]} />
              {isPrerendered() ? (
                <Alert severity="info">Payment form is available in the live app.</Alert>
              ) : (
                <TipCardForm payment={tip.payment} charge={charge} />
              )}
            </>
          )}
        </ChargeSteps>
      )}
    </PlainPage>
  )
}
