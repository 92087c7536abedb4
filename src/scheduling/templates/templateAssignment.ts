// One request makes a template's shifts for many employees and days. Which of them were made, only the schedule tells.
import { hasShiftConflict, listShiftsAround, type ShiftPlan } from '@/busy/shared/plans'
import { UserError } from '@/core/http/errorMessage'
import { decorateShift, entryLocalDate } from '../common/decorateShift'
import { expandRecurringDates } from '../shared/recurrence'
import { isWorkedShift, type Shift } from '../shared/shift'
import type { TemplateListEntry } from '../shared/shiftTemplate'
import { assignShiftTemplate } from '../shared/shiftTemplatesApi'
import { shortDay } from '../shared/slot_calendar/slotDay'
import { weekdaysFromMonday } from '../shared/weekdays'

export interface AssignmentForm {
  employeeIds: number[]
  range: { from: string; to: string }
  days: string[]
  override: boolean
}

export function plansOf({ start, end }: TemplateListEntry, { employeeIds, range, days }: AssignmentForm): ShiftPlan[] {
  if (!employeeIds.length || !range.from || !range.to) throw new UserError('Pick employees and date range')
  const pattern = { date: range.from, recurringDays: days, repeatMode: 'until', repeatWeeks: null } as const
  const dates = days.length ? expandRecurringDates({ ...pattern, repeatUntil: range.to }) : []
  if (!dates.length) throw new UserError('No dates selected.')
  return employeeIds.flatMap((employeeId) => dates.map((date) => ({ employeeId, date, start, end })))
}

/**
 * Tells the plans that became shifts from those that did not; null when the schedule does not say. `before` is what stood
 * there until now.
 */
export async function assignTemplate(template: TemplateListEntry, form: AssignmentForm, before: readonly Shift[]) {
  const { employeeIds, range, days, override } = form
  await assignShiftTemplate(template.id, {
    start_date: range.from,
    end_date: range.to,
    recruiter_ids: employeeIds,
    days_of_week: days.map((day) => weekdaysFromMonday.indexOf(day)),
    override,
  })
  const plans = plansOf(template, form)
  const after = await listShiftsAround(plans).catch(() => null)
  const known = new Set(before.map(({ id }) => id))
  const added = after?.filter(({ id }) => !known.has(id)).map((shift) => decorateShift(shift)) ?? []
  const isMade = ({ employeeId, date }: ShiftPlan) =>
    added.some((shift) => shift.recruiter_id === employeeId && entryLocalDate(shift) === date)
  return after && { made: plans.filter(isMade), missed: plans.filter((plan) => !isMade(plan)) }
}

/** The planned ones among these shifts that the plans would take the place of; worked ones stay. */
export const shiftsInTheWay = (plans: readonly ShiftPlan[], stored: readonly Shift[]) =>
  stored.flatMap((shift) => {
    const employeeId = shift.recruiter_id ?? 0
    const zone = [{ id: employeeId, timezone: shift.timezone }]
    const isPlanned = !isWorkedShift(shift) && shift.status !== 'cancelled'
    return isPlanned && plans.some((plan) => plan.employeeId === employeeId && hasShiftConflict(plan, [shift], zone))
      ? { employeeId, date: entryLocalDate(decorateShift(shift)) }
      : []
  })

/** A line for each employee: "Sofia Marin: Mon, Dec 28; Tue, Dec 29". */
export function linesOf(
  plans: readonly Pick<ShiftPlan, 'employeeId' | 'date'>[],
  nameOf: (employeeId: number) => string,
): string {
  const days = new Map<number, string[]>()
  for (const { employeeId, date } of plans) days.set(employeeId, [...(days.get(employeeId) ?? []), shortDay(date)])
  return [...days].map(([employeeId, dates]) => `${nameOf(employeeId)}: ${dates.join('; ')}`).join('\n')
}
