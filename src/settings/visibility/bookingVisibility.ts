// Which details of a booked slot employees see, and what they may do to their own availability.

export const defaultBookingVisibility = {
  show_client_name: true,
  show_client_email: true,
  show_service_name: true,
  show_service_duration: true,
  show_service_price: false,
  show_payment_status: true,
  show_paid_amount: true,
  show_booking_notes: false,
  show_meeting_link: true,
}
export type BookingVisibilitySettings = typeof defaultBookingVisibility
export type VisibilityFlag = keyof BookingVisibilitySettings

export const defaultAvailabilityPermissions = { can_close_slots: false }
export type AvailabilityPermissions = typeof defaultAvailabilityPermissions

interface VisibilityGroup {
  title: string
  flags: { name: VisibilityFlag; label: string; hint?: string; isOptional?: boolean }[]
}

export const visibilityGroups: VisibilityGroup[] = [
  {
    title: 'Identity',
    flags: [
      { name: 'show_client_name', label: 'Client name' },
      { name: 'show_client_email', label: 'Client email' },
    ],
  },
  {
    title: 'Service & money',
    flags: [
      { name: 'show_service_name', label: 'Service name' },
      { name: 'show_service_duration', label: 'Service duration' },
      {
        name: 'show_service_price',
        label: 'Service price',
        hint: 'If ON, artists can see list price for the booked service',
        isOptional: true,
      },
      { name: 'show_payment_status', label: 'Payment status', hint: 'e.g., paid, unpaid, refunded' },
      {
        name: 'show_paid_amount',
        label: 'Paid amount',
        hint: 'Sum of succeeded/paid transactions for the appointment',
      },
    ],
  },
  {
    title: 'Misc',
    flags: [
      { name: 'show_booking_notes', label: 'Booking notes' },
      { name: 'show_meeting_link', label: 'Meeting link' },
    ],
  },
]

export const previewLines: { flag: VisibilityFlag; label: string; sample: string }[] = [
  { flag: 'show_client_name', label: 'Name', sample: 'Jordan Rivera' },
  { flag: 'show_client_email', label: 'Email', sample: 'jordan@example.com' },
  { flag: 'show_service_name', label: 'Service', sample: 'Brow Wax & Tint' },
  { flag: 'show_service_duration', label: 'Duration', sample: '20 min' },
  { flag: 'show_service_price', label: 'Price', sample: '$35.00' },
  { flag: 'show_payment_status', label: 'Status', sample: 'paid' },
  { flag: 'show_paid_amount', label: 'Paid', sample: '$35.00' },
  { flag: 'show_meeting_link', label: 'Meeting link', sample: 'https://meet.example.com/appt-123' },
  { flag: 'show_booking_notes', label: 'Notes', sample: 'Client prefers dark tint' },
]
