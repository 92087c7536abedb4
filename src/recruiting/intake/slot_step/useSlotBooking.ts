import { useState } from 'react'
import { formOf } from '@/core/files/upload'
import { errorMessage, errorStatus, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { candidateIntakeApi } from '../../forms/candidateIntakeApi'
import { useOpenSlots } from '../../interview/interviewApi'
import type { InterviewSlot } from '../../interview/interviewSlot'
import { notifyCandidate } from '../../portal/notifyCandidate'
import type { PageNotice } from '../../portal/RevealedAlert'
import { type BookedSlot, bookedSlotOfReply, readBookedSlot } from '../bookedSlot'
import { type IntakeIdentity, identityAnswers, missingIdentity } from '../intakeIdentity'
import { type Intake, intakeBookingKey } from '../useIntake'

interface Booking {
  slot: InterviewSlot
  identity: IntakeIdentity
  resume: File | null
}

const BOOKED = 'Interview slot booked successfully.'
const FAILED = 'Failed to book slot.'

async function bookIntakeSlot(token: string, { slot, identity, resume }: Booking) {
  const form = formOf({
    candidate_name: identity.candidateName,
    candidate_email: identity.candidateEmail,
    candidate_phone: identity.candidatePhone,
    candidate_position: identity.candidatePosition,
    availability_id: slot.id,
    linkedin: identity.linkedin || null,
    resume,
  })
  const reply = await candidateIntakeApi.bookSlot(token, form)
  if (!reply?.booking_confirmed) throw new UserError(reply?.message || FAILED)
  return reply
}

/**
 * The submission, if it holds a booking in spite of this failure: the answer was lost, or another tab came first. A link
 * books only once, so a page that did not know of it could neither book nor submit.
 */
async function submissionBookedAnyway(token: string, failure: unknown) {
  if (!isOutcomeUnknown(failure) && errorStatus(failure) !== 409) return null
  const record = await candidateIntakeApi.get(token).catch(() => null)
  return record?.submission.responses.booking_confirmed ? record.submission : null
}

/** Choosing one of the recruiter's open slots and booking it through the intake link. */
export function useSlotBooking({ token, record, form, documents, bookedSlot, setBookedSlot, dismissNotice }: Intake) {
  const open = useOpenSlots(record.submission.recruiter_id)
  const [chosenId, setChosenId] = useState<InterviewSlot['id'] | null>(null)
  const [notice, setNotice] = useState<PageNotice | null>(null)
  const [areDetailsOpen, setAreDetailsOpen] = useState(false)
  const chosen = open.slots.find(({ id }) => id === chosenId)

  function say(severity: PageNotice['severity'], text: string) {
    setNotice({ severity, text })
    setAreDetailsOpen(true)
    if (severity !== 'warning') notifyCandidate(severity, text, 3000)
  }

  function showBooked(booked: BookedSlot | null, slotId: InterviewSlot['id']) {
    setBookedSlot(booked)
    open.remove(slotId)
    setChosenId(null)
    // The form may still be asking for the booking.
    dismissNotice()
  }

  const booking = useAction({
    mutationKey: intakeBookingKey,
    mutationFn: (wish: Booking) => bookIntakeSlot(token, wish),
    isRepeatable: true,
    onSuccess(reply, { slot, identity, resume }) {
      form.takeStored(reply.responses, identityAnswers(identity))
      documents.resumeWasSent(resume)
      showBooked(bookedSlotOfReply(reply, slot, open.timezone), reply.slot?.id ?? slot.id)
      say('success', reply.message || BOOKED)
    },
    async onError(error, { slot }) {
      const submission = await submissionBookedAnyway(token, error)
      if (!submission) {
        console.error('slot booking failed', error.message)
        return say('error', errorMessage(error, FAILED))
      }
      // Whether the identity and the resume arrived is not known: they travel again with the submit.
      form.takeStored(submission.responses, {})
      const bookedId = submission.responses.slot_booking_id as InterviewSlot['id']
      showBooked(readBookedSlot(submission), bookedId)
      if (String(bookedId) === String(slot.id)) say('success', BOOKED)
      else say('info', 'Another slot has already been booked with this link.')
    },
  })

  function confirm() {
    if (!chosen) return say('warning', 'Please pick a slot to book.')
    const missing = missingIdentity(form.identity)
    if (missing.length) return say('warning', `Please fill in before booking: ${missing.join(', ')}.`)
    setNotice(null)
    booking.run({ slot: chosen, identity: form.identity, resume: documents.resume })
  }

  return {
    open,
    chosen,
    /** Picking the chosen slot again lets go of it. */
    pick(slot: InterviewSlot) {
      setChosenId(slot.id === chosenId ? null : slot.id)
      setNotice(null)
    },
    confirm,
    // A booking that was cancelled since is no success any more.
    notice: notice?.severity === 'success' && !bookedSlot ? null : notice,
    dismissNotice: () => setNotice(null),
    areDetailsOpen,
    setAreDetailsOpen,
  }
}
