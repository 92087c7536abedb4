/*
 * Loads the team's calendar and shapes its entries for the grid and the day panel. The query
 * places each entry on the business's clock as it arrives, so later steps compare and cut plain
 * texts and need no zone. From there visibleEntries applies the filter, and dayListOf picks and
 * sorts one day and joins each entry with its booking through toDayEntry.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { toList } from '@/core/toList'
import type { ManagerBooking } from '@/services/shared/managerBooking'
import type { AvailabilitySlot } from '../shared/availabilitySlots'
import { byStart } from '../shared/slot_calendar/crowdedDays'
import { passesStatus, type SlotStatus, slotStatusOf } from '../shared/slot_calendar/SlotStatusFilter'
import { placeOnClock, type Timed, wallClock } from '../shared/slot_calendar/slotDay'

/** A free slot, a booked one or a meeting of one employee. */
export interface CalendarEntry extends Partial<Omit<AvailabilitySlot, 'id'>> {
  id: number | string
  /** The stored slot behind the entry. */
  availability_id?: number | null
  /**
   * A timestamp as loaded, if sent at all; placeEntries puts a wall-clock text in its place.
   */
  start?: string
  end?: string
  recruiter?: string
  recruiter_name?: string
  recruiter_label?: string
  department_id?: number | null
  appointment_ids?: number[] | null
  booking_ids?: number[] | null
  candidate_name?: string
  service_name?: string
  meeting_link?: string
}

/** An entry whose `start` and `end` are wall-clock texts: "2026-03-10T09:00". */
export interface PlacedEntry extends CalendarEntry, Timed {
  start: string
  end: string
  /**
   * Worked out once when the entry is placed, so filtering only has to compare it.
   */
  __status: SlotStatus
}

export interface DayEntry extends PlacedEntry {
  localDate: string
  startHH: string
  endHH: string
  slotKind: keyof typeof SLOT_KINDS
  /**
   * The first of the appointment ids, and the key by which bookingMeta is found. Both are
   * undefined for a free slot without appointments, and bookingMeta also while its booking is not
   * loaded.
   */
  primaryAppointmentId?: number
  bookingMeta?: ManagerBooking
}

/** Those who share a class with the client whom its entry names. */
export const countOthers = ({ appointment_ids }: CalendarEntry) => Math.max(0, (appointment_ids?.length ?? 0) - 1)

/** By their ids as text. */
export type BookingsById = ReadonlyMap<string, ManagerBooking>

/**
 * A null id restricts nothing. visibleEntries does not look at includeArchived.
 */
export interface TeamFilter {
  departmentId: number | null
  employeeId: number | null
  includeArchived: boolean
  statuses: SlotStatus[]
}

export const SLOT_KINDS = {
  client_booking: { label: 'Client Booking', tone: 'info' },
  candidate_booking: { label: 'Candidate Booking', tone: 'warning' },
  meeting: { label: 'Meeting', tone: 'secondary' },
  available: { label: 'Available', tone: 'success' },
} as const

/**
 * The order decides: an entry with both kinds of ids is a client booking, and one that is not
 * booked is available whatever ids it carries.
 */
export function slotKindOf({ booked, appointment_ids, booking_ids }: CalendarEntry): keyof typeof SLOT_KINDS {
  if (!booked) return 'available'
  if (appointment_ids?.length) return 'client_booking'
  return booking_ids?.length ? 'candidate_booking' : 'meeting'
}

/** Throws when an entry's time cannot be read. */
export const placeEntries = (entries: CalendarEntry[], zone: string): PlacedEntry[] =>
  entries.map((entry) => {
    const place = placeOnClock(entry, zone)
    const [start, end] = [wallClock(place.startMs), wallClock(place.endMs)]
    // The order of the spreads matters: the wall-clock start and end must come last to replace the
    // loaded timestamps.
    return { ...entry, ...place, start, end, __status: slotStatusOf(entry) }
  })

/**
 * The placed texts depend on the zone, so it is part of the key; otherwise another zone would be
 * served times cached for the first.
 */
export const calendarEntriesQuery = (zone: string) =>
  queryOptions({
    queryKey: ['team-availability', zone],
    async queryFn() {
      const { data } = await apiClient.get<{ events?: CalendarEntry[] } | null>('/manager/calendar')
      // Placing happens inside the query, so one unreadable time fails the whole load and shows as
      // its error, instead of an entry silently going missing.
      return placeEntries(toList(data?.events), zone)
    },
    // As the bookings are, which stand in the same calendar.
    refetchOnWindowFocus: true,
    // Comparing so many entries with the last answer's costs more than it saves.
    structuralSharing: false,
  })

/**
 * Ids are compared as numbers, so a text "12" matches 12. An entry without a department becomes 0
 * or NaN and drops out once a department is chosen.
 */
export const visibleEntries = (entries: PlacedEntry[], { departmentId, employeeId, statuses }: TeamFilter) =>
  entries.filter(
    (entry) =>
      (!departmentId || Number(entry.department_id) === departmentId) &&
      (!employeeId || Number(entry.recruiter_id) === employeeId) &&
      passesStatus(statuses, entry.__status),
  )

/**
 * The texts are cut at fixed places: "2026-03-10T09:00" gives "2026-03-10" and "09:00". This holds
 * only for placed entries, not for raw timestamps.
 */
export function toDayEntry(entry: PlacedEntry, bookings: BookingsById): DayEntry {
  const primaryAppointmentId = entry.appointment_ids?.[0]
  return {
    ...entry,
    localDate: entry.start.slice(0, 10),
    startHH: entry.start.slice(11),
    endHH: entry.end.slice(11),
    slotKind: slotKindOf(entry),
    primaryAppointmentId,
    bookingMeta: bookings.get(String(primaryAppointmentId)),
  }
}

/**
 * An entry that runs past midnight is listed only on the day it starts. Filtering makes a new
 * array first, so the sort does not reorder the cached entries. Equal starts are ordered by
 * employee id as text, which puts "10" before "9".
 */
export const dayListOf = (entries: PlacedEntry[], date: string, bookings: BookingsById) =>
  entries
    .filter(({ start }) => start.startsWith(date))
    .sort((a, b) => byStart(a, b) || String(a.recruiter_id).localeCompare(String(b.recruiter_id)))
    .map((entry) => toDayEntry(entry, bookings))
