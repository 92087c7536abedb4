/*
 * Creates shifts from one form for the employees selected on the page. The selection is read from
 * the schedule's filters and cannot be changed here, while the form is local and starts from
 * initial. Submitting passes the form and the loaded slots to the creation action, which covers
 * the dialog with a veil while it runs and closes it on success.
 */
import Alert from '@mui/material/Alert'
import Backdrop from '@mui/material/Backdrop'
import CircularProgress from '@mui/material/CircularProgress'
import { alpha, type Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { Muted } from '@/core/ui/Muted'
import { zoneNote } from '../../shared/businessClock'
import { employeeZone } from '../../shared/shiftTimes'
import type { ShiftSchedule } from '../useShiftSchedule'
import { RecurrenceFields } from './RecurrenceFields'
import { ShiftFields } from './ShiftFields'
import { SlotSelect, useSlotsNearDate } from './SlotSelect'
import { editNewShift, type ShiftForm } from './shiftForm'
import { useShiftCreation } from './useShiftActions'

interface Props {
  initial: ShiftForm
  schedule: ShiftSchedule
  onClose: () => void
}

/**
 * Absolute instead of the Backdrop's usual fixed position, so the veil covers its positioned
 * ancestor and not the whole window.
 */
const veilSx = ({ palette }: Theme) => ({
  position: 'absolute',
  zIndex: 2,
  flexDirection: 'column',
  gap: 1,
  p: 4,
  textAlign: 'center',
  borderRadius: 'inherit',
  bgcolor: alpha(palette.background.paper, 0.94),
})

/**
 * A Backdrop is hidden from assistive technology by default; aria-hidden is switched off so that
 * the status role can be announced.
 */
const AssigningVeil = () => (
  <Backdrop open aria-hidden={false} role="status" sx={veilSx}>
    <CircularProgress aria-label="Assigning" />
    <Typography sx={{ fontWeight: 700 }}>Assigning shifts</Typography>
    <Muted>
      This can take a little longer when Korvanta creates shifts for multiple employees and recurring dates.
    </Muted>
  </Backdrop>
)

/** Creates shifts for the employees that are selected on the page. */
export function NewShiftDialog({ initial, schedule, onClose }: Props) {
  const { employeeIds, departmentId } = schedule.filters
  const [form, setForm] = useState(initial)
  // Goes through editNewShift because an edit can also release a chosen slot: after a slot has
  // filled in 10:00 to 12:00, an end of 14:00 is planned as 10:00 to 14:00.
  const change = (fields: Partial<ShiftForm>) => setForm((current) => editNewShift(current, fields))
  const zones = employeeIds.map((id) => employeeZone(id, schedule.employees))
  // Slots belong to one person, so with none or several selected the id is null and no slots are
  // requested.
  const slots = useSlotsNearDate(employeeIds.length === 1 ? employeeIds[0] : null, form.date || initial.date, zones[0])
  const creation = useShiftCreation(schedule)
  const namesOf = (ids: readonly number[]) =>
    ids.map((id) => schedule.team.get(id)?.name ?? `Employee ${id}`).join(', ')
  // Empty while no department is chosen. Somebody missing from the team map has no known
  // department and counts as an outsider; the list only feeds a warning and does not block the
  // submit.
  const outsiders = employeeIds.filter((id) => departmentId && schedule.team.get(id)?.department_id !== departmentId)
  const department = schedule.departments.find(({ id }) => id === departmentId)
  return (
    <FormDialog
      title="Add New Shift"
      subtitle={
        <>
          <div>{namesOf(employeeIds)}</div>
          {zoneNote(zones)}
        </>
      }
      submitLabel="Submit Shift"
      busyLabel="Assigning..."
      action={creation}
      failureText="Failed to fetch shifts."
      onSubmit={() => creation.run({ form, slots: slots.data ?? [] }, { onSuccess: onClose })}
      onClose={onClose}
      sx={{ '& .MuiAlert-message': { whiteSpace: 'pre-line' } }}
    >
      {outsiders.length > 0 && (
        <Alert severity="warning">
          Not in {department?.name ?? 'the chosen department'}, but selected too: {namesOf(outsiders)}
        </Alert>
      )}
      <ShiftFields form={form} onChange={change} />
      <SlotSelect slots={slots} value={form.slotIds} onChange={change} />
      <RecurrenceFields form={form} onChange={change} />
      {creation.isPending && <AssigningVeil />}
    </FormDialog>
  )
}
