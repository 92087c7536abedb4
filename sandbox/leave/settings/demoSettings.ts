/*
 * Gives a demo tenant its leave policies and then a short history of vacation accrual runs to look
 * at. The runs read the vacation balance policy, so the policies have to be saved first. Each run
 * turns staff members into accrual rows and hands them to the run recorder. The balances are
 * carried from one run to the next in a local map, which is why the runs go from the oldest month
 * to the latest.
 */
import { accrualPostingKey, INITIAL_ACCRUAL_FILTERS } from '@/leave/settings/postings/postingFilters'
import { SUNRISE_ID } from '../../business/companies'
import { YEARLY_HOURS } from '../../business/leaveLedger'
import { changeLeavePolicies, leavePoliciesOf, type PolicyChanges } from '../../business/leavePolicies'
import type { StaffMember } from '../../business/staff'
import type { Backend } from '../../core/backend'
import { daysLater, iso } from '../../core/zoneDay'
import { recordAccrualRun } from '../accrualRuns'
import { accrualRow, cycleOf } from './accruals'
import { calendarDay } from './postingScope'

/**
 * Spread last in both halves of the policy, so a value here wins over the common one. A leave type
 * without an entry gets the common values alone.
 */
const PARTICULARS: Record<string, PolicyChanges> = {
  vacation: {
    balance: { accrual_enabled: true, accrual_frequency: 'monthly', accrual_rate: 8, max_balance_hours: 124 },
    entitlement: { carryover_enabled: true, carryover_limit_hours: 80 },
  },
  personal: { entitlement: { carryover_enabled: true, carryover_limit_hours: 10 } },
}

/** The rules behind the opening balances of a demo tenant. */
export function seedLeavePolicies(backend: Backend, company_id: number) {
  backend.store.table('leave_settings').insert({ company_id, require_manager_confirmed_hours_for_payroll_ready: true })
  for (const [leave_type, hours] of Object.entries(YEARLY_HOURS))
    changeLeavePolicies(backend, company_id, leave_type, {
      balance: { balance_managed: true, ...PARTICULARS[leave_type]?.balance },
      entitlement: {
        enabled: true,
        paid_entitlement_enabled: true,
        allowance_amount: hours / 8,
        allowance_unit: 'days',
        grant_method: 'annual_front_load',
        ...PARTICULARS[leave_type]?.entitlement,
      },
    })
}

const [SAM, HR] = [8, 9]

/** Two people in the office have tried accruals out: a run in each state, after which both stand at the cap. */
export function seedAccrualRuns(backend: Backend) {
  const { store, now } = backend
  const policy = leavePoliciesOf(backend, SUNRISE_ID, 'vacation').balance
  const today = calendarDay(now().toISODate() ?? '')

  // The work waits until one of these two tables is first used.
  store.seedOnUse(['leave_ledger', 'leave_accrual_runs'], () => {
    const [sam, hr] = [SAM, HR].map((id) => store.table('staff').get(id)) as [StaffMember, StaffMember]
    // This runs inside the seed of the opening balances, before they can be read.
    const balances = new Map([sam, hr].map(({ id }) => [id, YEARLY_HOURS.vacation ?? 0]))

    function run(monthsAgo: number, members: StaffMember[], error_message?: string) {
      const period = cycleOf('monthly', today.minus({ months: monthsAgo }).toISODate() ?? '')
      // The entries are left empty, so what earlier runs added reaches a row only through the
      // hours taken from the map.
      const rows = members.map((member) =>
        accrualRow(policy, { member, entries: [], hours: balances.get(member.id) ?? 0 }, period),
      )
      for (const row of rows) balances.set(row.recruiter_id, row.projected_balance_hours)
      const whom = members.length === 1 ? { recruiter_id: sam.id } : { department_id: sam.department_id }
      // The key is built from filters, period, scope and rows, so the two manual runs for the same
      // month differ in scope and rows.
      const manualKey = accrualPostingKey({ ...INITIAL_ACCRUAL_FILTERS, ...period, ...whom }, rows)
      // An error message is what makes a run a scheduled one. The start is put at 15:00 UTC on the
      // day before the period ends, so a period ending on the 31st ran on the 30th.
      recordAccrualRun(backend, hr, rows, {
        ...period,
        leave_type: 'vacation',
        trigger_type: error_message ? 'scheduled' : 'manual',
        idempotency_key: error_message ? `scheduled-accrual:vacation:${period.period_start}` : manualKey,
        started_at: iso(Date.parse(`${daysLater(period.period_end, -1)}T15:00:00Z`)),
        error_message,
      })
    }

    run(3, [sam])
    run(3, [sam, hr])
    run(2, [], 'The run was stopped: scheduled automation was turned off.')
    run(1, [sam, hr])
  })
}
