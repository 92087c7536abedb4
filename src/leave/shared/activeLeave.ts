/*
 * Collects leave requests for a range of days from a paged endpoint, then narrows them in memory
 * to the given employees and to pending or approved ones.
 */
import { allPages } from '@/core/http/allPages'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { type LeaveRequestRow, leaveRequestStatus } from './leaveRequest'

interface Page {
  requests?: LeaveRequestRow[]
  pagination?: { total_pages?: number }
}

/** These employees' requests that are approved or still undecided, and touch the days from one date to another. */
export async function activeLeave(employeeIds: readonly number[], start_date: string, end_date?: string) {
  const [recruiter_id, ...others] = employeeIds
  // The request names an employee only when there is exactly one. For several it asks without one,
  // and the filter below picks theirs; an empty list also loads the range but returns nothing.
  const range = { start_date, end_date, page_size: 100, recruiter_id: others.length ? undefined : recruiter_id }
  const load = async (page: number) =>
    (await apiClient.get<Page | null>('/manager/leave-requests', { params: { ...range, page } })).data
  const pages = await allPages(load, (first) => first?.pagination?.total_pages)
  return pages
    .flatMap((page) => listIn<LeaveRequestRow>(page, 'requests'))
    .filter(
      (leave) =>
        employeeIds.includes(Number(leave.recruiter_id)) && ['pending', 'approved'].includes(leaveRequestStatus(leave)),
    )
}
