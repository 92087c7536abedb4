/*
 * Declares lists of routes for employees, managers, tenants' links and payroll, with two kinds of
 * page entry. `screen` is given an import and loads its page on the first visit; `unbuilt` is
 * given only a path and a page's name, with no import. `guarded` and `redirect` work on single
 * entries, so a list may mix entries with and without the demand for a session. The employee's
 * paths are written once and produced for both prefixes, and a redirect keeps the prefix it came
 * from: '/employee/my-shifts' leads to '/employee/my-time'.
 */
import { guarded, ofTenant, type RouteEntry, redirect, screen, unbuilt } from './entries'

/**
 * Both after-visit redirects are exports of this one module, so they share its import and are told
 * apart by name.
 */
const shortLinks = () => import('../../booking/confirmation/PostServiceRedirects')

/** The employee's pages stand under two prefixes: the back end calls employees recruiters. */
export const employeeRoutes: RouteEntry[] = [
  ...['/recruiter', '/employee'].flatMap((prefix) => [
    unbuilt(`${prefix}/invitations`, 'InvitationsPage'),
    unbuilt(`${prefix}/questionnaires`, 'QuestionnairesRedirect'),
    unbuilt(`${prefix}/upcoming-meetings`, 'UpcomingMeetingsPage'),
    unbuilt(`${prefix}/public-link`, 'PublicBookingLinkPage'),
    unbuilt(`${prefix}/candidate-search`, 'CandidateSearchPage'),
    unbuilt(`${prefix}/my-time`, 'MyTimePage'),
    unbuilt(`${prefix}/home`, 'EmployeeHomePage'),
    unbuilt(`${prefix}/my-training`, 'MyTrainingPage'),
    unbuilt(`${prefix}/communications`, 'CommunicationsPage'),
    unbuilt(`${prefix}/my-calendar`, 'MyGoogleCalendarPage'),
    unbuilt(`${prefix}/field-photos`, 'FieldPhotosPage'),
    redirect(`${prefix}/my-shifts`, `${prefix}/my-time`),
    guarded(redirect(prefix, `${prefix}/my-time`)),
    guarded(unbuilt(`${prefix}/*`, 'EmployeeDashboard')),
    unbuilt(`${prefix}/candidates/:email`, 'CandidateProfilePage'),
    unbuilt(`${prefix}/candidates`, 'CandidateProfilePage'),
  ]),
  unbuilt('/recruiter-stats/:recruiterId', 'RecruiterStatsPage'),
]

/**
 * Several paths name ManagerDashboardPage. '/manager/:view' catches the one-part addresses that no
 * literal path claims, while '/manager/payroll' and its like are more specific and match without a
 * `view` parameter. '/manager' itself has no page and leads on to the dashboard. The guard around
 * that redirect is separate from the one on its target, since `guarded` marks a copy of the one
 * entry it is given and nothing else.
 */
export const managerRoutes: RouteEntry[] = [
  guarded(unbuilt('/manager/dashboard', 'ManagerDashboardPage')),
  guarded(unbuilt('/manager/:view', 'ManagerDashboardPage')),
  guarded(redirect('/manager', '/manager/dashboard')),
  unbuilt('/manager/support-consent', 'SupportConsentPage'),
  unbuilt('/manager/onboarding', 'OnboardingPlanPage'),
  unbuilt('/manager/attendance-summaries', 'AttendanceSummariesPage'),
  unbuilt('/manager/candidates', 'CandidateBookingsPage'),
  unbuilt('/manager/job-openings', 'JobPostingsPage'),
  unbuilt('/manager/candidates-management', 'CandidateBookingsPage'),
  unbuilt('/manager/interview-stages', 'InterviewStagesPage'),
  unbuilt('/manager/add-member', 'ManagerDashboardPage'),
  unbuilt('/manager/payroll', 'ManagerDashboardPage'),
  unbuilt('/manager/employee-profiles', 'ManagerDashboardPage'),
  unbuilt('/manager/add-recruiter', 'AddTeamMemberForm'),
  unbuilt('/manager/payroll/retirement', 'RetirementPlanSettingsPage'),
  unbuilt('/manager/service-management', 'ServiceManagement'),
  unbuilt('/manager/employee-availability', 'EmployeeAvailabilityManagement'),
  unbuilt('/manager/audit-history', 'PayrollAuditHistoryPage'),
  unbuilt('/manager/attendance-calendar', 'AttendanceCalendarPage'),
  unbuilt('/manager/employee-shift-view', 'EmployeeShiftViewPage'),
  unbuilt('/manager/payments', 'PaymentsManager'),
  unbuilt('/manager/analytics', 'EnterpriseAnalytics'),
]

/** Kiosk pages, more pages of tenants and websites, payroll pages. */
export const furtherRoutes: RouteEntry[] = [
  screen('/kiosk/pay/:token', 'KioskCheckoutPage', () => import('../../booking/links/KioskCheckoutPage')),
  screen('/kiosk/success', 'KioskSuccessPage', () => import('../../booking/links/KioskSuccessPage')),
  screen('/:slug/reviews', 'PublicReviewsPage', () => import('../../booking/reviews/PublicReviewsPage'), ofTenant),
  unbuilt('/manager/website', 'WebsiteManagerPage'),
  unbuilt('/manager/website/editor', 'WebsiteEditorPage'),
  screen('/:slug/vip', 'CouponLandingRedirect', () => import('../CouponLandingRedirect')),
  screen('/:slug/anniversary', 'CouponLandingRedirect', () => import('../CouponLandingRedirect')),
  unbuilt('/admin/CompanyProfile', 'CompanyProfilePage'),
  unbuilt('/payroll/download/:id', 'PayrollDownloadPage'),
  unbuilt('/payroll/portal', 'PayslipPortalPage'),
  unbuilt('/manager/payroll/raw', 'RawPayrollPage'),
  unbuilt('/manager/payroll/audit', 'PayrollAuditPage'),
]

/**
 * The cancellation page is named for both forms of its address, with the token in the path and
 * without it, because '/cancel-booking/:token' does not match an address that ends before the
 * token.
 */
export const remainingRoutes: RouteEntry[] = [
  unbuilt('/calendar', 'MyAvailabilityCalendar'),
  unbuilt('/analytics', 'AnalyticsDashboard'),
  unbuilt('/cancel-booking', 'CandidateBookingCancelPage'),
  unbuilt('/cancel-booking/:token', 'CandidateBookingCancelPage'),
]

/**
 * The two '/client' paths use the shared import above, and the name in the second argument decides
 * which export is shown. It has to be spelled exactly like the export; the type of `screen` makes
 * a mismatch a compile error.
 */
export const lastRoutes: RouteEntry[] = [
  unbuilt('/manage/website/layout-lab', 'LayoutLabPage'),
  screen('/client/reschedule', 'PostServiceRescheduleRedirect', shortLinks),
  screen('/client/cancel', 'PostServiceCancelRedirect', shortLinks),
]
