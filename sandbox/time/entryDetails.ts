// What a time entry tells beyond its hours: where its punches came from, its planned break, and what was said about it.
import type { BreakPolicy } from '@/scheduling/shared/breakPolicy'
import type { TimeEntry } from '@/time/shared/timeEntry'
import type { TimeTrackingPolicy } from '@/time/shared/timeTrackingPolicy'
import { clockedHours, type StoredShift, scheduledHours } from '../business/schedule'
import type { StaffRequest } from '../business/staffRoutes'
import type { StoredAttestation } from '../business/timeRecords'
import { groupBy } from '../core/lists'
import { zoneDay } from '../core/zoneDay'
import { isTrusted, ownPunch, signalFinder } from './signals'

/**
 * Fixed break times win, but only if both ends are set. Otherwise the slot generated by the break
 * policy is used, and null if there is none.
 */
export function plannedBreak({ break_start, break_end, break_policy, date, timezone }: StoredShift) {
  if (!break_start || !break_end) return (break_policy as BreakPolicy | null)?.generated_slot ?? null
  const { clock } = zoneDay(date, timezone)
  return { start: clock(Date.parse(break_start)), end: clock(Date.parse(break_end)) }
}

/** The state that most needs the manager's eye. */
function attestationBadge(asked: StoredAttestation[] = []) {
  // The order of this list is the ranking: a shift with one 'reviewed' and one 'pending'
  // attestation gets 'pending'. Any other status gives no badge.
  const badge_status = ['pending', 'submitted', 'reviewed'].find((state) =>
    asked.some(({ status }) => status === state),
  )
  return badge_status ? { badge_status, badge_label: 'Attestation' } : null
}

/**
 * Signals and attestations are prepared once here, and the returned function only looks them up
 * for each shift. Build it once per request, not once per shift.
 */
export function entryDetailer(request: StaffRequest, policy: TimeTrackingPolicy) {
  const signalsOf = signalFinder(request)
  const attestations = groupBy(request.rows('shift_attestations'), ({ shift_id }) => shift_id)
  return (shift: StoredShift): Partial<TimeEntry> => {
    // Punches entered by a manager become null here, so they show no address or device and are
    // never flagged as unusual or as lacking a location.
    const [arrival, leaving] = [ownPunch(shift.punch_in), ownPunch(shift.punch_out)]
    const slot = plannedBreak(shift)
    // The deviation uses the stored punch out, so a manager's punch counts there: 7.5 hours
    // clocked against 8 scheduled gives -30. A missing or zero limit on simultaneous breaks
    // becomes null.
    return {
      ...signalsOf(shift),
      clock_in_ip: arrival?.ip,
      clock_out_ip: leaving?.ip,
      clock_in_device_hint: arrival?.device,
      clock_out_device_hint: leaving?.device,
      clock_in_unusual: Boolean(arrival && !isTrusted(request, arrival)),
      clock_out_unusual: Boolean(leaving && !isTrusted(request, leaving)),
      location_missing: policy.punch_location_mode !== 'off' && [arrival, leaving].some((one) => one && !one.place),
      shift_deviation_minutes: shift.punch_out && Math.round((clockedHours(shift) - scheduledHours(shift)) * 60),
      break_schedule_label: slot && `${slot.start}–${slot.end}`,
      break_plan_max_simultaneous: Number(shift.break_policy?.max_simultaneous) || null,
      is_corrected: Boolean(shift.correction_reason),
      punch_correction: { reason: shift.correction_reason },
      attestation_summary: attestationBadge(attestations.get(shift.id)),
    }
  }
}
