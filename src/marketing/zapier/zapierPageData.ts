/*
 * Supplies the Zapier page with its metadata, event groups, actions, recipes and setup steps.
 * Event names in the groups are not typed out but picked from the webhook catalog of the settings,
 * so the page follows that catalog. Recipes and combos, by contrast, mention events inside plain
 * text, which has to be kept up to date by hand.
 */
import BadgeOutlined from '@mui/icons-material/BadgeOutlined'
import EventAvailableOutlined from '@mui/icons-material/EventAvailableOutlined'
import NotificationsActiveOutlined from '@mui/icons-material/NotificationsActiveOutlined'
import StorageOutlined from '@mui/icons-material/StorageOutlined'
import { publicWebUrl } from '@/core/hosts/origins'
import { type WebhookEventGroup, type WebhookEventKey, webhookEventCatalog } from '@/settings/shared/webhookEvents'
import { schemaRecord } from '../shared/blocks/structuredData'

/**
 * Used by the buttons of the hero, the quick start and the closing section, so a moved settings
 * page needs a change only here.
 */
export const zapierSettingsPath = '/settings/zapier'

/**
 * Has no type of its own; its keys are checked when the landing page spreads it into PageMeta. The
 * schema below reuses the title, description and path.
 */
export const zapierMeta = {
  title: 'Zapier for Korvanta — automate bookings, scheduling, break compliance, and payroll',
  description:
    'Connect Korvanta to 6,000+ apps and stream out bookings, shifts, timeclock, break compliance, time off, onboarding and payroll data. Create bookings, employees and shifts from any workflow, beside the built-in QuickBooks and Xero exports.',
  path: '/zapier',
}

export const zapierSchema = schemaRecord('WebPage', {
  name: zapierMeta.title,
  description: zapierMeta.description,
  url: publicWebUrl(zapierMeta.path),
})

/**
 * Walks the groups as given and, within each, keeps the order of the catalog: eventsOf('Leave',
 * 'Onboarding') puts the leave events first, wherever they stand in the catalog. A group without
 * events adds nothing, and a group passed twice would repeat its keys, which the catalog card uses
 * as React keys.
 */
const eventsOf = (...groups: WebhookEventGroup[]) =>
  groups.flatMap((group) => webhookEventCatalog.filter((event) => event.group === group).map(({ key }) => key))

/**
 * An event added to a group named here shows up by itself. A new group stays off the page until
 * one of these entries asks for it. The last two cards each merge two groups.
 */
export const zapierEventGroups = [
  {
    title: 'Booking events',
    emoji: '📅',
    items: eventsOf('Bookings'),
    body: 'Send new bookings, reschedules, cancellations, no-shows and public-link bookings to chat, spreadsheets, CRMs or calendars.',
  },
  {
    title: 'Scheduling & shifts',
    emoji: '👥',
    items: eventsOf('Shifts'),
    body: 'When a shift is published or a swap is requested, notify staff, update a calendar or open a task.',
  },
  {
    title: 'Timeclock & break compliance',
    emoji: '⏱',
    items: eventsOf('Time'),
    body: 'Clock-ins and missed or enforced breaks flow out for alerts, compliance logs and reports.',
  },
  {
    title: 'Leave, onboarding, documents',
    emoji: '🌿',
    items: eventsOf('Leave', 'Onboarding'),
    body: 'Approved time off and signed onboarding paperwork keep HR systems, task boards and emails in step.',
  },
  {
    title: 'Payroll (including raw detail)',
    emoji: '💰',
    items: eventsOf('Payroll', 'Payments'),
    body: 'Finance hears when payroll is finalized or a payment is requested, and receives full rows: regular and overtime hours, gross, net, taxes and deductions.',
  },
]

/**
 * Partial, because an event needs no caption. Typing the keys as WebhookEventKey ties each caption
 * to the catalog's own names, and NamedRow skips the line when the lookup finds nothing.
 */
export const zapierEventCaptions: Partial<Record<WebhookEventKey, string>> = {
  'payroll.details': 'Delivers a full payroll row for each employee: hours, gross, net, taxes and deductions.',
}

/**
 * The titles are text for display, not identifiers to look up: "create_shift / update_shift" puts
 * two actions in one row, so four rows cover five actions.
 */
export const zapierActions = [
  { title: 'create_booking', desc: 'Creates a booking from any form, CRM, chatbot or lead ad.' },
  {
    title: 'create_employee',
    desc: 'Adds staff from an HR or recruiting tool, with role, department, branch and timezone.',
  },
  { title: 'create_shift / update_shift', desc: 'Generates or adjusts shifts from a forecasting or HR workflow.' },
  { title: 'attach_document', desc: 'Sends a signed PDF from an e-signature tool into the employee’s profile.' },
]

/**
 * Spread into IconPointsCard like the workforce capabilities, so the keys must stay prop names and
 * the titles unique. Event and action names within the bullets are not checked by the compiler;
 * after a rename in the catalog, search for them here.
 */
export const zapierRecipes = [
  {
    icon: NotificationsActiveOutlined,
    title: 'Instant break + shift alerts',
    bullets: [
      'Send break.missed and break.enforced to team chat, so that someone follows up the same day.',
      'Push shift.published to your team’s calendars.',
    ],
  },
  {
    icon: StorageOutlined,
    title: 'Build your own payroll lake',
    bullets: [
      'Stream each employee’s hours, taxes and net pay from payroll.details into a spreadsheet, a BI tool or an accounting bridge.',
      'Keep an audit trail outside Korvanta without exporting by hand.',
    ],
  },
  {
    icon: BadgeOutlined,
    title: 'HR + onboarding sync',
    bullets: [
      'Let onboarding.started send your e-sign template, attach the signed PDF back, and hear of it through onboarding.document_signed.',
      'Keep the balances in your HR system current with leave.approved.',
    ],
  },
  {
    icon: EventAvailableOutlined,
    title: 'Lead-to-booking automation',
    bullets: [
      'Turn a CRM stage or a form lead into an appointment with create_booking.',
      'Pipe booking.created and public_booking.created to your CRM or marketing list.',
    ],
  },
]

/**
 * Each line brings its own bullet sign, because the page renders them as plain paragraphs and not
 * as list items. Keep the sign when adding one.
 */
export const zapierPopularCombos = [
  '• booking.created → Slack + Google Calendar + HubSpot contact update',
  '• break.missed → Slack compliance channel + Sheets log',
  '• shift.published → Google Calendar + Trello task',
  '• onboarding.started → SignWell send + attach_document on completion',
  '• payroll.details → loop rows to Sheets / PowerBI / accounting bridge',
]

/**
 * The order matters, as each step relies on the one before: the URL copied in the first is pasted
 * in the second, and the event triggered in the third goes to that hook before actions are added
 * in the fourth.
 */
export const zapierQuickStartSteps = [
  'In Zapier, create a Zap with the “Webhooks by Zapier” trigger “Catch Hook”, and copy its URL.',
  'In Korvanta, open Settings → Integration activity → Zapier → Event hooks, paste the URL and choose the event.',
  'Trigger the event once: create a booking, publish a shift or finalize payroll.',
  'Back in Zapier, add the actions: a chat message, a sheet row, a CRM update, an e-sign request or a call to your own API.',
]
