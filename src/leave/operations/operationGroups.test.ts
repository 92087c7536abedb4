/*
 * Checks how report rows become groups, sentences and rankings, with plain objects and no
 * rendering. Small literal rows pass through the real grouping functions, so a change to a key, a
 * fallback or a sort order shows up as a different list.
 */
import { expect, test } from 'vitest'
import { leaveTypeDistribution } from '../insights/insightFigures'
import { attentionQueueRows, describeLeaveOperationGroup, groupLeaveOperationItems } from './operationGroups'

/**
 * Rows that spread this share one employee, so only the other fields can keep them apart.
 */
const ana = { recruiter_id: 1, employee_name: 'Ana' }

// The columns are the default type, the rows and one sentence for each expected group. In the
// first case a count of 0 still stands for one slot, hence 3 + 1 = 4. The two bare pending rows
// stay apart because they have no leave, reason or date to share.
test.each([
  [
    'availability_open',
    [
      { ...ana, slot_count: 3 },
      { ...ana, availability_count: 0 },
    ],
    ['approved leave with 4 open availability slots.'],
  ],
  [
    'availability_open',
    [
      { ...ana, leave_id: 7, date: 'a' },
      { ...ana, leave_id: 7, date: 'b' },
    ],
    ['1 approved leave record with 2 open availability slots.'],
  ],
  ['pending_leave', [ana, ana], Array(2).fill('1 pending leave request needs manager decision.')],
  [
    'payroll_blocker',
    [
      { ...ana, reason_code: 'x', date: 'a' },
      { ...ana, reason_code: 'x', date: 'b' },
    ],
    ['2 payroll blockers before payroll close.'],
  ],
  ['other', [{ leave_message: 'Look at this.' }], ['Look at this.']],
])('rows of %s are grouped and described', (type, rows, sentences) => {
  expect(groupLeaveOperationItems(rows, { type }).map(describeLeaveOperationGroup)).toEqual(sentences)
})

// The row's own priority 1 must lose to the rank of its list, which is 4. The last two lists are
// not part of the queue, so their rows must not appear.
test('the attention queue ranks by kind, then by name, whatever a row says of itself', () => {
  const rows = attentionQueueRows({
    availability_still_open: [{ ...ana, date: '2026-01-01', priority: 1 }],
    pending_leave: [
      { employee_name: 'Zoe', date: '2026-02-01' },
      { ...ana, date: '2026-03-01' },
    ],
    blockers: [{ leave_id: 4 }],
    ready_for_payroll: [ana],
    blocked_availability: [ana],
  })
  expect(groupLeaveOperationItems(rows).map(({ type, employeeName }) => `${type} ${employeeName}`)).toEqual([
    'payroll_blocker Unknown',
    'pending_leave Ana',
    'pending_leave Zoe',
    'availability_open Ana',
  ])
})

// The family rows come from both lists and add up to 2 + 8 = 10 hours. Missing hours count as 0,
// and a missing type becomes "unknown".
test('leave types are ranked by their rows, equals in the order in which they were met', () => {
  const employee_attention = [{ leave_type: 'sick' }, {}, { leave_type: 'family', computed_hours: 2 }]
  const blockers = [{ leave_id: 1, leave_type: 'family', computed_hours: 8 }]
  expect(leaveTypeDistribution({ employee_attention, blockers })).toEqual([
    { type: 'family', count: 2, hours: 10 },
    { type: 'sick', count: 1, hours: 0 },
    { type: 'unknown', count: 1, hours: 0 },
  ])
})
