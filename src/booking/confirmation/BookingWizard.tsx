/*
 * Leads a client from a service to a confirmed booking, with one component for each step. The
 * wizard holds no step in state of its own: it navigates, and the next render reads the step from
 * the history entry and the choice from useBookingChoice. Confirming the review gives the choice
 * an id that goes along to the checkout. Once the checkout reports success, the booking is loaded
 * and the confirmation page takes the checkout's place.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useQueryClient } from '@tanstack/react-query'
import { lazy, Suspense, useEffect, useRef } from 'react'
import { useLocation, useNavigate, useNavigationType } from 'react-router'
import { useEmbedParams, withEmbedQuery } from '@/core/hosts/embed'
import { openQuestion } from '@/core/ui/ask'
import { LoadingPage } from '@/core/ui/LoadingPage'
import type { ServiceResult } from '../checkout/sending/directBooking'
import { randomKey } from '../checkout/sending/idempotencyKey'
import { AvailabilitySlotPicker, type ChosenSlot } from '../shared/slot_picker/AvailabilitySlotPicker'
import { linkedBookingQuery } from './appointmentLinkApi'
import { BookingReviewCard } from './BookingReviewCard'
import { type Preselection, useBookingChoice } from './bookingChoice'
import { Waiting } from './Waiting'

/**
 * Kept apart from `lazy` so that an effect can fetch the code one step early. The modules export
 * by name while `lazy` wants a default, hence the wrapping below.
 */
const loadCheckout = () => import('../checkout/CheckoutRoute')
const loadConfirmation = () => import('./BookingConfirmationPage')
const CheckoutRoute = lazy(async () => ({ default: (await loadCheckout()).CheckoutRoute }))
const PublicServicesPage = lazy(async () => ({
  default: (await import('../catalog/PublicServicesPage')).PublicServicesPage,
}))
const ServiceDetailPage = lazy(async () => ({
  default: (await import('../service/ServiceDetailPage')).ServiceDetailPage,
}))

type Step = 'service' | 'provider' | 'time' | 'review' | 'checkout'

interface Props {
  companySlug: string
  preselect: Preselection | null
}

/**
 * A booking, step by step. The address holds what is chosen and its entry in the browser's history the step, so that
 * going back, a reload and a link all lead to where they should.
 */
export function BookingWizard({ companySlug: slug, preselect }: Props) {
  const { search, state } = useLocation()
  const navigate = useNavigate()
  const embed = useEmbedParams()
  const choice = useBookingChoice(slug, preselect)
  const queries = useQueryClient()
  const lastChoice = useRef<string | null>(state?.lastChoice ?? null)
  // An entry without a step is a link or a freshly chosen time. It opens the review if the address
  // names a whole choice, or else the list of services.
  const step: Step = state?.bookingStep ?? (preselect ? 'review' : 'service')
  const frame = useStepFocus(step)
  // The new entry's state holds the step alone. A `choiceId` is left behind, so a choice that was
  // edited gets a new one at its next review.
  const goTo = (next: Step) => navigate({ search }, { state: { bookingStep: next } })

  useEffect(() => {
    // Only a head start: a failed download is ignored here, because showing the checkout asks for
    // its code anyway.
    if (step === 'review') void loadCheckout().catch(() => undefined)
    if (step === 'checkout') void loadConfirmation().catch(() => undefined)
    // All steps have one path: a question goes with the step that asked it.
    return openQuestion.dismiss
  }, [step])

  /** The review's own entry in the history gets the id too: confirming it again is the same choice, not a second one. */
  function confirmChoice() {
    const choiceId: string = state?.choiceId ?? randomKey()
    // Replace first, then push: the other way round, the id would land on the checkout's entry.
    // Going back from the checkout thus finds the review with its id, say "k1", and confirming
    // again sends "k1" once more.
    navigate({ search }, { state: { ...state, choiceId }, replace: true })
    navigate({ search }, { state: { bookingStep: 'checkout', choiceId } })
  }

  function chooseTime(slot: ChosenSlot) {
    const query = new URLSearchParams(search)
    // The slot's fields overwrite their namesakes, and the rest of the query stays. The entry gets
    // no state, so the step follows from the address.
    for (const [name, value] of Object.entries(slot)) query.set(name, value)
    navigate({ search: query.toString() })
  }

  async function showBooking({ appointment_id, cancel_token: token }: ServiceResult) {
    if (!appointment_id || !token) return
    // The checkout says that it is done; its word stands until there is more to show.
    const link = { slug, bookingId: String(appointment_id), token }
    // prefetchQuery does not throw, so a failed load still leads on to the confirmation page. The
    // result is kept for ten seconds without an observer, to bridge the change of pages.
    await queries.prefetchQuery({ ...linkedBookingQuery(link), gcTime: 10_000 })
    // The frame is gone once the client has left the wizard, who must not be pulled to another
    // page then.
    if (!frame.current) return
    const query = withEmbedQuery(new URLSearchParams({ token }).toString(), embed)
    // Replacing the entry keeps the back button from returning to a checkout that is done.
    navigate(`/${encodeURIComponent(slug)}/booking-confirmation/${appointment_id}?${query}`, { replace: true })
  }

  function content() {
    // Comes before the checks of the choice, since this step needs none.
    if (step === 'service') return <PublicServicesPage slugOverride={slug} />
    if (choice.isLoading) return <Waiting>Loading…</Waiting>
    if (!choice.data)
      return (
        <Alert
          severity="error"
          action={
            <Button color="inherit" size="small" onClick={() => goTo('service')}>
              Start Over
            </Button>
          }
        >
          Unable to pre-fill booking. Please choose manually.
        </Alert>
      )
    const { service, provider, slot } = choice.data
    if (step === 'provider') return <ServiceDetailPage slugOverride={slug} serviceId={service.id} />
    if (step === 'time')
      return (
        <AvailabilitySlotPicker
          companySlug={slug}
          serviceId={service.id}
          artistId={provider.id}
          departmentId={new URLSearchParams(search).get('department_id') ?? ''}
          price={service.base_price ?? undefined}
          onSlotSelect={chooseTime}
        />
      )
    // Only an entry's state can name this step, so `state` is there to be read without a check.
    if (step === 'checkout')
      return (
        <CheckoutRoute
          disableShell
          slugOverride={slug}
          service={service}
          artist={provider}
          slot={slot}
          choiceId={state.choiceId}
          lastChoice={lastChoice}
          onSuccess={showBooking}
          onBack={() => navigate(-1)}
        />
      )
    return (
      <BookingReviewCard
        slug={slug}
        choice={choice.data}
        onEditService={() => goTo('service')}
        onEditProvider={() => goTo('provider')}
        onEditTime={() => goTo('time')}
        onConfirm={confirmChoice}
      />
    )
  }

  return (
    <Box ref={frame} tabIndex={-1} sx={{ outline: 'none' }}>
      <Suspense fallback={<LoadingPage />}>{content()}</Suspense>
    </Box>
  )
}

/** Another step begins at its top, for the eye and for the keyboard. */
function useStepFocus(step: Step) {
  const frame = useRef<HTMLDivElement>(null)
  const shown = useRef(step)
  const isBack = useNavigationType() === 'POP'
  useEffect(() => {
    // The first step shown takes no focus, and neither does a render in which only the kind of
    // navigation changed.
    if (shown.current === step) return
    shown.current = step
    frame.current?.focus({ preventScroll: true })
    // On the way back or forward the scroll position is left alone.
    if (!isBack) window.scrollTo(0, 0)
  }, [step, isBack])
  return frame
}
