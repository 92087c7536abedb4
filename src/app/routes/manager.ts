/*
 * Declares the manager's pages, which reach the browser in three ways. Workspace paths all show
 * one screen, whose first view is loaded along with it; forms tied to a menu view are wrapped in a
 * check of that menu; the others are plain screens with their own import. `guarded` adds the
 * demand for a stored session and is applied entry by entry, so a new page has to ask for it
 * itself.
 */
import type { ManagerViewKey } from '@/manager/shared/managerViews'
import { guarded, type RouteEntry, redirect, type ScreenEntry, screen } from './entries'

/**
 * Gives back the whole module, not the component, because `screen` looks up 'ManagerWorkspace' in
 * what its loader returns.
 */
async function loadWorkspace() {
  const workspace = await import('../hosted/ManagerWorkspace')
  // The route's load settles only after this, so the workspace is not shown before its first view
  // is there. If this fails, the whole load fails.
  await workspace.loadFirstView()
  return workspace
}

/**
 * Serves '/manager/:view' as well as literal paths such as '/manager/payroll'. A literal path is
 * the more specific and binds no `view` parameter, so the workspace cannot rely on that parameter
 * alone.
 */
const workspace = (path: string) => guarded(screen(path, 'ManagerWorkspace', loadWorkspace))

/** A form that loads for all staff, though only those whose menu has the view may save it. */
const forMenuWith = (view: ManagerViewKey, { load, ...entry }: ScreenEntry) =>
  guarded({
    ...entry,
    // Takes the place of the entry's own `load`, which was split off above. The `load()` called
    // inside is that original one, not this method, since a method's short form adds no name to
    // its own scope.
    async load() {
      // Page and guard are fetched side by side; if either import fails, the route does not load.
      const [Page, guard] = await Promise.all([load(), import('@/manager/workspace/MenuGuard')])
      return guard.forMenuWith(view, Page)
    },
  })

/**
 * Stripe's return and refresh addresses both show this page, which therefore has to tell them
 * apart by the path if it treats them differently.
 */
const connectReturn = (path: string) =>
  screen(path, 'StripeConnectReturnPage', () => import('@/services/connect/StripeConnectReturnPage'))

/**
 * '/manager/:view' takes only those one-part addresses that no literal path claims:
 * '/manager/payments' opens PaymentsPage, while an address with an unclaimed name goes to the
 * workspace. A new literal path here thus takes its name away from the workspace's views.
 * '/manager/payroll/retirement' has one part more and never competes with it.
 */
export const managerRoutes: RouteEntry[] = [
  workspace('/manager/dashboard'),
  workspace('/manager/:view'),
  guarded(redirect('/manager', '/manager/dashboard')),
  screen(
    '/manager/support-consent',
    'SupportConsentPage',
    () => import('@/platform_admin/tenant_support/SupportConsentPage'),
  ),
  guarded(screen('/manager/onboarding', 'OnboardingPlanPage', () => import('@/manager/onboarding/OnboardingPlanPage'))),
  guarded(
    screen(
      '/manager/attendance-summaries',
      'AttendanceSummariesPage',
      () => import('@/manager/attendance_summaries/AttendanceSummariesPage'),
    ),
  ),
  guarded(
    screen('/manager/candidates', 'CandidateBookingsPage', () => import('@/recruiting/bookings/CandidateBookingsPage')),
  ),
  guarded(
    screen('/manager/job-openings', 'JobPostingsPage', () => import('@/recruiting/job_postings/JobPostingsPage')),
  ),
  guarded(
    screen(
      '/manager/candidates-management',
      'CandidateBookingsPage',
      () => import('@/recruiting/bookings/CandidateBookingsPage'),
    ),
  ),
  guarded(
    screen(
      '/manager/interview-stages',
      'InterviewStagesPage',
      () => import('@/recruiting/bookings/InterviewStagesPage'),
    ),
  ),
  workspace('/manager/add-member'),
  workspace('/manager/payroll'),
  workspace('/manager/employee-profiles'),
  forMenuWith(
    'add-member',
    screen('/manager/add-recruiter', 'AddTeamMemberPage', () => import('@/manager/add_member/AddTeamMemberPage')),
  ),
  forMenuWith(
    'payroll',
    screen(
      '/manager/payroll/retirement',
      'RetirementPlanSettingsPage',
      () => import('@/payroll/retirement/RetirementPlanSettingsPage'),
    ),
  ),
  forMenuWith(
    'advanced-management',
    screen(
      '/manager/service-management',
      'ServiceManagementPage',
      () => import('@/services/management/ServiceManagement'),
    ),
  ),
  guarded(
    screen(
      '/manager/employee-availability',
      'EmployeeAvailabilityPage',
      () => import('@/services/availability/EmployeeAvailabilityManagement'),
    ),
  ),
  guarded(
    screen(
      '/manager/audit-history',
      'PayrollAuditHistoryRoute',
      () => import('@/payroll/audit/PayrollAuditHistoryPage'),
    ),
  ),
  guarded(
    screen(
      '/manager/attendance-calendar',
      'AttendanceCalendarRoute',
      () => import('@/payroll/attendance/AttendanceCalendarPage'),
    ),
  ),
  guarded(
    screen(
      '/manager/employee-shift-view',
      'EmployeeShiftViewPage',
      () => import('@/scheduling/planner/EmployeeShiftViewPage'),
    ),
  ),
  guarded(screen('/manager/payments', 'PaymentsPage', () => import('@/services/payments/PaymentsPage'))),
  guarded(screen('/manager/analytics', 'AnalyticsRoute', () => import('@/analytics/page/AnalyticsRoute'))),
  guarded(screen('/analytics', 'AnalyticsDashboard', () => import('@/analytics/dashboard/AnalyticsDashboard'))),
  forMenuWith(
    'CompanyProfile',
    screen('/admin/CompanyProfile', 'StandaloneCompanyProfile', () => import('@/settings/profile/CompanyProfilePage')),
  ),
  connectReturn('/settings/payments/stripe/return'),
  connectReturn('/settings/payments/stripe/refresh'),
]
