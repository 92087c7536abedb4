import { section } from '../../section'

/** One employee's connection to Google Calendar, as its manager sees it; their own page says the same in English. */
export const calendarConnectionTexts = section('settings.calendarConnection', {
  connected: 'Connected',
  notConnected: 'Not connected',
  account: 'Connected account',
  someAccount: 'Google account',
  lastSync: 'Last sync',
  never: 'Never',
  calendar: 'Selected calendar',
  primary: 'Primary',
  calendarsFailed: 'Unable to load the calendars.',
  connectFailed: 'Unable to start Google Calendar connection.',
  disconnected: 'Google Calendar disconnected.',
  disconnectFailed: 'Unable to disconnect Google Calendar.',
})
