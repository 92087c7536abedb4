import { guarded, type RouteEntry, redirect, screen, unbuilt } from './entries'

const workspace = (path: string) =>
  guarded(screen(path, 'ManagerWorkspace', () => import('../hosted/ManagerWorkspace')))

const connectReturn = (path: string) =>
  screen(path, 'StripeConnectReturnPage', () => import('@/services/connect/StripeConnectReturnPage'))

export const managerRoutes: RouteEntry[] = [
  workspace('/manager/dashboard'),
  workspace('/manager/:view'),
  guarded(redirect('/manager', '/manager/dashboard')),
  unbuilt('/manager/support-consent', 'SupportConsentPage'),
  guarded(unbuilt('/manager/onboarding', 'OnboardingPlanPage')),
  guarded(unbuilt('/manager/attendance-summaries', 'AttendanceSummariesPage')),
  unbuilt('/manager/candidates', 'CandidateBookingsPage'),
  unbuilt('/manager/job-openings', 'JobPostingsPage'),
  unbuilt('/manager/candidates-management', 'CandidateBookingsPage'),
  unbuilt('/manager/interview-stages', 'InterviewStagesPage'),
  workspace('/manager/add-member'),
  workspace('/manager/payroll'),
  workspace('/manager/employee-profiles'),
  guarded(unbuilt('/manager/add-recruiter', 'AddTeamMemberForm')),
  unbuilt('/manager/payroll/retirement', 'RetirementPlanSettingsPage'),
  guarded(unbuilt('/manager/service-management', 'ServiceManagement')),
  guarded(unbuilt('/manager/employee-availability', 'EmployeeAvailabilityManagement')),
  unbuilt('/manager/audit-history', 'PayrollAuditHistoryPage'),
  unbuilt('/manager/attendance-calendar', 'AttendanceCalendarPage'),
  unbuilt('/manager/employee-shift-view', 'EmployeeShiftViewPage'),
  guarded(unbuilt('/manager/payments', 'PaymentsManager')),
  unbuilt('/manager/analytics', 'EnterpriseAnalytics'),
  unbuilt('/analytics', 'AnalyticsDashboard'),
  unbuilt('/admin/CompanyProfile', 'CompanyProfilePage'),
  connectReturn('/settings/payments/stripe/return'),
  connectReturn('/settings/payments/stripe/refresh'),
]
