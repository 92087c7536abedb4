import { formatDate } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import type { Question } from '@/core/ui/ask'
import { notify } from '@/core/ui/notify'
import type { DecoratedShift } from '../../common/decorateShift'
import { newHoursQuestion } from '../../common/visitsBooked'
import type { AvailabilitySlot } from '../../shared/availabilitySlots'
import { describeAvailabilityWarning } from '../../shared/availabilityWarning'
import { isTimeOffShift } from '../../shared/shift'
import { allShiftQueries, reloadShift } from '../../shared/shiftsApi'
import { wallSpan } from '../../shared/shiftTimes'
import { markShiftTimeOff } from '../../shared/timeOffApi'
import { datesSpanned } from '../shiftConflict'
import { plannedDatesChange } from '../shiftFilters'
import type { ShiftSchedule } from '../useShiftSchedule'
import { createShifts, issuesText, planShifts } from './createShifts'
import { formOfShift, type ShiftForm } from './shiftForm'
import { isEditStored, submitShiftEdit } from './submitShiftEdit'
import { buildTimeOffRequest, type TimeOffForm } from './timeOffForm'
import { timeOffQuestion } from './timeOffQuestion'

const step = { invalidates: [allShiftQueries], once: true }

export function useShiftCreation({ filters, changeFilters, employees }: ShiftSchedule) {
  return useAction({
    ...step,
    async mutationFn({ form, slots }: { form: ShiftForm; slots: readonly AvailabilitySlot[] }) {
      const plans = planShifts(form, filters.employeeIds, slots)
      return { ...(await createShifts(plans, form, employees)), range: datesSpanned(plans) }
    },
    onSuccess({ created, issues, range }) {
      changeFilters(plannedDatesChange(range, filters.range))
      const { from, to } = datesSpanned(created)
      const dates = from === to ? formatDate(from) : `${formatDate(from)} – ${formatDate(to)}`
      notify(`✅ ${created.length} shift(s) assigned successfully. ${dates}`, { variant: 'success' })
      if (issues.length) notify(issuesText(issues), { variant: 'error', closable: true, autoHideDuration: 30_000 })
    },
  })
}

/** Asked before a break becomes paid or unpaid in hours that are approved. */
async function approvedHoursQuestion(
  shift: DecoratedShift,
  { breakPaid }: ShiftForm,
): Promise<Partial<Question> | null> {
  if (breakPaid === formOfShift(shift).breakPaid || (await reloadShift(shift)).status !== 'approved') return null
  return {
    title: 'Change approved hours?',
    text: `The hours of this shift are approved. Payroll will count them with ${breakPaid ? 'a paid' : 'an unpaid'} break.`,
    confirmLabel: 'Change',
  }
}

/** What can become of a stored shift, besides its deletion. */
export function useShiftActions(shift: DecoratedShift, form: ShiftForm, timeOff: TimeOffForm) {
  return {
    scheduled: useAction({
      ...step,
      changedMeanwhile: async () =>
        (await approvedHoursQuestion(shift, form)) ??
        newHoursQuestion(shift, wallSpan(form.date, form.startTime, form.endTime)),
      mutationFn: () => submitShiftEdit(shift, form),
      findDone: () => isEditStored(shift, form),
      successText: 'Shift updated successfully.',
    }),
    time_off: useAction({
      ...step,
      changedMeanwhile: () => timeOffQuestion(shift),
      mutationFn: async () => markShiftTimeOff(shift.id, buildTimeOffRequest(timeOff, shift)),
      findDone: async () => isTimeOffShift(await reloadShift(shift)),
      successText: (answer) => answer?.message || 'Shift marked as time off.',
      onSuccess(answer) {
        const warning = describeAvailabilityWarning(answer)
        if (warning) notify(warning, { variant: 'warning', autoHideDuration: 7000 })
      },
    }),
  }
}
