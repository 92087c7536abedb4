// The hours of a period, from its approved shifts and its leave.
import type { PayrollRecord } from '@/payroll/common/payrollRecord'
import { isWorkedDuring } from '../business/leaveOverlaps'
import { leaveHoursIn, type StoredLeave, type StoredShift, workedHours } from '../business/schedule'
import { isHoliday, overtimeHours } from '../business/timeRecords'
import { round, sum, within } from '../core/lists'
import type { Hours, Run, Tenant } from './data'

/**
 * Derives an employee's hours, leave rows and finalization blockers for one run. timeWorked
 * fetches the approved shifts and leave requests, and timeOf works from those lists alone, so it
 * can be given others. The shifts are passed on uncut, because weekly overtime needs days outside
 * the period, and are narrowed to the period where hours are added up. Pending leave is listed for
 * preview, but only leave that is approved and ready for payroll reaches the hours.
 */
const isParental = ({ leave_type, leave_subtype }: StoredLeave) =>
  /parental|maternity|paternity/.test(`${leave_type} ${leave_subtype}`)

export const isPaidIn = (run: Run) => (shift: StoredShift) =>
  shift.recruiter_id === run.employee_id &&
  shift.status === 'approved' &&
  within(shift.date, run.start_date, run.end_date)

function leaveRowsOf(run: Run, requests: readonly StoredLeave[], shifts: readonly StoredShift[]) {
  // Any overlap with the period is enough: leave from 28 June to 3 July belongs to a period that
  // starts on 1 July. The period's bounds then go to leaveHoursIn to count the hours.
  return requests
    .filter(({ status }) => status === 'approved' || status === 'pending')
    .filter(({ start_date, end_date }) => start_date <= run.end_date && end_date >= run.start_date)
    .map((leave) => ({
      leave_id: leave.id,
      leave_type: leave.leave_type,
      start_date: leave.start_date,
      end_date: leave.end_date,
      computed_hours: leaveHoursIn(leave, run.start_date, run.end_date),
      paid_flag: leave.is_paid_leave,
      payroll_ready: leave.status === 'approved' && leave.payroll_ready,
      is_parental: isParental(leave),
      overlaps_work: shifts.some((shift) => isWorkedDuring(leave, shift)),
    }))
}

type LeaveRow = ReturnType<typeof leaveRowsOf>[number]
const hoursOf = (rows: readonly LeaveRow[], test: (row: LeaveRow) => boolean) =>
  round(sum(rows.filter(test), (row) => row.computed_hours))

/** Adds the totals to the kinds of hours. Paid leave is among the regular hours. */
export function totalHours(kinds: Partial<Hours>): Hours {
  const { regular_hours = 0, overtime_hours = 0, holiday_hours = 0 } = kinds
  const { paid_leave_hours = 0, unpaid_leave_hours = 0, parental_leave_hours = 0 } = kinds
  // Paid leave is not added here, as the regular hours hold it already: 80 regular with 8 of leave
  // in them, 4 overtime and 8 holiday hours make 92. Unpaid leave stays out of the total.
  const total = round(regular_hours + overtime_hours + holiday_hours)
  return {
    regular_hours,
    overtime_hours,
    holiday_hours,
    paid_leave_hours,
    unpaid_leave_hours,
    parental_leave_hours,
    hours_worked: total,
    total_hours: total,
  }
}

function splitHours(run: Run, approved: readonly StoredShift[], readyLeave: readonly LeaveRow[]): Hours {
  const country = run.region === 'us' ? 'us' : 'ca'
  const shifts = approved.filter(isPaidIn(run))
  const holidays = shifts.filter((shift) => isHoliday(country, shift))
  const ordinary = shifts.filter((shift) => !holidays.includes(shift))
  // A week that the period cuts through began in the one before.
  const beyond = overtimeHours(country, approved)
  // Only shifts inside the period are looked up, so overtime that fell on earlier days of a cut
  // week is not counted again. A shift without an entry adds 0.
  const overtime = sum(shifts, ({ id }) => beyond.get(id) ?? 0)
  const paid_leave_hours = hoursOf(readyLeave, (row) => row.paid_flag)
  // Overtime is taken out of the ordinary hours so that it is not counted twice. From 44 ordinary
  // hours with 4 of overtime and 8 of paid leave come 48 regular hours and a total of 52. Parental
  // hours are a second count of leave that is already in the paid or unpaid hours.
  return totalHours({
    regular_hours: round(sum(ordinary, workedHours) - overtime + paid_leave_hours),
    overtime_hours: round(overtime),
    holiday_hours: round(sum(holidays, workedHours)),
    paid_leave_hours,
    unpaid_leave_hours: hoursOf(readyLeave, (row) => !row.paid_flag),
    parental_leave_hours: hoursOf(readyLeave, (row) => row.is_parental),
  })
}

/** From all approved shifts and all leave requests of the run's employee. */
export function timeOf(run: Run, approved: readonly StoredShift[], requests: readonly StoredLeave[]) {
  const shifts = approved.filter(isPaidIn(run))
  const rows = leaveRowsOf(run, requests, shifts)
  const ready = rows.filter((row) => row.payroll_ready)
  const hours = splitHours(run, approved, ready)
  // Pending leave that overlaps a shift is flagged in its row but does not block; only leave that
  // would reach the hours does.
  const blockers = ready
    .filter((row) => row.overlaps_work)
    .map((row) => ({ ...row, reason_code: 'payroll_leave_worked_time_overlap' }))
  const summary = {
    payroll_ready_leave_count: ready.length,
    preview_only_leave_count: rows.length - ready.length,
    paid_leave_ready_hours: hours.paid_leave_hours,
    unpaid_leave_ready_hours: hours.unpaid_leave_hours,
    preview_paid_leave_hours: hoursOf(rows, (row) => row.paid_flag),
    preview_unpaid_leave_hours: hoursOf(rows, (row) => !row.paid_flag),
    finalization_blocked: blockers.length > 0,
  }
  const leave = {
    on_parental_leave: hours.parental_leave_hours > 0,
    payroll_leave_preview: { rows, summary },
    payroll_leave_blockers: blockers,
  } satisfies PayrollRecord
  // When hasShifts is false, calculateRun falls back on the hours of the finalized payroll, if
  // there is one.
  return { hours, leave, hasShifts: shifts.length > 0 }
}

export function timeWorked({ rows }: Tenant, run: Run) {
  // An editor may recalculate before both dates are set; empty lists then give zero hours and no
  // blockers.
  if (!run.start_date || !run.end_date) return timeOf(run, [], [])
  const requests = rows('leave_requests', ({ recruiter_id }) => recruiter_id === run.employee_id)
  const approved = rows('shifts', (shift) => shift.recruiter_id === run.employee_id && shift.status === 'approved')
  return timeOf(run, approved, requests)
}
