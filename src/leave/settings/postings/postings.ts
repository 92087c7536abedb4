// What the two postings to leave balances (entitlement grants and accruals) have in common.

/** Whom a posting is for; without employees or a department it is for everybody. */
export interface PostingScope {
  leave_type: string
  recruiter_ids?: number[]
  department_id?: number
  as_of_date?: string
}

/** A posting under a key that was used before adds nothing, and is answered with `idempotent_replay`. */
export interface PostingConfirmation {
  confirm: true
  idempotency_key: string
}

/** One employee's line of a preview or a run. */
export interface PostingRow {
  recruiter_id: number
  employee_name?: string
  leave_type?: string
  current_balance_hours?: number
  projected_balance_hours?: number
  skipped?: boolean
  skip_reason?: string | null
}
