/**
 * Holds the fixed content of the status page and the rule for its headlines. The status words tie
 * the parts together: each status or severity is a key into statusTones for its chip color, and
 * statusHeadline compares with 'Operational' letter by letter. One component with another word is
 * enough for "Status Update", while an empty list counts as all well.
 */
export const statusTones: Record<string, 'success' | 'warning' | 'info'> = {
  Operational: 'success',
  'Minor Degradation': 'warning',
  Maintenance: 'info',
}

/**
 * The order matters: StatusPage takes the first three entries as the core components and pairs
 * them with its icons. Names must differ, as they are the keys of the rendered cards.
 */
export const statusComponents = [
  {
    name: 'Korvanta Dashboard & Login',
    status: 'Operational',
    description: 'Users can reach their dashboard and manage their teams normally.',
  },
  {
    name: 'Booking & Appointments API',
    status: 'Operational',
    description: 'Creating and editing appointments, and customer bookings, run as expected.',
  },
  {
    name: 'Stripe Payments & Checkout',
    status: 'Operational',
    description: 'Payment processing and tax calculation through Stripe work fully.',
  },
  {
    name: 'Payroll & Compliance (US & Canada)',
    status: 'Operational',
    description: 'Payroll exports and W-2, T4 and ROE generation are active.',
  },
  {
    name: 'Website Builder / Hosting',
    status: 'Operational',
    description: 'Editing templates, saving and publishing work normally.',
  },
  {
    name: 'Notifications & Marketing Emails',
    status: 'Operational',
    description: 'Notifications and campaigns are being sent successfully.',
  },
  {
    name: 'API & Integrations (Zapier, Jitsi, etc.)',
    status: 'Operational',
    description: 'All external integrations are connected and running.',
  },
]

/**
 * Here `severity` picks the chip and its color, while `status` is a free sentence at the foot of
 * the card. Entries appear in the order given.
 */
export const statusIncidents = [
  {
    date: 'October 10, 2025',
    severity: 'Minor Degradation',
    issue: 'A misconfigured caching layer temporarily slowed the appointment-booking API.',
    impact: '4% of requests saw higher latency for about 18 minutes.',
    resolution: 'We reverted the update and redeployed a stable cache instance.',
    status: 'Resolved at 2:42 PM EST.',
  },
]

/**
 * Only passedAt is computed with; the date and window are shown as written, so a new maintenance
 * needs all of them changed together.
 */
export const scheduledMaintenance = {
  date: 'October 20, 2025',
  /** The end of that day in the window's time zone; from then on it is no longer announced. */
  passedAt: '2025-10-21T00:00:00-05:00',
  window: '1:00 AM to 3:00 AM EST',
  affected: 'Payroll and compliance export modules.',
  description:
    'We will optimize the system and update the tax rules. Payroll processing may be delayed during the window.',
}

/**
 * Finished texts, shown in this order.
 */
export const uptimeRows = [
  { period: 'Last 24 hours', uptime: '100%', downtime: '0 min' },
  { period: 'Last 7 days', uptime: '99.97%', downtime: '3 min' },
  { period: 'Last 30 days', uptime: '99.99%', downtime: '4 min' },
  { period: 'Last 90 days', uptime: '99.98%', downtime: '18 min' },
]

/** The good news, as long as it is true of all these components. */
export const statusHeadline = (components: readonly { status: string }[], allIsWell: string) =>
  components.every(({ status }) => status === 'Operational') ? allIsWell : 'Status Update'
