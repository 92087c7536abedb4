import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormSelect, FormText } from '@/core/ui/form/FormFields'
import { FormTime } from '@/core/ui/form/FormTime'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { bookingEmployeeId } from '../shared/managerBooking'
import { type BookingChange, managerBookingsApi, managerBookingsQuery } from '../shared/managerBookingsApi'
import { signalSlotsRefresh } from '../shared/slotsRefresh'
import { bookingChange, editOf, missingAvailability } from './bookingEdit'
import type { BookingDialogProps } from './bookingRows'
import { SavingProgress } from './SavingProgress'
import { serviceChoicesQuery } from './serviceChoicesQuery'

export function EditBookingDialog({ booking, onClose }: BookingDialogProps) {
  const { edit: texts, close } = useTexts(bookingsTexts)
  const shown = editOf(booking)
  const { control, handleSubmit } = useForm({ defaultValues: shown })
  const services = useQuery(serviceChoicesQuery(bookingEmployeeId(booking)))
  const choices = services.data ?? []
  // The booking's own service has its name before the list comes, and when the list lacks it.
  const isListed = !shown.serviceId || choices.some(({ id }) => id === shown.serviceId)
  const options = [
    ...(isListed ? [] : [{ id: shown.serviceId, name: booking.service?.name, title: '' }]),
    ...choices,
  ].map(({ id, name, title }) => ({ value: Number(id), label: name || title || fill(texts.unnamedService, { id }) }))

  const saving = useAction({
    mutationFn: (change: BookingChange) => managerBookingsApi.update(booking.id, change),
    invalidates: [managerBookingsQuery],
    successText: (answer, change) =>
      change.ensure_availability || answer?.visible_in_available_slots ? texts.published : texts.notVisible,
    onSuccess: signalSlotsRefresh,
    once: true,
  })
  const save = (change: BookingChange) => saving.run(change, { onSuccess: onClose })
  const sent = saving.variables
  const missing = !sent?.ensure_availability && missingAvailability(saving.error)
  const field = { control, disabled: saving.isPending }

  return (
    <FormDialog
      title={texts.title}
      subtitle={[`#${booking.id}`, booking.client?.full_name].filter(Boolean).join(' • ')}
      action={{ isPending: saving.isPending, error: missing ? null : saving.error }}
      failureText={texts.failed}
      submitLabel={texts.save}
      cancelLabel={close}
      onSubmit={handleSubmit((edit) => save(bookingChange(booking, edit)))}
      onClose={onClose}
    >
      {saving.isPending && <SavingProgress />}
      <AutoGrid min={160}>
        <FormDate {...field} name="date" label={texts.date} required />
        <FormTime {...field} name="start" label={texts.start} required />
        <FormTime {...field} name="end" label={texts.end} required />
      </AutoGrid>
      <FormSelect
        {...field}
        name="serviceId"
        label={services.isLoading ? texts.loadingServices : texts.service}
        options={options}
      />
      <FailureAlert error={services.error} fallback={texts.servicesFailed} onRetry={services.refetch} />
      <FormText {...field} name="note" label={texts.note} multiline minRows={2} />
      <Alert severity="info" role="note">
        {texts.serviceHint}
      </Alert>
      {missing && sent && (
        <ConfirmDialog
          open
          title={texts.outsideTitle}
          confirmLabel={texts.outsideYes}
          cancelLabel={texts.outsideNo}
          onConfirm={() => save({ ...sent, ensure_availability: true })}
          onClose={saving.reset}
        >
          {fill(texts.outsideQuestion, missing)}
        </ConfirmDialog>
      )}
    </FormDialog>
  )
}
