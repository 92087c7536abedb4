// What granting an allowance and posting an accrual both read from their request.
import { DateTime } from 'luxon'
import { isCalendarDate } from '@/core/dates/formatDate'
import type { PostingConfirmation, PostingScope } from '@/leave/settings/postings/postings'
import { LEAVE_TYPES } from '@/leave/shared/leaveTypes'
import { hoursIn } from '../../business/leaveLedger'
import { isActive } from '../../business/staff'
import type { StaffRequest } from '../../business/staffRoutes'
import { groupBy } from '../../core/lists'
import { refuse } from '../../core/session'

/**
 * Both days are ISO dates and both belong to the period.
 */
export interface Period {
  period_start: string
  period_end: string
}

declare module '../../business/leaveLedger' {
  /** A grant or an accrual names the period that it is for. */
  interface StoredLedgerEntry extends Partial<Period> {}
}

/**
 * Every day is midnight UTC, so days can be compared and shifted without a clock change getting in
 * the way.
 */
export const calendarDay = (date: string) => DateTime.fromISO(date, { zone: 'utc' })

/**
 * Takes the start of the following period and ends one day before it: a next start of 2025-01-01
 * gives an end of 2024-12-31.
 */
export const periodUntil = (start: DateTime, next: DateTime): Period => ({
  period_start: start.toISODate() ?? '',
  period_end: next.minus({ days: 1 }).toISODate() ?? '',
})

export const leaveTypeOf = (body: { leave_type?: unknown }) =>
  LEAVE_TYPES.find((type) => type === body.leave_type) ?? refuse(400, 'Choose a supported leave type.')

/**
 * Absent and empty dates both come back as undefined, so callers can put today in their place.
 */
export function optionalDate(date: string | undefined) {
  if (date && !(isCalendarDate(date) && calendarDay(date).isValid)) refuse(400, 'Check the dates.')
  return date || undefined
}

/**
 * Gives back the key itself, and only if the confirmation is exactly true and the key is not
 * empty.
 */
export const confirmedKey = ({ confirm, idempotency_key }: Partial<PostingConfirmation>) =>
  (confirm === true && idempotency_key) || refuse(400, 'A posting needs its confirmation and its key.')

/** The present employees of the scope, each with their ledger of its leave type. */
export function accountsIn({ body, rows }: StaffRequest<PostingScope>) {
  const { recruiter_ids, department_id } = body
  const leave_type = leaveTypeOf(body)
  const ledger = groupBy(
    rows('leave_ledger', (entry) => entry.leave_type === leave_type),
    ({ recruiter_id }) => recruiter_id,
  )
  // The two filters add up, so an employee has to pass both. Leaving out the list of ids means
  // everybody, while an empty list matches nobody.
  return rows('staff', isActive)
    .filter((member) => !department_id || member.department_id === department_id)
    .filter((member) => !recruiter_ids || recruiter_ids.includes(member.id))
    .sort((a, b) => a.full_name.localeCompare(b.full_name))
    .map((member) => {
      // Someone without entries still gets an account, which is how first grants reach them.
      const entries = ledger.get(member.id) ?? []
      return { member, entries, hours: hoursIn(entries) }
    })
}

export type Account = ReturnType<typeof accountsIn>[number]

export const accountRow = ({ member, hours }: Account, leave_type: string) => ({
  recruiter_id: member.id,
  employee_name: member.full_name,
  leave_type,
  current_balance_hours: hours,
})
