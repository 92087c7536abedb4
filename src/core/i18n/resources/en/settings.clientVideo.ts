/*
 * English wording for switching on Jitsi links in client bookings and shaping their rooms.
 */
import { section } from '../../section'

/**
 * The example host is not fixed here: {{domain}} in domain.helperText has to be filled in when the
 * text is shown.
 */
export const clientVideoTexts = section('settings.clientVideo', {
  title: 'Client Video (Jitsi)',
  description: 'Automatically include a Jitsi video meeting link for client bookings',
  beta: 'Beta',
  enabled: 'Enable Jitsi link for client bookings',
  domain: { label: 'Jitsi domain', helperText: 'e.g. {{domain}}' },
  prefix: { label: 'Room prefix', helperText: 'Used in room name' },
  stableRoom: 'Stable per appointment',
  sharedLink: 'Group sessions share one meeting link (recommended)',
  inEmails: 'Include video link in client emails',
  loadFailed: 'Failed to load client video policy.',
})
