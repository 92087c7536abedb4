/*
 * Edits the time, service and note of one booking while other desks may change the same booking.
 * The form starts from a snapshot taken at opening; on saving, the booking is read again, the user
 * is asked if a new time collides with somebody else's move, and the form's edits are joined with
 * the stored state before the update is sent. A refusal for lack of bookable hours becomes a
 * question, and a yes sends the same edit again with ensure_availability. After a save the booking
 * is refreshed and a changed price is announced.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { localizedTime, timeInLanguage } from '@/core/i18n/localizedTime'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormSelect, FormText } from '@/core/ui/form/FormFields'
import { FormStartTime, FormTime } from '@/core/ui/form/FormTime'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { notify } from '@/core/ui/notify'
import { useChangedTexts } from '../shared/changedBooking'
import { bookingEmployeeId } from '../shared/managerBooking'
import { managerBookingsApi, readBooking, refreshBooking } from '../shared/managerBookingsApi'
import { questionedMove } from '../shared/questionedMove'
import {
  type BookingEdit,
  bookingChange,
  editOf,
  holdsBookingEdits,
  isMoved,
  joinBookingEdits,
  OutsideAvailability,
  throwRefusal,
} from './bookingEdit'
import type { BookingDialogProps } from './bookingRows'
import { priceChange } from './priceChange'
import { serviceChoicesQuery } from './serviceChoicesQuery'

/**
 * The input of one save. The first attempt goes without ensure_availability; the flag is added
 * when the user agrees to publish the missing hours.
 */
interface Saving {
  edit: BookingEdit
  ensure_availability?: boolean
}

export function EditBookingDialog({ booking, onClose }: BookingDialogProps) {
  const { edit: texts } = useTexts(bookingsTexts)
  const { close } = useReadyTexts(kitTexts)
  const words = useChangedTexts()
  // The list is read again while the form is open.
  const [opened] = useState(booking)
  // The form's starting values, kept as the baseline: a field counts as edited where it differs
  // from these, not from what the server holds by now. Replacing them during an edit would make a
  // colleague's change look like the user's own.
  const [shown] = useState(() => editOf(opened))
  const form = useForm({ defaultValues: shown })
  const services = useQuery(serviceChoicesQuery(bookingEmployeeId(booking)))
  const choices = services.data ?? []
  // The booking's own service has its name before the list comes, and when the list lacks it.
  const isListed = !shown.serviceId || choices.some(({ id }) => id === shown.serviceId)
  // Ids are turned into numbers here, since serviceName compares them strictly. A service with
  // neither name nor title is labelled by its id.
  const options = [
    ...(isListed ? [] : [{ id: shown.serviceId, name: booking.service?.name, title: '' }]),
    ...choices,
  ].map(({ id, name, title }) => ({ value: Number(id), label: name || title || fill(texts.unnamedService, { id }) }))

  const serviceName = (id: unknown) => options.find(({ value }) => value === id)?.label
  const saving = useAction({
    // Falls back to the booking from the list when the fresh read yields nothing, so that the
    // steps below have a stored booking to work with.
    read: async (_: Saving) => (await readBooking(booking.id)) ?? booking,
    // Null means no question. A save that leaves the time alone needs none, and neither does the
    // repeat after a yes, which has already passed this point.
    async questionBefore({ edit, ensure_availability }, stored) {
      if (ensure_availability || !isMoved(edit, shown)) return null
      const question = { title: texts.title, confirmLabel: texts.save }
      return questionedMove(opened, stored, bookingChange(opened, edit), question, words)
    },
    // The joined edit is applied to the stored booking, not to the opened one. If a colleague has
    // moved the visit from 14:30 to 15:00 and only the note was typed here, the request carries
    // 15:00 and the note. Refusals are translated by throwRefusal in the first attempt alone; with
    // ensure_availability set, an error reaches the form as it is, so the same question does not
    // come up again.
    async mutationFn({ edit, ...options }, stored) {
      const joined = await joinBookingEdits(shown, edit, stored, serviceName)
      const saving = managerBookingsApi.update(booking.id, { ...bookingChange(stored, joined), ...options })
      return { joined, ...(await (options.ensure_availability ? saving : saving.catch(throwRefusal))) }
    },
    // Outside the employee's availability it would have been refused.
    findDone: ({ edit }, stored) =>
      holdsBookingEdits(shown, edit, stored) && { joined: editOf(stored), visible_in_available_slots: true },
    // The plain text is enough when neither the time nor the service has changed. Otherwise the
    // text also says whether the time is among the bookable ones, followed by the new time if
    // there is one.
    successText({ joined, visible_in_available_slots }, { ensure_availability }) {
      // A day typed in another order than it is read would go unnoticed.
      const newTime = isMoved(joined, shown) && localizedTime(`${joined.date}T${joined.start}`, 'UTC')
      if (!ensure_availability && joined.serviceId === shown.serviceId && !newTime) return texts.updated
      const isVisible = ensure_availability || visible_in_available_slots
      return [isVisible ? texts.published : texts.notVisible, newTime].filter(Boolean).join(' ')
    },
    once: true,
    ...refreshBooking(booking.id, (latest) => {
      // Compares the price at opening with the one after the save, so the warning covers what
      // happened in between. It stays for 15 seconds because it can name an amount still to be
      // paid.
      const change = priceChange(opened, latest, texts)
      if (change) notify(change, { variant: 'warning', autoHideDuration: 15_000, closable: true })
    }),
  })
  // The dialog closes on success only; after a failure or a declined question the typed values are
  // still there.
  const save = (input: Saving) => saving.run(input, { onSuccess: onClose })
  const { error, variables: sent } = saving
  // Missing hours are taken out of the form's own error and shown as a question instead. Declining
  // resets the action, which clears the error and with it the question. Agreeing repeats the
  // variables of the last run, so exactly the refused edit is sent.
  const missing = error instanceof OutsideAvailability && error.missing
  const serviceId = form.watch('serviceId')
  const field = { control: form.control, disabled: saving.isPending }

  return (
    <FormDialog
      title={texts.title}
      subtitle={[`#${booking.id}`, booking.client?.full_name].filter(Boolean).join(' • ')}
      action={{ isPending: saving.isPending, error: missing ? null : error }}
      failureText={texts.failed}
      cancelLabel={close}
      onSubmit={form.handleSubmit((edit) => save({ edit }))}
      onClose={onClose}
    >
      <AutoGrid min={160}>
        <FormDate {...field} name="date" label={texts.date} required />
        <FormStartTime {...field} form={form} name="start" endName="end" label={texts.start} required />
        <FormTime {...field} name="end" label={texts.end} required />
      </AutoGrid>
      <FormSelect
        {...field}
        name="serviceId"
        label={services.isLoading ? texts.loadingServices : texts.service}
        options={options}
      />
      <FailureAlert of={services} fallback={texts.servicesFailed} onRetry={services.refetch} />
      <FormText {...field} name="note" label={texts.note} multiline minRows={2} />
      {serviceId !== shown.serviceId && (
        <Alert severity="info" role="note">
          {texts.serviceHint}
        </Alert>
      )}
      {missing && sent && (
        <ConfirmDialog
          open
          title={texts.outsideTitle}
          confirmLabel={texts.outsideYes}
          cancelLabel={texts.outsideNo}
          onConfirm={() => save({ ...sent, ensure_availability: true })}
          onClose={saving.reset}
        >
          {fill(texts.outsideQuestion, {
            ...missing,
            date: timeInLanguage(missing.date, missing.date),
            employee: booking.recruiter?.full_name ?? '',
          })}
        </ConfirmDialog>
      )}
    </FormDialog>
  )
}
