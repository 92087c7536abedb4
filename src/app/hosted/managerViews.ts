import { hosted } from '@/core/ui/hosted'
import type { ManagerViews } from '@/manager/shared/managerViews'
import { ManagerLanding } from '@/manager/views/ManagerLanding'

/** What each view of the manager's workspace shows; every one is a chunk of its own. */
export const managerViews: ManagerViews = {
  // A phone's first view comes with the workspace.
  __landing__: { screen: 'ManagerLanding', Component: ManagerLanding },
  'employee-management': hosted('EmployeeManagementView', () => import('@/manager/employees/EmployeeManagementView')),
  'advanced-management': hosted('ServicesHub', () => import('./ServicesHub')),
  'booking-checkout': hosted('BookingCheckoutView', () => import('@/services/checkout_calendar/BookingCheckoutView')),
  'payments-hub': hosted('PaymentsHubView', () => import('./PaymentsHubView')),
  overview: hosted('OverviewView', () => import('@/manager/views/OverviewView')),
  'available-shifts': {
    ...hosted('AssignedShiftsView', () => import('@/scheduling/day_calendar/AssignedShiftsView')),
    frame: { title: 'Shifts & Availability', subtitle: 'View assigned shifts and manage availability.' },
  },
  'available-shifts-fullscreen': {
    ...hosted('FullScreenShiftsView', () => import('@/scheduling/day_calendar/AssignedShiftsView')),
    frame: { title: 'Available Shifts (Full Screen)', subtitle: 'View assigned shifts in a full-screen calendar.' },
  },
  'available-slots': {
    ...hosted('ManagerAvailabilityCalendar', () => import('@/scheduling/availability/ManagerAvailabilityCalendar')),
    frame: {
      isRepeated: true,
      title: 'Available Slots (Bookable)',
      subtitle: 'View and manage bookable availability across your team.',
      plain: true,
    },
  },
  'time-tracking': {
    ...hosted('TimeEntriesPage', () => import('@/time/entries/TimeEntriesPage')),
    frame: {
      title: 'Time Tracking',
      subtitle: 'Approve employee punches and keep payroll-ready records.',
      fullWidth: true,
      plain: true,
    },
  },
  'time-tracking-fraud': {
    ...hosted('FraudAnomaliesPage', () => import('@/time/anomalies/FraudAnomaliesPage')),
    frame: {
      title: 'Fraud / Anomalies',
      subtitle: 'Detect new devices, new locations, multi-IP, and off-trusted-network clock-ins.',
      fullWidth: true,
      plain: true,
    },
  },
  'time-tracking-locations': {
    ...hosted('PunchLocationsPage', () => import('@/time/locations/PunchLocationsPage')),
    frame: {
      title: 'Punch Locations',
      subtitle: 'Review advisory on-punch location evidence without blocking employee time logging.',
      fullWidth: true,
      plain: true,
    },
  },
  'shift-monitoring': {
    ...hosted('ShiftMonitoringNotice', () => import('@/manager/views/ShiftMonitoringNotice')),
    frame: { title: 'Shift Monitoring', subtitle: 'Coming soon' },
  },
  team: hosted('ShiftManagementPage', () => import('@/scheduling/shifts/ShiftManagementPage')),
  'team-activity': {
    ...hosted('TeamActivityOverview', () => import('@/recruiting/widgets/summaryTables')),
    frame: { title: 'Team Activity', subtitle: 'Live activity and recent events across your team.' },
  },
  'master-calendar': {
    ...hosted('EnhancedMasterCalendar', () => import('@/recruiting/widgets/EnhancedMasterCalendar')),
    frame: { title: 'Master Calendar', subtitle: 'Manage events and schedules across your organization.' },
  },
  'candidate-funnel': {
    ...hosted('CandidateFunnelChart', () => import('@/recruiting/widgets/summaryTables')),
    frame: { title: 'Candidate Funnel', subtitle: 'Track candidates through pipeline stages.' },
  },
  'job-openings': hosted('JobPostingsView', () => import('@/recruiting/job_postings/JobPostingsPage')),
  'recruiter-performance': {
    ...hosted('RecruiterPerformanceMetrics', () => import('@/recruiting/widgets/summaryTables')),
    frame: { isRepeated: true, title: 'Recruiter Performance', subtitle: 'KPIs and metrics per recruiter.' },
  },
  'candidate-search': {
    ...hosted('CandidateSearchPanel', () => import('@/recruiting/candidate_search/CandidateSearchPanel')),
    frame: { isRepeated: true, title: 'Candidate Search', subtitle: 'Find and filter candidates quickly.' },
  },
  'feedback-notes': {
    ...hosted('CandidateFeedbackNotes', () => import('@/recruiting/widgets/CandidateFeedbackNotes')),
    frame: { isRepeated: true, title: 'Feedback & Notes', subtitle: 'Log feedback and maintain notes.' },
  },
  'recruiter-availability': {
    ...hosted('RecruiterAvailabilityTracker', () => import('@/recruiting/widgets/summaryTables')),
    frame: {
      isRepeated: true,
      title: 'Recruiter Availability',
      subtitle: 'Review and adjust individual availability.',
    },
  },
  'recent-bookings': hosted('RecentBookingsView', () => import('@/manager/views/RecentBookingsView')),
  meetings: hosted('TeamMeetingsPage', () => import('@/scheduling/team_meetings/TeamMeetingsPage')),
  training: hosted('TrainingAdminPage', () => import('@/training/admin/TrainingAdminPage')),
  communications: hosted(
    'ManagerCommunicationsPage',
    () => import('@/training/communications/ManagerCommunicationsPage'),
  ),
  'field-photos': hosted('ManagerFieldPhotosPage', () => import('@/time/field_photos/ManagerFieldPhotosPage')),
  leaves: hosted('LeaveManagementPage', () => import('@/leave/page/LeaveManagementPage')),
  'swap-approvals': {
    ...hosted('ShiftSwapApprovalsPanel', () => import('@/employee/swaps/ShiftSwapApprovalsPanel')),
    frame: {
      title: 'Swap Approvals',
      subtitle: 'Decide the swaps that two employees have agreed on.',
      plain: true,
    },
  },
  'employee-profiles': hosted('EmployeeProfilesPage', () => import('@/manager/employee_profile/EmployeeProfilesPage')),
  'add-member': {
    ...hosted('AddTeamMemberForm', () => import('@/manager/add_member/AddTeamMemberForm')),
    frame: {
      title: 'Add Team Member',
      subtitle:
        'Create employee or manager profiles with immediate portal access. Strong passwords and consent are required for enterprise compliance.',
    },
  },
  'website-pages': hosted('WebsiteSuite', () => import('@/website/suite/WebsiteSuite')),
  tickets: hosted('SupportTicketsPage', () => import('@/platform_admin/tenant_support/SupportTicketsPage')),
  'saved-payrolls': hosted('SavedPayrollsPage', () => import('@/payroll/saved/SavedPayrollsPage')),
  roe: hosted('RecordOfEmploymentPage', () => import('@/payroll/year_end/roe/RecordOfEmploymentPage')),
  T4: hosted('T4SlipsPage', () => import('@/payroll/year_end/t4/T4SlipsPage')),
  W2: hosted('W2FormsPage', () => import('@/payroll/year_end/w2/W2FormsPage')),
  'payroll-raw': hosted('RawPayrollPage', () => import('@/payroll/ledger/RawPayrollPage')),
  'payroll-audit': hosted('PayrollAuditPage', () => import('@/payroll/audit/PayrollAuditPage')),
  invoices: hosted('PayrollBillingInvoices', () => import('@/payroll/billing/PayrollBillingInvoices')),
  CompanyProfile: hosted('CompanyProfilePage', () => import('@/settings/profile/CompanyProfilePage')),
  payroll: hosted('PayrollManagementPage', () => import('@/payroll/run/PayrollManagementPage')),
  Tax: hosted('TaxFormsNotice', () => import('@/manager/views/TaxFormsNotice')),
  audit: hosted('PayrollAuditHistoryPage', () => import('@/payroll/audit/PayrollAuditHistoryPage')),
  attendance: hosted('AttendanceCalendarPage', () => import('@/payroll/attendance/AttendanceCalendarPage')),
  settings: hosted('SettingsHub', () => import('./SettingsHub')),
  'candidate-profile': hosted('ClientProfileSettings', () => import('@/booking/client/account/ClientProfileSettings')),
}
