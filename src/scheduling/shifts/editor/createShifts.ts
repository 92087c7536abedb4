// One form becomes a shift for every chosen employee on every date, or for every chosen availability slot.
import {
  hasShiftConflict,
  isDuringLeave,
  leaveAround,
  leavesRoom,
  listShiftsAround,
  type ShiftPlan,
} from '@/busy/shared/plans'
import { createOrFind } from '@/core/http/createOrFind'
import { isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { localStore } from '@/core/storage'
import { missingTimesText } from '../../fields/ShiftTimeFields'
import type { AvailabilitySlot } from '../../shared/availabilitySlots'
import { applyBreakFields } from '../../shared/breakPolicy'
import { expandRecurringDates } from '../../shared/recurrence'
import { createShift, type ShiftBody, shiftTimeFields } from '../../shared/shiftsApi'
import { timeOfDay, type ZonedEmployee } from '../../shared/shiftTimes'
import type { ShiftForm } from './shiftForm'

const NO_EMPLOYEE_TEXT = 'Select at least one employee above'

interface NewShift extends ShiftPlan {
  /**
   * Set only for a plan made from a slot; the request then names the slot instead of sending
   * times.
   */
  slotId?: number
}

interface CreationReport {
  /**
   * In the order of the plans, and never empty in a returned report.
   */
  created: NewShift[]
  /** A line for each conflict, then for each failure. */
  issues: string[]
}

/**
 * The slots supply the dates and times here; the form contributes only the chosen ids.
 */
function planFromSlots(
  form: ShiftForm,
  [employeeId, ...others]: readonly number[],
  slots: readonly AvailabilitySlot[],
) {
  // Destructuring covers both wrong counts: an empty list leaves employeeId undefined, and two ids
  // leave one in others.
  if (employeeId === undefined || others.length)
    throw new UserError('Assign availability slots to one employee at a time.')
  // The result follows the order of slots, and an id counts only if it is in that list: id 6 with
  // only slot 5 at hand is refused below.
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
  // Chosen slots go first and bypass the checks on times and the recurrence. Without a date the
  // form falls through to missingTimesText, even if slots are chosen.
  if (form.date && form.slotIds.length) return planFromSlots(form, employeeIds, slots)
  const missing = missingTimesText(form)
  if (missing) throw new UserError(missing)
  if (!employeeIds.length) throw new UserError(NO_EMPLOYEE_TEXT)
  const dates = form.recurring ? expandRecurringDates(form) : [form.date]
  // Happens, for example, when the repetition ends before it starts.
  if (!dates.length) throw new UserError('No dates selected.')
  // Grouped by date: two dates and three employees give six plans, the first three for the first
  // date.
  return dates.flatMap((date) =>
    employeeIds.map((employeeId) => ({ employeeId, date, start: form.startTime, end: form.endTime })),
  )
}

function bodyOfPlan({ employeeId, date, start, end, slotId }: NewShift, form: ShiftForm): ShiftBody {
  // A missing userId is parsed as an empty string, which gives NaN and is sent as null below.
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

/** Sends one request after another, and goes on after a conflict or a failure. */
export async function createShifts(
  plans: readonly NewShift[],
  form: ShiftForm,
  employees: readonly (ZonedEmployee & { name: string })[],
): Promise<CreationReport> {
  const nameOf = (employeeId: number) => employees.find(({ id }) => id === employeeId)?.name ?? `Employee ${employeeId}`
  // Both lists are loaded before the first request, so when either fails nothing has been created
  // yet.
  const [stored, leave] = await Promise.all([listShiftsAround(plans), leaveAround(plans)])
  // Leave that leaves room does not stop a shift; the full list is used again after creation to
  // add a notice.
  const longLeave = leave.filter((entry) => !leavesRoom(entry))
  const created: NewShift[] = []
  const conflicts: string[] = []
  const failures: string[] = []
  // Keeps the last error whose outcome is unknown and hands it on as the cause if nothing was
  // created.
  let cause: unknown
  for (const plan of plans) {
    const who = `${nameOf(plan.employeeId)} on ${plan.date}`
    // Tested before the leave, so a plan that meets both gets one line and no request.
    if (hasShiftConflict(plan, stored, employees)) conflicts.push(`🟡 Conflict - ${who}`)
    else if (isDuringLeave(plan, longLeave)) conflicts.push(`🟡 Conflict - ${who} (approved leave)`)
    else {
      // Awaited inside the loop, which keeps the requests in sequence. The lookup recognises a
      // shift by the same conflict test as above, applied to a fresh list around this one plan.
      // The rejection is handled in then, so the loop goes on with the next plan.
      await createOrFind(
        () => createShift(bodyOfPlan(plan, form)),
        () => listShiftsAround([plan]),
        (shift) => hasShiftConflict(plan, [shift], employees),
      ).then(
        () => {
          // Counted before the notice is added, so one plan can be in created and also have a line
          // in issues.
          created.push(plan)
          if (isDuringLeave(plan, leave)) conflicts.push(`🟡 Assigned, with hours of leave on that day - ${who}`)
        },
        (error) => {
          // Without an answer the shift may exist all the same, so the line asks for a check
          // instead of reporting an error.
          const isLost = isOutcomeUnknown(error)
          if (isLost) cause = error
          failures.push(isLost ? `🟡 No answer - ${who}, please check before you try again` : `🔴 Error - ${who}`)
        },
      )
    }
  }
  const issues = [...conflicts, ...failures]
  // The form stays open with what was typed.
  if (!created.length) throw new UserError(issuesText(issues), { cause })
  // Partial success is a result and not an exception: of three plans with one conflict and one
  // failure, this returns one created shift and two issues.
  return { created, issues }
}

/**
 * The heading is there even for an empty list, so the caller has to check for issues first. The
 * line breaks show in NewShiftDialog because its alerts use pre-line.
 */
export const issuesText = (issues: readonly string[]) => ['Some issues occurred:', ...issues].join('\n')
