/*
 * Turns the dates of a query into a checked span of days in one time zone, along with tests for
 * what lies inside it and buckets for charts. Instants are tested with holds and plain dates with
 * holdsDate.
 */
import { DateTime } from 'luxon'
import { period } from '@/core/dates/dateRange'
import { isCalendarDate } from '@/core/dates/formatDate'
import { isKnownTimezone } from '@/core/dates/zones'
import type { StaffRequest } from '../business/staffRoutes'
import { groupBy } from '../core/lists'
import { refuse } from '../core/session'
import { daysLater, iso, mondayOf, zoneDay } from '../core/zoneDay'

const LONGEST_DAYS = 3 * 366

/** The days that a report's query asks for, both ends included. */
export function windowOf({ query, company, today }: StaffRequest) {
  const { from = period('month')(today).from, to = today, tz = company.timezone, group = 'day' } = query
  // Both ends count, so equal dates give 1. An unreadable date gives NaN, which the negated test
  // below refuses as well.
  const length = (Date.parse(to) - Date.parse(from)) / 86_400_000 + 1
  if (!isCalendarDate(from) || !isCalendarDate(to) || !(length > 0))
    refuse(400, 'Please choose a start and an end that follows it.')
  if (length > LONGEST_DAYS) refuse(400, 'Please choose three years at most.')
  if (!isKnownTimezone(tz)) refuse(400, `"${tz}" is no time zone.`)

  const days = Array.from({ length }, (_, index) => zoneDay(daysLater(from, index), tz))
  const [start, end] = [iso(zoneDay(from, tz).start), iso(zoneDay(to, tz).end)]
  // The first bucket can start before the window: one that opens on a Wednesday and is grouped by
  // week starts on the Monday before.
  const bucketStart = (date: string) =>
    group === 'month' ? `${date.slice(0, 8)}01` : group === 'week' ? mondayOf(date) : date
  const label = (date: string) =>
    DateTime.fromISO(date, { locale: 'en-US' }).toFormat(
      group === 'month' ? 'LLL yyyy' : length > 365 ? 'LLL d, yyyy' : 'LLL d',
    )

  /** The day of an instant inside the window. */
  function dayAt(instant: string) {
    // Dividing by 24 hours can miss by a day where the clocks change, so the neighbours of the
    // guess are searched too.
    const time = Date.parse(instant)
    const guess = Math.floor((time - Date.parse(start)) / 86_400_000)
    return days.slice(Math.max(0, guess - 1), guess + 2).find((day) => time < day.end) ?? zoneDay(to, tz)
  }

  return {
    from,
    to,
    group,
    start,
    end,
    dayAt,
    // The end is exclusive. Instants are compared as text, which needs them in the same ISO form
    // as start and end.
    holds: (instant: string) => instant >= start && instant < end,
    holdsDate: (date: string) => date >= from && date <= to,
    /** Every day, week or month of the window, with a way to get the rows that fall into it. */
    buckets: [...new Set(days.map(({ date }) => bucketStart(date)))].map((date) => ({
      bucket_start: date,
      bucket: label(date),
    })),
    bucketed: <Row>(rows: Row[], dateOf: (row: Row) => string) => groupBy(rows, (row) => bucketStart(dateOf(row))),
  }
}

export type Window = ReturnType<typeof windowOf>
