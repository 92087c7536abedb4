import { activeLeave } from '@/leave/shared/activeLeave'
import { leaveRequestStatus } from '@/leave/shared/leaveRequest'

export interface VisitTimes {
  date?: string
  start_time?: string
  end_time?: string
}

/** Whether somebody who is to give a visit is on approved leave then. It is not known to those who may not see leave. */
export async function isOnLeave(employeeId: unknown, { date, start_time = '', end_time = '' }: VisitTimes) {
  if (!employeeId || !date) return false
  const leaves = await activeLeave(Number(employeeId), date, date).catch(() => [])
  return leaves.some(
    (leave) =>
      leaveRequestStatus(leave) === 'approved' &&
      (!leave.start_time || !leave.end_time || (leave.start_time < end_time && leave.end_time > start_time)),
  )
}
