/*
 * Holds the shared query for the employee's own availability and the logic that turns a preset
 * into rules. A preset is first compared with the loaded rules, and only the missing days are
 * requested.
 */
import { queryOptions } from '@tanstack/react-query'
import { listIn } from '@/core/http/listIn'
import type { AvailabilityException, AvailabilityRule } from '@/scheduling/shared/smartShiftRecords'
import { smartShiftsApi } from '@/scheduling/shared/smartShiftsApi'

export const ownApi = smartShiftsApi.recruiter

export const ownAvailabilityQuery = queryOptions({
  queryKey: ['my-smart-availability'],
  async queryFn() {
    const { data } = await ownApi.getAvailability()
    // Rules are ordered by weekday, then by start time. Times are compared as text, which follows
    // the clock only while hours have two digits: "09:00" sorts before "13:00", but "9:00" would
    // not.
    return {
      rules: listIn<AvailabilityRule>(data?.rules).toSorted(
        (a, b) => a.day_of_week - b.day_of_week || a.start_time.localeCompare(b.start_time),
      ),
      exceptions: listIn<AvailabilityException>(data?.exceptions),
      preference: data?.preference ?? null,
    }
  },
})

/**
 * Times are written as HH:MM because `missingDays` matches them as prefixes: "09:00" also finds a
 * stored "09:00:00".
 */
export const availabilityPresets = [
  { label: 'Weekdays 9-5', days: [0, 1, 2, 3, 4], start_time: '09:00', end_time: '17:00' },
  { label: 'Evenings', days: [0, 1, 2, 3, 4], start_time: '13:00', end_time: '21:00' },
  { label: 'Weekends', days: [5, 6], start_time: '10:00', end_time: '18:00' },
]

export type AvailabilityPreset = (typeof availabilityPresets)[number]

/** The preset's weekdays that have no active rule of its times yet. */
const missingDays = ({ days, start_time, end_time }: AvailabilityPreset, rules: AvailabilityRule[]) =>
  days.filter(
    (day) =>
      !rules.some(
        (rule) =>
          Number(rule.day_of_week) === day &&
          rule.start_time.startsWith(start_time) &&
          rule.end_time.startsWith(end_time) &&
          (rule.status || 'active').toLowerCase() === 'active',
      ),
  )

/** Waits for all its requests, also when one has failed, and tells how many rules it made. */
export async function applyAvailabilityPreset(preset: AvailabilityPreset, rules: AvailabilityRule[], timezone: string) {
  const { start_time, end_time } = preset
  // With `Promise.all` the first failure would end the wait, and the caller's reload could run
  // before the other rules were stored.
  const outcomes = await Promise.allSettled(
    missingDays(preset, rules).map((day_of_week) =>
      ownApi.createRule({ day_of_week, start_time, end_time, timezone, location_id: null, status: 'active' }),
    ),
  )
  const failed = outcomes.find((outcome) => outcome.status === 'rejected')
  // Rules already made are kept. If day 5 succeeds and day 6 fails, this throws the error of day
  // 6, and a retry after the reload asks for day 6 alone.
  if (failed) throw failed.reason
  // Reached only when no request failed, so the length is the number of rules made, 0 if no day
  // was missing.
  return outcomes.length
}
