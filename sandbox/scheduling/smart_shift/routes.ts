/*
 * Serves availability and its policy over HTTP, and seeds weekly rules. Employees work on their
 * own records, and their writes go through ownId, which applies the hidden-tab policy; managers
 * reach the tenant's records and switch that policy. Both sides create rules through addRule. The
 * smartShift area ties this together and hands the manager's router on to runRoutes as well.
 */
import { isCalendarDate } from '@/core/dates/formatDate'
import type {
  AvailabilityException,
  AvailabilityRule,
  SchedulingPreference,
} from '@/scheduling/shared/smartShiftRecords'
import { CHAIN_ID, SUNRISE_ID } from '../../business/companies'
import type { StaffMember } from '../../business/staff'
import { type StaffRequest, type StaffRoutes, staffRoutes } from '../../business/staffRoutes'
import type { SandboxArea } from '../../core/area'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { availabilityIn } from './availability'
import { availabilityReport, type ReportBody } from './report'
import { runRoutes } from './runRoutes'
import { knownZone } from './suggest'

type Caller = Pick<StaffRequest, 'rows' | 'me'>

/**
 * Without a stored policy the tab is shown.
 */
const isTabHidden = ({ rows }: Caller) => Boolean(rows('smart_shift_policies')[0]?.hide_employee_availability_tab)
/**
 * A personal override wins over the hidden tab.
 */
const mayKeepOwn = (caller: Caller) => !isTabHidden(caller) || Boolean(caller.me.availability_override)
/**
 * Doubles as the gate for writes: asking for the id ends in a 403 when the manager keeps the
 * availability.
 */
const ownId = (caller: Caller) =>
  mayKeepOwn(caller) ? caller.me.id : refuse(403, 'Your manager keeps your availability.')

/**
 * The owner comes as an argument and not from the body, so each route decides whose rule it may
 * be: the caller's own, or a staff member the manager names.
 */
function addRule({ body, rows, add }: StaffRequest<AvailabilityRule>, recruiter_id: number) {
  // Weekdays count from Monday as 0, so a rule without one is for Monday.
  const { day_of_week = 0, start_time, end_time, timezone, location_id = null } = body
  if (!start_time || !end_time) return refuse(400, 'A rule needs a start and an end.')
  // Zone and location do not count, so the same hours in another zone are still a duplicate.
  const isSame = (rule: AvailabilityRule) =>
    rule.recruiter_id === recruiter_id &&
    rule.day_of_week === day_of_week &&
    rule.start_time === start_time &&
    rule.end_time === end_time
  if (rows('availability_rules', isSame).length) refuse(409, 'This rule exists already.')
  // A missing zone stays missing; the hours are then read in the zone of the span being checked.
  return add('availability_rules', {
    recruiter_id,
    day_of_week,
    start_time,
    end_time,
    timezone: timezone && knownZone(timezone),
    location_id,
    status: 'active',
  })
}

function ownRoutes(employee: StaffRoutes) {
  const own = '/api/recruiter/smart-shifts'
  // The two answers differ for somebody with an override: the tab is hidden in general, yet they
  // may still edit.
  employee.get(`${own}/policy`, (request) => ({
    hide_employee_availability_tab: isTabHidden(request),
    employee_availability_allowed: mayKeepOwn(request),
  }))
  // Reading does not depend on the policy; only the writes below ask ownId.
  employee.get(`${own}/availability`, (request) => {
    const { rules, exceptions, preference } = availabilityIn(request)(request.me)
    return { rules, exceptions, preference }
  })
  employee.post<AvailabilityRule>(`${own}/availability-rules`, (request) => addRule(request, ownId(request)))
  employee.post<AvailabilityException>(`${own}/exceptions`, (request) => {
    const {
      date,
      exception_type = 'unavailable_all_day',
      start_time = null,
      end_time = null,
      timezone,
      note,
    } = request.body
    if (!isCalendarDate(date)) return refuse(400, 'An exception needs a date.')
    // A whole day drops any times that were sent, so that the null times later stand for the
    // entire day.
    const isWholeDay = exception_type === 'unavailable_all_day'
    // This also holds for available_window, which adds time instead of taking it away.
    if (!isWholeDay && !(start_time && end_time)) refuse(400, 'A window needs a start and an end.')
    const hours = isWholeDay ? { start_time: null, end_time: null } : { start_time, end_time }
    return request.add('availability_exceptions', {
      recruiter_id: ownId(request),
      date,
      exception_type,
      ...hours,
      timezone: timezone && knownZone(timezone),
      note,
    })
  })
  // The constant assertion keeps the table names as literals, which the typed find and remove
  // calls need.
  for (const [path, table] of [
    ['availability-rules', 'availability_rules'],
    ['exceptions', 'availability_exceptions'],
  ] as const)
    employee.delete(`${own}/${path}/:id`, (request) => {
      // Somebody else's record is answered like one that does not exist, and the check has to come
      // before the removal.
      if (request.find(table, request.params.id).recruiter_id !== ownId(request)) refuse(404, 'Not found.')
      request.remove(table, request.params.id)
    })
  employee.put(`${own}/preferences`, (request) => {
    request.change('staff', ownId(request), { scheduling_preference: request.body as unknown as SchedulingPreference })
  })
}

function managerRoutes(manager: StaffRoutes) {
  const all = '/api/smart-shifts'
  manager.get(`${all}/availability-rules`, ({ rows }) => ({ items: rows('availability_rules') }))
  manager.get(`${all}/exceptions`, ({ rows }) => ({ items: rows('availability_exceptions') }))
  // The named person is looked up first, and the rule gets the id of the staff record found.
  manager.post<AvailabilityRule>(`${all}/availability-rules`, (request) =>
    addRule(request, request.find('staff', request.body.recruiter_id).id),
  )
  manager.post<ReportBody>(`${all}/availability-report`, availabilityReport)

  manager.get(`${all}/policy`, (request) => ({ hide_employee_availability_tab: isTabHidden(request) }))
  manager.put(`${all}/policy`, ({ body, rows, add, change }) => {
    // Only a literal true hides the tab; a missing value or the text "true" shows it.
    const policy = { hide_employee_availability_tab: body.hide_employee_availability_tab === true }
    const [stored] = rows('smart_shift_policies')
    // Changes the stored policy or adds the first one, so there is a single row for isTabHidden to
    // read.
    return stored ? change('smart_shift_policies', stored.id, policy) : add('smart_shift_policies', policy)
  })
  manager.get(`${all}/policy/employee-overrides`, ({ rows, query: { department_id, recruiter_ids } }) => {
    // Both filters are optional and combine. Ids are compared as whole entries, so "1,12" does not
    // ask for employee 2.
    const isAsked = (member: StaffMember) =>
      (!department_id || member.department_id === Number(department_id)) &&
      (!recruiter_ids || recruiter_ids.split(',').includes(String(member.id)))
    return {
      items: rows('staff', isAsked).map(({ id, availability_override = false }) => ({
        recruiter_id: id,
        availability_override,
      })),
    }
  })
  manager.put<{ recruiter_ids: number[]; availability_override: boolean }>(
    `${all}/policy/employee-overrides`,
    ({ body, change }) => {
      for (const id of body.recruiter_ids ?? [])
        change('staff', id, { availability_override: body.availability_override })
    },
  )
}

/** Two of three employees have said when they can work. */
function seedRules({ store }: Backend, company_id: number) {
  // Ids 2 and 3 get rules, 1 and 4 get none. The days run from Monday to Saturday, so no seeded
  // rule covers a Sunday and the planner has both kinds of gap to show.
  for (const { id, timezone } of store
    .table('staff')
    .list((member) => member.company_id === company_id && member.id % 3 !== 1))
    for (const day_of_week of [0, 1, 2, 3, 4, 5])
      store.table('availability_rules').insert({
        company_id,
        recruiter_id: id,
        day_of_week,
        start_time: '07:00',
        end_time: '20:00',
        timezone,
        location_id: null,
        status: 'active',
      })
}

export const smartShift: SandboxArea = {
  // The first company's rules go through seedOnUse under their table's name, while seedChain
  // inserts its rules as soon as it is called.
  seed: (backend) => backend.store.seedOnUse(['availability_rules'], () => seedRules(backend, SUNRISE_ID)),
  seedChain: (backend) => seedRules(backend, CHAIN_ID),
  routes(app, backend) {
    // One manager router serves both the settings and the runs, so both require the same
    // permission.
    const manager = staffRoutes(app, backend, 'can_manage_shifts')
    ownRoutes(staffRoutes(app, backend, 'employee'))
    managerRoutes(manager)
    runRoutes(manager, backend)
  },
}
