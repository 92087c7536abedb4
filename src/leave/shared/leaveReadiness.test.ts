/*
 * Pins how a leave row is summed up for payroll: which of several field names wins, when someone
 * has to act, and which defaults a request has that a time entry lacks. Expectations name only the
 * fields that matter to a case.
 */
import { expect, test } from 'vitest'
import {
  type LeaveReadinessRow,
  leaveWarningLabel,
  summarizeLeaveReadiness,
  summarizeLeaveRequestReadiness,
} from './leaveReadiness'

const ready = { status: 'approved', payroll_ready: true }

// With `computed_hours` null, the stated 0 in `paid_leave_hours` still beats the 6 approved hours.
// In the last case nothing is stated and approved is 0, so the requested '7.5' is used, as a
// number.
test.each<[LeaveReadinessRow, object]>([
  [{}, { payShortLabel: 'Unpaid TO', payrollColor: 'warning', computedHours: 0, actionNeeded: false }],
  [{ status: 'APPROVED', payroll_ready: false, leave_payroll_ready: true }, { actionNeeded: true }],
  [ready, { payrollLabel: 'Ready for payroll', actionNeeded: false }],
  [{ ...ready, leave_hours_estimated: true }, { actionNeeded: true }],
  [
    { ...ready, warnings: [{ reason_code: 'payroll_leave_worked_time_overlap' }] },
    { hasWorkedOverlap: true, actionNeeded: true },
  ],
  [{ computed_hours: null, paid_leave_hours: 0, approved_hours: 6 }, { computedHours: 0 }],
  [{ approved_hours: 0, requested_hours: '7.5' }, { computedHours: 7.5 }],
])('the readiness of %j is %j', (row, summary) => {
  expect(summarizeLeaveReadiness(row)).toMatchObject(summary)
})

test('a request is paid and pending unless it says otherwise', () => {
  expect(summarizeLeaveRequestReadiness({})).toMatchObject({ isPaid: true, status: 'pending' })
  expect(summarizeLeaveRequestReadiness({ ...ready, is_paid_leave: false })).toMatchObject({
    isPaid: false,
    status: 'approved',
  })
})

test('every warning gets words', () => {
  // The middle code has no label of its own, so its words come from the code itself.
  expect(['leave_not_approved', 'weekend_leave', ''].map(leaveWarningLabel)).toEqual([
    'Not approved',
    'Weekend leave',
    'Leave warning',
  ])
})
