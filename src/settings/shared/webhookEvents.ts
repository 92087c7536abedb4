// The platform events that an automation event hook can be attached to.

/** `key` is the hook's `event_type`. */
export const webhookEventCatalog = [
  { group: 'Bookings', key: 'booking.created', label: 'When a new booking is created' },
  { group: 'Bookings', key: 'public_booking.created', label: 'When a public "book with me" link is used' },
  { group: 'Bookings', key: 'booking.cancelled', label: 'When a booking is cancelled' },
  { group: 'Bookings', key: 'booking.updated', label: 'When a booking is rescheduled/updated' },
  { group: 'Bookings', key: 'booking.no_show', label: 'When a client does not show up' },
  {
    group: 'Onboarding',
    key: 'onboarding.started',
    label: 'When onboarding is started for an employee (e-sign/contracts)',
  },
  { group: 'Onboarding', key: 'onboarding.document_signed', label: 'When an onboarding document is attached/signed' },
  { group: 'Leave', key: 'leave.approved', label: 'When a leave request is approved' },
  { group: 'Shifts', key: 'swap.requested', label: 'When a shift swap is requested' },
  { group: 'Time', key: 'timeclock.clock_in', label: 'When a staff member clocks in' },
  { group: 'Time', key: 'break.missed', label: 'When a break is missed/short' },
  { group: 'Time', key: 'break.enforced', label: 'When a break is auto-ended' },
  { group: 'Shifts', key: 'shift.published', label: 'When a shift is published' },
  { group: 'Payroll', key: 'payroll.finalized', label: 'When payroll is finalized' },
  { group: 'Payroll', key: 'payroll.details', label: 'When payroll details are ready (one row per employee)' },
  { group: 'Payments', key: 'payroll.payment_requested', label: 'When a payroll payment is requested' },
  { group: 'Payments', key: 'payroll.payment_status_updated', label: 'When a payroll payment status changes' },
] as const

type WebhookEvent = (typeof webhookEventCatalog)[number]
export type WebhookEventKey = WebhookEvent['key']
export type WebhookEventGroup = WebhookEvent['group']
