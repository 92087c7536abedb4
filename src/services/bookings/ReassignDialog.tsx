/*
 * Moves a visit to another employee through a dialog that holds a department and an employee until
 * it is submitted. The choice feeds two paths. One is a query on the employee's whereabouts, which
 * puts a note or a warning below the fields and never blocks the submit. The other is the action,
 * which runs with the employee's id and closes the dialog on success.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { Muted } from '@/core/ui/Muted'
import type { StaffChoice } from '@/manager/shared/StaffFilter'
import { aboutVisit, changedBooking, useChangedTexts } from '../shared/changedBooking'
import { bookingDepartmentId } from '../shared/managerBooking'
import { managerBookingsApi, readIntoList, refreshBooking } from '../shared/managerBookingsApi'
import type { BookingDialogProps } from './bookingRows'
import { StaffFields } from './StaffFields'
import { whereaboutsQuery } from './whereabouts'

export function ReassignDialog({ booking, onClose }: BookingDialogProps) {
  const { reassign: texts } = useTexts(bookingsTexts)
  const words = useChangedTexts()
  // Starts in the booking's own department but with no employee, so the submit stays disabled
  // until somebody is picked.
  const [choice, setChoice] = useState<StaffChoice>({ departmentId: bookingDepartmentId(booking), employeeId: null })
  // Asked anew for each employee picked. Until an answer is there, `whereabouts` is undefined and
  // neither the note nor the warning is drawn.
  const { data: whereabouts } = useQuery(whereaboutsQuery(choice.employeeId, booking))
  const saving = useAction({
    read: (_: number, client) => readIntoList(client, booking.id),
    mutationFn: (employeeId: number) => managerBookingsApi.reassign(booking.id, employeeId),
    questionBefore: (_, stored) =>
      changedBooking(booking, stored, { ...words, question: { title: texts.title, confirmLabel: texts.submit } }),
    isRepeatable: true,
    // A stored booking that already names the chosen employee counts as done. Without a booking or
    // a recruiter the left side is undefined, which equals no id.
    findDone: (employeeId, stored) => stored?.recruiter?.id === employeeId,
    successText: (answer) =>
      answer?.visible_in_available_slots
        ? fill(texts.freed, { done: texts.done, employee: booking.recruiter?.full_name ?? '' })
        : texts.done,
    notice: { autoHideDuration: 10_000 },
    ...refreshBooking(booking.id),
    once: true,
  })
  return (
    <FormDialog
      title={texts.title}
      subtitle={[`#${booking.id}`, aboutVisit(booking), booking.recruiter?.full_name].filter(Boolean).join(' • ')}
      maxWidth="xs"
      action={saving}
      failureText={texts.failed}
      submitLabel={texts.submit}
      submitDisabled={!choice.employeeId}
      onSubmit={() => choice.employeeId && saving.run(choice.employeeId, { onSuccess: onClose })}
      onClose={onClose}
    >
      <StaffFields required disabled={saving.isPending} value={choice} onChange={setChoice} />
      {whereabouts === 'works' && <Muted role="status">{texts.works}</Muted>}
      {whereabouts && whereabouts !== 'works' && (
        <Alert severity="warning" role="status">
          {whereabouts === 'off' ? texts.off : words.texts.onLeave}
        </Alert>
      )}
    </FormDialog>
  )
}
