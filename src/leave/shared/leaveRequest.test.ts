// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { errorMessage } from '@/core/http/errorMessage'
import { recordRequests } from '@/testing/recordRequests'
import { downloadLeaveAttachment, resolveLeaveAttachmentDownload } from './leaveAttachment'
import { isActiveLeave, isWithdrawableLeave, type LeaveRequestRow, normalizeLeaveRequest } from './leaveRequest'
import { buildLeaveRequestSubmission, defaultLeaveRequestForm, type LeaveRequestForm } from './leaveRequestForm'
import { leaveActionError } from './requestErrors'

// A requested 0 is kept, while null gives way to the override of 6: only null and undefined are
// skipped.
test.each<[LeaveRequestRow, object]>([
  [{}, { status: 'pending', is_paid_leave: true, attachment: { present: false } }],
  [
    { leave_status: 'Approved', paid_flag: false },
    { status: 'approved', is_paid_leave: false },
  ],
  [{ requested_hours: null, override_hours: 6 }, { requested_hours: 6 }],
  [{ requested_hours: 0, override_hours: 6 }, { requested_hours: 0 }],
  [{ supporting_doc: 'a.pdf' }, { attachment: { present: true, file_name: 'a.pdf', content_type: null } }],
  [{ attachment: { present: false, file_name: 'a.pdf' } }, { attachment: { present: false } }],
])('the row %j is read as %j, also a second time', (row, read) => {
  const request = normalizeLeaveRequest(row)
  expect(request).toMatchObject(read)
  // Reading a finished record again has to change nothing, so callers may pass either a raw row or
  // a record.
  expect(normalizeLeaveRequest(request)).toEqual(request)
})

// A row without a status counts as pending, and a `withdrawn_at` date ends a request even while
// its status still says pending.
test.each([
  [{ status: 'APPROVED' }, true, false],
  [{ id: 1 }, true, true],
  [{ status: 'pending', withdrawn_at: '2025-03-01' }, false, false],
  [{ status: 'rejected' }, false, false],
  [null, false, false],
])('%j is active: %s, withdrawable: %s', (row, active, withdrawable) => {
  expect([isActiveLeave(row), isWithdrawableLeave(row)]).toEqual([active, withdrawable])
})

/**
 * Months count from 0, so this is 10 March, late in the evening by local time. The form has to
 * take the local day; the UTC date may already be the 11th.
 */
const form = defaultLeaveRequestForm(null, new Date(2025, 2, 10, 23, 30))

// Each case changes only a few fields of a form that is otherwise accepted, so the message comes
// from the check under test. Null hours and NaN differ: the first were never entered, the second
// were mistyped.
test.each<[Partial<LeaveRequestForm>, string]>([
  [{ duration_mode: 'shift_linked' }, 'Select a shift for shift-linked leave.'],
  [{ end_date: '2025-03-09' }, 'End date must be on or after start date.'],
  [{ duration_mode: 'hourly' }, 'Hourly leave requires requested hours.'],
  [{ duration_mode: 'hourly', requested_hours: 0 }, 'Requested hours must be greater than 0.'],
  [{ duration_mode: 'hourly', requested_hours: Number.NaN }, 'Requested hours must be greater than 0.'],
  [{ duration_mode: 'partial_day', end_date: '2025-03-11' }, 'Partial-day leave must be same-day.'],
  [{ duration_mode: 'partial_day', start_time: '09:00' }, 'Partial-day leave requires hours or start/end time.'],
  [{ duration_mode: 'partial_day', start_time: '14:00', end_time: '13:30' }, 'End time must be after start time.'],
])('the form %j is refused', (fields, error) => {
  expect(buildLeaveRequestSubmission({ ...form, ...fields })).toMatchObject({ error })
})

test('leave for days and leave for a shift go to their own paths', () => {
  // A full day may state hours but need not, and the empty subtype is sent as null.
  expect(buildLeaveRequestSubmission({ ...form, requested_hours: 7.5 })).toMatchObject({
    endpoint: '/leave/request',
    payload: { requested_hours: 7.5, start_date: '2025-03-10', leave_subtype: null },
  })
  const shift = { id: 4, clock_in: '2025-03-12T14:00:00', clock_out: '2025-03-12T22:00:00' }
  // This shift has no `clock_source`, so the default form is linked to it and sends its clock
  // times in place of dates.
  expect(buildLeaveRequestSubmission(defaultLeaveRequestForm(shift), shift)).toMatchObject({
    endpoint: '/employee/leave-request',
    payload: { shift_id: 4, start: shift.clock_in, end: shift.clock_out, requested_hours: null },
  })
  // Who went home early asks for the hours that were left.
  const worked = { ...shift, clock_source: 'clock' as const }
  // A clocked shift makes the default mode hourly, which is refused without hours, so they are
  // filled in here.
  const rest = { ...defaultLeaveRequestForm(worked), requested_hours: 4.5 }
  // The shift is passed along, yet the mode decides the path: an hourly request sends the day of
  // the shift, not its id.
  expect(buildLeaveRequestSubmission(rest, worked)).toMatchObject({
    endpoint: '/leave/request',
    payload: { duration_mode: 'hourly', start_date: '2025-03-12', requested_hours: 4.5 },
  })
})

test.each([
  ['https://files.test/a.pdf', null],
  ['javascript:alert(1)', 'Document is not available.'],
  [undefined, 'Document is not available.'],
])('a document at %s fails with %s', async (url, failure) => {
  // The answer is a 200 in each case, so a failure can come only from the address inside it.
  recordRequests(() => ({ status: 200, data: { url } }))
  const tab = { show: vi.fn(() => true), close: vi.fn() }
  // Turns success into null and failure into its words, so one expectation covers both outcomes.
  const said = await downloadLeaveAttachment({ path: '/a', tab }).then(
    () => null,
    (error) => errorMessage(error, ''),
  )
  expect(said).toBe(failure)
  // A refused address must not reach the tab at all.
  expect(tab.show.mock.calls).toEqual(failure ? [] : [[url]])
  // The tab has to be closed after a failure and left open after a success.
  expect(tab.close.mock.calls.length > 0).toBe(Boolean(failure))
})

test('a document that comes as a file keeps its name', async () => {
  // The extended form of the header names the character set and then the percent-encoded name, so
  // %20 has to come back as a space.
  const headers = { 'content-disposition': "attachment; filename*=UTF-8''sick%20note.pdf" }
  const download = await resolveLeaveAttachmentDownload({ status: 200, headers, data: new Blob(['%PDF']) })
  expect(download).toMatchObject({ kind: 'blob', fileName: 'sick note.pdf' })
})

const locked = { error_code: 'leave_attachment_locked_by_finalized_payroll' }

// A known code has its own words, which replace the message 'no' that came with it. The payroll
// period is named only when it was sent, and an answer without a code leaves the caller's
// fallback.
test.each([
  [{ error: 'file_too_large', message: 'no' }, 'This file is too large.'],
  [locked, 'finalized. Ask your manager'],
  [{ ...locked, finalized_payroll: { start_date: 'A', end_date: 'B' } }, 'finalized. Payroll period: A to B. Ask'],
  [{}, 'Not done.'],
])('a leave action that fails with %j says "%s"', (data, words) => {
  const failure = { message: 'Own words', response: { data, status: 409 } }
  // Only a part of the text is compared, so the wording around it may change freely.
  expect(errorMessage(leaveActionError(failure), 'Not done.')).toContain(words)
})
