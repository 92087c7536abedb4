/*
 * Puts together the employee's area: its seeds, and its routes on one router that staffRoutes
 * makes for 'employee'. Each route module gets that router and the backend, and adds its own
 * paths. The two profile routes are defined in place: one for the caller's own data, one for any
 * member by id behind a check of rights.
 */
import { employeeView } from '../business/staff'
import { staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { refuse } from '../core/session'
import { profileView } from '../manager/employeeProfile'
import { calendarRoutes } from './calendarRoutes'
import { clockRoutes } from './clockRoutes'
import { historyRoutes } from './historyRoutes'
import { leaveRoutes } from './leaveRoutes'
import { photoRoutes } from './photoRoutes'
import { seedLongHistory, seedSwaps } from './seed'
import { swapRoutes } from './swapRoutes'

/** The employee's own day: the clock, history, photos, leave and swaps. */
export const employeeDay: SandboxArea = {
  seed: seedSwaps,
  seedChain: seedLongHistory,
  routes(app, backend) {
    const employee = staffRoutes(app, backend, 'employee')
    calendarRoutes(employee, backend)
    clockRoutes(employee, backend)
    historyRoutes(employee, backend)
    photoRoutes(employee, backend)
    leaveRoutes(employee, backend)
    swapRoutes(employee, backend)

    employee.get('/recruiter/profile', ({ me }) => ({ recruiter: employeeView(me) }))
    employee.get('/api/recruiters/:id', ({ find, params, me, company }) => {
      const member = find('staff', params.id)
      // The onboarding right alone opens the profiles of members who aren't managers. Its holder
      // gets a 403 for a manager's profile, unless it is their own or they also are a manager or
      // handle payroll.
      const isInHrCare = me.can_manage_onboarding && !member.is_manager
      const mayRead = member.id === me.id || me.is_manager || me.can_manage_payroll || isInHrCare
      return mayRead ? profileView(member, company.slug) : refuse(403, 'You are not allowed to do this.')
    })
  },
}
