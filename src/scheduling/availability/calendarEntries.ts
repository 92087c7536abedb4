import { DateTime } from 'luxon'
import { saveWorkbook } from '@/core/files/saveWorkbook'
import { apiClient } from '@/core/http/apiClient'
import { localStore } from '@/core/storage'
import type { AvailabilitySlot } from '../shared/availabilitySlots'

export interface BookingMeta {
  status?: string
  payment_status?: string
  appointment_timezone?: string
  local_date?: string
  local_start_time?: string
  local_end_time?: string
  meeting_link?: string
  manager_note?: string
  currency?: string
  client?: { id?: number; full_name?: string; email?: string; phone?: string }
  service?: { name?: string }
  payments?: { status?: string; type?: string; amount?: number; currency?: string }[]
}

export interface CalendarEntry extends Partial<Omit<AvailabilitySlot, 'id'>> {
  id: number | string
  availability_id?: number
  start?: string
  end?: string
  recruiter?: string
  recruiter_name?: string
  recruiter_label?: string
  department_id?: number | null
  appointment_ids?: number[]
  booking_ids?: number[]
  candidate_name?: string
  service_name?: string
  meeting_link?: string
}

export const SLOT_KINDS = {
  client_booking: { label: 'Client Booking', tone: 'info' },
  candidate_booking: { label: 'Candidate Booking', tone: 'warning' },
  meeting: { label: 'Meeting', tone: 'secondary' },
  available: { label: 'Available', tone: 'success' },
} as const

export const pageZone = () => localStore.get('timezone') || DateTime.local().zoneName

export function slotKindOf({ booked, appointment_ids, booking_ids }: CalendarEntry): keyof typeof SLOT_KINDS {
  if (!booked) return 'available'
  if (appointment_ids?.length) return 'client_booking'
  return booking_ids?.length ? 'candidate_booking' : 'meeting'
}

function placed(entry: CalendarEntry) {
  function instant(stamp?: string, time?: string) {
    const text = DateTime.fromISO(stamp ?? `${entry.date}T${time}`, { zone: 'utc' })
      .setZone(pageZone())
      .toISO()
    if (!text) throw new Error('A calendar entry has no readable time.')
    return text
  }
  return {
    ...entry,
    start: instant(entry.start, entry.start_time),
    end: instant(entry.end, entry.end_time),
    __status: entry.booked ? 'booked' : 'available',
  }
}
export type PlacedEntry = ReturnType<typeof placed>

export const calendarEntriesQuery = {
  queryKey: ['team-availability'],
  queryFn: async () =>
    ((await apiClient.get<{ events?: CalendarEntry[] }>('/manager/calendar')).data.events ?? []).map(placed),
}

export const toDayEntry = (entry: PlacedEntry, bookings: ReadonlyMap<string, BookingMeta>) => ({
  ...entry,
  localDate: entry.date ?? DateTime.fromISO(entry.start).toFormat('yyyy-MM-dd'),
  startHH: entry.start_time ?? DateTime.fromISO(entry.start).toFormat('HH:mm'),
  endHH: entry.end_time ?? DateTime.fromISO(entry.end).toFormat('HH:mm'),
  kind: SLOT_KINDS[slotKindOf(entry)],
  primaryAppointmentId: entry.appointment_ids?.[0],
  bookingMeta: bookings.get(String(entry.appointment_ids?.[0])),
})
export type DayEntry = ReturnType<typeof toDayEntry>

export function chipLabel(entry: DayEntry, namesEmployee: boolean) {
  const isGroup = entry.mode === 'group' && typeof entry.capacity === 'number'
  const seatsLeft = entry.seats_left ?? Math.max(0, (entry.capacity ?? 0) - (entry.booked_count ?? 0))
  return [
    entry.kind.label,
    `${entry.startHH}–${entry.endHH}`,
    namesEmployee && (entry.recruiter_label ?? entry.recruiter_id),
    entry.bookingMeta?.client?.full_name,
    entry.candidate_name,
    entry.service_name,
    isGroup && `${entry.booked_count ?? 0}/${entry.capacity} booked • ${seatsLeft} left`,
  ]
    .filter(Boolean)
    .join(' • ')
}

export function exportSchedule(entries: PlacedEntry[]) {
  const records = entries.map((entry) => new Map<string, unknown>(Object.entries(entry)))
  const columns = [...new Set(records.flatMap((record) => [...record.keys()]))]
  const cellOf = (value: unknown) => (typeof value === 'number' ? value : String(value ?? ''))
  return saveWorkbook(
    'schedule.xlsx',
    [columns, ...records.map((record) => columns.map((name) => cellOf(record.get(name))))],
    'Schedule',
  )
}
