/*
 * Plans one week of nights with a single seat each, and checks which dates are filled when one
 * limit changes. Each case swaps some of the base tables, which a small rows function serves in
 * place of the store.
 */
import { expect, test } from 'vitest'
import type { SmartShiftSuggestRequest } from '@/scheduling/shared/smartShiftRecords'
import type { StaffRequest } from '../../business/staffRoutes'
import { suggest } from './suggest'

/**
 * Eight hours that end on the next day, so five nights make up the 40 hours of a week.
 */
const NIGHT = { start_time: '22:00', end_time: '06:00' }
const WEEK = [0, 1, 2, 3, 4, 5, 6]

/** One seat in every night of the week from Monday, 4 March. */
const request = {
  range: { start_date: '2030-03-04', end_date: '2030-03-10' },
  coverage: [{ days_of_week: WEEK, timezone: 'UTC', shifts: [{ ...NIGHT, headcount: 1 }] }],
  filters: { include_recruiter_ids: [1], max_weekly_hours_default: 40, min_rest_hours_default: 11 },
  options: { max_suggestions: 500 },
} as SmartShiftSuggestRequest

const rulesOn = (days: number[]) => days.map((day_of_week) => ({ recruiter_id: 1, day_of_week, ...NIGHT }))
const member = { id: 1, status: 'active', role: '' }
const leave = { recruiter_id: 1, status: 'approved', start_date: '2030-03-06', end_date: '2030-03-06' }
/**
 * The colleague fills the night of the 5th but is not among the included ids, so only the seat
 * count changes.
 */
const taken = {
  recruiter_id: 2,
  date: '2030-03-05',
  start: '2030-03-05T22:00:00.000Z',
  end: '2030-03-06T06:00:00.000Z',
}
/**
 * Ends five hours before Monday's night begins, less than the 11 hours of rest. Its 8 hours leave
 * room for four nights, the 5th to the 8th.
 */
const dayShift = { recruiter_id: 1, date: '2030-03-04', start: '2030-03-04T09:00Z', end: '2030-03-04T17:00Z' }

// Leave on the 6th costs two nights, as the one from the 5th runs into it; the five others add up
// to exactly 40 hours.
test.each([
  ['weekly hours', {}, '04 05 06 07 08'],
  ['rules', { availability_rules: rulesOn([1, 6]) }, '05 10'],
  ['leave, which the night before reaches into', { leave_requests: [leave] }, '04 07 08 09 10'],
  [
    'the headcount, of which a colleague is one',
    { staff: [member, { ...member, id: 2 }], shifts: [taken] },
    '04 06 07 08 09',
  ],
  ['rest, and the hours already planned', { shifts: [dayShift] }, '05 06 07 08'],
])('seats are filled within %s', (_limit, more, days) => {
  // The case's tables come last, so they replace the base ones as a whole.
  const tables: Record<string, object[]> = {
    staff: [member],
    availability_rules: rulesOn(WEEK),
    ...more,
  }
  const rows = (table: string, keeps = (_row: object) => true) => (tables[table] ?? []).filter(keeps)
  // The clock stands at Monday morning, so that even the first night is still to come.
  const { suggestions } = suggest({ rows: rows as StaffRequest['rows'], now: '2030-03-04T08:00:00.000Z' }, request)
  expect(suggestions.map(({ date }) => date.slice(8)).join(' ')).toBe(days)
})
