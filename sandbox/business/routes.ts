/*
 * Seeds the demo data and registers the routes for files, departments and the employee list.
 * Either seed ends with the leave ledger of its own company. Departments run through `resource`,
 * which calls the hooks given here before it writes or deletes, while the employee list has its
 * own handler because its fields depend on who asks.
 */
import type { SandboxArea } from '../core/area'
import { isOn, mentions, pageOf } from '../core/lists'
import { refuse } from '../core/session'
import { CHAIN_ID, SUNRISE_ID } from './companies'
import { seedChain } from './demo/chain'
import { seedLeaveLedger } from './demo/leaveLedger'
import { seedSchedule } from './demo/schedule'
import { seedTenants } from './demo/tenants'
import { seedTimeRecords } from './demo/timeRecords'
import { fileRoutes } from './files'
import { resource } from './resource'
import { employeeView, isActive, type StaffMember } from './staff'
import { staffRoutes } from './staffRoutes'

/**
 * Picks by prefix, so a new profile field named `default_...` shows up in the employee list
 * without further change.
 */
const recurringDeductionsOf = ({ profile }: StaffMember) =>
  Object.fromEntries(Object.entries(profile).filter(([name]) => name.startsWith('default_')))

/** The tables that areas share, and the two lists that nearly every back-office screen asks for. */
export const business: SandboxArea = {
  seed(backend) {
    seedTenants(backend)
    seedSchedule(backend)
    seedTimeRecords(backend)
    seedLeaveLedger(backend, SUNRISE_ID)
  },
  seedChain(backend) {
    seedChain(backend)
    seedLeaveLedger(backend, CHAIN_ID)
  },
  routes(app, backend) {
    const employee = staffRoutes(app, backend, 'employee')
    fileRoutes(app, backend)

    resource(staffRoutes(app, backend), {
      path: '/api/departments',
      table: 'departments',
      readers: employee,
      defaults: { name: '', description: '' },
      check({ id, name }, { rows }) {
        if (!name.trim()) refuse(400, 'Name is required.')
        // On a change `id` leaves the record itself out; a new one has no id and is compared with
        // all. " sales " is refused beside "Sales".
        if (
          rows('departments', (other) => other.id !== id && other.name.toLowerCase() === name.trim().toLowerCase())
            .length
        )
          refuse(409, 'A department with this name already exists.')
      },
      // Runs before the delete, so that no member keeps the id of a department that is gone.
      beforeRemove({ id }, { rows, change }) {
        for (const member of rows('staff', ({ department_id }) => department_id === id))
          change('staff', member.id, { department_id: null })
      },
    })

    employee.get('/manager/recruiters', ({ rows, query, me }) => {
      // Wider than the test for deductions below: who manages only shifts or onboarding sees the
      // hourly rate but no deductions. For others the rate is overwritten with undefined, which
      // JSON leaves out.
      const seesPay = me.is_manager || me.can_manage_payroll || me.can_manage_onboarding || me.can_manage_shifts
      const found = rows(
        'staff',
        (member) =>
          (isActive(member) || isOn(query.include_archived)) &&
          (!query.department_id || member.department_id === Number(query.department_id)) &&
          mentions(query.q, member.full_name, member.email),
      ).map((member) => ({
        ...employeeView(member),
        ...(!seesPay && { hourly_rate: undefined }),
        ...((me.is_manager || me.can_manage_payroll) && recurringDeductionsOf(member)),
      }))
      // The total counts all matches, also when one page is returned.
      return { recruiters: query.page ? pageOf(found, query).items : found, total: found.length }
    })
  },
}
