import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import type { DecoratedShift } from '../../common/decorateShift'
import type { AvailabilitySlot } from '../../shared/availabilitySlots'
import { describeAvailabilityWarning } from '../../shared/availabilityWarning'
import { allShiftQueries, deleteShift } from '../../shared/shiftsApi'
import { markShiftTimeOff } from '../../shared/timeOffApi'
import { notifyProblem } from '../notifyFailure'
import type { ShiftSchedule } from '../useShiftSchedule'
import { createShifts, datesSpanned, planShifts } from './createShifts'
import type { ShiftForm } from './shiftForm'
import { submitShiftEdit } from './submitShiftEdit'
import { buildTimeOffRequest, type TimeOffForm } from './timeOffForm'

/** A save that is sent once. When its answer is lost, the reloaded shifts show whether it was carried out. */
const step = { invalidates: [allShiftQueries], rechecks: [allShiftQueries], once: true }

export function useShiftCreation({ filters, changeFilters, employees }: ShiftSchedule) {
  return useAction({
    ...step,
    async mutationFn({ form, slots }: { form: ShiftForm; slots: readonly AvailabilitySlot[] }) {
      const plans = planShifts(form, filters.employeeIds, slots)
      return { ...(await createShifts(plans, form, employees)), range: datesSpanned(plans) }
    },
    onSuccess({ created, issues, range }) {
      changeFilters({ range, month: range.from.slice(0, 7) })
      if (created) notify(`✅ ${created} shift(s) assigned successfully.`, { variant: 'success' })
      if (issues.length) notifyProblem(['Some issues occurred:', ...issues].join('\n'))
    },
  })
}

/** The three things that can become of a stored shift. */
export function useShiftActions(shift: DecoratedShift, form: ShiftForm, timeOff: TimeOffForm) {
  return {
    scheduled: useAction({
      ...step,
      mutationFn: () => submitShiftEdit(shift, form),
      successText: 'Shift updated successfully.',
    }),
    time_off: useAction({
      ...step,
      mutationFn: async () => markShiftTimeOff(shift.id, buildTimeOffRequest(timeOff, form)),
      successText: (answer) => answer?.message || 'Shift marked as time off.',
      onSuccess(answer) {
        const warning = describeAvailabilityWarning(answer)
        if (warning) notify(warning, { variant: 'warning', autoHideDuration: 7000 })
      },
    }),
    delete: useAction({ ...step, mutationFn: () => deleteShift(shift.id), successText: 'Shift deleted successfully.' }),
  }
}
