/*
 * Checks the planner's pure rules without rendering anything: week arithmetic, coverage requests,
 * range health, time spans and the wording of notices. The tests share a two-week range, a default
 * coverage row and one night shift, and vary them by spreading, so a change to these constants
 * shifts the expected numbers in several tests.
 */
import { expect, test } from 'vitest'
import { coverageRequest, coverageRowKey, seatEstimate, smartShiftDefaultCoverageRow } from './coverage'
import { applyNotices, describeLeaveConflict, generateNotices } from './notices'
import { suggestionWeekKey, withWeeks } from './planningRange'
import { rangeHealth } from './rangeHealth'
import { suggestionSpan } from './review/suggestionGroups'

/**
 * Monday to Sunday, 14 days, so it holds exactly two calendar weeks.
 */
const range = { start_date: '2025-01-06', end_date: '2025-01-19', timezone: 'America/Toronto' }
const row = smartShiftDefaultCoverageRow('')
/**
 * Also serves as the single generated suggestion in the test of the notices.
 */
const night = {
  suggestion_id: 'a',
  recruiter_id: 2,
  date: '2025-01-06',
  start_time: '22:00',
  end_time: '06:00',
  timezone: range.timezone,
}

test('weeks count from the start date, and belong to their own year', () => {
  // Four weeks are 28 days with the start included, so January 6 leads to February 2. Without a
  // start date the end stays as it was.
  expect(withWeeks(range, 4).end_date).toBe('2025-02-02')
  expect(withWeeks({ ...range, start_date: '' }, 4).end_date).toBe(range.end_date)
  // December 30, 2024 is a Monday whose ISO week holds the first Thursday of 2025, hence week 1 of
  // 2025.
  expect(['2024-12-30', 'soon'].map(suggestionWeekKey)).toEqual(['2025-W01', 'unknown'])
})

test('an incomplete row is neither sent nor counted, and the next takes its number', () => {
  // The first row lacks a start time and the last a headcount, which leaves the middle one as the
  // only complete row.
  const rows = [
    { ...row, start_time: '' },
    { ...row, headcount: 3, break_minutes: null },
    { ...row, headcount: null },
  ]
  // The complete row is second in the list but gets number 1, and its empty break is sent as 30
  // minutes.
  expect(coverageRequest(rows, 'UTC')).toMatchObject([
    { coverage_id: 'coverage-1', timezone: 'UTC', shifts: [{ break_policy: { minutes: 30 } }] },
  ])
  expect(rows.map((one) => coverageRowKey(one, rows))).toEqual([undefined, 'coverage-1', undefined])
  // Ten slots with 3 seats each make 30 seats.
  expect(seatEstimate(rows, range)).toEqual({ slots: 10, seats: 30, largest: 3 })
})

test('somebody is fully scheduled when every week of the range reaches the target', () => {
  const shifts = (
    [
      [1, '2025-01-06'],
      [1, '2025-01-19'],
      [2, '2025-01-07'],
      [2, '2025-01-08'],
      [3, '2025-01-20'],
    ] as const
  ).map(([recruiter_id, date]) => ({ recruiter_id, date }))
  // With a target of one shift a week, employee 1 covers both weeks. Employee 2 has two shifts in
  // the first week and none in the second, so the surplus does not make up for the gap. The shift
  // of employee 3 falls on the day after the range and does not count.
  expect(rangeHealth([1, 2, 3], shifts, range, 1)).toEqual({
    scheduled: [1, 2],
    full: [1],
    partial: [2],
    belowTarget: [2, 3],
    unscheduled: [3],
  })
})

test('a night shift ends on the next day', () => {
  // January is outside daylight saving time, so both ends read EST.
  expect(suggestionSpan(night)).toBe('Mon, Jan 6 • 22:00 EST - Tue, Jan 7 • 06:00 EST')
})

test.each([
  [{}, 'Warning: leave leave. Leave overlaps this shift window.'],
  [
    { leave_type: 'unpaid_day_off', leave_status: 'pending', overlap_minutes: 90, reason: 'pending_leave_warning' },
    'Warning: unpaid day off pending (1.50h overlap). Pending leave overlaps this shift window.',
  ],
  [{ blocking: true, overlap_minutes: 120, message: 'Away.' }, 'Blocked: leave leave (2h overlap). Away.'],
])('a leave conflict in words: %j', (conflict, words) => {
  // The cases cover the fallback words for an empty record, hours with decimals (90 minutes as
  // 1.50h) against whole ones (120 as 2h), and a message given by the server, which replaces the
  // standard sentence.
  expect(describeLeaveConflict(conflict)).toBe(words)
})

test('the notices explain a shortfall, a one-sided run and what leave blocked', () => {
  // Has no error code, just a blocking leave conflict, and is used both as a warning of a preview
  // and as a failure of an apply.
  const blocked = { recruiter_id: 3, date: '2025-01-07', leave_conflicts: [{ blocking: true }] }
  const generated = {
    suggestions: [night],
    warnings: [blocked],
    isLong: false,
    estimate: { slots: 1, seats: 3, largest: 3 },
    asked: 2,
    onFile: 1,
    notOnFile: 1,
  }
  // The fragments must appear in this order and on one line, since the dot does not match a line
  // break.
  expect(generateNotices(generated, (id) => `#${id}`)).toMatch(
    /^Requested 3 seats across 1 matching slot, but Smart Shift generated 1\..*only 2 employees are.*1 selected employee do not have.*belong to #2\..*Leave conflicts: #3 \(2025-01-07\): Blocked/,
  )
  // The lookahead makes sure that the raw server message is not repeated after the readable
  // notice.
  const cutShort = { ...generated, warnings: [{ message: 'max_suggestions reached.' }] }
  expect(generateNotices(cutShort, String)).toMatch(/^Preview limited to the first 500 (?!.*max_suggestions)/)
  const overlap = { error_code: 'overlap', recruiter_id: 3, date: '2026-01-05' }
  expect(applyNotices({ failed: [overlap] }, () => 'Elias')).toBe('Not applied: Elias (Jan 5, 2026): Overlap')
  expect(applyNotices({ failed: [blocked] }, String)).toMatch(/^Blocked by leave: Blocked: /)
})
