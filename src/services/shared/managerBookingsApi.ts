// The manager's bookings: their one reader, and the requests that change one. Before a step `readBooking` gives the booking as it
// is stored by now; `readIntoList` also shows it in the list behind the dialog. `refreshBooking` does so after the step.
import { type QueryClient, queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { errorStatus } from '@/core/http/errorMessage'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import type { ManagerBooking } from './managerBooking'
import { signalSlotsRefresh } from './slotsRefresh'

export interface ManagerBookings {
  bookings: ManagerBooking[]
  /** Read only for its currency. */
  company?: Record<string, unknown>
}

export async function listManagerBookings(): Promise<ManagerBookings> {
  const { data } = await apiClient.get<ManagerBooking[] | Partial<ManagerBookings> | null>('/api/manager/bookings')
  const { bookings, company }: Partial<ManagerBookings> = Array.isArray(data) ? { bookings: data } : (data ?? {})
  return {
    bookings: toList(bookings).map((booking) => ({ ...booking, id: booking.id ?? booking.appointment_id })),
    company,
  }
}

/**
 * Clients book at any time, and a desk leaves its page open: it is read again when one comes back to it. It takes long enough
 * that what this tab has read stands meanwhile.
 */
export const managerBookingsQuery = queryOptions({
  queryKey: ['manager-bookings'],
  queryFn: listManagerBookings,
  refetchOnWindowFocus: true,
  gcTime: Number.POSITIVE_INFINITY,
  retryOnMount: true,
})

/** What everybody is told of a booking, with its meeting link: for who may not run the desk, only a part. */
export const bookingDetails = (id: number) =>
  bodyOf(apiClient.get<Partial<ManagerBooking> | null>(`/api/appointments/${pathSegment(id)}/details`))

/** Undefined when it has gone. Who is told only a part finds it in the list. */
export async function readBooking(id: number): Promise<ManagerBooking | undefined> {
  const booking = await bookingDetails(id).catch((error: unknown) => {
    if (![403, 404].includes(errorStatus(error) ?? 0)) throw error
  })
  return booking?.status ? { ...booking, id } : (await listManagerBookings()).bookings.find((one) => one.id === id)
}

export async function readIntoList(client: QueryClient, id: number) {
  const latest = await readBooking(id)
  const { queryKey } = managerBookingsQuery
  const layOver = () =>
    client.setQueryData(queryKey, (list) => {
      if (!list || !latest) return list
      const isListed = list.bookings.some((one) => one.id === id)
      const taken = list.bookings.map((one) => (one.id === id ? latest : one))
      return { ...list, bookings: isListed ? taken : [latest, ...taken] }
    })
  layOver()
  // A whole list that is still on its way was asked for before, and would take the booking back.
  client
    .getQueryCache()
    .find({ queryKey })
    ?.promise?.then(layOver, () => {})
  return latest
}

export const refreshBooking = (id: number, onRead?: (latest: ManagerBooking) => void) => ({
  onSuccess(_answer: unknown, _input: unknown, _before: unknown, { client }: { client: QueryClient }) {
    signalSlotsRefresh()
    readIntoList(client, id)
      .then((latest) => latest && onRead?.(latest))
      .catch(() => {})
  },
})

export type BookingAction = 'cancel' | 'no-show' | 'mark-show' | 'complete'

/** Date and times are the wall clock of the booking's own zone. */
export interface BookingChange {
  date: string
  start_time: string
  end_time: string
  notes?: string
  manager_note?: string
  service_id?: number | null
  /** Lets the back end take the length of another service. */
  auto_adjust?: boolean
  /** Publishes availability for a time at which the employee has none. */
  ensure_availability?: boolean
}

interface Visibility {
  visible_in_available_slots?: boolean
}

export interface OfflinePayment {
  method: 'cash' | 'terminal' | 'etransfer' | 'other'
  note: string
}

const pathOf = (id: number) => `/api/manager/bookings/${pathSegment(id)}`

export const managerBookingsApi = {
  runAction: async (id: number, action: BookingAction) => void (await apiClient.post(`${pathOf(id)}/${action}`, {})),
  update: (id: number, change: BookingChange) => bodyOf(apiClient.patch<Visibility | null>(pathOf(id), change)),
  /** Answers whether clients can now book the former employee at this time. */
  reassign: (id: number, employeeId: number) =>
    bodyOf(apiClient.post<Visibility | null>(`${pathOf(id)}/reassign`, { recruiter_id: String(employeeId) })),
  markPaid: async (id: number, payment: OfflinePayment) =>
    void (await apiClient.post(`${pathOf(id)}/mark-paid`, payment)),
  kioskToken: async (id: number, extra_amount_cents: number) =>
    (await bodyOf(apiClient.post<{ token?: string } | null>(`${pathOf(id)}/kiosk-token`, { extra_amount_cents })))
      ?.token,
}
