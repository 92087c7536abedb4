/*
 * Builds a searchable index of clients from the client list and the bookings, then filters it by
 * staff choice and search text. Bookings are first brought to one shape, since their fields come
 * under several names. Each one in the range then adds its employee, department and time to its
 * client's entry. The finished index is sorted with the latest visitors first, and findClients
 * keeps that order.
 */
import { compareNames } from '@/core/i18n/compareNames'
import { latinDigits } from '@/core/latinDigits'
import { matchesSearch } from '@/core/search'
import type { StaffChoice } from '@/manager/shared/StaffFilter'

type Id = number | string | null

interface ListedClient {
  id?: Id
  full_name?: string | null
  first_name?: string | null
  last_name?: string | null
  name?: string | null
  email?: string | null
  phone?: string | null
}

/** A booking of the manager's list, with the other names that its fields may come under. */
interface ListedBooking {
  date?: string | null
  start_date?: string | null
  start_time?: string | null
  start?: string | null
  client_info?: ListedClient | null
  client?: ListedClient | null
  recruiter_id?: Id
  employee_id?: Id
  recruiter?: { id?: Id; department_id?: Id } | null
  department_id?: Id
  department?: { id?: Id } | null
}

/**
 * Names and contacts are empty strings rather than null, so a search can read them without checks.
 * An entry without bookings in the range keeps empty id lists and a null last booking.
 */
export interface ClientFinderEntry {
  id: number | string
  full_name: string
  email: string
  phone: string
  /** Of the client's bookings in the range, in the order first seen. */
  recruiter_ids: number[]
  department_ids: number[]
  last_booking_at: string | null
}

const entryOf = (
  id: number | string,
  { full_name, first_name, last_name, name, email, phone }: ListedClient,
): ClientFinderEntry => ({
  id,
  full_name: full_name || [first_name, last_name].filter(Boolean).join(' ') || name || '',
  email: email ?? '',
  phone: phone ?? '',
  recruiter_ids: [],
  department_ids: [],
  last_booking_at: null,
})

/**
 * An id that is absent becomes NaN, or 0 for null, and addOnce drops both. Numeric text becomes a
 * number, which the strict comparison in findClients needs.
 */
const normalizeClientBooking = (booking: ListedBooking) => ({
  date: booking.date || booking.start_date || '',
  start_time: booking.start_time || booking.start || '00:00',
  client: booking.client_info ?? booking.client ?? {},
  recruiter_id: Number(booking.recruiter_id || booking.employee_id || booking.recruiter?.id),
  department_id: Number(booking.department_id || booking.department?.id || booking.recruiter?.department_id),
})

function addOnce(ids: number[], id: number) {
  if (id && !ids.includes(id)) ids.push(id)
}

/**
 * ISO-like text sorts as time does, so no dates are parsed. Null counts as the empty string and
 * sorts last; equal values give 0, which hands the decision to the names.
 */
const latestFirst = ({ last_booking_at: a }: ClientFinderEntry, { last_booking_at: b }: ClientFinderEntry) =>
  a === b ? 0 : (a ?? '') < (b ?? '') ? 1 : -1

/** Every client with what their bookings in the range tell, the latest visitors first. */
export function buildClientIndex(
  clients: readonly ListedClient[],
  bookings: readonly ListedBooking[],
  { from, to }: { from: string; to: string },
) {
  // Keyed by text, so that 7 in the client list and "7" in a booking are the same client.
  const index = new Map<string, ClientFinderEntry>()
  for (const client of clients) if (client.id) index.set(String(client.id), entryOf(client.id, client))
  for (const { client, date, start_time, recruiter_id, department_id } of bookings.map(normalizeClientBooking)) {
    // Dates are compared as text, both ends included, and an empty bound leaves its side open.
    if (!client.id || (from && date < from) || (to && date > to)) continue
    // A client known only from a booking still gets an entry, built from what the booking says
    // about them.
    const entry = index.get(String(client.id)) ?? entryOf(client.id, client)
    index.set(String(client.id), entry)
    addOnce(entry.recruiter_ids, recruiter_id)
    addOnce(entry.department_ids, department_id)
    // Cut to minutes so that "09:30" and "09:30:00" give the same moment.
    const moment = `${date}T${start_time.slice(0, 5)}:00`
    if (moment > (entry.last_booking_at ?? '')) entry.last_booking_at = moment
  }
  return [...index.values()].sort((a, b) => latestFirst(a, b) || compareNames(a.full_name, b.full_name))
}

const digitsOf = (phone: string) => phone.replace(/\D/g, '')

/** The first hundred entries that fit. */
export function findClients(
  index: readonly ClientFinderEntry[],
  { departmentId, employeeId }: StaffChoice,
  search: string,
) {
  // Set only when the search looks like a phone number of at least four characters: "(416) 555"
  // gives "416555". If it holds no digit, the result is empty and counts as false, so it does not
  // match each phone.
  const number = /^[\d\s().+-]{4,}$/.test(latinDigits(search)) && digitsOf(latinDigits(search))
  // Department and employee are tested apart, so they may come from different bookings of one
  // client. With either chosen, clients without bookings in the range drop out.
  const fits = ({ department_ids, recruiter_ids, full_name, email, phone }: ClientFinderEntry) =>
    (!departmentId || department_ids.includes(departmentId)) &&
    (!employeeId || recruiter_ids.includes(employeeId)) &&
    (matchesSearch(search, full_name, email, phone) || (number && digitsOf(phone).includes(number)))
  return index.filter(fits).slice(0, 100)
}
