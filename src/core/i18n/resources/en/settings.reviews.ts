/*
 * Carries the English wording for review emails sent after an appointment, for publishing the
 * reviews and for offering tips. Each setting under fields groups its label with the tooltip,
 * helper text or placeholder that belongs to it, beside the messages for saving, loading and
 * mistyped tips.
 */
import { section } from '../../section'

/**
 * Units appear only in the wording: delay is in hours, window in days, so a label must change
 * along with its unit. The example 3,5,10 in tipPresets shows the form that mistypedTips asks for,
 * bare numbers with commas between them. The double-braced names in body.tooltip are meant for the
 * manager to read and use in the email override.
 */
export const reviewSettingsTexts = section('settings.reviews', {
  title: 'Reviews & Tips (post-service)',
  subheader: 'Automate post-service review emails and optional tip link',
  mistypedTips: 'Write plain numbers with commas between them.',
  fields: {
    autoSend: {
      label: 'Auto-send review email',
      tooltip: 'If OFF, nothing is sent automatically. You can still trigger sends manually.',
    },
    delay: { label: 'Send after (hours)', helperText: 'Delay after appointment end before sending the email' },
    approval: {
      label: 'Require manager approval',
      tooltip: 'Queue emails and require a manager to approve each before sending.',
    },
    tipLink: {
      label: 'Include tip link in email',
      tooltip: "Adds a secure 'Leave a tip' button in the email alongside 'Leave a review'.",
    },
    tipCheckout: {
      label: 'Show tips in checkout',
      tooltip:
        'If ON, tip options appear in client checkout when online payments are enabled. Turn OFF to hide tips at checkout.',
    },
    autoPublish: {
      label: 'Auto-publish reviews',
      tooltip: 'If ON, client reviews appear on your public page immediately. If OFF, managers can publish later.',
    },
    window: {
      label: 'Client review window (days)',
      helperText: 'Logged-in clients can review visits within this many days of the appointment',
    },
    tipPresets: {
      label: 'Tip presets (comma-separated, e.g. 3,5,10)',
      helperText: 'Shown as quick buttons in the tip flow',
    },
    subject: { label: 'Email subject override', placeholder: 'How did we do?' },
    body: {
      label: 'Email HTML override',
      tooltip:
        'You can use placeholders like {{client_first}}, {{service_name}}, {{date_local}}, {{review_link}}, {{tip_link}}',
      placeholder: 'Leave blank to use the default enterprise template',
    },
  },
  save: 'Save review & tip settings',
  saved: 'Review & tip settings saved.',
  loadFailed: 'Could not load review & tip settings.',
})
