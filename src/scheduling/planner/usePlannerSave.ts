import { useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { placeShift } from '../calendar/placedShift'
import { type DecoratedShift, decorateShift, reloadDecorated } from '../common/decorateShift'
import { missingTimesText } from '../fields/ShiftTimeFields'
import { allShiftQueries, createShift, listShifts, reloadShift, updateShift } from '../shared/shiftsApi'
import { wallSpan } from '../shared/shiftTimes'
import { shiftConflictWarnings } from './plannerChecks'
import { isSamePlannerForm, type PlannerShiftForm, plannedDates, plannerBody, plannerFormOf } from './plannerForm'
import type { Planner } from './usePlanner'

/** A status that was left as it was loaded goes back as it is now. */
async function savePlannerShiftEdit(shift: DecoratedShift, form: PlannerShiftForm) {
  const status = form.status === shift.status ? (await reloadShift(shift)).status || form.status : form.status
  await updateShift(shift.id, plannerBody({ ...form, status }, form.date, shift))
}

/** Creates or changes a shift after the planning checks. */
export function usePlannerSave(planner: Planner, employeeId: number, edited: DecoratedShift | undefined) {
  const queryClient = useQueryClient()
  // When a recurring shift fails half way, another try must not create its first days again.
  const createdDates = useRef(new Set<string>())

  function checkedDates(form: PlannerShiftForm): string[] {
    const missing = missingTimesText(form)
    if (missing) throw new UserError(missing)
    const dates = edited ? [form.date] : plannedDates(form).filter((date) => !createdDates.current.has(date))
    const warning = shiftConflictWarnings(
      dates.map((date) => ({ ...form, date })),
      {
        zone: edited?.timezone ?? planner.zone,
        availability: planner.availability.data?.[employeeId],
        leave: planner.leave,
        shifts: planner.shifts.filter(({ id }) => id !== edited?.id),
      },
    )
    if (warning) throw new UserError(warning)
    return dates
  }

  async function isStored(date: string, { startTime, endTime }: PlannerShiftForm) {
    const { start, end } = wallSpan(date, startTime, endTime)
    const stored = await listShifts({ start_date: date, end_date: date, recruiter_ids: [employeeId] })
    return stored
      .map((shift) => placeShift(decorateShift(shift, [{ id: employeeId, timezone: planner.zone }])))
      .some((placed) => placed.start === start && placed.end === end)
  }

  async function create(form: PlannerShiftForm, dates: string[]) {
    for (const date of dates) {
      await createShift({ recruiter_id: String(employeeId), ...plannerBody(form, date) }).catch(async (error) => {
        if (!isOutcomeUnknown(error) || !(await isStored(date, form).catch(() => false))) throw error
      })
      createdDates.current.add(date)
    }
  }

  return useAction({
    async mutationFn(form: PlannerShiftForm) {
      const dates = checkedDates(form)
      const [work, text] = edited
        ? [savePlannerShiftEdit(edited, form), 'Shift update failed.']
        : [create(form, dates), 'Shift creation failed.']
      await work.catch((cause) => Promise.reject(new UserError(text, { cause })))
    },
    findDone: async (form) =>
      edited ? isSamePlannerForm(plannerFormOf(await reloadDecorated(edited, form.date)), form) : false,
    onError() {
      if (createdDates.current.size) void queryClient.invalidateQueries(allShiftQueries)
    },
    invalidates: [allShiftQueries],
    successText: edited ? 'Shift updated.' : 'Shift created.',
    once: true,
  })
}
