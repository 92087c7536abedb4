/*
 * Keeps shift templates and rolls them out into shifts. Creating and editing go through checked,
 * and assign relies on that when it reads a template's start and end. For each chosen day and
 * member, assign builds a span in the member's own zone, settles clashes with existing shifts, and
 * then adds the new one.
 */
import type { Hono } from 'hono'
import type { TemplateAssignment } from '@/scheduling/shared/shiftTemplatesApi'
import { resource } from '../business/resource'
import { addShift, type StoredShift } from '../business/schedule'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { only } from '../core/lists'
import { refuse } from '../core/session'
import { daysLater, zoneDay } from '../core/zoneDay'
import type { StoredShiftTemplate } from './data'
import { breakOf, overlapping, recordChange, spanOf } from './shiftPlanning'

const TEMPLATES = '/api/shift-templates'

type TemplateFields = Omit<StoredShiftTemplate, 'id' | 'company_id'>

/**
 * Its keys also decide which fields a PUT accepts, so a new template field has to be added here to
 * be kept.
 */
export const blankTemplate: TemplateFields = {
  name: '',
  start_time: '',
  end_time: '',
  days: [],
  role: '',
  template_type: 'private',
  break_start: null,
  break_end: null,
  break_minutes: null,
  break_paid: false,
  break_policy: null,
}

/**
 * Hands the template back so the check can wrap a value. The blank name and times fail here, so
 * fields left out of a PUT are noticed.
 */
function checked(template: TemplateFields) {
  if (!template.name.trim()) refuse(400, 'A template needs a name.')
  if (!template.start_time || !template.end_time) refuse(400, 'A template needs a start and an end.')
  return template
}

/**
 * Shifts that were begun or locked are never replaced, not even with an override.
 */
const isSettled = (shift: StoredShift) => Boolean(shift.punch_in || shift.is_locked)

function assign(backend: Backend, request: StaffRequest<TemplateAssignment>) {
  const { recruiter_ids = [], start_date = '', end_date = '', days_of_week = [], override } = request.body
  const template = request.find('shift_templates', request.params.id)
  // All members are looked up before the loop, so a failing lookup comes before any shift is
  // written.
  const members = recruiter_ids.map((id) => request.find('staff', id))
  // A missing end date is an empty text, which sorts before any start and is refused here as well.
  if (!start_date || end_date < start_date) refuse(400, 'The end date is before the start date.')
  if (end_date > daysLater(start_date, 366)) refuse(400, 'Assign at most one year at a time.')
  const outcome = { created: 0, skipped: 0 }
  for (let date = start_date; date <= end_date; date = daysLater(date, 1)) {
    // Shifts the weekday to a count from 0, as the request's days use. The date is a plain
    // calendar day, so UTC serves for everyone.
    if (!days_of_week.includes(zoneDay(date, 'UTC').weekday - 1)) continue
    for (const { id, company_id, timezone } of members) {
      const span = spanOf(date, template.start_time, template.end_time, timezone)
      const others = overlapping(request, id, span)
      // Without an override any clash skips the day for this member. With one, a single settled
      // shift still does, and nothing has been removed by then.
      if (others.some((other) => !override || isSettled(other))) {
        outcome.skipped++
        continue
      }
      // Clears the replaceable shifts before the new one is added, so the two never stand side by
      // side.
      for (const other of others) request.remove('shifts', other.id)
      const fromTemplate = {
        role: template.role ?? '',
        template_name: template.name,
        ...breakOf(request, span, template),
      }
      recordChange(request, addShift(backend, { company_id, recruiter_id: id, ...span, ...fromTemplate }), 'Created')
      outcome.created++
    }
  }
  // Skipped days alone are no success, so an outcome that is returned has at least one created
  // shift.
  return outcome.created
    ? outcome
    : refuse(409, 'No shift was created: the chosen days are taken or lie outside the range.')
}

export function templateRoutes(app: Hono, backend: Backend) {
  const planner = staffRoutes(app, backend, 'can_manage_shifts')

  // Unlike PATCH it replaces the whole template, so a break rule that is left out is gone.
  planner.put<TemplateFields>(`${TEMPLATES}/:id`, ({ change, params, body }) => {
    // Fields outside the template, such as id and company_id, are dropped before the change.
    const given = only(body, Object.keys(blankTemplate) as (keyof TemplateFields)[])
    return change('shift_templates', params.id, checked({ ...blankTemplate, ...given }))
  })
  planner.post<TemplateAssignment>(`${TEMPLATES}/:id/assign`, (request) => assign(backend, request))
  // Uses the same blank values and check as the PUT above, and a separate employee router for
  // readers.
  resource(planner, {
    path: TEMPLATES,
    table: 'shift_templates',
    readers: staffRoutes(app, backend, 'employee'),
    defaults: blankTemplate,
    check: checked,
  })
}
