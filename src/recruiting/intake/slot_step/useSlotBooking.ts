import { useState } from 'react'
import { formOf } from '@/core/files/upload'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import { candidateIntakeApi } from '../../forms/candidateIntakeApi'
import { useOpenSlots } from '../../interview/interviewApi'
import type { InterviewSlot } from '../../interview/interviewSlot'
import { errorMessageOrTransport } from '../../portal/failureSources'
import type { PageNotice } from '../../portal/RevealedAlert'
import { bookedSlotOfReply } from '../bookedSlot'
import { type IntakeIdentity, identityAnswers, isIdentityComplete } from '../intakeIdentity'
import { type Intake, intakeBookingKey } from '../useIntake'

interface Booking {
  slot: InterviewSlot
  identity: IntakeIdentity
  resume: File | null
}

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

/** Choosing one of the recruiter's open slots and booking it through the intake link. */
export function useSlotBooking({ token, record, form, documents, setBookedSlot }: Intake) {
  const open = useOpenSlots(record.submission.recruiter_id)
  const [chosenId, setChosenId] = useState<InterviewSlot['id'] | null>(null)
  const [notice, setNotice] = useState<PageNotice | null>(null)
  const [areDetailsOpen, setAreDetailsOpen] = useState(false)
  const chosen = open.slots.find(({ id }) => id === chosenId)

  function say(severity: PageNotice['severity'], text: string) {
    setNotice({ severity, text })
    setAreDetailsOpen(true)
    if (severity !== 'warning') notify(text, { variant: severity, autoHideDuration: 3000 })
  }

  const booking = useAction({
    mutationKey: intakeBookingKey,
    mutationFn: (wish: Booking) => bookIntakeSlot(token, wish),
    onSuccess(reply, { slot, identity, resume }) {
      form.takeStored(reply.responses, identityAnswers(identity))
      documents.resumeWasSent(resume)
      setBookedSlot(bookedSlotOfReply(reply, slot, open.timezone))
      open.remove(reply.slot?.id ?? slot.id)
      setChosenId(null)
      say('success', reply.message || 'Interview slot booked successfully.')
    },
    onError(error) {
      console.error('slot booking failed', error.message)
      say('error', errorMessage(error, FAILED, errorMessageOrTransport))
    },
  })

  function confirm() {
    if (!chosen) return say('warning', 'Please pick a slot to book.')
    if (!isIdentityComplete(form.identity))
      return say('warning', 'Please provide your name, email, phone, and position before booking.')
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
    notice,
    dismissNotice: () => setNotice(null),
    areDetailsOpen,
    setAreDetailsOpen,
  }
}
