/** The lists of leave work that the workforce report holds, beside its blockers. */
export type LeaveOperationList =
  | 'pending_leave'
  | 'ready_for_payroll'
  | 'estimated_review'
  | 'availability_still_open'
  | 'booking_conflicts'
  | 'blocked_availability'

type Ids = 'employee_id' | 'recruiter_id' | 'client_id' | 'leave_id' | 'request_id' | 'linked_leave_id'
type RecordIds = 'availability_id' | 'appointment_id'
type SlotCounts = 'availability_count' | 'availability_slots_count' | 'slot_count' | 'open_slot_count'
type Names = 'employee_name' | 'employee' | 'client_name' | 'recruiter_name'
type Times = 'start_date' | 'date' | 'end_date' | 'date_range' | 'start_time' | 'end_time'
type Reasons = 'reason_code' | 'error_code' | 'status' | 'message' | 'leave_message' | 'service' | 'leave_type'
type Grouping = 'type' | 'label' | 'tone' | 'target'

/** A row of any of those lists; each names its employee, its leave and its dates in a way of its own. */
export type LeaveOperationRow = { [Field in Ids | RecordIds | SlotCounts | 'priority']?: number | null } & {
  [Field in Names | Times | Reasons | Grouping]?: string | null
}
