/*
 * Manages which employees have to take which training sets, by hand or through department rules,
 * and reports their progress. Rules are turned into stored assignments by applyRules, which runs
 * when a department's sets change, on an explicit sync, and before each listing of assignments or
 * progress. An employee and set that already have an assignment are not given a second one,
 * whichever way the first came about.
 */
import type { DepartmentSyncResult, TrainingProgressSummary } from '@/training/assignments/assignment'
import { audiences } from '../business/audience'
import { isActive } from '../business/staff'
import type { StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { pageOf } from '../core/lists'
import { refuse } from '../core/session'
import { programOf, storedItemsOf } from './programRoutes'
import { type Tenant, TRAINING } from './tables'
import { countByStatus, countWhere, fitsQuery, trainingViews } from './views'

const assignmentOf = ({ rows }: Tenant, employeeId: number, setId: number) =>
  rows('training_assignments', ({ employee_id, set_id }) => employee_id === employeeId && set_id === setId)[0]

/**
 * A set without items can't be assigned even if it is active, as there would be nothing to do in
 * it.
 */
const isAssignable = (tenant: Tenant, setId: number) =>
  tenant.find('training_programs', setId).is_active && storedItemsOf(tenant, setId).length > 0

/**
 * Refuses by name where applyRules just skips: here a manager has picked the set and needs to hear
 * why it fails.
 */
function assignableSetId(tenant: Tenant, id: unknown) {
  const set = programOf(tenant, 'sets', id)
  return isAssignable(tenant, set.id) ? set.id : refuse(400, `“${set.name}” is inactive or has no items.`)
}

/** Gives each employee of a department the sets that its rules name and that they lack. */
export function applyRules(tenant: Tenant, departmentId: number): DepartmentSyncResult {
  const staff = tenant.rows('staff', (member) => isActive(member) && member.department_id === departmentId)
  const rules = tenant.rows('department_set_rules', (rule) => rule.is_active && rule.department_id === departmentId)
  // The keys other than created are the source types of assignments, which lets the loop count by
  // the existing one's source_type.
  const counts = { created: 0, department: 0, manual: 0 }
  for (const { set_id } of rules.filter((rule) => isAssignable(tenant, rule.set_id)))
    for (const { id: employee_id } of staff) {
      // Looked up before adding, so a new assignment counts as created. With three employees and
      // one set, where one has it by hand and one by rule, each count ends at 1. Running it again
      // creates nothing.
      const existing = assignmentOf(tenant, employee_id, set_id)
      if (!existing)
        tenant.add('training_assignments', { employee_id, set_id, source_type: 'department', progress: {} })
      counts[existing?.source_type ?? 'created'] += 1
    }
  // Employees are counted once, but the other figures count pairs of employee and set: 3 employees
  // and 2 sets give 3 evaluated and 6 spread over the rest.
  return {
    employees_evaluated: staff.length,
    assignments_created: counts.created,
    assignments_skipped_existing: counts.department,
    assignments_skipped_manual_already_present: counts.manual,
  }
}

/** What those who work here have to do or have done, with what new hires and changes of department have become due for. */
export function currentAssignments(tenant: Tenant) {
  // Reading therefore also writes: missing assignments are stored before the list is taken, so
  // that it includes them. Assignments of people who have left stay stored and are only filtered
  // out.
  for (const { id } of tenant.rows('departments')) applyRules(tenant, id)
  return tenant.rows('training_assignments', ({ employee_id }) => isActive(tenant.find('staff', employee_id)))
}

export function assignmentRoutes(manager: StaffRoutes, backend: Backend) {
  const contextOf = (tenant: Tenant) => ({
    ...audiences(tenant).choices,
    training_sets: tenant
      .rows('training_programs', ({ kind }) => kind === 'sets')
      .map(trainingViews(backend, tenant).program),
  })

  manager.get(`${TRAINING}/assignments`, (request) => {
    const { query, find } = request
    // Source and department are filtered on the stored records, but status only after the view is
    // built, which is where it is read from. Paging comes last, so its totals fit the filters.
    const found = currentAssignments(request)
      .filter(({ employee_id, source_type }) =>
        fitsQuery(query, { source_type, department_id: find('staff', employee_id).department_id }),
      )
      .reverse()
      .map(trainingViews(backend, request).assignment)
      .filter(({ status }) => fitsQuery(query, { status }))
    return { ...pageOf(found, query), context: contextOf(request) }
  })
  manager.post(`${TRAINING}/assignments`, (request) => {
    const employee = request.find('staff', request.body.employee_id)
    const { id: employee_id, full_name } = employee
    if (!isActive(employee)) refuse(400, `${full_name} no longer works here.`)
    const set_id = assignableSetId(request, request.body.training_set_id)
    // An assignment from a department rule counts too, so the manager gets a message instead of a
    // duplicate.
    if (assignmentOf(request, employee_id, set_id)) return { message: `${full_name} already has this training.` }
    request.add('training_assignments', { employee_id, set_id, source_type: 'manual', progress: {} })
    return { message: `Training assigned to ${full_name}.` }
  })

  manager.get(`${TRAINING}/department-assignments`, (request) => ({
    items: request.rows('departments').flatMap(({ id, name: department_name }) =>
      request
        .rows('department_set_rules', ({ department_id }) => department_id === id)
        .map((rule) => ({
          ...rule,
          department_name,
          training_set_name: request.find('training_programs', rule.set_id).name,
        })),
    ),
    context: contextOf(request),
  }))

  // The list replaces the department's rules; the assignments that older ones made stay.
  manager.put<{ training_set_ids: number[] }>(`${TRAINING}/departments/:id/sets`, (request) => {
    const { id: department_id, name } = request.find('departments', request.params.id)
    // Every id is checked before any rule changes, so one unusable set refuses the whole list and
    // leaves the rules as they were. Repeated ids collapse, and a missing list counts as empty,
    // which switches all the department's rules off.
    const setIds = new Set(request.body.training_set_ids?.map((id) => assignableSetId(request, id)))
    // Deleting returns whether the set was in the list, which both decides the rule's state and
    // leaves only sets that have no rule yet. With rules for 1 and 2 and the list 2 and 3, rule 1
    // goes inactive, rule 2 is active, and 3 remains to be added below.
    for (const rule of request.rows('department_set_rules', (row) => row.department_id === department_id))
      request.change('department_set_rules', rule.id, { is_active: setIds.delete(rule.set_id) })
    for (const set_id of setIds) request.add('department_set_rules', { department_id, set_id, is_active: true })
    // The rules must be stored by now, since applyRules reads them afresh.
    return { message: `${name}: ${applyRules(request, department_id).assignments_created} assignment(s) created.` }
  })
  manager.post(`${TRAINING}/departments/:id/sync`, (request) =>
    applyRules(request, request.find('departments', request.params.id).id),
  )

  manager.get(`${TRAINING}/progress`, (request) => {
    const stored = currentAssignments(request).reverse()
    const all = stored.map(trainingViews(backend, request).assignment)
    // Items without attempts add nothing, so the counts run over real attempts only.
    const attempts = stored.flatMap(({ progress }) => Object.values(progress).flatMap((item) => item.attempts ?? []))
    // An attempt not yet submitted counts as an attempt but not as a failure: of 5 attempts with 3
    // passed, 1 failed and 1 still open, this reports 5 and 1.
    const summary: TrainingProgressSummary = {
      ...countByStatus(all),
      assignments: all.length,
      quiz_attempts: attempts.length,
      failed_quiz_attempts: countWhere(attempts, ({ submitted_at, passed }) => submitted_at && !passed),
    }
    // The summary covers all current assignments, while the items are just the requested page.
    return { ...pageOf(all, request.query), summary }
  })
}
