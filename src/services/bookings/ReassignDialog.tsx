import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { useTexts } from '@/core/i18n/useTexts'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import type { StaffChoice } from '@/manager/shared/StaffFilter'
import { changedBooking, useChangedTexts } from '../shared/changedBooking'
import { bookingDepartmentId } from '../shared/managerBooking'
import { managerBookingsApi, managerBookingsQuery, storedBooking } from '../shared/managerBookingsApi'
import { isOnLeave } from '../shared/onLeave'
import { signalSlotsRefresh } from '../shared/slotsRefresh'
import type { BookingDialogProps } from './bookingRows'
import { isOffWork } from './offWork'
import { SavingProgress } from './SavingProgress'
import { StaffFields } from './StaffFields'

export function ReassignDialog({ booking, onClose }: BookingDialogProps) {
  const { reassign: texts, filters } = useTexts(bookingsTexts)
  const words = useChangedTexts()
  const [choice, setChoice] = useState<StaffChoice>({ departmentId: bookingDepartmentId(booking), employeeId: null })
  const saving = useAction({
    mutationFn: (employeeId: number) => managerBookingsApi.reassign(booking.id, employeeId),
    async changedMeanwhile(employeeId) {
      const stored = storedBooking(booking.id)
      const visit = (await stored) ?? booking
      const [changed, isAway, isOff] = await Promise.all([
        changedBooking(booking, { ...words, stored }),
        isOnLeave(employeeId, visit),
        isOffWork(employeeId, visit),
      ])
      if (!isAway && !isOff) return changed
      const { onLeave, offWork } = words.texts
      const text = [changed?.text, isAway ? onLeave : offWork].filter(Boolean).join('\n')
      return { title: texts.title, confirmLabel: texts.submit, ...changed, text }
    },
    invalidates: [managerBookingsQuery],
    isRepeatable: true,
    findDone: async (employeeId) => (await storedBooking(booking.id))?.recruiter?.id === employeeId,
    successText: texts.done,
    onSuccess: signalSlotsRefresh,
    once: true,
  })
  return (
    <FormDialog
      title={texts.title}
      subtitle={[`#${booking.id}`, booking.service?.name, booking.recruiter?.full_name].filter(Boolean).join(' • ')}
      maxWidth="xs"
      action={saving}
      failureText={texts.failed}
      submitLabel={texts.submit}
      cancelLabel={texts.cancel}
      submitDisabled={!choice.employeeId}
      onSubmit={() => choice.employeeId && saving.run(choice.employeeId, { onSuccess: onClose })}
      onClose={onClose}
    >
      {saving.isPending && <SavingProgress />}
      <StaffFields
        texts={{ ...filters, allEmployees: undefined }}
        disabled={saving.isPending}
        value={choice}
        onChange={setChoice}
      />
    </FormDialog>
  )
}
