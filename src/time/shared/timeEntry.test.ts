// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { recordRequests } from '@/testing/recordRequests'
import {
  canApproveEntry,
  canCorrectPunch,
  canDeleteEntry,
  canForceClockOut,
  canSelectEntry,
  entryHours,
  leaveEntryHours,
} from '../common/timeEntryRules'
import { formatPunchTime, scheduledWindowLabel, splitLocalInput, toEntryLocalInput } from './punchTimes'
import { approveTimeEntry } from './timeEntriesApi'
import type { TimeEntry } from './timeEntry'
import { attestationChipOf } from './timeEntryChips'
import { getTimeTrackingPolicy } from './timeTrackingPolicy'

/**
 * The order of these keys is the order of the words in the expected texts below, so a new action
 * has to be added to both in the same place.
 */
const actions = {
  select: canSelectEntry,
  approve: canApproveEntry,
  correct: canCorrectPunch,
  force: canForceClockOut,
  delete: canDeleteEntry,
}

// Each row changes one fact about an entry. A lock leaves a completed entry selectable but nothing
// more, and a leave row allows none of the actions. Null is a case of its own because the rules
// accept a missing entry.
test.each<[Partial<TimeEntry> | null, string]>([
  [{ status: 'completed' }, 'select approve correct delete'],
  [{ status: 'completed', is_locked: true }, 'select'],
  [{ status: 'completed', deleted_at: '2025-03-05T14:00:00' }, 'select delete'],
  [{ status: 'completed', is_scheduled_only: true }, 'correct delete'],
  [{ status: 'in_progress' }, 'select correct force delete'],
  [{ status: 'approved' }, 'select delete'],
  [{ status: 'rejected' }, 'select correct delete'],
  [{ status: 'completed', entry_type: 'leave' }, ''],
  [null, ''],
])('%j allows "%s"', (entry, allowed) => {
  const offered = Object.entries(actions).filter(([, isAllowed]) => isAllowed(entry))
  // An entry that allows nothing joins to an empty text, which is what the last two rows expect.
  expect(offered.map(([name]) => name).join(' ')).toBe(allowed)
})

test('a zero is a value of worked hours, but not of leave hours', () => {
  // Rounded hours of 0 must stand. A fallback that tests for truth would skip them and report 7.9.
  expect(entryHours({ hours_worked_rounded: 0, hours_worked: 7.9 })).toBe(0)
  // Here the zero of paid leave has to give way to the 4 unpaid hours.
  expect(leaveEntryHours({ paid_leave_hours: 0, unpaid_leave_hours: 4 })).toBe(4)
})

test("times are shown and edited on the entry's clock", () => {
  // The clock-in has no offset and is read as UTC. Toronto is five hours behind on this date, so
  // 14:00 shows as 09:00 and the scheduled end of 22:00 as 17:00.
  const entry = { timezone: 'America/Toronto', clock_in: '2025-03-05T14:00:00', scheduled_end: '2025-03-05T22:00:00Z' }
  expect(formatPunchTime(entry.clock_in, entry.timezone)).toBe('Mar 5, 2025, 09:00:00 AM')
  // Text that is no timestamp comes back unchanged instead of failing.
  expect(formatPunchTime('soon')).toBe('soon')
  expect(scheduledWindowLabel(entry)).toBe('Scheduled: — - Mar 5, 2025, 05:00:00 PM')
  // Without a timestamp the form starts from the clock-in, and the hour is added: 09:00 becomes
  // 10:00.
  expect(splitLocalInput(toEntryLocalInput(entry, null, 1))).toEqual({ date: '2025-03-05', time: '10:00' })
  // With a usable timestamp the extra hour is ignored, so the result is 17:00 and not 18:00.
  expect(toEntryLocalInput(entry, entry.scheduled_end, 1)).toBe('2025-03-05T17:00')
})

// A known status brings its own wording and ignores the label `x`. `waived` is not among the known
// ones, so its label is shown. Without a label there is no chip, even though a status is given.
test.each([
  [
    { badge_status: 'submitted', badge_label: 'x' },
    { label: 'Attestation submitted', color: 'info' },
  ],
  [
    { badge_status: 'waived', badge_label: 'Waived' },
    { label: 'Waived', color: 'success' },
  ],
  [{ badge_status: 'pending' }, null],
])('the attestations %j give the chip %j', (attestation_summary, chip) => {
  expect(attestationChipOf({ attestation_summary })).toEqual(chip)
})

test('an approval encodes its id and sends an empty record', async () => {
  const requests = recordRequests()
  // Unencoded, the slash in this id would split the path into one more segment and address another
  // route.
  await approveTimeEntry('4/5')
  expect(requests.map(({ line, body }) => [line, body])).toEqual([['POST /manager/time-entries/4%2F5/approve', {}]])
})

// The policy may arrive wrapped in `policy` or bare, and both must give the same result.
test.each([{ policy: { rounding_minutes: 5 } }, { rounding_minutes: 5 }])(
  'the policy is read from %j',
  async (data) => {
    // The stubbed answer has to be in place before the policy is requested.
    recordRequests(() => ({ status: 200, data }))
    expect(await getTimeTrackingPolicy()).toEqual({ rounding_minutes: 5 })
  },
)
