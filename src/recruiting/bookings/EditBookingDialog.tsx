/*
 * Shows a booking in a form and saves the corrections made to it. The values first shown serve
 * twice: as the form's defaults and as the base against which `updateBooking` tells what was
 * edited. A submit passes the date check before anything is sent, and `onSaved` runs only once the
 * save has succeeded.
 */
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { todayIn } from '@/core/dates/formatDate'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormText } from '@/core/ui/form/FormFields'
import { FormStartTime, FormTime } from '@/core/ui/form/FormTime'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { type BookingEdit, editOf, type InterviewBooking, interviewBookingsQuery, updateBooking } from './bookingsApi'

interface Props {
  booking: InterviewBooking
  onSaved: () => void
  onClose: () => void
}

/** At the year's end, whoever changes only the month and the day sends a coming interview back by a year. */
function refusePassedDay(shown: BookingEdit, edit: BookingEdit) {
  const today = todayIn()
  // The comparison is between strings, so it needs year-first, zero-padded dates. With today
  // 2026-12-27, moving 2027-01-07 to 2026-01-07 is refused, while a booking whose shown day has
  // already passed can still be corrected. An empty date is let through here.
  if (edit.date && edit.date < today && shown.date >= today)
    throw new UserError('This day has passed. Please check the year.')
}

export function EditBookingDialog({ booking, onSaved, onClose }: Props) {
  // Computed on the first render only, so the base for the merge stays what the user saw when the
  // dialog opened.
  const [shown] = useState(() => editOf(booking))
  const form = useForm({ defaultValues: shown })
  const { control, handleSubmit } = form
  const saving = useAction({
    async mutationFn(edit: BookingEdit) {
      refusePassedDay(shown, edit)
      return updateBooking(booking.id, shown, edit)
    },
    invalidates: [interviewBookingsQuery],
    once: true,
  })

  return (
    <FormDialog
      title="Edit Booking"
      action={saving}
      failureText="Failed to update booking"
      onSubmit={handleSubmit((edit) => saving.run(edit, { onSuccess: onSaved }))}
      onClose={onClose}
    >
      <FormText control={control} name="candidate_name" label="Candidate Name" />
      <FormText control={control} name="candidate_email" label="Candidate Email" />
      <FormText control={control} name="candidate_position" label="Position" />
      <AutoGrid min={160}>
        <FormDate control={control} name="date" label="Date" />
        <FormStartTime form={form} name="start_time" endName="end_time" label="Start Time" />
        <FormTime control={control} name="end_time" label="End Time" />
      </AutoGrid>
      <FormText control={control} name="meeting_link" label="Meeting Link" />
    </FormDialog>
  )
}
