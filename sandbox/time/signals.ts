// What is unusual about a shift's punches, judged against the employee's shifts before it.
import type { AnomalyFlag } from '@/time/anomalies/anomalies'
import type { Punch, StoredShift } from '../business/schedule'
import type { StaffRequest } from '../business/staffRoutes'
import { groupBy, within } from '../core/lists'
import { daysLater } from '../core/zoneDay'

export type Signals = Record<AnomalyFlag, boolean>

/** Trusted until a tenant lists addresses of its own. */
export const STUDIO_ADDRESS = '203.0.113.10'
/** Devices and networks are new again after so many days. */
const REMEMBERED_DAYS = 14

/** A punch that a manager entered comes from no device, and says nothing about the employee. */
export const ownPunch = (punch: Punch | null) => (punch?.device ? punch : null)

const ownPunches = ({ punch_in, punch_out }: StoredShift) => [punch_in, punch_out].flatMap((one) => ownPunch(one) ?? [])
const networkOf = ({ ip }: Punch) => ip.split('.', 3).join('.')

export function isTrusted({ company }: StaffRequest, { ip }: Punch): boolean {
  return company.trusted_ips?.length ? company.trusted_ips.includes(ip) : ip === STUDIO_ADDRESS
}

/** Finds the signals of the shifts between two dates; by default, those that the request names. */
export function signalFinder(request: StaffRequest, range = request.query): (shift: StoredShift) => Signals {
  const { start_date, end_date } = range
  const since = start_date && daysLater(start_date, -REMEMBERED_DAYS)
  const punched = request.rows('shifts', (shift) => shift.punch_in && within(shift.date, since, end_date))
  const byEmployee = groupBy(punched, ({ recruiter_id }) => recruiter_id)
  return (shift) => {
    const punches = ownPunches(shift)
    const firstDay = daysLater(shift.date, -REMEMBERED_DAYS)
    const earlier = (byEmployee.get(shift.recruiter_id) ?? [])
      .filter(({ date }) => date >= firstDay && date < shift.date)
      .flatMap(ownPunches)
    const isNew = (trait: (punch: Punch) => string) =>
      earlier.length > 0 && punches.some((punch) => earlier.every((known) => trait(known) !== trait(punch)))
    return {
      device_new: isNew(({ device }) => device),
      location_new: isNew(networkOf),
      multi_ip_same_day: new Set(punches.map(({ ip }) => ip)).size > 1,
      outside_trusted: punches.some((punch) => !isTrusted(request, punch)),
    }
  }
}
