// The shifts whose punches carry a signal, scored, and summed by day and by employee.
import { createHash } from 'node:crypto'
import {
  type AnomalyCounts,
  type AnomalyOffender,
  type AnomalyReport,
  anomalySignals,
  type PunchDevice,
} from '@/time/anomalies/anomalies'
import type { Punch, StoredShift } from '../business/schedule'
import type { StaffMember } from '../business/staff'
import type { StaffRequest } from '../business/staffRoutes'
import { groupBy, round, sum, within } from '../core/lists'
import { ownPunch, type Signals, signalFinder } from './signals'
import { staffScope } from './staffScope'

/**
 * Points that riskOf adds up: device_new with outside_trusted gives 30 + 40 = 70, and all four
 * give 120, so the score is no percentage.
 */
const RISK = { device_new: 30, location_new: 30, multi_ip_same_day: 20, outside_trusted: 40 }
const [MOST_DAYS, MOST_OFFENDERS] = [5, 10]

interface Finding {
  shift: StoredShift
  member: StaffMember
  flags: Signals
}

const riskOf = ({ flags }: Finding) => sum(anomalySignals, ({ flag }) => (flags[flag] ? RISK[flag] : 0))

/**
 * A shift with two flags is counted under both, so the counts can add up to more than the
 * findings. A signal that does not occur is listed with 0.
 */
const countsOf = (findings: Finding[]): AnomalyCounts =>
  Object.fromEntries(anomalySignals.map(({ flag }) => [flag, findings.filter(({ flags }) => flags[flag]).length]))

/**
 * The employee's id goes into the hash, so one device used by two people has two fingerprints,
 * while it keeps the same one for the same person.
 */
function deviceOf(punch: Punch | null, { id }: StaffMember): PunchDevice | null {
  const display = ownPunch(punch)?.device
  return display ? { display, fingerprint: createHash('sha256').update(`${id} ${display}`).digest('hex') } : null
}

/** `own` are one employee's findings, newest first. */
function offenderOf(own: Finding[]): AnomalyOffender {
  // A group holds at least one finding, which makes the cast hold; the first is the newest because
  // anomalyReport sorts before it groups.
  const { member, shift } = own[0] as Finding
  return {
    recruiter_id: member.id,
    employee_name: member.full_name,
    avatar: member.profile_image_url,
    counts: countsOf(own),
    max_risk: Math.max(...own.map(riskOf)),
    last_anomaly_at: shift.punch_in?.at,
    last_ip: shift.punch_in?.ip,
    last_device: shift.punch_in?.device,
  }
}

/**
 * Times come from the punch as stored, device and address by way of ownPunch, which may leave them
 * out.
 */
function eventOf(finding: Finding) {
  const { shift, member, flags } = finding
  return {
    id: shift.id,
    date: shift.date,
    employee_name: member.full_name,
    clock_in: shift.punch_in?.at,
    clock_out: shift.punch_out?.at,
    risk_score: riskOf(finding),
    flags,
    device_in: deviceOf(shift.punch_in, member),
    device_out: deviceOf(shift.punch_out, member),
    clock_in_ip: ownPunch(shift.punch_in)?.ip,
    clock_out_ip: ownPunch(shift.punch_out)?.ip,
  }
}

export function anomalyReport(request: StaffRequest): AnomalyReport {
  const { start_date, end_date, type } = request.query
  const signalsOf = signalFinder(request)
  const punched = request.rows('shifts', (shift) => shift.punch_in && within(shift.date, start_date, end_date))
  const checked = staffScope(request)(punched, (shift, member) => ({ shift, member, flags: signalsOf(shift) }))
  const wanted = anomalySignals.find((signal) => signal.type === type)
  // With a known type that flag decides; with another or none, a risk above 0 does. The score
  // still adds up all of a shift's flags.
  const findings = checked
    .filter((finding) => (wanted ? finding.flags[wanted.flag] : riskOf(finding) > 0))
    .sort((a, b) => b.shift.start.localeCompare(a.shift.start))
  // Ranked by number of findings, then by average risk: two findings of 30 and 60 average 45.
  const days = [...groupBy(findings, ({ shift }) => shift.date)]
    .map(([date, ofDay]) => ({ date, count: ofDay.length, avg_risk: round(sum(ofDay, riskOf) / ofDay.length) }))
    .sort((a, b) => b.count - a.count || b.avg_risk - a.avg_risk)
  const byEmployee = [...groupBy(findings, ({ member }) => member.id).values()].sort((a, b) => b.length - a.length)
  // The percentage is of the shifts checked: 1 of 4 gives 25. With none checked, dividing by 1
  // gives 0 instead of NaN.
  return {
    summary: {
      total_events: findings.length,
      total_shifts: checked.length,
      anomaly_percent: round((100 * findings.length) / (checked.length || 1)),
      counts: countsOf(findings),
      top_days: days.slice(0, MOST_DAYS),
    },
    offenders: byEmployee.slice(0, MOST_OFFENDERS).map(offenderOf),
    events: findings.map(eventOf),
  }
}
