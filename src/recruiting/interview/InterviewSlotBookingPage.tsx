/*
 * Lets a guest pick an open interview slot and book it. Open slots are grouped into foldable days;
 * choosing one stores its id, which brings up the details form below. Confirming checks the
 * required details, then sends them with the slot and the token from the address. The outcome
 * appears in a single notice, and a booked slot leaves the list.
 */
import { useState } from 'react'
import { useParams } from 'react-router'
import { formOf } from '@/core/files/upload'
import { countOf } from '@/core/format'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { latinDigits } from '@/core/latinDigits'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { PageColumn, PageTitle, PrivatePageHead, Sheet } from '../portal/pageParts'
import { type PageNotice, RevealedAlert } from '../portal/RevealedAlert'
import { BookingOverlay } from './BookingOverlay'
import { formatSlotDate } from './formatSlotDate'
import { emptyGuestDetails, GuestBookingForm } from './GuestBookingForm'
import { interviewApi, useOpenSlots } from './interviewApi'
import { describeSelection, groupSlotsByDay, type InterviewSlot, slotTimes } from './interviewSlot'
import { SlotButtons } from './SlotButtons'

/** Where a direct invitation leads: a guest picks one of an employee's open slots. */
export function InterviewSlotBookingPage() {
  // A missing `recruiterId` becomes an empty string, for which `useOpenSlots` sends no request.
  const { recruiterId = '', token = '' } = useParams()
  const open = useOpenSlots(recruiterId)
  // Only the id is state; the slot itself is looked up in the current list on each render. Once a
  // slot drops out of the list, `selected` is undefined and the form closes, even if the id were
  // still set.
  const [selectedId, setSelectedId] = useState<InterviewSlot['id']>()
  const [details, setDetails] = useState(emptyGuestDetails)
  const selected = open.slots.find(({ id }) => id === selectedId)
  const [notice, setNotice] = useState<PageNotice | null>(null)
  const say = (severity: PageNotice['severity'], text: string) => setNotice({ severity, text })

  const booking = useAction({
    mutationFn(slot: InterviewSlot) {
      // The links and the resume are split off so that they can be appended last, after the slot
      // id and the token. `candidate_phone` follows the spread of `contact` and so replaces the
      // phone as typed.
      const { linkedin, other_link, resume, ...contact } = details
      const candidate_phone = latinDigits(contact.candidate_phone)
      const links = { linkedin, other_link, resume }
      return interviewApi.book(
        formOf({ ...contact, candidate_phone, availability_id: slot.id, invitation_token: token, ...links }),
      )
    },
    isRepeatable: true,
    // Clears the last notice, so an old warning does not stand beside a new attempt.
    onMutate: () => setNotice(null),
    // `slot` is the one given to `run`, so the message names what was booked even if the selection
    // has changed since. A 10:30 to 11:00 slot on 2027-06-07 in a Toronto list reads "Monday, June
    // 7, 2027, 10:30 - 11:00 (America/Toronto)". The updater form of `setDetails` keeps anything
    // typed while the request ran and drops only the resume.
    onSuccess(reply, slot) {
      open.remove(slot.id)
      setSelectedId(undefined)
      setDetails((typed) => ({ ...typed, resume: null }))
      const times = slotTimes(slot, open.timezone).join(' - ')
      const booked = `${formatSlotDate(slot.date)}, ${times} (${open.timezone})`
      say('success', `${reply?.message || 'Interview slot booked successfully!'}\n${booked}`)
    },
    // Selection and details are left alone, so after a refusal the guest can pick another time
    // without typing everything again.
    onError: (error) => say('error', errorMessage(error, 'Booking failed.')),
  })

  function confirm() {
    const { candidate_name, candidate_email, candidate_phone, candidate_position } = details
    // Both links and the resume may stay empty. Only emptiness is checked here, not the shape of
    // the email or phone.
    if (![candidate_name, candidate_email, candidate_phone, candidate_position].every(Boolean))
      return say('warning', 'Please enter your name, email, phone, and position.')
    // The form is drawn only while a slot is selected, but the check also narrows the type, as
    // `run` needs a slot.
    if (!selected) return say('warning', 'Please select a slot to book.')
    booking.run(selected)
  }

  return (
    <PageColumn component="main" maxWidth="md">
      <PrivatePageHead title="Book an Interview Slot" />
      <PageTitle>Book an Interview Slot</PageTitle>
      {open.isLoading && <LoadingRows label="Loading interview slots" height={72} />}
      <FailureAlert of={open} fallback="Failed to load available slots." words="fixed" onRetry={open.reload} />
      {!open.isLoading && !open.error && open.slots.length === 0 && (
        <Sheet>No upcoming slots are currently available. Please check back soon.</Sheet>
      )}
      {groupSlotsByDay(open.slots).map(({ date, slots }, index) => (
        <FoldedSection
          key={date}
          defaultOpen={index === 0}
          title={formatSlotDate(date)}
          description={`${countOf(slots.length, 'slot')} available — Times shown in ${open.timezone}`}
        >
          <SlotButtons
            slots={slots}
            timezone={open.timezone}
            separator=" - "
            minWidth={220}
            selectedSlotId={selectedId}
            onSelect={({ id }) => setSelectedId(id)}
          />
        </FoldedSection>
      ))}
      <RevealedAlert notice={notice} />
      {selected && (
        <GuestBookingForm
          selection={describeSelection(selected, open.timezone)}
          details={details}
          onChange={setDetails}
          isSending={booking.isPending}
          onConfirm={confirm}
        />
      )}
      {booking.isPending && <BookingOverlay />}
    </PageColumn>
  )
}
