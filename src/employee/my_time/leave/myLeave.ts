// The employee's leave, from whichever of three shapes the back end answers with.
import { toList } from '@/core/toList'
import { type LeaveRequest, type LeaveRequestRow, normalizeLeaveRequest } from '@/leave/shared/leaveRequest'

interface CalendarLeaveBlock {
  id?: number
  type?: string
  subtype?: string
  start?: string
  end?: string
}

export type LeaveAnswer =
  LeaveRequestRow[] | { requests?: LeaveRequestRow[]; leave_blocks?: CalendarLeaveBlock[] } | null

export interface MyLeave {
  /** Enough to mark the days of leave. */
  blocks: LeaveRequest[]
  /** The full requests; absent when only one of the older addresses answered. */
  requests?: LeaveRequest[]
}

const fromCalendar = ({ id, type, subtype, start, end }: CalendarLeaveBlock) =>
  normalizeLeaveRequest({
    id,
    leave_type: type,
    leave_subtype: subtype,
    status: 'approved',
    start_date: start?.slice(0, 10),
    end_date: end?.slice(0, 10),
  })

export function readMyLeave(answer: LeaveAnswer): MyLeave {
  if (Array.isArray(answer)) return { blocks: answer.map(normalizeLeaveRequest) }
  if (!Array.isArray(answer?.requests)) return { blocks: toList(answer?.leave_blocks).map(fromCalendar) }
  const requests = answer.requests.map(normalizeLeaveRequest)
  return { blocks: requests, requests }
}
