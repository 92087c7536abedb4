/*
 * Defines the columns of the two tables on the fraud page, one for offenders and one for single
 * events. Each cell turns a field of the row into text or chips and has a substitute for missing
 * values. Scores in both tables go through `riskScoreChip`, so the same number has the same colour
 * in either.
 */
import { formatDateTime } from '@/core/dates/formatDate'
import { NO_VALUE } from '@/core/format'
import { Chips } from '@/core/ui/Chips'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { EmployeeCell } from '@/manager/shared/EmployeeAvatar'
import { Caption } from '../entries/table/cellParts'
import { type AnomalyEvent, type AnomalyFlag, type AnomalyOffender, anomalyFlagChips, riskScoreChip } from './anomalies'

/**
 * Only the display is shortened; the record keeps the full fingerprint.
 */
const FINGERPRINT_LENGTH = 12

/**
 * Ties a heading to a flag, so the four count columns differ only in these two arguments.
 */
const countColumn = (label: string, flag: AnomalyFlag): Column<AnomalyOffender> => ({
  label,
  numeric: true,
  // Gives 0 both when `counts` is null and when it lacks this flag.
  cell: ({ counts }) => counts?.[flag] ?? 0,
})

/**
 * Texts fall back with `||` rather than `??`, so an empty string also gets the substitute.
 */
export const offenderColumns: Column<AnomalyOffender>[] = [
  {
    label: 'Employee',
    // The avatar component expects its own field names, so the row is mapped to them here;
    // `recruiter_id` serves as the employee's id.
    cell: (row) => (
      <EmployeeCell
        employee={{ id: row.recruiter_id, name: row.employee_name || 'Employee', profile_image_url: row.avatar }}
      />
    ),
  },
  countColumn('Device', 'device_new'),
  countColumn('Location', 'location_new'),
  countColumn('Multi-IP', 'multi_ip_same_day'),
  countColumn('Outside trusted', 'outside_trusted'),
  { label: 'Max risk', cell: (row) => <StatusChip {...riskScoreChip(row.max_risk)} /> },
  { label: 'Last anomaly', cell: (row) => formatDateTime(row.last_anomaly_at) },
  { label: 'Last IP', cell: (row) => row.last_ip || NO_VALUE },
  { label: 'Last device', cell: (row) => row.last_device || NO_VALUE },
]

/**
 * One cell for both punches: the name is taken from the clock-in first, the fingerprint from the
 * clock-out first, each with the other punch as a fallback.
 */
function deviceCell({ device_in, device_out }: AnomalyEvent) {
  // With no fingerprint on either punch this is empty, and the caption gets no `FP:` prefix.
  const fingerprint = device_out?.fingerprint || device_in?.fingerprint
  return (
    <>
      {device_in?.display || device_out?.display || NO_VALUE}
      <Caption>{fingerprint && `FP: ${fingerprint.slice(0, FINGERPRINT_LENGTH)}`}</Caption>
    </>
  )
}

/**
 * `flags` may be null, which leaves the Flags cell without chips; a missing risk score still shows
 * as 0.
 */
export const eventColumns: Column<AnomalyEvent>[] = [
  { label: 'Date', noWrap: true, cell: (row) => row.date || NO_VALUE },
  { label: 'Employee', isHeadline: true, cell: (row) => row.employee_name || 'Employee' },
  { label: 'Clock in', cell: (row) => formatDateTime(row.clock_in) },
  { label: 'Clock out', cell: (row) => formatDateTime(row.clock_out) },
  { label: 'Risk', cell: (row) => <StatusChip {...riskScoreChip(row.risk_score)} /> },
  { label: 'Flags', width: '16%', cell: (row) => <Chips chips={anomalyFlagChips(row.flags)} /> },
  { label: 'Device', noWrap: true, cell: deviceCell },
  { label: 'IP in', cell: (row) => row.clock_in_ip || NO_VALUE },
  { label: 'IP out', cell: (row) => row.clock_out_ip || NO_VALUE },
]
