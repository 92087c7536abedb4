/*
 * Reaches the server for ROEs and checks them against payroll. The queries keep the list, the
 * payslips and the summary in the cache, and outdatedRoe draws on the first two, with the unpaid
 * hours, to decide whether a question is due before an ROE is created, approved or exported. The
 * calculation itself is left to the functions of recordOfEmployment.
 */
import { type QueryClient, queryOptions } from '@tanstack/react-query'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { shortList } from '@/core/format'
import { apiClient } from '@/core/http/apiClient'
import { remembered } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import type { Question } from '@/core/ui/ask'
import { fetchFile } from '../../common/payrollFiles'
import { allPayrollQueries } from '../../common/payrollQueries'
import { unpaidHoursQuery } from '../../finalize/unpaidHours'
import { FIRST_DAY_OF_ALL, LONGEST_PERIOD_DAYS, payslipsEndingIn } from '../../ledger/ledgerApi'
import { formLists } from '../yearEndForms'
import {
  earlierRoeDay,
  type NewRoe,
  paidOtherwise,
  payslipsSince,
  type RecordOfEmployment,
  type RoeEmployeeSummary,
} from './recordOfEmployment'

export const roeApi = {
  create: (roe: NewRoe) => apiClient.post('/roe/create', roe),
  // A rejection carries a fixed comment, an approval an empty one.
  setStatus: (id: number, status: 'approved' | 'rejected') =>
    apiClient.put(`/roe/${id}/update-status`, { status, comment: status === 'rejected' ? 'Rejected by manager' : '' }),
  remove: (id: number) => apiClient.delete(`/roe/${id}/delete`),
  pdf: (id: number) => fetchFile(`/roe/${id}/export-pdf`),
  xml: (id: number) => fetchFile(`/roe/${id}/export-xml`),
}

/** An employee may have several for one last day. */
export const listRoes = remembered(async () => listIn<RecordOfEmployment>((await apiClient.get('/roe/list')).data))

/**
 * The queryFn has to come after the spread to win over one from there. The arrow keeps React
 * Query's context from reaching listRoes as an argument.
 */
export const roeListQuery = queryOptions({ ...formLists('roe'), queryFn: () => listRoes() })

/** An employee's payslips since their first day, in the middle of whose period they may have come. */
export const roePayslipsQuery = (recruiter_id: number | null, hireDate?: string | null) => {
  // Part of the key, so payslips fetched without a hire date are not taken for those since a known
  // one. An empty date counts as none.
  const firstDay = hireDate || FIRST_DAY_OF_ALL
  return queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'roe', 'payslips', recruiter_id, firstDay],
    enabled: recruiter_id !== null,
    // Reaches beyond today because a pay period that is still running ends later.
    queryFn: () => payslipsEndingIn(firstDay, addDays(todayIn(), LONGEST_PERIOD_DAYS), recruiter_id),
  })
}

/** What to ask before an ROE is made or goes out. */
export async function outdatedRoe(
  client: QueryClient,
  roe: Pick<RecordOfEmployment, 'last_day' | 'hours' | 'pay'>,
  employeeId: number,
  hireDate?: string | null,
): Promise<Question | null> {
  // An employee id of 0 or NaN, as Number makes of an empty or unreadable one, ends it here too:
  // there is nothing to compare with.
  if (!employeeId || !roe.last_day) return null
  // The list may come from the cache however old it is, while fetchQuery loads payslips and unpaid
  // hours again once they are stale.
  const [roes, payslips, unpaid] = await Promise.all([
    client.ensureQueryData(roeListQuery),
    client.fetchQuery(roePayslipsQuery(employeeId, hireDate)),
    client.fetchQuery(unpaidHoursQuery(employeeId, addDays(roe.last_day, 1))),
  ])
  // Payslips that an earlier ROE has counted are taken out first. If payroll has 160 hours and 80
  // of them belong to the earlier one, an ROE of 80 hours agrees, provided its pay does too. A
  // listed ROE is not its own predecessor, since its day is not before itself.
  const paid = paidOtherwise(roe, payslipsSince(earlierRoeDay(employeeId, roe.last_day, payslips, roes), payslips))
  const missing = unpaid.length > 0 && `Hours are in no payroll yet: ${shortList(unpaid)}. Finalize them first.`
  // One question covers both findings; the title then speaks of the amounts, and the text names
  // both.
  return paid || missing
    ? {
        title: paid ? 'Payroll has other amounts' : 'Some hours are not paid yet',
        text: [paid && `Finalized payroll has ${paid} by now.`, missing].filter(Boolean).join(' '),
        confirmLabel: 'Use it as it is',
      }
    : null
}

export const roeSummaryQuery = (employeeId: number | null) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'roe', 'summary', employeeId],
    // An empty answer becomes null, because React Query takes undefined for a failure.
    queryFn: async () => (await apiClient.get<RoeEmployeeSummary | null>(`/roe/summary/${employeeId}`)).data || null,
    enabled: employeeId !== null,
  })
