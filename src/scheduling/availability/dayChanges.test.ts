// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest'
import { apiClient } from '@/core/http/apiClient'
import { dayListOf, placeEntries } from './calendarEntries'
import { applyAvailableWindow, applyManagerDayAction, closeWholeDay } from './dayChanges'

const date = '2026-03-10'
/**
 * Each entry ends at 18:00 and belongs to employee 1 unless more says otherwise.
 */
const entry = (id: number | string, start_time: string, more = {}) => ({
  id,
  recruiter_id: 1,
  date,
  start_time,
  end_time: '18:00',
  ...more,
})
/**
 * Each line is a case: "avail-2" and "second-part" are two parts of stored slot 2, "avail-3" is
 * booked, 4 has no stored slot behind it, and "avail-5" belongs to a second employee.
 */
const entries = [
  entry('avail-1', '12:00:00'),
  entry('avail-2', '13:00'),
  entry('second-part', '13:30', { availability_id: 2 }),
  entry('avail-3', '14:00', { booked: true }),
  entry(4, '15:00'),
  entry('avail-5', '16:00', { recruiter_id: 2 }),
]
/**
 * With no employee chosen, the action goes to everyone who has an entry in the list, here 1 and 2.
 */
const scope = { date, employeeId: null, entries: dayListOf(placeEntries(entries, 'UTC'), date, new Map()) }

/** A back end that knows none of the day actions, and deletes the slots that it does not refuse. */
function withoutDayActions(refused = /^$/) {
  const deleted: string[] = []
  // Refusing each post leaves no employee answered for, which is what sends changeDay on to delete
  // slot by slot.
  const post = vi.spyOn(apiClient, 'post').mockRejectedValue(new Error('Not found'))
  vi.spyOn(apiClient, 'delete').mockImplementation(async (path) => {
    if (refused.test(path)) throw new Error('Refused')
    // Keeps the last character of the path as the slot's id, so the ids in these tests must have
    // one digit.
    deleted.push(path.slice(-1))
    return {} as never
  })
  return { post, deleted }
}

// Otherwise the refusals of one test would carry over into the next.
afterEach(() => void vi.restoreAllMocks())

test('without the back end’s help each free stored slot is deleted once, and nothing booked', async () => {
  const { deleted } = withoutDayActions()
  // The slot at 13:00 itself is removed and the one at 12:00 stays. Slot 2 counts once despite its
  // two parts, so with slot 5 the total is 2 changed across 2 employees.
  expect(await applyManagerDayAction({ mode: 'close-after', first: '13:00', second: '' }, scope)).toEqual({
    success: 'Day availability updated: 2 free slot(s) changed, across 2 employee(s) on Tue, Mar 10.',
  })
  expect(deleted).toEqual(['2', '5'])
})

test('an evening that a manager further east sees on the next day stays open when that day is closed', async () => {
  // The timestamp lies on March 10 in UTC, but the entry's own date is March 9, so dayListOf
  // leaves it out and slot 9 is not among the deletions.
  const evening = entry('avail-9', '22:00', { start: '2026-03-10T02:00:00Z', date: '2026-03-09' })
  const { post, deleted } = withoutDayActions()
  await closeWholeDay({ ...scope, entries: dayListOf(placeEntries([evening, ...entries], 'UTC'), date, new Map()) })
  // The back end is asked with the selected date, not with one derived from a timestamp.
  expect(post.mock.calls.map(([, body]) => body)).toContainEqual({ recruiter_id: '1', date })
  expect(deleted).toEqual(['1', '2', '5'])
})

test('deletions that fail for one employee are reported beside the others’, and for all as a failure', async () => {
  // Slot 1 is refused, and employee 1's round ends there without trying slot 2. Employee 2's slot
  // 5 is still deleted, so 1 of 2 employees is done and both messages are returned.
  withoutDayActions(/1$/)
  expect(await closeWholeDay(scope)).toEqual({
    success: 'Close day applied: 1 free slot(s) changed, across 1 employee(s) on Tue, Mar 10.',
    error: 'Failed to update day availability.',
  })
  // Now each deletion is refused, no employee is done, and the action throws instead of returning
  // an outcome.
  withoutDayActions(/\d$/)
  await expect(closeWholeDay(scope)).rejects.toThrow('Failed to update day availability.')
})

// A reversed range, an equal one and one without a start. Keeping such a range would keep no slot
// at all.
test.each([
  ['16:00', '13:00'],
  ['13:00', '13:00'],
  ['', '13:00'],
])('the range from "%s" to "%s" would delete the whole day, so nothing is sent', async (first, second) => {
  const { post, deleted } = withoutDayActions()
  const refusal = 'Start time must be earlier than end time.'
  // Both functions are async, so the refusal arrives as a rejected promise even though the check
  // runs before the first request.
  await expect(applyManagerDayAction({ mode: 'keep-range', first, second }, scope)).rejects.toThrow(refusal)
  await expect(applyAvailableWindow({ first, second }, scope)).rejects.toThrow(refusal)
  // Neither a day action nor a single deletion may have gone out.
  expect([post.mock.calls, deleted]).toEqual([[], []])
})
