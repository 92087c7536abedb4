import { useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import type { DecoratedShift } from '../common/decorateShift'
import { missingTimesText } from '../fields/ShiftTimeFields'
import { allShiftQueries, createShift, deleteShift, reloadShift, updateShift } from '../shared/shiftsApi'
import { shiftConflictWarnings } from './plannerChecks'
import { type PlannerShiftForm, plannedDates, plannerBody } from './plannerForm'
import type { Planner } from './usePlanner'

const invalidates = [allShiftQueries]

const failAs = (text: string) => () => Promise.reject(new UserError(text))

/** A status that was left as it was loaded goes back as it is now. */
async function savePlannerShiftEdit(shift: DecoratedShift, form: PlannerShiftForm) {
  const status = form.status === shift.status ? (await reloadShift(shift)).status || form.status : form.status
  await updateShift(shift.id, plannerBody({ ...form, status }, form.date))
}

/** Creates or changes a shift after the planning checks, or deletes it. */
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

  async function create(form: PlannerShiftForm, dates: string[]) {
    for (const date of dates) {
      await createShift({ recruiter_id: String(employeeId), ...plannerBody(form, date) })
      createdDates.current.add(date)
    }
  }

  const save = useAction({
    async mutationFn(form: PlannerShiftForm) {
      const dates = checkedDates(form)
      if (edited) await savePlannerShiftEdit(edited, form).catch(failAs('Shift update failed.'))
      else await create(form, dates).catch(failAs('Shift creation failed.'))
    },
    onError() {
      if (createdDates.current.size) void queryClient.invalidateQueries(allShiftQueries)
    },
    invalidates,
    successText: edited ? 'Shift updated.' : 'Shift created.',
    once: true,
  })
  const removal = useAction({
    mutationFn: (id: number) => deleteShift(id).catch(failAs('Deletion failed.')),
    invalidates,
    successText: 'Shift deleted.',
    once: true,
  })
  return { save, removal }
}
