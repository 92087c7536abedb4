/*
 * Binds the shift forms to the server actions: one hook creates shifts, the other edits a stored
 * shift or marks it as time off. The stored shift is read afresh and handed as `stored` to the
 * question, the change and the test whether the change is already there. Each action invalidates
 * the shift queries, and the outcome is told in notifications.
 */
import { useQueryClient } from '@tanstack/react-query'
import { datesSpanned } from '@/busy/shared/plans'
import { formatDate } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { holdsEdits } from '@/core/merge/joinEdits'
import { notify } from '@/core/ui/notify'
import { SHIFT_HOURS } from '../../calendar/placedShift'
import { type DecoratedShift, readShift } from '../../common/decorateShift'
import { useNewHours } from '../../common/shiftQuestions'
import type { AvailabilitySlot } from '../../shared/availabilitySlots'
import { describeAvailabilityWarning } from '../../shared/availabilityWarning'
import { isTimeOffShift } from '../../shared/shift'
import { allShiftQueries } from '../../shared/shiftsApi'
import { wallSpan } from '../../shared/shiftTimes'
import { markShiftTimeOff } from '../../shared/timeOffApi'
import { plannedDatesChange } from '../shiftFilters'
import type { ShiftSchedule } from '../useShiftSchedule'
import { createShifts, issuesText, planShifts } from './createShifts'
import { formOfShift, type ShiftForm } from './shiftForm'
import { submitShiftEdit } from './submitShiftEdit'
import { buildTimeOffRequest, type TimeOffForm } from './timeOffForm'
import { timeOffQuestion } from './timeOffQuestion'

const step = { invalidates: [allShiftQueries], once: true }

export function useShiftCreation({ filters, changeFilters, employees }: ShiftSchedule) {
  return useAction({
    ...step,
    async mutationFn({ form, slots }: { form: ShiftForm; slots: readonly AvailabilitySlot[] }) {
      // The plans are made once and serve twice: for creating the shifts and for the range that
      // the filters must cover.
      const plans = planShifts(form, filters.employeeIds, slots)
      return { ...(await createShifts(plans, form, employees)), range: datesSpanned(plans) }
    },
    onSuccess({ created, issues, range }) {
      changeFilters(plannedDatesChange(range, filters.range))
      // The filters follow the planned range, while the message names the dates of the created
      // shifts only. If all of them fall on one day, `from` equals `to` and a single date is
      // shown.
      const { from, to } = datesSpanned(created)
      const dates = from === to ? formatDate(from) : `${formatDate(from)} – ${formatDate(to)}`
      notify(`✅ ${created.length} shift(s) assigned successfully. ${dates}`, { variant: 'success' })
      if (issues.length) notify(issuesText(issues), { variant: 'error', closable: true, autoHideDuration: 30_000 })
    },
  })
}

/** What can become of a stored shift, besides its deletion. */
export function useShiftActions(shift: DecoratedShift, form: ShiftForm, timeOff: TimeOffForm) {
  const client = useQueryClient()
  const newHours = useNewHours()
  return {
    scheduled: useAction({
      ...step,
      // The form's date goes along because submitShiftEdit checks for conflicts on that date,
      // against the surroundings read here.
      read: () => readShift(shift, form.date),
      questionBefore: (_, stored) =>
        newHours.question(shift, stored.shift, wallSpan(form.date, form.startTime, form.endTime)),
      mutationFn: (_, stored) => submitShiftEdit(shift, form, stored),
      // Compares the same three forms that submitShiftEdit joins: as loaded, as edited and as
      // stored. Both calls need the same SHIFT_HOURS, or they would judge the times differently.
      findDone: (_, stored) => holdsEdits(formOfShift(shift), form, formOfShift(stored.shift), SHIFT_HOURS),
      successText: 'Shift updated successfully.',
      onSuccess: newHours.sayOpen,
    }),
    time_off: useAction({
      ...step,
      read: () => readShift(shift),
      // Asks about the stored shift, whose day and hours may differ by now from those of the
      // `shift` given to the hook.
      questionBefore: (_, stored) => timeOffQuestion(client, stored.shift),
      // With null approved hours the request takes the default hours of the hook's `shift`, not of
      // the stored one.
      mutationFn: () => markShiftTimeOff(shift.id, buildTimeOffRequest(timeOff, shift)),
      findDone: (_, stored) => isTimeOffShift(stored.shift),
      successText: (answer) => answer?.message || 'Shift marked as time off.',
      onSuccess(answer) {
        // The warning comes in addition to the success text, since the time off has been saved
        // either way.
        const warning = describeAvailabilityWarning(answer)
        if (warning) notify(warning, { variant: 'warning', autoHideDuration: 7000 })
      },
    }),
  }
}
