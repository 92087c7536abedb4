/*
 * Turns a submitted planner form into one update of an existing shift or a series of creations,
 * one per planned date. The steps are handed to useAction: read gives the stored shift of an edit,
 * questionBefore throws on missing times or planning conflicts and may return a question about the
 * new hours, and mutationFn writes. Created dates are kept in a ref shared by datesToSave, the
 * failure text and onError, so a second submit from the same mounted component goes on with the
 * dates that are left.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { period } from '@/core/dates/dateRange'
import { createOrFind } from '@/core/http/createOrFind'
import { UserError, withReason } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { holdsEdits, joinEdits } from '@/core/merge/joinEdits'
import { placeShift, SHIFT_HOURS } from '../calendar/placedShift'
import { type DecoratedShift, decorateShift, readShift } from '../common/decorateShift'
import { useNewHours } from '../common/shiftQuestions'
import { missingTimesText } from '../fields/ShiftTimeFields'
import { allShiftQueries, createShift, listShifts, updateShift } from '../shared/shiftsApi'
import { wallSpan } from '../shared/shiftTimes'
import { shortDay } from '../shared/slot_calendar/slotDay'
import { shiftConflictWarnings } from './plannerChecks'
import { type PlannerShiftForm, plannedDates, plannerBody, plannerFormOf } from './plannerForm'
import type { Planner } from './usePlanner'

/** Creates or changes a shift after the planning checks. */
export function usePlannerSave(planner: Planner, employeeId: number, edited: DecoratedShift | undefined) {
  const queryClient = useQueryClient()
  const newHours = useNewHours()
  // When a recurring shift fails half way, another try must not create its first days again.
  const createdDates = useRef(new Set<string>())

  // An edit concerns its one date. For a new series of Monday, Wednesday and Friday whose Monday
  // is already created, this gives Wednesday and Friday.
  const datesToSave = (form: PlannerShiftForm) =>
    edited ? [form.date] : plannedDates(form).filter((date) => !createdDates.current.has(date))

  /** Also the days of these weeks that the page does not show: the hours of a week count whole. */
  async function shiftsOfWeeks(dates: readonly string[]) {
    // Only the first and the last date are looked at, so the dates must come in ascending order.
    // The range runs from the start of the first one's week to the end of the last one's.
    const [first, last] = [dates[0], dates.at(-1)].map((date = '') => period('week')(date))
    const weeks = { start_date: first?.from ?? '', end_date: last?.to ?? '' }
    // When the listing fails, the check goes on with the shifts that the planner has already
    // loaded.
    const stored = await listShifts({ ...weeks, recruiter_ids: [employeeId] }).catch(() => planner.shifts)
    return stored.map((shift) => decorateShift(shift, [{ id: employeeId, timezone: planner.zone }]))
  }

  async function check(form: PlannerShiftForm) {
    const missing = missingTimesText(form)
    if (missing) throw new UserError(missing)
    const dates = datesToSave(form)
    // Nothing is left to check once every planned date has been created.
    if (!dates.length) return
    // Each date is checked as its own copy of the form. The edited shift is taken out of the
    // stored ones, or it would count as a conflict with itself.
    const warning = shiftConflictWarnings(
      dates.map((date) => ({ ...form, date })),
      {
        zone: edited?.timezone ?? planner.zone,
        availability: planner.availability.data?.[employeeId],
        leave: planner.leave,
        shifts: (await shiftsOfWeeks(dates)).filter(({ id }) => id !== edited?.id),
      },
    )
    if (warning) throw new UserError(warning)
  }

  async function saveEdit(loaded: DecoratedShift, form: PlannerShiftForm, stored: DecoratedShift) {
    // Three states go into the join: the shift as it was loaded, as the form has it and as it is
    // stored now. The joined date, which may differ from the form's, is the one that is sent.
    const joined = await joinEdits(plannerFormOf(loaded), form, plannerFormOf(stored), SHIFT_HOURS)
    await updateShift(stored.id, plannerBody(joined, joined.date, stored))
  }

  async function create(form: PlannerShiftForm, dates: string[]) {
    for (const date of dates) {
      const { start, end } = wallSpan(date, form.startTime, form.endTime)
      // One request at a time, in date order. A shift of this employee on that day counts as the
      // wanted one when both its placed start and its placed end equal those of the form.
      await createOrFind(
        () => createShift({ recruiter_id: String(employeeId), ...plannerBody(form, date) }),
        () => listShifts({ start_date: date, end_date: date, recruiter_ids: [employeeId] }),
        (shift) => {
          const placed = placeShift(decorateShift(shift, [{ id: employeeId, timezone: planner.zone }]))
          return placed.start === start && placed.end === end
        },
      )
      // Reached only when the creation did not throw, so a date that failed stays among those to
      // save.
      createdDates.current.add(date)
    }
  }

  /** What became of a recurring shift that failed half way; empty for none. */
  function partlyCreated(form: PlannerShiftForm) {
    // With two of three dates done, the text names those two as created and the third as missing.
    // With none done the first list joins to an empty string, which is then returned.
    const [created, missing] = [[...createdDates.current], datesToSave(form)].map((dates) =>
      dates.map(shortDay).join('; '),
    )
    return created && ` Created: ${created}. Missing: ${missing}.`
  }

  return useAction({
    read: async (form: PlannerShiftForm) => (edited ? (await readShift(edited, form.date)).shift : undefined),
    async questionBefore(form, stored) {
      const hours = wallSpan(form.date, form.startTime, form.endTime)
      // Undefined for a new shift, which is therefore always checked. An edit from 09:00–17:00 to
      // 10:00–16:00 skips the check, while one to 09:00–18:00 or to another day runs it.
      const before = edited && placeShift(edited)
      // Shortening a shift is the way out of a week that is too long.
      if (!before || hours.start < before.start || hours.end > before.end) await check(form)
      return edited && stored && newHours.question(edited, stored, hours)
    },
    async mutationFn(form, stored) {
      const [work, text] =
        edited && stored
          ? [saveEdit(edited, form, stored), 'Shift update failed.']
          : [create(form, datesToSave(form)), 'Shift creation failed.']
      await work.catch((cause) => {
        // A UserError already carries words for the user and passes unchanged. Any other cause is
        // wrapped, with the dates done and missing added for a series.
        throw cause instanceof UserError
          ? cause
          : new UserError(withReason(text, cause) + partlyCreated(form), { cause })
      })
    },
    findDone: (form, stored) =>
      edited && stored && holdsEdits(plannerFormOf(edited), form, plannerFormOf(stored), SHIFT_HOURS),
    onSuccess: newHours.sayOpen,
    // A failed edit may still have reached the server, and a broken series has left shifts behind,
    // so the lists are refreshed although the action failed.
    onError() {
      if (edited || createdDates.current.size) void queryClient.invalidateQueries(allShiftQueries)
    },
    invalidates: [allShiftQueries],
    successText: edited ? 'Shift updated.' : 'Shift created.',
    once: true,
  })
}
