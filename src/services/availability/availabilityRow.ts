/*
 * Settles the optional fields of a stored slot into single answers: whether leave blocks it, which
 * service it belongs to and how many seats are left. The helpers only read the row, and each has a
 * result for fields that are absent.
 */
import type { AvailabilitySlot } from '@/scheduling/shared/availabilitySlots'
import type { Service } from '../shared/catalog'

/** A stored slot with its service, and with the approved leave that blocks it. */
export interface AvailabilityRow extends AvailabilitySlot {
  service_id?: number | null
  serviceId?: number | null
  service?: string | null
  blocked_by_leave?: boolean
  leave_conflict?: boolean
  leave_message?: string | null
  leave_id?: number | null
  leave_type?: string | null
  leave_overlap_minutes?: number | null
}

/**
 * Either flag is enough.
 */
export const isBlockedByLeave = (row: AvailabilityRow) => Boolean(row.blocked_by_leave || row.leave_conflict)

export const BLOCKED_LABEL = 'Blocked by approved leave'

/**
 * Missing or unreadable minutes count as 0; 59.6 is rounded to 60.
 */
export const overlapText = (minutes: number | null | undefined) => `${Math.round(Number(minutes) || 0)} min overlap`

/**
 * Absent, empty or zero parts drop out. Leave 7 with 60 minutes gives "Leave #7 · 60 min overlap".
 */
export function blockDetails({ leave_message, leave_id, leave_overlap_minutes: minutes }: AvailabilityRow) {
  const details = [leave_message, leave_id && `Leave #${leave_id}`, minutes && overlapText(minutes)]
  return details.filter(Boolean).join(' · ') || BLOCKED_LABEL
}

/**
 * The second spelling counts only when the first is null or undefined.
 */
export const serviceIdOf = ({ service_id, serviceId }: AvailabilityRow) => service_id ?? serviceId

export function serviceLabel(row: AvailabilityRow, services: readonly Service[] = []) {
  // Compared as text, so 12 and "12" match.
  const listed = services.find(({ id }) => String(id) === String(serviceIdOf(row)))
  return listed?.name || row.service || 'General availability'
}

/** Only a group slot has seats. */
export function seatsOf({ mode, capacity, seats_left, booked_count, booked }: AvailabilityRow) {
  if (mode !== 'group') return undefined
  const total = capacity ?? 1
  // A stored seats_left wins. Otherwise bookings are subtracted, and a booked row without a count
  // takes one seat.
  const left = typeof seats_left === 'number' ? seats_left : total - (booked_count ?? (booked ? 1 : 0))
  // More bookings than seats give 0, not a negative number.
  return { total, left: Math.max(0, left) }
}
