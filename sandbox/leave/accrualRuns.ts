// The accrual runs: their dry run, their posting, and the saved ones that the settings and the reports read.
import type { Hono } from 'hono'
import type {
  AccrualScope,
  LeaveAccrualPostResult,
  LeaveAccrualPreview,
  LeaveAccrualRun,
  PostedAccrualRow,
} from '@/leave/common/leaveAccrualsApi'
import type { PostingConfirmation } from '@/leave/settings/postings/postings'
import { addLedgerEntry } from '../business/leaveLedger'
import type { StaffMember } from '../business/staff'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { pageOf, round, sum } from '../core/lists'
import type { OfTenant } from '../core/store'
import { iso, zoneDay } from '../core/zoneDay'
import { type AccrualRow, accrualsFor } from './settings/accruals'
import { confirmedKey, type Period } from './settings/postingScope'

export interface StoredAccrualRun extends OfTenant, LeaveAccrualRun {}

declare module '../core/store' {
  interface Tables {
    leave_accrual_runs: StoredAccrualRun
  }
}

const ACCRUALS = '/manager/leave-balance-accruals'

/**
 * Preview and posting both take their figures from here and only rename them, so the same rows
 * give the same totals. Of 10 rows with 3 skipped, 7 are receiving and employees_skipped is 3.
 */
function totalsOf(rows: AccrualRow[]) {
  const receiving = rows.filter(({ skipped }) => !skipped).length
  return {
    receiving,
    hours: round(sum(rows, (row) => row.proposed_accrual_hours)),
    employees_skipped: rows.length - receiving,
    total_capped_hours: round(sum(rows, (row) => row.capped_amount)),
  }
}

/**
 * These facts are spread into the stored run as they are, so a field added here is saved with it.
 */
type RunFacts = Period &
  Pick<LeaveAccrualRun, 'trigger_type' | 'idempotency_key' | 'error_message'> & {
    leave_type: string
    started_at: string
  }

/**
 * The order of the checks decides: an error message wins over any count, and a run in which nobody
 * received hours is skipped, also when it had no rows. After that, 7 posted and 3 skipped make it
 * partial, 7 and 0 posted.
 */
function statusOf({ error_message }: RunFacts, posted: number, skipped: number) {
  if (error_message) return 'failed'
  if (!posted) return 'skipped'
  return skipped ? 'partial' : 'posted'
}

/** Writes the rows to the ledger, and keeps the run that names their entries. */
export function recordAccrualRun(backend: Backend, poster: StaffMember, rows: AccrualRow[], facts: RunFacts) {
  const { company_id } = poster
  const { leave_type, period_start, period_end, started_at } = facts
  // Each call adds an entry, so a row must pass here once per run. The entry is dated at the start
  // of the run or at noon of the period's last day in the poster's timezone, whichever is earlier:
  // for a period that ends on 31 December, a run of 3 January is dated 31 December, and one of 20
  // December keeps its own time.
  const enter = ({ recruiter_id, proposed_accrual_hours }: AccrualRow) =>
    addLedgerEntry(backend, {
      company_id,
      recruiter_id,
      leave_type,
      period_start,
      period_end,
      delta_hours: proposed_accrual_hours,
      reason: `Accrual for ${period_start} to ${period_end}`,
      source_type: 'accrual',
      created_by: poster.id,
      created_by_name: poster.full_name,
      // December's hours that are posted in January were earned before the year closed.
      created_at: iso(Math.min(Date.parse(started_at), zoneDay(period_end, poster.timezone).at('12:00'))),
    })
  // The ledger entries are written during this mapping, before the run is inserted, because each
  // row has to carry the id of its entry. Skipped rows stay in the run with a null id and get no
  // entry.
  const posted = rows.map(
    (row): PostedAccrualRow => ({
      ...row,
      posted_accrual_hours: row.proposed_accrual_hours,
      ledger_entry_id: row.skipped ? null : enter(row).id,
    }),
  )
  const { receiving, hours, ...totals } = totalsOf(rows)
  return backend.store.table('leave_accrual_runs').insert({
    ...facts,
    company_id,
    status: statusOf(facts, receiving, totals.employees_skipped),
    completed_at: started_at,
    summary: { ...totals, employees_posted: receiving, total_posted_accrual_hours: hours },
    rows: posted,
  })
}

/**
 * Uses the same calculation as the posting but records neither ledger entries nor a run.
 */
function dryRun(backend: Backend, request: StaffRequest<AccrualScope>): LeaveAccrualPreview {
  const { rows } = accrualsFor(backend, request)
  const { receiving, hours, ...totals } = totalsOf(rows)
  const summary = {
    ...totals,
    employees_considered: rows.length,
    employees_receiving_accrual: receiving,
    total_proposed_accrual_hours: hours,
  }
  return { summary, rows }
}

type Posting = AccrualScope & PostingConfirmation

function post(backend: Backend, request: StaffRequest<Posting>): LeaveAccrualPostResult {
  const idempotency_key = confirmedKey(request.body)
  // The confirmed key identifies a posting, so a second request with the same key finds the run of
  // the first.
  const [earlier] = request.rows('leave_accrual_runs', (run) => run.idempotency_key === idempotency_key)
  const { rows, ...scope } = accrualsFor(backend, request)
  const facts = { ...scope, idempotency_key, trigger_type: 'manual', started_at: request.now } as const
  // The right side is evaluated only when there is no earlier run. A repeated request therefore
  // adds no ledger entries and answers with the saved summary and rows, marked as a replay.
  const run = earlier ?? recordAccrualRun(backend, request.me, rows, facts)
  return {
    idempotent_replay: Boolean(earlier),
    summary: run.summary,
    rows: run.rows?.map(({ ledger_entry_id, ...row }) => ({ ...row, created_ledger_entry_id: ledger_entry_id })),
  }
}

export function accrualRoutes(app: Hono, backend: Backend) {
  // Previewing and posting need the onboarding right; payroll staff get only the two reading
  // routes.
  const hr = staffRoutes(app, backend, 'can_manage_onboarding')
  // Payroll reads the runs too: they are a filter of the reports.
  const readers = staffRoutes(app, backend, 'can_manage_onboarding', 'can_manage_payroll')
  hr.post<AccrualScope>(`${ACCRUALS}/preview`, (request) => dryRun(backend, request))
  hr.post<Posting>(`${ACCRUALS}/post`, (request) => post(backend, request))
  // Reversed before paging, so the first page holds the latest runs. The rows are left out of the
  // list and come with the single run below.
  readers.get(`${ACCRUALS}/runs`, ({ rows, query }) => ({
    runs: pageOf(rows('leave_accrual_runs').reverse(), query).items.map(({ rows: _, ...run }) => run),
  }))
  readers.get(`${ACCRUALS}/runs/:id`, ({ find, params }) => find('leave_accrual_runs', params.id))
}
