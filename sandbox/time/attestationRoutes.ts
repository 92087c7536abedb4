/*
 * Shows supervisors the stored attestations as a list or as CSV, and marks one as reviewed. Rows
 * are filtered by status and trigger, sorted, turned into views by way of staffScope and then
 * filtered by date. The export takes the same path with its own query, so equal filters give the
 * same rows as the list.
 */
import type { AttestationList, ShiftAttestation } from '@/time/shared/attestations'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { attestationView } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { csvAnswer } from '../core/fileAnswers'
import { within } from '../core/lists'
import { staffScope } from './staffScope'

const ATTESTATIONS = '/manager/time-entries/attestations'

/**
 * The keys are the headings and the values the fields. Header and rows both follow the order
 * written here, so moving a line moves the whole column.
 */
const CSV_COLUMNS = {
  Employee: 'employee_name',
  Date: 'date',
  Trigger: 'trigger_label',
  'Clock in': 'actual_start_local',
  'Clock out': 'actual_end_local',
  'Break minutes': 'break_recorded_minutes',
  'Break expected': 'break_expected_minutes',
  Response: 'response_value',
  Comment: 'comment',
  Submitted: 'submitted_at',
  Status: 'status',
} as const

/**
 * A missing filter and 'all' both let every value pass.
 */
const passes = (value: unknown, wanted?: string) => !wanted || wanted === 'all' || value === wanted

function listAttestations(backend: Backend, request: StaffRequest): AttestationList {
  const { start_date, end_date, status, trigger_type } = request.query
  const stored = request.rows(
    'shift_attestations',
    (row) => passes(row.status, status) && passes(row.trigger_type, trigger_type),
  )
  const newestFirst = stored.sort((a, b) => Date.parse(b.created_at) - Date.parse(a.created_at))
  const views = staffScope(request)(newestFirst, (row) => attestationView(backend, row))
  // The date is read from the view, so this filter has to wait for attestationView.
  const items = views.filter(({ date = '' }) => within(date, start_date, end_date))
  const summary: AttestationList['summary'] = {}
  // One tally holds both statuses and triggers: an item with both adds 1 to each, so the sum can
  // be twice the number of items.
  for (const key of items.flatMap((item) => [item.status, item.trigger_type]))
    if (key) summary[key] = (summary[key] ?? 0) + 1
  return { items, summary }
}

const csvRow = (item: ShiftAttestation) => Object.values(CSV_COLUMNS).map((field) => item[field])

export function attestationRoutes(supervisor: StaffRoutes, backend: Backend) {
  supervisor.get(ATTESTATIONS, (request) => listAttestations(backend, request))
  supervisor.get(`${ATTESTATIONS}/export`, (request) => {
    const { items } = listAttestations(backend, request)
    return csvAnswer('shift_attestations.csv', [Object.keys(CSV_COLUMNS), ...items.map(csvRow)])
  })
  supervisor.post(`${ATTESTATIONS}/:id/review`, ({ change, params }) => {
    change('shift_attestations', params.id, { status: 'reviewed' })
  })
}
