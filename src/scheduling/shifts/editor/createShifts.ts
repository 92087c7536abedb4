// One form becomes a shift for every chosen employee on every date, or for every chosen availability slot.
import { addDays } from '@/core/dates/formatDate'
import { isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { localStore } from '@/core/storage'
import { listTimeEntries } from '@/time/shared/timeEntriesApi'
import { missingTimesText } from '../../fields/ShiftTimeFields'
import type { AvailabilitySlot } from '../../shared/availabilitySlots'
import { applyBreakFields } from '../../shared/breakPolicy'
import { expandRecurringDates } from '../../shared/recurrence'
import { createShift, listShifts, type ShiftBody, shiftTimeFields } from '../../shared/shiftsApi'
import { timeOfDay, type ZonedEmployee } from '../../shared/shiftTimes'
import { hasShiftConflict, isDuringLeave, type ShiftPlan } from '../shiftConflict'
import type { ShiftForm } from './shiftForm'

export const NO_EMPLOYEE_TEXT = 'Select at least one employee above'

export interface NewShift extends ShiftPlan {
  slotId?: number
}

export interface CreationReport {
  created: number
  /** A line for each conflict, then for each failure. */
  issues: string[]
}

function planFromSlots(
  form: ShiftForm,
  [employeeId, ...others]: readonly number[],
  slots: readonly AvailabilitySlot[],
) {
  if (employeeId === undefined || others.length)
    throw new UserError('Assign availability slots to one employee at a time.')
  const chosen = slots.filter(({ id }) => form.slotIds.includes(id))
  if (!chosen.length) throw new UserError('Select at least one availability slot.')
  return chosen.map(({ id, date, start_time, end_time }) => ({
    employeeId,
    slotId: id,
    date,
    start: timeOfDay(start_time),
    end: timeOfDay(end_time),
  }))
}

/** The shifts that a form asks for; throws what is missing when there are none. */
export function planShifts(
  form: ShiftForm,
  employeeIds: readonly number[],
  slots: readonly AvailabilitySlot[],
): NewShift[] {
  if (form.date && form.slotIds.length) return planFromSlots(form, employeeIds, slots)
  const missing = missingTimesText(form)
  if (missing) throw new UserError(missing)
  if (!employeeIds.length) throw new UserError(NO_EMPLOYEE_TEXT)
  const dates = form.recurring ? expandRecurringDates(form) : [form.date]
  if (!dates.length) throw new UserError('No dates selected.')
  return dates.flatMap((date) =>
    employeeIds.map((employeeId) => ({ employeeId, date, start: form.startTime, end: form.endTime })),
  )
}

export function datesSpanned(plans: readonly ShiftPlan[]) {
  const dates = plans.map(({ date }) => date).sort()
  return { from: dates[0] ?? '', to: dates.at(-1) ?? '' }
}

/** What is stored now where these shifts would stand; night shifts reach in from the days next to them. */
export function listShiftsAround(plans: readonly ShiftPlan[]) {
  const { from, to } = datesSpanned(plans)
  const recruiter_ids = [...new Set(plans.map(({ employeeId }) => employeeId))]
  return listShifts({ start_date: addDays(from, -1), end_date: addDays(to, 1), recruiter_ids })
}

function bodyOfPlan({ employeeId, date, start, end, slotId }: NewShift, form: ShiftForm): ShiftBody {
  const creator = Number.parseInt(localStore.get('userId') ?? '', 10)
  const body: ShiftBody = {
    recruiter_id: employeeId,
    ...(slotId === undefined ? shiftTimeFields(date, start, end) : { availability_id: slotId }),
    location: form.location,
    note: form.note,
    status: 'assigned',
    created_by: Number.isNaN(creator) ? null : creator,
  }
  return applyBreakFields(body, date, form)
}

async function leaveAround(plans: readonly ShiftPlan[]) {
  const { from, to } = datesSpanned(plans)
  const ids = new Set(plans.map(({ employeeId }) => employeeId))
  // A night shift reaches into the next day's leave. The list is everybody's, or one employee's.
  const range = {
    start_date: from,
    end_date: addDays(to, 1),
    recruiter_id: ids.size === 1 ? plans[0]?.employeeId : undefined,
  }
  // Who plans shifts need not be allowed to see hours; the back end knows of the leave all the same.
  return listTimeEntries(range).then(
    ({ time_entries }) => time_entries,
    () => [],
  )
}

/** Sends one request after another, and goes on after a conflict or a failure. */
export async function createShifts(
  plans: readonly NewShift[],
  form: ShiftForm,
  employees: readonly ZonedEmployee[],
): Promise<CreationReport> {
  const [stored, leave] = await Promise.all([listShiftsAround(plans), leaveAround(plans)])
  const conflicts: string[] = []
  const failures: string[] = []
  let cause: unknown
  for (const plan of plans) {
    const who = `Recruiter ${plan.employeeId} on ${plan.date}`
    if (hasShiftConflict(plan, stored, employees)) conflicts.push(`🟡 Conflict - ${who}`)
    else if (isDuringLeave(plan, leave)) conflicts.push(`🟡 Conflict - ${who} (approved leave)`)
    else
      try {
        await createShift(bodyOfPlan(plan, form))
      } catch (error) {
        // Nothing stood there before, so whatever stands there now was created although its answer was lost.
        const isLost = isOutcomeUnknown(error)
        const now = isLost ? await listShiftsAround([plan]).catch(() => null) : []
        if (!now) {
          cause = error
          failures.push(`🟡 No answer - ${who}, please check before you try again`)
        } else if (!hasShiftConflict(plan, now, employees)) failures.push(`🔴 Error - ${who}`)
      }
  }
  const issues = [...conflicts, ...failures]
  const created = plans.length - issues.length
  // The form stays open with what was typed.
  if (!created) throw new UserError(issuesText(issues), { cause })
  return { created, issues }
}

export const issuesText = (issues: readonly string[]) => ['Some issues occurred:', ...issues].join('\n')
