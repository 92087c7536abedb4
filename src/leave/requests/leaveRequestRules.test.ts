// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { validateLeaveBalanceAdjustment } from '../balances/balanceAdjustment'
import { buildLeaveRequestQuery, defaultLeaveRequestFilters } from './leaveRequestFilters'
import { buildLeaveReviewPayload, initialLeaveReviewForm } from './review/leaveReviewPayload'
import { uncoveredShiftsText } from './review/reviewTexts'

// Comparing the finished query string fixes the order of the parameters as well as their values.
// The empty status comes back as pending, the unset department is missing, and the text 'false'
// survives because it is not empty.
test('the list query leaves out what is empty, but never the status', () => {
  const filters = { ...defaultLeaveRequestFilters, status: '', employeeId: 3, is_paid_leave: 'false' }
  expect(String(new URLSearchParams(buildLeaveRequestQuery(filters, 2, 50)))).toBe(
    'status=pending&page=2&page_size=50&recruiter_id=3&is_paid_leave=false',
  )
})

// Only the named fields are compared. The third case guards a zero: approved hours of 0 are a
// decision and must not fall back to the 8 requested. In the fourth, is_paid_leave wins over a
// contradicting paid_flag.
test.each([
  [{}, { approved_hours: null, is_paid_leave: true, leave_type: 'sick' }],
  [{ requested_hours: '7.5' }, { approved_hours: 7.5 }],
  [{ approved_hours: 0, requested_hours: 8 }, { approved_hours: 0 }],
  [{ is_paid_leave: false, paid_flag: true }, { is_paid_leave: false }],
])('the review form of %j starts as %j', (request, form) => {
  expect(initialLeaveReviewForm(request)).toMatchObject(form)
})

// The request names no hours, so the form starts with null, and the strict comparison proves that
// approved_hours is absent rather than present as undefined. Zero hours are sent, while a
// rejection drops even the 8 hours in the form. The id may come as leave_id or as id.
test('an approval sends hours only when they are a number, a rejection nothing but its comment', () => {
  const form = { ...initialLeaveReviewForm({ leave_type: 'family' }), comment: 'Fine' }
  const approval = { request_id: 9, action: 'approve', comment: 'Fine', is_paid_leave: true, leave_type: 'family' }
  expect(buildLeaveReviewPayload({ leave_id: 9 }, form)).toStrictEqual({ ...approval, leave_subtype: null })
  expect(buildLeaveReviewPayload({ id: 9 }, { ...form, approved_hours: 0 })).toHaveProperty('approved_hours', 0)
  expect(buildLeaveReviewPayload({ id: 9 }, { ...form, approved_hours: 8 }, 'reject')).toStrictEqual({
    request_id: 9,
    action: 'reject',
    comment: 'Fine',
  })
})

// The type is trimmed and put in lower case, and the reason is trimmed. A signed text becomes a
// number, '+40' giving 40. The case with '0' and no reason shows that the hours are checked before
// the reason.
test.each([
  ['vacation', '+40', ' Opening ', { body: { leave_type: 'vacation', delta_hours: 40, reason: 'Opening' } }],
  [' Sick', '-4', 'Too much', { body: { leave_type: 'sick', delta_hours: -4, reason: 'Too much' } }],
  ['unpaid', '4', 'x', { error: 'Choose a supported leave type.' }],
  ['sick', '0', '', { error: expect.stringMatching(/^Enter adjustment hours/) }],
  ['sick', 'four', 'x', { error: expect.stringMatching(/^Enter adjustment hours/) }],
  ['sick', '4', '  ', { error: 'Adjustment reason is required.' }],
])('an adjustment of %j by %j for %j', (leave_type, delta_hours, reason, outcome) => {
  expect(validateLeaveBalanceAdjustment({ leave_type, delta_hours, reason })).toEqual(outcome)
})

// The date of the linked shift comes first, then the message of the overlap with a scheduled
// shift. An overlap with worked time is left out, since those hours need no cover, and alone it
// gives an empty text.
test('an approval names the shifts that it leaves without anybody', () => {
  const overlap = { code: 'pending_leave_overlaps_shift', message: 'A shift is scheduled on 2026-03-11.' }
  const worked = { code: 'pending_leave_overlaps_worked_time', message: 'Time was worked on 2026-03-12.' }
  const shift_restoration = { linked_shift_id: 4, original_shift: { date: '2026-03-10' } }
  expect(uncoveredShiftsText({ overlap_warnings: [overlap, worked], shift_restoration })).toBe(
    'Needs cover: 2026-03-10; A shift is scheduled on 2026-03-11.',
  )
  expect(uncoveredShiftsText({ overlap_warnings: [worked] })).toBe('')
})
