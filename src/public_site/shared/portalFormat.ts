/** Chip colors of a client's notifications; any other status shows the default one. */
export const clientNotificationStatusColors: Record<string, 'primary' | 'default' | 'info' | undefined> = {
  unread: 'primary',
  read: 'default',
  archived: 'info',
}

/** The last is no page: it signs the client out. */
export const clientPortalTabLabels = ['Overview', 'Bookings', 'Packages', 'Notifications', 'Profile', 'Logout'] as const

/** On which tab the client portal opens for a hash of its address. */
export const clientPortalHashTabs: Record<string, number | undefined> = Object.fromEntries(
  clientPortalTabLabels.slice(0, -1).map((label, index) => [`#${label.toLowerCase()}`, index]),
)

export interface PortalBooking {
  start_utc?: string | null
  date?: string | null
  start_time?: string | null
  end_time?: string | null
  local_date?: string | null
  local_start_time?: string | null
  local_end_time?: string | null
}

/** When the booking starts; null when its record does not tell. Days and times without a zone are UTC. */
export function bookingStartInstant(booking: PortalBooking | null | undefined): Date | null {
  const { start_utc, date, start_time } = booking ?? {}
  const written = date && start_time ? `${date}T${/^\d+:\d+$/.test(start_time) ? `${start_time}:00` : start_time}Z` : ''
  const start = new Date(start_utc || written)
  return Number.isNaN(start.getTime()) ? null : start
}

export const bookingLocalParts = (booking: PortalBooking | null | undefined) => ({
  date: booking?.local_date || booking?.date || '',
  start: booking?.local_start_time || booking?.start_time || '',
  end: booking?.local_end_time || booking?.end_time || '',
})

const shipmentStatuses = {
  success: ['delivered', 'available_for_pickup', 'ready_for_pickup'],
  info: ['in_transit', 'out_for_delivery', 'pre_transit', 'label_created'],
  warning: ['failure', 'issue', 'return_to_sender', 'returning', 'cancelled'],
}

export function shipmentStatusColor(status: unknown): 'success' | 'info' | 'warning' | 'default' {
  const code = String(status ?? '')
    .trim()
    .toLowerCase()
  const colors = Object.keys(shipmentStatuses) as (keyof typeof shipmentStatuses)[]
  return colors.find((color) => shipmentStatuses[color].includes(code)) ?? 'default'
}
