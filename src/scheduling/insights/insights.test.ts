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
  [1, '04', 15],
  [1, '05', 15, { status: 'completed' }],
  [1, '06', 12, { status: 'cancelled', on_leave: true, leave_type: 'sick' }],
  [2, '06', 8, { status: 'pending' }],
  [null, '06', 4, { status: 'open' }],
  [2, '07', 8, { status: 'deleted' }],
]

const input = {
  team: new Map(members.map((member) => [member.id, member])),
  departments: [{ id: 7, name: 'Spa' }],
  shifts: rows.map(([recruiter_id, day, hours, more], index) =>
    decorateShift({
      id: index + 1,
      recruiter_id,
      timezone: 'UTC',
      clock_in: `2024-05-${day}T00:00`,
      clock_out: `2024-05-${day}T${String(hours).padStart(2, '0')}:00`,
      ...more,
    }),
  ),
}

test('a shift counts under each of its flags, and a deleted one nowhere', () => {
  const clock = {
    entries: new Map([['2', { id: 2, break_missing_minutes: 15 }]]),
    roster: new Map([['1', { id: 1, status: 'in_progress' }]]),
  }
  const { summary, departmentsRows, leaveRows, pressureRows } = computeShiftInsights(input, clock)
  expect(summary).toMatchObject({
    scheduled: 5,
    hours: 54,
    assigned: 2,
    open: 2,
    cancelled: 1,
    timeOff: 1,
    missingBreak: 1,
    inProgress: 1,
  })
  expect(departmentsRows).toMatchObject([{ name: 'Spa', cancelledOrTimeOff: 1 }, { name: 'Unassigned' }])
  expect(leaveRows).toMatchObject([{ name: 'sick', hours: 12 }])
  expect(pressureRows.map(({ label, text }) => `${label}: ${text}`)).toEqual([
    'Unassigned: 2 open shifts',
    'Ada: 42.0 h',
    '2024-05-06: 2 open',
  ])
})

test.each([
  [
    'all',
    {
      cost: 840,
      assignedCost: 600,
      cancelledCost: 240,
      timeOffCost: 240,
      openHours: 12,
      missingRateShifts: 1,
      overtimeExposureHours: 2,
    },
  ],
  ['assigned', { cost: 600, overtimeExposureHours: 0 }],
  ['overtime_exposure', { hours: 42, overtimeExposureHours: 2 }],
  ['missing_rates', { hours: 8, cost: 0 }],
] as const)('the cost of the slice %s', (costSlice, summary) => {
  expect(computeScheduleCostInsights(input, { costSlice, groupBy: 'day' }).summary).toMatchObject(summary)
})

test('a Sunday’s cost belongs to the week of the Monday before', () => {
  expect(computeScheduleCostInsights(input, { costSlice: 'all', groupBy: 'week' }).trend).toMatchObject([
    { date: '2024-04-29', cost: 600 },
    { date: '2024-05-06', cost: 240 },
  ])
})
