/*
 * Turns the rows of the coverage editor into the request's coverage and counts the seats that they
 * ask for. One test, isSent, decides which rows take part in the request, the ids and the
 * estimate, so these agree on what is incomplete.
 */
import type { BreakStrategy, CoverageRow, PlanningRange } from '../shared/smartShiftRecords'
import { smartShiftWeekdayIndex } from '../shared/weekdays'
import { daysOf } from './planningRange'

/** A row of the coverage editor. Its numbers are null while their fields are empty. */
export interface CoverageRowForm {
  coverage_id: string
  location_id: number | ''
  role_key: string
  days_of_week: number[]
  timezone: string
  start_time: string
  end_time: string
  /**
   * Null counts as 0, which keeps the row out of the request.
   */
  headcount: number | null
  break_strategy: BreakStrategy
  break_minutes: number | null
  break_paid: boolean
}

/**
 * The day numbers are those of smartShiftWeekdayIndex. Rows share this one array, so replace it
 * and never change it in place.
 */
export const WORKWEEK = { days_of_week: [0, 1, 2, 3, 4], start_time: '09:00', end_time: '17:00' }

export const smartShiftDefaultCoverageRow = (timezone: string): CoverageRowForm => ({
  coverage_id: '',
  location_id: '',
  role_key: '',
  timezone,
  ...WORKWEEK,
  headcount: 1,
  break_strategy: 'fixed_time',
  break_minutes: 30,
  break_paid: false,
})

export const sampleCoverage = (zone: string) => [{ ...smartShiftDefaultCoverageRow(zone), coverage_id: 'weekday-core' }]

const headcountOf = ({ headcount }: CoverageRowForm) => Math.max(0, headcount || 0)
/**
 * An empty list of days does not hold a row back.
 */
const isSent = (row: CoverageRowForm) => Boolean(row.start_time && row.end_time && headcountOf(row))

/** The id under which a row is sent; none for a row that is not. */
export const coverageRowKey = (row: CoverageRowForm, rows: CoverageRowForm[]) =>
  isSent(row) ? row.coverage_id || `coverage-${rows.filter(isSent).indexOf(row) + 1}` : undefined

/**
 * Unlabelled rows are numbered among the sent ones: if the second of three has no end time, the
 * others become coverage-1 and coverage-2. A break of 0 minutes is kept; an empty one becomes 30.
 */
export const coverageRequest = (rows: CoverageRowForm[], zone: string): CoverageRow[] =>
  rows.filter(isSent).map((row) => ({
    coverage_id: coverageRowKey(row, rows) ?? '',
    location_id: row.location_id || null,
    role_key: row.role_key || null,
    days_of_week: row.days_of_week,
    timezone: row.timezone || zone,
    shifts: [
      {
        start_time: row.start_time,
        end_time: row.end_time,
        headcount: headcountOf(row),
        break_policy: { strategy: row.break_strategy, minutes: row.break_minutes ?? 30, paid: row.break_paid },
      },
    ],
  }))

/**
 * Ignores missing times. For example, 2 heads on 5 matching days make 10 seats.
 */
export function seatsOf(row: CoverageRowForm, range: PlanningRange) {
  const headcount = headcountOf(row)
  const days = headcount && daysOf(range).filter((day) => row.days_of_week.includes(smartShiftWeekdayIndex(day))).length
  return { days, seats: days * headcount, headcount }
}

/**
 * With 2 heads on 5 days and 3 on 1 day, this gives 6 slots, 13 seats and a largest of 3. A row
 * without a matching day adds nothing.
 */
export function seatEstimate(rows: CoverageRowForm[], range: PlanningRange) {
  const estimate = { slots: 0, seats: 0, largest: 0 }
  for (const { days, seats, headcount } of rows.filter(isSent).map((row) => seatsOf(row, range))) {
    estimate.slots += days
    estimate.seats += seats
    if (days) estimate.largest = Math.max(estimate.largest, headcount)
  }
  return estimate
}
