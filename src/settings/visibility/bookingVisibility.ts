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

/** The switches' groups, in the order in which they are shown. */
export const visibilityGroups = [
  { group: 'identity', flags: ['show_client_name', 'show_client_email'] },
  {
    group: 'service',
    flags: [
      'show_service_name',
      'show_service_duration',
      'show_service_price',
      'show_payment_status',
      'show_paid_amount',
    ],
  },
  { group: 'misc', flags: ['show_booking_notes', 'show_meeting_link'] },
] as const
