import { guarded, type RouteEntry, redirect, screen } from './entries'

/** The employee's pages stand under two prefixes: the back end calls employees recruiters. All need a session. */
export const employeeRoutes: RouteEntry[] = [
  ...['/recruiter', '/employee'].flatMap((prefix) =>
    [
      screen(`${prefix}/invitations`, 'InvitationsPage', () => import('@/recruiting/invitations/InvitationsPage')),
      redirect(`${prefix}/questionnaires`, `${prefix}/invitations?section=forms`),
      screen(
        `${prefix}/upcoming-meetings`,
        'UpcomingMeetingsPage',
        () => import('@/employee/meetings/UpcomingMeetingsPage'),
      ),
      screen(
        `${prefix}/public-link`,
        'PublicBookingLinkPage',
        () => import('@/employee/public_link/PublicBookingLinkPage'),
      ),
      screen(
        `${prefix}/candidate-search`,
        'CandidateSearchPage',
        () => import('@/recruiting/candidate_search/CandidateSearchPage'),
      ),
      screen(`${prefix}/my-time`, 'MyTimePage', () => import('@/employee/my_time/MyTimePage')),
      screen(`${prefix}/home`, 'EmployeeHomePage', () => import('@/employee/home/EmployeeHomePage')),
      screen(`${prefix}/my-training`, 'MyTrainingPage', () => import('@/training/my_training/MyTrainingPage')),
      screen(
        `${prefix}/communications`,
        'CommunicationsPage',
        () => import('@/training/communications/CommunicationsPage'),
      ),
      screen(
        `${prefix}/my-calendar`,
        'MyGoogleCalendarPage',
        () => import('@/employee/google_calendar/MyGoogleCalendarPage'),
      ),
      screen(`${prefix}/field-photos`, 'FieldPhotosPage', () => import('@/employee/field_photos/FieldPhotosPage')),
      redirect(`${prefix}/my-shifts`, `${prefix}/my-time`),
      redirect(prefix, `${prefix}/my-time`),
      screen(`${prefix}/*`, 'EmployeeDashboard', () => import('@/employee/dashboard/EmployeeDashboard')),
      screen(
        `${prefix}/candidates/:email`,
        'CandidateProfilePage',
        () => import('@/recruiting/candidate_profile/CandidateProfilePage'),
      ),
      screen(
        `${prefix}/candidates`,
        'CandidateProfilePage',
        () => import('@/recruiting/candidate_profile/CandidateProfilePage'),
      ),
    ].map(guarded),
  ),
  guarded(screen('/calendar', 'MyAvailabilityCalendar', () => import('@/recruiting/interview/MyAvailabilityCalendar'))),
  guarded(
    screen(
      '/recruiter-stats/:recruiterId',
      'RecruiterStatsPage',
      () => import('@/recruiting/recruiter_stats/RecruiterStatsPage'),
    ),
  ),
]
