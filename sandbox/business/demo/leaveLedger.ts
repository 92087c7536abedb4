import type { Backend } from '../../core/backend'
import { iso, minutes } from '../../core/zoneDay'
import { addLedgerEntry, YEARLY_HOURS } from '../leaveLedger'

const NEWCOMER = 'newcomer@demo.test'

/** Gives a tenant's staff their opening balances, and takes off the paid leave that is approved already. */
export function seedLeaveLedger(backend: Backend, company_id: number) {
  const { store, now } = backend
  const present = now().toMillis()
  const opened = iso(present - minutes(24 * 60 * 120))

  store.seedOnUse(['leave_ledger'], () => {
    // The newcomer is still to be given theirs, in the leave settings, and so is whoever was hired since.
    const settled = store
      .table('staff')
      .list((member) => member.company_id === company_id && member.hire_date <= opened && member.email !== NEWCOMER)
    for (const { id } of settled)
      for (const [leave_type, delta_hours] of Object.entries(YEARLY_HOURS))
        addLedgerEntry(backend, {
          company_id,
          recruiter_id: id,
          leave_type,
          delta_hours,
          reason: 'Opening balance',
          source_type: 'opening_balance',
          created_at: opened,
        })

    // What was decided since the start is entered by whoever decided it.
    const taken = store
      .table('leave_requests')
      .list((leave) => leave.company_id === company_id && leave.status === 'approved' && leave.is_paid_leave)
      .filter(({ leave_type, reviewed_at }) => leave_type in YEARLY_HOURS && (reviewed_at ?? '') < iso(present))
    for (const leave of taken)
      addLedgerEntry(backend, {
        company_id,
        recruiter_id: leave.recruiter_id,
        leave_type: leave.leave_type,
        delta_hours: -(leave.approved_hours ?? leave.requested_hours),
        reason: `Approved leave from ${leave.start_date}`,
        source_type: 'leave_approval',
        leave_id: leave.id,
        created_by_name: leave.reviewer_name,
        created_at: leave.reviewed_at ?? opened,
      })
  })
}
