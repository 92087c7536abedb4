export interface FirstRead {
  /** `:name` stands for a part of the route's path or of its query, or for a value that the shell page knows. */
  path: string
  /** The screen makes it without a session, also for somebody who is signed in. */
  asVisitor?: boolean
}

const shellOf = (slug: string): FirstRead => ({ path: `/api/public/${slug}/website-shell?v=:siteVersion` })
const asVisitor = (path: string): FirstRead => ({ path, asVisitor: true })

const SHELL = shellOf(':slug')
const WEBSITE = { path: '/api/public/:slug/website' }
const COMPANY = { path: '/public/:slug/company-info' }

/** By the path: the view that a wide window shows at once, whose code is not a part of the path's screen. */
export const wideViews: Record<string, string> = { '/manager/dashboard': 'EmployeeManagementView' }

/**
 * The reads that a screen begins with, by the kind of host. The shell page starts them while the application's code is still
 * on its way; the screen is given an answer only if it asks for the very same, as the same user. Only the build reads this
 * table.
 */
export const firstReads: Record<'platform' | 'tenant', Record<string, FirstRead[]>> = {
  platform: {
    PublicSite: [WEBSITE],
    PublicServicesPage: [WEBSITE],
    ServiceDetailPage: [
      SHELL,
      COMPANY,
      asVisitor('/public/:slug/service/:serviceId'),
      asVisitor('/public/:slug/service/:serviceId/employees'),
    ],
    CheckoutRoute: [
      SHELL,
      COMPANY,
      { path: '/public/:slug/payments-policy' },
      { path: '/public/:slug/reviews-settings' },
    ],
    PublicJobsPage: [SHELL, asVisitor('/api/public/:slug/jobs?sort=newest&page=1&page_size=25')],
    ClientDashboardRoute: [shellOf(':site'), { path: '/api/client/bookings?slug=:site' }],
    MyTimePage: [{ path: '/recruiter/calendar?start_date=:weekAgo&end_date=:weekAhead' }],
    ManagerWorkspace: [{ path: '/auth/me' }],
    EmployeeManagementView: [
      { path: '/manager/recruiters' },
      { path: '/manager/candidates/conversion-requests?status=pending' },
      { path: '/api/departments' },
    ],
  },
  tenant: {
    PublicSite: [asVisitor('/public/website')],
  },
}
