// The platform events that an automation event hook can be attached to. Their names are texts of the Zapier tab.

/** `key` is the hook's `event_type`. */
export const webhookEventCatalog = [
  { group: 'Bookings', key: 'booking.created' },
  { group: 'Bookings', key: 'public_booking.created' },
  { group: 'Bookings', key: 'booking.cancelled' },
  { group: 'Bookings', key: 'booking.updated' },
  { group: 'Bookings', key: 'booking.no_show' },
  { group: 'Onboarding', key: 'onboarding.started' },
  { group: 'Onboarding', key: 'onboarding.document_signed' },
  { group: 'Leave', key: 'leave.approved' },
  { group: 'Shifts', key: 'swap.requested' },
  { group: 'Time', key: 'timeclock.clock_in' },
  { group: 'Time', key: 'break.missed' },
  { group: 'Time', key: 'break.enforced' },
  { group: 'Shifts', key: 'shift.published' },
  { group: 'Payroll', key: 'payroll.finalized' },
  { group: 'Payroll', key: 'payroll.details' },
  { group: 'Payments', key: 'payroll.payment_requested' },
  { group: 'Payments', key: 'payroll.payment_status_updated' },
] as const

type WebhookEvent = (typeof webhookEventCatalog)[number]
export type WebhookEventKey = WebhookEvent['key']
export type WebhookEventGroup = WebhookEvent['group']
