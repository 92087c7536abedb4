/*
 * Lists the slots of one day as chips, and lets an employee with the right to do so delete a free
 * one or change the day from a menu. The status filter narrows only the chips and the count in the
 * heading; the menu works on all of the day's slots. Deletions share the one action `removal`,
 * whose state feeds the failure alert, the success alert and the busy look of the chips. So the
 * panel tells of the latest deletion only, and a reload asked for by the user clears that message.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { loadAvailabilityPermissions } from '@/scheduling/shared/slot_calendar/availabilityRequests'
import { deletionQuestion, isGone } from '@/scheduling/shared/slot_calendar/changedSlot'
import { DeletedSlot } from '@/scheduling/shared/slot_calendar/DeletedSlot'
import { SlotChip, SlotChipList, SlotLegend } from '@/scheduling/shared/slot_calendar/SlotChip'
import { passesStatus, type SlotStatus, slotStatusOf } from '@/scheduling/shared/slot_calendar/SlotStatusFilter'
import { dayHeading, joined, timesText } from '@/scheduling/shared/slot_calendar/slotDay'
import { useWorkspaceAccess } from '../shared/useWorkspaceAccess'
import { OwnDayMenu } from './OwnDayMenu'
import { type CalendarSlot, KINDS } from './ownCalendar'
import { deleteAvailabilitySlot } from './ownSlotChanges'

const DELETE_FAILURE = 'Could not delete this slot.'

/**
 * The same parts make a one-line label and a tooltip with a line for each. A slot from 09:00 to
 * 09:30 for a service named Consultation reads "09:00–09:30 • Consultation", and its tooltip has
 * "Service: Consultation" on the second line.
 */
function chipTexts(slot: CalendarSlot) {
  const [times, service, meeting] = [timesText(slot), slot.service_name, slot.kind === 'meeting' && 'Meeting']
  return {
    label: joined(' • ', [times, service, meeting]),
    tooltip: joined('\n', [times, service && `Service: ${service}`, meeting]),
  }
}

const sayReserved = () => notify('This time is reserved.', { variant: 'info' })

interface Props {
  date: string
  zone: string
  /** All of the day's slots, whatever the status filter shows; undefined while they are not known. */
  slots: CalendarSlot[] | undefined
  statuses: SlotStatus[]
  isReloading: boolean
  /** Gives the slots of all days. */
  onReload: () => Promise<CalendarSlot[] | undefined>
}

export function DayPanel({ date, zone, slots, statuses, isReloading, onReload }: Props) {
  const { data: rights } = useQuery({
    queryKey: ['own-availability-permissions'],
    queryFn: loadAvailabilityPermissions,
  })
  // Either right is enough for both the menu and the delete buttons. While the rights are loading,
  // or if they could not be loaded, this is false and the day can only be read.
  const mayChange = Boolean(rights?.can_close_slots || rights?.can_edit_availability)
  // Stays undefined while the slots are unknown, so neither the empty text nor the list shows too
  // early. An empty array does show the text, also when it is the filter that hides everything.
  const listed = slots?.filter((slot) => passesStatus(statuses, slotStatusOf(slot)))
  const { allowHrAccess: mayAdd } = useWorkspaceAccess()
  const removal = useAction({
    read: async () => (await onReload()) ?? [],
    async mutationFn(slot: CalendarSlot) {
      // A falsy answer means that the slot was not deleted. Throwing turns it into a failure of
      // the action; otherwise the success alert would show.
      if (!(await deleteAvailabilitySlot(slot))) throw new UserError(DELETE_FAILURE)
    },
    // `latest` covers all days, not just this one, because `onReload` gives them all.
    questionBefore: (slot, latest) => deletionQuestion(slot, latest, mayAdd),
    findDone: isGone,
    // Calls `onReload` and not `reload`, whose reset would wipe the success alert as soon as it
    // appeared. With `void` the action does not wait for the new slots.
    onSuccess: () => void onReload(),
  })

  // For the Refresh button, the day menu and a deletion that was taken back. The reset comes first
  // because the note on the last deletion no longer fits what is about to be shown.
  function reload() {
    removal.reset()
    void onReload()
  }

  return (
    <SectionCard
      title={dayHeading(date, listed?.length)}
      actions={
        <>
          {mayChange && <OwnDayMenu date={date} zone={zone} slots={slots} onReload={reload} />}
          <Button loading={isReloading} onClick={reload}>
            Refresh
          </Button>
        </>
      }
    >
      <SlotLegend kinds={[KINDS.available, KINDS.booked]} />
      <FailureAlert of={removal} fallback={DELETE_FAILURE} />
      {removal.isSuccess && (
        <Alert severity="success">
          <DeletedSlot slot={removal.variables} mayAdd={mayAdd} onTakenBack={reload} />
        </Alert>
      )}
      {listed?.length === 0 && <Muted>No availability for this day.</Muted>}
      {Boolean(listed?.length) && (
        <SlotChipList aria-label="Slots of the day">
          {listed?.map((slot) => (
            <SlotChip
              key={`${slot.id} ${slot.startHH}`}
              {...chipTexts(slot)}
              tone={KINDS[slot.kind].tone}
              isBooked={slot.booked}
              isDeleting={removal.isPending}
              onClick={slot.booked ? sayReserved : undefined}
              onDelete={mayChange && !slot.booked ? () => removal.run(slot) : undefined}
            />
          ))}
        </SlotChipList>
      )}
    </SectionCard>
  )
}
