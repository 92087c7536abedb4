/*
 * Supplies the English wording for connecting staff calendars to Google, testing access, syncing
 * bookings and retrying syncs that failed. Two further groups cover the connection status of each
 * employee and the log of recent calendar activity. Outbound sync and busy-time blocking have
 * separate texts throughout, because they are separate choices: one sends bookings to Google, the
 * other lets Google events reduce public availability.
 */
import { section } from '../../section'

/**
 * Names in double braces are slots, and the code that fills them must use the same names, so
 * renaming one here means renaming it there. With synced 3 and failed 1, retried reads “Retry
 * complete: 3 synced, 1 still failed.” The phrase in someCalendar is lower case and has its
 * article, so it fits the {{calendar}} slot of verified when there is no name to give. The texts
 * ownerNote and notConnectedYet both send staff to the Employee Dashboard, so a renamed menu entry
 * there has to be changed in each, and in connectOwn.
 */
export const googleCalendarTexts = section('settings.googleCalendar', {
  status: 'Google Calendar status',
  loadFailed: 'Unable to load Google Calendar status.',
  notConfigured:
    'Google Calendar is not configured on the server. Add Google OAuth credentials before connecting calendars.',
  title: 'Staff Calendar Connections',
  description:
    'Staff authorize their own Google accounts. Managers control how Korvanta uses connected calendars for booking sync and optional busy-time blocking.',
  owner: 'Staff calendar owner',
  ownerNote:
    'For staff-owned personal Google accounts, the staff member should connect from Employee Dashboard → Google Calendar. The manager connection button is only for your own calendar or owner-operator setups.',
  connectOwn:
    'Connect your own Google Calendar here, or use Employee Dashboard → Google Calendar. Bookings continue to work even if Google is not connected.',
  notConnectedYet:
    'This staff member has not connected Google Calendar yet. Ask them to connect from Employee Dashboard → Google Calendar; managers should not sign into an employee’s personal Google account.',
  connect: 'Connect my Google Calendar',
  disconnect: 'Disconnect',
  test: 'Test access',
  verified: 'Google Calendar access verified for {{calendar}}.',
  someCalendar: 'the selected calendar',
  testFailed: 'Unable to verify Google Calendar access.',
  sync: 'Sync new and updated Korvanta bookings to Google Calendar',
  rollout:
    'Rollout order: test outbound booking sync first. Enable busy-time blocking only if this staff member wants Google “busy” events, including personal busy blocks, to reduce their public Korvanta availability.',
  busyBlocking: 'Hide Google-busy times from public booking availability',
  updated: 'Google Calendar settings updated.',
  updateFailed: 'Unable to update Google Calendar settings.',
  failed: {
    one: '{{count}} Google Calendar sync item need attention.',
    many: '{{count}} Google Calendar sync items need attention.',
  },
  retry: 'Retry',
  retried: 'Retry complete: {{synced}} synced, {{failed}} still failed.',
  retryFailed: 'Unable to retry failed syncs.',
  staff: {
    title: 'Staff connection status',
    empty: 'No employees yet.',
    employee: 'Employee',
    status: 'Status',
    details: 'Details',
    mustConnect: 'Employee must connect their own Google account.',
    calendar: 'Calendar selected',
    syncOn: 'Sync on',
    syncOff: 'Sync off',
    busyBlockingOn: 'Busy blocking on',
    busyBlockingOff: 'Busy blocking off',
    lastSync: 'Last sync: {{time}}',
  },
  activity: {
    title: 'Recent Google Calendar activity',
    label: 'Calendar activity',
    empty: 'No Google Calendar activity yet.',
    loadFailed: 'Failed to load calendar activity.',
    status: 'Status',
    event: 'Event',
    time: 'Time',
    /** By the back end's codes. */
    words: {
      success: 'success',
      failed: 'failed',
      error: 'error',
      skipped: 'skipped',
      connect: 'connect',
      disconnect: 'disconnect',
      upsert: 'upsert',
      booking: 'booking',
      employee: 'employee',
    },
  },
})
