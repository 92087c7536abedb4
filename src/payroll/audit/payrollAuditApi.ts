/*
 * Reads the audit trail of payroll finalizations and the log of payroll edits. The paged audit
 * query marks which entry of a period is the latest, and to do so on later pages it also fetches
 * the entries that stand before them. Another function uses the same endpoint to find what an
 * employee was paid around given days, and turns the entries into ledger rows. The marking relies
 * on the order in which the server sends the entries.
 */
import { queryOptions } from '@tanstack/react-query'
import type { DateRange } from '@/core/dates/dateRange'
import { addDays } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { pageOfList, readRowsPage, setFilters } from '../common/pagedQueries'
import { downloadFile } from '../common/payrollFiles'
import { allPayrollQueries } from '../common/payrollQueries'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'
import { LONGEST_PERIOD_DAYS } from '../ledger/ledgerApi'

/** One finalization of a period, or an overwrite of an earlier one. */
export interface PayrollAuditEntry {
  id: number
  employee_id?: number
  region?: string
  start_date?: string
  end_date?: string
  action?: string
  finalized_by_email?: string
  finalized_by_id?: number
  created_at?: string
  /**
   * Spread into a ledger row by finalizationsDuring, so its keys are read as fields of that row.
   */
  snapshot_json?: object | null
  diff_json?: object | null
}

export interface PayrollEditLogEntry {
  edited_by?: string
  recruiter_name?: string
  month?: string
  field?: string
  old_value?: string
  new_value?: string
  edited_at?: string
}

interface AuditFilter extends DateRange {
  employeeId: number | null
  region: string
  overwritesOnly: boolean
}

const AUDIT = '/automation/payroll/audit'

/**
 * Entries with the same key are versions of one period, such as "7|ca|2024-01-01|2024-01-15". A
 * missing part counts as "na", so two entries that both lack a region still match.
 */
const periodKey = ({ employee_id, region, start_date, end_date }: PayrollAuditEntry) =>
  [employee_id, region, start_date, end_date].map((part) => part || 'na').join('|')

/** Entries come newest first, so the first of each period is its authoritative snapshot. */
export function markLatest(entries: readonly PayrollAuditEntry[]) {
  const keys = entries.map(periodKey)
  // An entry is the latest if its key occurs nowhere before it: keys A, B, A give true, true,
  // false.
  return entries.map((entry, index) => ({ ...entry, isLatest: keys.indexOf(periodKey(entry)) === index }))
}

export type MarkedAuditEntry = ReturnType<typeof markLatest>[number]

async function loadPayrollAudit(params: object) {
  const { data } = await apiClient.get<{ rows?: PayrollAuditEntry[] }>(AUDIT, { params })
  return readRowsPage(data)
}

/** What stands on the pages before these entries for the same periods. */
async function newerEntries(
  entries: readonly PayrollAuditEntry[],
  filters: object,
  page = 1,
): Promise<PayrollAuditEntry[]> {
  // The earliest start and the latest end together span all periods on the page. Sorting as text
  // works because the dates are written year first.
  const [start_date] = entries.map((entry) => entry.start_date ?? '').sort()
  const end_date = entries.map((entry) => entry.end_date ?? '').sort()[entries.length - 1]
  // The dates come after the filters and so replace the user's own range, while the other filters
  // still hold. The large page keeps the number of requests low.
  const { rows } = await loadPayrollAudit({ ...filters, start_date, end_date, page, page_size: 500 })
  // Whatever stands before the first of the given entries is newer. Found at index 120, it yields
  // 120 entries; not found, the whole batch is kept and the next one read, until the entry turns
  // up or a batch is empty.
  const first = rows.findIndex(({ id }) => id === entries[0]?.id)
  return first >= 0 || !rows.length
    ? rows.slice(0, first)
    : [...rows, ...(await newerEntries(entries, filters, page + 1))]
}

export function payrollAuditQuery(filter: AuditFilter, page: { page: number; page_size: number }) {
  const { employeeId, region, from, to, overwritesOnly } = filter
  const filters = {
    overwrites_only: overwritesOnly,
    ...setFilters({ employee_id: employeeId, region, start_date: from, end_date: to }),
  }
  return queryOptions({
    ...pageOfList('audit', filters, page),
    async queryFn() {
      const { rows, total } = await loadPayrollAudit({ ...page, ...filters })
      // Without these, an entry on page 2 would pass for the latest although page 1 holds its
      // overwrite. The first page has nothing before it, and an empty page nothing to mark.
      const newer = page.page > 1 && rows.length ? await newerEntries(rows, filters) : []
      // The newer entries take part in the marking and are then cut off again: with 50 of them
      // before 50 rows, 100 are marked and the last 50 returned.
      return { rows: markLatest([...newer, ...rows]).slice(newer.length), total }
    },
  })
}

/**
 * What an employee was paid for any of these days, the newest first: under whichever region, and also by payrolls that were
 * replaced or deleted since.
 */
export async function finalizationsDuring({
  employee_id,
  start_date = '',
  end_date = start_date,
}: FinalizedPayrollRow) {
  // Widened by the longest period on both sides, so that a period which merely touches the days
  // lies within the range asked for. The filter below then narrows it to real overlaps, both ends
  // included: for 10 to 20 January, a period of 5 to 10 January stays and one from the 21st goes.
  const dates = {
    start_date: addDays(start_date, -LONGEST_PERIOD_DAYS),
    end_date: addDays(end_date, LONGEST_PERIOD_DAYS),
  }
  // Reads a single page, so at most 50 entries are considered. In the rows made from them, the
  // entry's own id, region and dates are set after the snapshot and win over what it holds.
  const { rows } = await loadPayrollAudit({ page: 1, page_size: 50, overwrites_only: false, employee_id, ...dates })
  return rows
    .filter((entry) => (entry.start_date ?? '') <= end_date && (entry.end_date ?? '') >= start_date)
    .map(
      (entry): FinalizedPayrollRow => ({
        ...entry.snapshot_json,
        id: entry.id,
        region: entry.region,
        start_date: entry.start_date,
        end_date: entry.end_date,
      }),
    )
}

export const downloadPayrollAuditPdf = (id: number) => downloadFile(`${AUDIT}/${id}/pdf`, `payroll_${id}.pdf`)

/**
 * The key starts with that of all payroll queries, so invalidating those refreshes the log as
 * well.
 */
export const payrollEditLogQuery = queryOptions({
  queryKey: [...allPayrollQueries.queryKey, 'edit-log'],
  queryFn: async () => listIn<PayrollEditLogEntry>((await apiClient.get('/payroll/audit-history')).data, 'logs'),
})
