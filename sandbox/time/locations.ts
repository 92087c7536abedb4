/*
 * Reports where employees were when they punched in and out, with counts of punches with and
 * without a location. Shifts in the date range pass through the staff filters, each punch is
 * turned into evidence, and the summary is counted from that evidence, so it describes just the
 * listed items.
 */
import type { PunchLocationList, StoredPunchLocation } from '@/time/shared/punchLocations'
import type { Punch } from '../business/schedule'
import { staffBrief } from '../business/staff'
import type { StaffRequest } from '../business/staffRoutes'
import { timePolicyOf, WEAK_ACCURACY_M } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { within } from '../core/lists'
import { staffScope } from './staffScope'

function evidenceOf(punch: Punch | null): StoredPunchLocation | null {
  if (!punch) return null
  // Recorded evidence takes precedence over the bare place, but has_location is written last and
  // depends on the place alone. A punch with neither gives just has_location: false.
  if (punch.evidence || !punch.place) return { ...punch.evidence, has_location: Boolean(punch.place) }
  const { latitude: lat, longitude: lng, accuracy_m } = punch.place
  // An accuracy exactly at the limit still counts as 'granted'.
  const permission_state = accuracy_m > WEAK_ACCURACY_M ? 'weak_accuracy' : 'granted'
  return { has_location: true, lat, lng, accuracy_m, permission_state }
}

export function punchLocations(backend: Backend, request: StaffRequest): PunchLocationList {
  const { start_date, end_date } = request.query
  const punched = request.rows('shifts', (shift) => shift.punch_in && within(shift.date, start_date, end_date))
  const newestFirst = punched.sort((a, b) => b.start.localeCompare(a.start))
  const items = staffScope(request)(newestFirst, (shift, member) => ({
    shift_id: shift.id,
    employee: staffBrief(member),
    date: shift.date,
    timezone: shift.timezone,
    clock_in: shift.punch_in?.at,
    clock_out: shift.punch_out?.at,
    clock_in_location: evidenceOf(shift.punch_in),
    clock_out_location: evidenceOf(shift.punch_out),
  }))
  // Punches that haven't happened are dropped, so a running shift isn't counted as missing a
  // location. Three shifts with one still open give 5 punches; if 4 have a location, 1 is missing.
  const punches = items
    .flatMap((item) => [item.clock_in_location, item.clock_out_location])
    .filter((one) => one !== null)
  const with_location = punches.filter((one) => one.has_location).length
  return {
    items,
    summary: {
      with_location,
      missing_location: punches.length - with_location,
      permission_denied: punches.filter((one) => one.permission_state === 'denied').length,
    },
    policy: { punch_location_mode: timePolicyOf(backend, request.company.id).punch_location_mode },
  }
}
