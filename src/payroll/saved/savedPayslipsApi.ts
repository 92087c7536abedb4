/*
 * Reads, downloads, deletes, issues and announces saved payslips over HTTP, and wraps the reads in
 * query options for React Query. Both list queries turn the filter into the same request
 * parameters, which go to the paging helper as well as into the request. The employee's own list
 * first looks up the signed-in user, then loads one page of payslips, and then asks for each row's
 * metadata to add the amounts.
 */
import { queryOptions } from '@tanstack/react-query'
import type { DateRange } from '@/core/dates/dateRange'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { accessOf, currentUserQuery } from '@/core/session/useCurrentUser'
import { pageOfList, type RowsPage, setFilters } from '../common/pagedQueries'
import { downloadFile } from '../common/payrollFiles'
import { allPayrollQueries } from '../common/payrollQueries'

export interface SavedPayslip {
  id: number
  recruiter_name?: string
  month?: string
  start_date?: string
  end_date?: string
}

export interface PayslipMetadata extends Omit<SavedPayslip, 'id'> {
  gross_pay?: number | null
  net_pay?: number | null
  total_deductions?: number | null
  file_name?: string
  /** Above 1 for a correction. */
  version?: number
}

/**
 * A payslip without a version counts as version 1, and so as not corrected.
 */
export const isCorrected = ({ version = 1 }: PayslipMetadata) => version > 1

export type PayslipWithAmounts = SavedPayslip & PayslipMetadata

export interface PayslipFilter extends DateRange {
  month: string
  employeeId?: number | null
  departmentId?: number | null
}

/** Counted from 1. */
interface Page {
  page: number
  limit: number
}

/** The back end fills `{name}`, `{month}` and `{link}` for each payslip. */
export interface PayslipNotice {
  subject: string
  body: string
}

const PORTAL = '/main/payroll_portal'

/**
 * An employee or department that is left out becomes null, so that leaving it out and passing null
 * give the same parameters.
 */
const filterParams = ({ month, from, to, employeeId = null, departmentId = null }: PayslipFilter) =>
  setFilters({ month, start_date: from, end_date: to, recruiter_id: employeeId, department_id: departmentId })

export const savedPayslipsApi = {
  async list(filter: PayslipFilter, page: Page): Promise<RowsPage<SavedPayslip>> {
    const params = { ...page, ...filterParams(filter) }
    const { data } = await apiClient.get<{ results?: SavedPayslip[]; total?: number }>(`${PORTAL}_list`, { params })
    // An answer without results or a total reads as an empty page, so callers can map the rows
    // without a check.
    return { rows: data?.results ?? [], total: data?.total ?? 0 }
  },
  metadata: (id: unknown) => bodyOf(apiClient.get<PayslipMetadata>(`${PORTAL}_metadata/${pathSegment(id)}`)),
  download: (id: unknown, fileName: string) => downloadFile(`${PORTAL}_download/${pathSegment(id)}`, fileName),
  downloadBundle(ids: readonly number[]) {
    // The key is repeated for each payslip: the ids 3 and 7 become ids=3&ids=7.
    const params = new URLSearchParams(ids.map((id) => ['ids', String(id)]))
    return downloadFile(`${PORTAL}_download_bulk`, 'payrolls_bundle.zip', params)
  },
  remove: (ids: readonly number[]) => apiClient.delete(`${PORTAL}_delete`, { data: { ids } }),
  issue: (id: number) => apiClient.post(`${PORTAL}_manual_issue/${id}`, {}),
  notify: (ids: readonly number[], notice: PayslipNotice) => apiClient.post(`${PORTAL}_notify`, { ids, ...notice }),
}

export const savedPayslipsQuery = (filter: PayslipFilter, page: Page) =>
  queryOptions({
    ...pageOfList('saved', filterParams(filter), page),
    queryFn: () => savedPayslipsApi.list(filter, page),
  })

/**
 * The signed-in employee's own payslips: managers and payroll staff would be sent everybody's. The list names no amounts,
 * and a payslip whose own request fails stays as it was listed.
 */
export const ownPayslipsQuery = (filter: PayslipFilter, page: Page) =>
  queryOptions({
    ...pageOfList('portal', filterParams(filter), page),
    async queryFn({ client }): Promise<RowsPage<PayslipWithAmounts>> {
      const me = await client.ensureQueryData(currentUserQuery())
      const { is_manager, can_manage_payroll } = accessOf(me)
      // An employeeId in the caller's filter is replaced in either case, because this one is
      // spread after it.
      const employeeId = is_manager || can_manage_payroll ? me.id : null
      const { rows, total } = await savedPayslipsApi.list({ ...filter, employeeId }, page)
      // The requests run side by side, and Promise.all keeps their order, so amounts[index]
      // belongs to rows[index]. Each one catches its own failure, since a single rejection would
      // otherwise fail the whole page. Spreading the null that is left adds nothing to the row.
      const amounts = await Promise.all(rows.map(({ id }) => savedPayslipsApi.metadata(id).catch(() => null)))
      return { rows: rows.map((row, index) => ({ ...row, ...amounts[index] })), total }
    },
  })

/**
 * The key begins with the one that the payroll queries share, so invalidating by that prefix
 * reaches this query too.
 */
export const payslipMetadataQuery = (id: string | undefined) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'payslip', id],
    queryFn: () => savedPayslipsApi.metadata(id),
  })
