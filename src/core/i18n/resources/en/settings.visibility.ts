/*
 * Supplies the English wording for deciding which booking details artists see, and whether
 * employees may cut their own availability short. The show_ keys tie the parts together: the same
 * key finds a flag's label, its hint if it has one, and its line in the sample booking used for
 * the preview.
 */
import { section } from '../../section'

/**
 * All nine keys in flags have an entry in sample, so a new flag needs both. Only three have a
 * hint, so a lookup in hints must cope with finding nothing. The sample is one coherent booking:
 * the price and the paid amount are both $35.00 and the status is paid, so change these three
 * together. Its order differs from flags at the end, where the meeting link comes before the
 * notes.
 */
export const visibilityTexts = section('settings.visibility', {
  title: 'Artist Visibility & Permissions',
  description: 'Control what booked slots reveal and what employees can do to availability',
  restore: 'Restore recommended defaults',
  reset: 'Reset to defaults',
  save: 'Save all settings',
  quickToggles: 'Quick toggles',
  groups: {
    identity: { title: 'Identity', show: 'Show identity', hide: 'Hide identity' },
    service: { title: 'Service & money', show: 'Show service & money', hide: 'Hide service & money' },
    misc: { title: 'Misc', show: 'Show misc', hide: 'Hide misc' },
  },
  flags: {
    show_client_name: 'Client name',
    show_client_email: 'Client email',
    show_service_name: 'Service name',
    show_service_duration: 'Service duration',
    show_service_price: 'Service price',
    show_payment_status: 'Payment status',
    show_paid_amount: 'Paid amount',
    show_booking_notes: 'Booking notes',
    show_meeting_link: 'Meeting link',
  },
  hints: {
    show_service_price: 'If ON, artists can see list price for the booked service',
    show_payment_status: 'e.g., paid, unpaid, refunded',
    show_paid_amount: 'Sum of succeeded/paid transactions for the appointment',
  },
  preview: 'Preview (what artists will see)',
  /** A booking as an example, line by line. */
  sample: {
    show_client_name: { label: 'Name', value: 'Jordan Rivera' },
    show_client_email: { label: 'Email', value: 'jordan@example.com' },
    show_service_name: { label: 'Service', value: 'Brow Wax & Tint' },
    show_service_duration: { label: 'Duration', value: '20 min' },
    show_service_price: { label: 'Price', value: '$35.00' },
    show_payment_status: { label: 'Status', value: 'paid' },
    show_paid_amount: { label: 'Paid', value: '$35.00' },
    show_meeting_link: { label: 'Meeting link', value: 'https://meet.example.com/appt-123' },
    show_booking_notes: { label: 'Notes', value: 'Client prefers dark tint' },
  },
  permissions: {
    title: 'Employee Permissions (Availability Control)',
    closeSlots: 'Allow employees to Close/Truncate their availability for a day',
    closeSlotsHelp: 'Enables the Bulk ▸ Close rest of day / Truncate day to time actions in the availability calendar',
  },
})
