import { staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { bookingReports } from './bookingReports'
import { clientReports } from './clientReports'
import { dashboardRoutes } from './dashboard'
import { workforceReport } from './workforceReport'

/** Reports keep nothing of their own: every figure is summed from the shared tables when it is asked for. */
export const analytics: SandboxArea = {
  routes(app, backend) {
    dashboardRoutes(app, backend)
    bookingReports(staffRoutes(app, backend), backend)
    clientReports(staffRoutes(app, backend))
    staffRoutes(app, backend, 'can_manage_shifts', 'can_manage_payroll', 'can_manage_onboarding').get(
      '/api/manager/analytics/workforce',
      workforceReport,
    )
  },
}
