/*
 * Fills the demo with leave requests for a manager to review, a shift that one of them took off
 * the schedule, and a long ledger for the chain. Both functions hand their work to store.seedOnUse
 * under the name of a table instead of writing at once. The linked shift depends on the requests:
 * its seed looks up a leave that the first seed adds, and ties the two together. Dates are counted
 * from today, so the cases keep their place around the present.
 */
import { CHAIN_ID, SUNRISE_ID } from '../../business/companies'
import { seedFile } from '../../business/files'
import { addLedgerEntry } from '../../business/leaveLedger'
import { addLeave, addShift, type StoredLeave } from '../../business/schedule'
import type { Backend } from '../../core/backend'
import { dayOf, daysLater, iso, zoneDay } from '../../core/zoneDay'

const ZONE = 'America/Toronto'
const [THEO, SAM, HR, PAUL] = [7, 8, 9, 10]
/**
 * Shared by the two seeds below: the leave is placed this many days ahead, and the shift's seed
 * finds it again by that day.
 */
const SHIFT_DAYS_AHEAD = 6
const company_id = SUNRISE_ID

/** Requests that make a review interesting: against bookings, with a document, on a shift, estimated, cancelled. */
export function seedReviewCases(backend: Backend) {
  const { store, now } = backend
  // Taken once, outside the seeds, so that both reckon from the same day even if one runs after
  // midnight.
  const today = dayOf(now().toMillis(), ZONE).date
  const asked = `${daysLater(today, -6)}T15:00:00.000Z`
  const review = { reviewer_name: 'Maya Okafor', reviewed_at: asked }
  // What is given in "more" is spread last, so it replaces the defaults, such as the 8 hours or
  // the time of asking.
  const add = (recruiter_id: number, leave_type: string, from: number, reason: string, more: Partial<StoredLeave>) =>
    addLeave(backend, {
      company_id,
      recruiter_id,
      leave_type,
      reason,
      start_date: daysLater(today, from),
      requested_hours: 8,
      created_at: asked,
      ...more,
    })

  store.seedOnUse(['leave_requests'], () => {
    const note = seedFile(backend, company_id, 'doctors-note.txt', 'Unfit for work for one day.')
    // Asked for now, a day after the leave began, unlike the others, which were asked for six days
    // ago.
    add(PAUL, 'sick', -1, 'Fever', { file_id: note.id, created_at: iso(now().toMillis()) })
    // From day 2 to day 5 are four days, and 4 x 8 hours make the 32.
    add(THEO, 'vacation', 2, 'A last-minute trip', { end_date: daysLater(today, 5), requested_hours: 32 })
    // Approved without a payroll_ready of its own: managedViews shows approved leave that is not
    // payroll ready as estimated.
    add(HR, 'personal', -2, 'School meeting', {
      ...review,
      status: 'approved',
      duration_mode: 'hourly',
      requested_hours: 2.5,
      is_paid_leave: false,
    })
    add(HR, 'vacation', -4, 'A day at the lake', {
      status: 'cancelled',
      cancelled_at: asked,
      cancelled_by_name: review.reviewer_name,
      cancel_reason: 'The trip fell through.',
    })
    const approval = { ...review, status: 'approved', approved_hours: 8, payroll_ready: true } as const
    add(SAM, 'personal', SHIFT_DAYS_AHEAD, 'Driving test', { ...approval, duration_mode: 'shift_linked' })
  })

  // Not on the use of shifts: it would run inside their own seed, and take the first shift's id.
  store.seedOnUse(['finalized_payrolls'], () => {
    // Turns wall-clock times in Toronto into instants: 09:00 is 13:00 UTC in summer and 14:00 UTC
    // in winter.
    const day = zoneDay(daysLater(today, SHIFT_DAYS_AHEAD), ZONE)
    const leaves = store.table('leave_requests')
    const leave = leaves.find(({ recruiter_id, start_date }) => recruiter_id === SAM && start_date === day.date)
    if (!leave) return
    // Cancelled and carrying the leave's id is the pair by which restorationOf knows a shift that
    // this leave removed, so cancelling the leave can offer it back.
    const shift = addShift(backend, {
      company_id,
      recruiter_id: SAM,
      date: day.date,
      timezone: ZONE,
      start: iso(day.at('09:00')),
      end: iso(day.at('17:00')),
      status: 'cancelled',
      leave_id: leave.id,
    })
    // The link goes both ways: the shift names its leave above, and the leave names its shift
    // here.
    leaves.update(leave.id, { shift_id: shift.id })
  })
}

/** The chain has just brought over its old books: 10,000 entries in this month's ledger. */
export function seedChainLedger(backend: Backend) {
  const { store, now } = backend
  const created_at = iso(now().toMillis())
  store.seedOnUse(['leave_ledger'], () => {
    // Every member gets 20 entries of 0.25, which is 5 sick hours, so 10,000 entries come from 500
    // members.
    for (const { id } of store.table('staff').list((member) => member.company_id === CHAIN_ID))
      for (let week = 1; week <= 20; week++)
        addLedgerEntry(backend, {
          company_id: CHAIN_ID,
          recruiter_id: id,
          leave_type: 'sick',
          delta_hours: 0.25,
          reason: `Week ${week}, from the previous system`,
          source_type: 'manual_adjustment',
          created_at,
        })
  })
}
