// What the reports are made of.
import { isCalendarDate } from '@/core/dates/formatDate'
import { LEAVE_TYPES, leaveTypeLabel } from '@/leave/shared/leaveTypes'
import { teamOf } from '../../analytics/team'
import { leaveRulesOf } from '../../business/leaveLedger'
import { isActive } from '../../business/staff'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { groupBy, round, sum } from '../../core/lists'
import { refuse } from '../../core/session'
import { iso, zoneDay } from '../../core/zoneDay'
import { admits } from '../queryFilters'

/**
 * Without the body, so that a report depends on the query alone and the carryover can pass a copy
 * with its own query.
 */
export type ReportRequest = Omit<StaffRequest, 'body'>

export interface Report {
  /** Their labels, by key. */
  columns: Record<string, string>
  /**
   * Rows may hold keys that `columns` does not name; these serve filters and totals.
   */
  rows: Record<string, string | number | boolean | null | undefined>[]
  summary: Record<string, number>
  message?: string
}

export const WHO_COLUMNS = { employee: 'Employee', department_name: 'Department', leave_type_label: 'Leave type' }

/**
 * Missing and null values count as 0, and the sum is rounded once at the end.
 */
export const totalOf = <Key extends string>(rows: Partial<Record<Key, number | null>>[], key: Key) =>
  round(sum(rows, (row) => row[key] ?? 0))

export const countWhere = <Row>(rows: Row[], test: (row: Row) => unknown) => rows.filter(test).length

/**
 * Counts people and not rows: an employee with three leave types counts once.
 */
export const employeesIn = (rows: { recruiter_id: number }[]) => ({
  employees_included: new Set(rows.map(({ recruiter_id }) => recruiter_id)).size,
})

interface OfEmployee {
  recruiter_id: number
  leave_type: string
}

/** The employees and leave types that a query names. */
export function scopeOf(request: ReportRequest) {
  const { staff, who } = teamOf(request)
  return {
    staff,
    // Membership in the team decides first, so a row of someone outside it is dropped even if its
    // leave type matches.
    holds: (row: OfEmployee) => staff.has(row.recruiter_id) && admits(request.query.leave_type, row.leave_type),
    who: ({ recruiter_id, leave_type }: OfEmployee) => ({
      ...who(recruiter_id),
      leave_type,
      leave_type_label: leaveTypeLabel(leave_type),
    }),
  }
}

/** The first instant after the as-of date. */
export function cutoffOf({ query, company, today }: ReportRequest) {
  // Only a missing date falls back to today. An empty one is kept and goes through the check
  // below.
  const date = query.as_of_date ?? today
  return isCalendarDate(date) ? iso(zoneDay(date, company.timezone).end) : refuse(400, 'Choose an as-of date.')
}

export const entriesUntilCutoff = (request: ReportRequest) => {
  const [scope, cutoff] = [scopeOf(request), Date.parse(cutoffOf(request))]
  // The cutoff is exclusive. For December 31, 2026 in Toronto it is 05:00 UTC on January 1, and an
  // entry made at that instant belongs to the next day. Parsed times are compared, so the notation
  // of the offset does not matter.
  return request.rows('leave_ledger', (entry) => scope.holds(entry) && Date.parse(entry.created_at) < cutoff)
}

/**
 * The key that brings ledger entries and balances of one employee and leave type together.
 */
export const accountOf = ({ recruiter_id, leave_type }: OfEmployee) => `${recruiter_id} ${leave_type}`

/** Each balance of the scope on the as-of date that has entries, or is managed for a present employee. */
export function balancesAsOf(backend: Backend, request: ReportRequest) {
  const scope = scopeOf(request)
  // A grant made on December 28 for a period from 2027-01-01 passes the cutoff but is left out as
  // of 2026-12-31. Entries without a period default to an empty text, which sorts before any date,
  // and stay in.
  const lastDay = request.query.as_of_date ?? request.today
  // The new year's allowance may be granted before the old year is closed.
  const begun = entriesUntilCutoff(request).filter(({ period_start = '' }) => period_start <= lastDay)
  const accounts = groupBy(begun, accountOf)
  // The rules are read once for each leave type and shared by all members.
  const types = LEAVE_TYPES.filter((type) => admits(request.query.leave_type, type)).map((leave_type) => ({
    leave_type,
    rules: leaveRulesOf(backend, request.company.id, leave_type),
  }))
  return [...scope.staff.values()].flatMap((member) =>
    types.flatMap(({ leave_type, rules }) => {
      const owner = { recruiter_id: member.id, leave_type }
      const entries = accounts.get(accountOf(owner))
      // An account with entries is kept even if its owner has left or the type is no longer
      // managed. Without entries, only an active member under a managed type gets a row, with 0
      // hours.
      if (!entries && !(rules.balance_managed && isActive(member))) return []
      return { who: scope.who(owner), rules, rate: member.hourly_rate, hours: totalOf(entries ?? [], 'delta_hours') }
    }),
  )
}
