// One request makes a template's shifts for many employees and days. Which of them were made, only the schedule tells.
import { hasShiftConflict, listShiftsAround, type ShiftPlan } from '@/busy/shared/plans'
import { isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { decorateShift, entryLocalDate } from '../common/decorateShift'
import { rowsBy } from '../insights/shiftFacts'
import { expandRecurringDates } from '../shared/recurrence'
import { isWorkedShift } from '../shared/shift'
import { listShifts } from '../shared/shiftsApi'
import type { TemplateListEntry } from '../shared/shiftTemplate'
import { assignShiftTemplate } from '../shared/shiftTemplatesApi'
import { wallSpan } from '../shared/shiftTimes'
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

/** Tells the plans that became shifts from those that did not; null when the schedule does not say. */
export async function assignTemplate(template: TemplateListEntry, form: AssignmentForm) {
  const { employeeIds, range, days, override } = form
  const plans = plansOf(template, form)
  const span = { start_date: range.from, end_date: range.to }
  const list = () => listShifts({ ...span, recruiter_ids: employeeIds })

  const before = new Set((await list()).map(({ id }) => id))
  const days_of_week = days.map((day) => weekdaysFromMonday.indexOf(day))
  const failure = await assignShiftTemplate(template.id, {
    ...span,
    recruiter_ids: employeeIds,
    days_of_week,
    override,
  }).then(
    () => null,
    (error) => error,
  )
  if (failure && !isOutcomeUnknown(failure)) throw failure
  const after = await list().catch(() => null)
  const added = after?.filter(({ id }) => !before.has(id)).map((shift) => decorateShift(shift)) ?? []
  if (failure && !added.length) throw failure
  const isMade = ({ employeeId, date }: ShiftPlan) =>
    added.some((shift) => shift.recruiter_id === employeeId && entryLocalDate(shift) === date)
  return after && { made: plans.filter(isMade), missed: plans.filter((plan) => !isMade(plan)) }
}

/** The planned shifts that these would take the place of, and with which hours; worked ones stay. */
export async function shiftsInTheWay(plans: readonly ShiftPlan[]) {
  const plansOfEach = new Map(
    rowsBy(
      plans,
      ({ employeeId }) => String(employeeId),
      (group) => [group[0].employeeId, group] as const,
    ),
  )
  const stored = (await listShiftsAround(plans)).filter(
    (shift) => !isWorkedShift(shift) && shift.status !== 'cancelled',
  )
  return stored.flatMap((shift) => {
    const employeeId = shift.recruiter_id ?? 0
    const zone = [{ id: employeeId, timezone: shift.timezone }]
    const replacing = plansOfEach.get(employeeId)?.filter((plan) => hasShiftConflict(plan, [shift], zone)) ?? []
    const newHours = replacing.map(({ date, start, end }) => wallSpan(date, start, end))
    return replacing.length ? { employeeId, date: entryLocalDate(decorateShift(shift)), shift, newHours } : []
  })
}

/** A line for each employee: "Sofia Marin: Mon, Dec 28; Tue, Dec 29". */
export function linesOf(
  plans: readonly Pick<ShiftPlan, 'employeeId' | 'date'>[],
  nameOf: (employeeId: number) => string,
): string {
  const days = new Map<number, string[]>()
  for (const { employeeId, date } of plans) days.set(employeeId, [...(days.get(employeeId) ?? []), shortDay(date)])
  return [...days].map(([employeeId, dates]) => `${nameOf(employeeId)}: ${dates.join('; ')}`).join('\n')
}
