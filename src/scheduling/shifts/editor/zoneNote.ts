import { defaultShiftZone } from '../../shared/shiftTimes'

/** Says whose clock a form shows; empty when it is the manager's own. */
export function zoneNote(zones: readonly string[]): string {
  const [zone, ...others] = new Set(zones)
  if (others.length) return 'Times are in each employee’s own time zone.'
  return zone && zone !== defaultShiftZone ? `Times are in ${zone}.` : ''
}
