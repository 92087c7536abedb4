/*
 * Checks the coverage and the cost figures against one small set of shifts, so that the two
 * computations can be compared by hand. The shifts pass through decorateShift and the members
 * through toTeamMember, as plain rows would lack what the computations read. One test swaps in its
 * own two weeks of shifts to probe the 40-hour limit and the edge of the range.
 */
import { expect, test } from 'vitest'
import { decorateShift } from '../common/decorateShift'
import type { Shift } from '../shared/shift'
import { toTeamMember } from '../shifts/teamQuery'
import { computeScheduleCostInsights } from './costInsights'
import { computeShiftInsights } from './shiftInsights'

const members = [
  { id: 1, name: 'Ada', hourly_rate: 20, department_id: 7 },
  { id: 2, name: 'Bo' },
].map(toTeamMember)

/** Each is [employee, day of May 2024, hours, more]; the 5th is a Sunday. */
const rows: [number | null, string, number, Partial<Shift>?][] = [
  [1, '04', 16, { break_minutes: 60 }],
  [1, '05', 26, { status: 'completed' }],
  [1, '06', 12, { status: 'cancelled', on_leave: true, leave_type: 'sick' }],
  [2, '06', 8, { status: 'pending' }],
  [null, '06', 4, { status: 'open' }],
  [2, '07', 8, { status: 'deleted' }],
]

/**
 * The ids are the row numbers from 1, which the clock data below refers to. The second shift lasts
 * 26 hours and ends on the 6th, but counts wholly on the 5th, where it starts.
 */
const input = {
  filters: { range: { from: '2024-05-01', to: '2024-05-31' } },
  team: new Map(members.map((member) => [member.id, member])),
  departments: [{ id: 7, name: 'Spa' }],
  shifts: rows.map(([recruiter_id, day, hours, more], index) =>
    decorateShift({
      id: index + 1,
      recruiter_id,
      timezone: 'UTC',
      clock_in: `2024-05-${day}T00:00`,
      clock_out: new Date(Date.parse(`2024-05-${day}`) + hours * 3_600_000).toISOString(),
      ...more,
    }),
  ),
}

test('a shift counts under each of its flags, and a deleted one nowhere', () => {
  // The roster alone says that shift 1 is in progress, and the entry alone that shift 2 lacks a
  // break; either source is enough.
  const clock = {
    entries: new Map([['2', { id: 2, break_missing_minutes: 15 }]]),
    roster: new Map([['1', { id: 1, status: 'in_progress' }]]),
  }
  const { summary, departmentsRows, leaveRows, pressureRows } = computeShiftInsights(input, clock)
  // Six rows less the deleted one make 5. The hours are 15 + 26 + 8 + 4 = 53: the first shift
  // loses its break of an hour, and the cancelled one adds none.
  expect(summary).toMatchObject({
    scheduled: 5,
    hours: 53,
    assigned: 2,
    open: 2,
    cancelled: 1,
    timeOff: 1,
    missingBreak: 1,
    inProgress: 1,
  })
  expect(departmentsRows).toMatchObject([{ name: 'Spa', cancelledOrTimeOff: 1 }, { name: 'Unassigned' }])
  // The cancelled sick shift keeps its 12 hours as time off although it has no scheduled hours.
  expect(leaveRows).toMatchObject([{ name: 'sick', timeOffHours: 12, hours: 0 }])
  expect(pressureRows.map(({ label, text }) => `${label}: ${text}`)).toEqual([
    'Unassigned: 2 open shifts',
    'Ada: 41.0 h',
    '2024-05-06: 2 open',
  ])
})

// Employee 1 works 15 + 26 = 41 hours at 20, which costs 820 and is 1 hour over 40. The cancelled
// 12 hours cost 240, and the open hours are 8 pending and 4 without an employee. Employee 2 has no
// rate, hence the one missing rate and the cost of 0.
test.each([
  [
    'all',
    {
      cost: 820,
      assignedCost: 820,
      cancelledCost: 240,
      timeOffCost: 240,
      openHours: 12,
      missingRateShifts: 1,
      overtimeExposureHours: 1,
    },
  ],
  ['assigned', { cost: 820, overtimeExposureHours: 1 }],
  ['cancelled', { cost: 240 }],
  ['overtime_exposure', { hours: 41, overtimeExposureHours: 1 }],
  ['missing_rates', { hours: 8, cost: 0 }],
] as const)('the cost of the slice %s', (costSlice, summary) => {
  expect(computeScheduleCostInsights(input, { costSlice, groupBy: 'day' }).summary).toMatchObject(summary)
})

test('40 hours a week are no overtime, however many weeks are shown', () => {
  // Monday to Friday twice, 8 hours a day, but the last Friday has 11: the weeks have 40 and 43
  // hours.
  const days = ['06', '07', '08', '09', '10', '13', '14', '15', '16', '17']
  const shifts = days.map((day, id) =>
    decorateShift({
      id,
      recruiter_id: 1,
      timezone: 'UTC',
      clock_in: `2024-05-${day}T08:00`,
      clock_out: `2024-05-${day}T${day === '17' ? 19 : 16}:00`,
    }),
  )
  const overtime = (from: string) => {
    const asked = { ...input, shifts, filters: { range: { from, to: '2024-05-31' } } }
    return computeScheduleCostInsights(asked, { costSlice: 'overtime_exposure', groupBy: 'week' })
  }
  const summary = { overtimeExposureHours: 3 }
  // The week of the 6th is missing from the trend, since exactly 40 hours are not over the limit.
  expect(overtime('2024-05-01')).toMatchObject({ summary, trend: [{ date: '2024-05-13', hours: 43 }] })
  // A week that has begun before the range still counts whole.
  expect(overtime('2024-05-17')).toMatchObject({ summary, trend: [{ date: '2024-05-13', hours: 11 }] })
})

test('a Sunday’s cost belongs to the week of the Monday before', () => {
  // Saturday's 300 and Sunday's 520 make 820. The next week keeps its row at a cost of 0, because
  // its shifts are cancelled or have no rate.
  expect(computeScheduleCostInsights(input, { costSlice: 'all', groupBy: 'week' }).trend).toMatchObject([
    { date: '2024-04-29', cost: 820 },
    { date: '2024-05-06', cost: 0 },
  ])
})
