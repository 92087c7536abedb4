import { hosted, unbuilt } from '@/core/ui/hosted'
import type { ManagerViews } from '@/manager/shared/managerViews'

/** What each view of the manager's workspace shows; every one is a chunk of its own. */
export const managerViews: ManagerViews = {
  __landing__: unbuilt('ManagerLanding'),
  'employee-management': unbuilt('EmployeeManagementView'),
  'advanced-management': hosted('ServicesHub', () => import('./ServicesHub')),
  'booking-checkout': unbuilt('BookingCheckoutView'),
  'payments-hub': unbuilt('PaymentsHubView'),
  overview: unbuilt('OverviewView'),
  'available-shifts': {
    ...unbuilt('AssignedShiftsView'),
    frame: { title: 'Shifts & Availability', subtitle: 'View assigned shifts and manage availability.' },
  },
  'available-shifts-fullscreen': {
    ...unbuilt('FullScreenShiftsView'),
    frame: { title: 'Available Shifts (Full Screen)', subtitle: 'View assigned shifts in a full-screen calendar.' },
  },
  'available-slots': {
    ...unbuilt('ManagerAvailabilityCalendar'),
    frame: { title: 'Available Slots (Bookable)', subtitle: 'View and manage bookable availability across your team.' },
  },
  'time-tracking': {
    ...unbuilt('TimeEntriesPage'),
    frame: {
      title: 'Time Tracking',
      subtitle: 'Approve employee punches and keep payroll-ready records.',
      fullWidth: true,
    },
  },
  'time-tracking-fraud': {
    ...unbuilt('FraudAnomaliesPage'),
    frame: {
      title: 'Fraud / Anomalies',
      subtitle: 'Detect new devices, new locations, multi-IP, and off-trusted-network clock-ins.',
      fullWidth: true,
    },
  },
  'time-tracking-locations': {
    ...unbuilt('PunchLocationsPage'),
    frame: {
      title: 'Punch Locations',
      subtitle: 'Review advisory on-punch location evidence without blocking employee time logging.',
      fullWidth: true,
    },
  },
  'shift-monitoring': {
    ...unbuilt('ShiftMonitoringNotice'),
    frame: { title: 'Shift Monitoring', subtitle: 'Coming soon' },
  },
  team: unbuilt('ShiftManagementPage'),
  'team-activity': {
    ...unbuilt('TeamActivityOverview'),
    frame: { title: 'Team Activity', subtitle: 'Live activity and recent events across your team.' },
  },
  'master-calendar': {
    ...unbuilt('EnhancedMasterCalendar'),
    frame: { title: 'Master Calendar', subtitle: 'Manage events and schedules across your organization.' },
  },
  'candidate-funnel': {
    ...unbuilt('CandidateFunnelChart'),
    frame: { title: 'Candidate Funnel', subtitle: 'Track candidates through pipeline stages.' },
  },
  'job-openings': unbuilt('JobPostingsPage'),
  'recruiter-performance': {
    ...unbuilt('RecruiterPerformanceMetrics'),
    frame: { title: 'Recruiter Performance', subtitle: 'KPIs and metrics per recruiter.' },
  },
  'candidate-search': {
    ...unbuilt('CandidateSearchPanel'),
    frame: { title: 'Candidate Search', subtitle: 'Find and filter candidates quickly.' },
  },
  'feedback-notes': {
    ...unbuilt('CandidateFeedbackNotes'),
    frame: { title: 'Feedback & Notes', subtitle: 'Log feedback and maintain notes.' },
  },
  'recruiter-availability': {
    ...unbuilt('RecruiterAvailabilityTracker'),
    frame: { title: 'Recruiter Availability', subtitle: 'Review and adjust individual availability.' },
  },
  'recent-bookings': unbuilt('RecentBookingsView'),
  meetings: unbuilt('TeamMeetingsPage'),
  training: unbuilt('TrainingAdminPage'),
  communications: unbuilt('ManagerCommunicationsPage'),
  'field-photos': unbuilt('ManagerFieldPhotosPage'),
  leaves: unbuilt('LeaveManagementPage'),
  'swap-approvals': unbuilt('ShiftSwapApprovalsPanel'),
  'employee-profiles': unbuilt('EmployeeProfilesPage'),
  'add-member': {
    ...unbuilt('AddTeamMemberForm'),
    frame: {
      title: 'Add Team Member',
      subtitle:
        'Create employee or manager profiles with immediate portal access. Strong passwords and consent are required for enterprise compliance.',
    },
  },
  'website-pages': unbuilt('WebsiteSuite'),
  tickets: unbuilt('SupportTicketsPage'),
  'saved-payrolls': unbuilt('SavedPayrollsPage'),
  roe: unbuilt('RecordOfEmploymentPage'),
  T4: unbuilt('T4SlipsPage'),
  W2: unbuilt('W2FormsPage'),
  'payroll-raw': unbuilt('RawPayrollPage'),
  'payroll-audit': unbuilt('PayrollAuditPage'),
  invoices: unbuilt('PayrollBillingInvoices'),
  CompanyProfile: unbuilt('CompanyProfilePage'),
  payroll: unbuilt('PayrollManagementPage'),
  Tax: unbuilt('TaxFormsNotice'),
  audit: unbuilt('PayrollAuditHistoryPage'),
  attendance: unbuilt('AttendanceCalendarPage'),
  settings: unbuilt('SettingsHub'),
  'candidate-profile': hosted('ClientProfileSettings', () => import('@/booking/client/account/ClientProfileSettings')),
}
