import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import type { LeaveRequestRow } from './leaveRequest'

/** An employee's requests that are approved or still undecided, and touch the days from one date to another. */
export async function activeLeave(recruiter_id: number, start_date: string, end_date?: string) {
  const lists = ['pending', 'approved'].map(async (status) => {
    const params = { recruiter_id, status, start_date, end_date, page_size: 100 }
    return listIn<LeaveRequestRow>((await apiClient.get('/manager/leave-requests', { params })).data, 'requests')
  })
  return (await Promise.all(lists)).flat()
}
