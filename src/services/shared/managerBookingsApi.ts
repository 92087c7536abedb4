// The manager's bookings: their one reader, and the requests that change one.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import type { ManagerBooking } from './managerBooking'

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

/** Clients book at any time, and a desk leaves its page open: it is read again when one comes back to it. */
export const managerBookingsQuery = queryOptions({
  queryKey: ['manager-bookings'],
  queryFn: listManagerBookings,
  refetchOnWindowFocus: true,
})

/** For a look at what became of a change whose answer was lost. */
export const storedBooking = async (id: number) => (await listManagerBookings()).bookings.find((one) => one.id === id)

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

export interface OfflinePayment {
  method: 'cash' | 'terminal' | 'etransfer' | 'other'
  note: string
}

const pathOf = (id: number) => `/api/manager/bookings/${pathSegment(id)}`

export const managerBookingsApi = {
  runAction: async (id: number, action: BookingAction) => void (await apiClient.post(`${pathOf(id)}/${action}`, {})),
  update: (id: number, change: BookingChange) =>
    bodyOf(apiClient.patch<{ visible_in_available_slots?: boolean } | null>(pathOf(id), change)),
  reassign: async (id: number, employeeId: number) =>
    void (await apiClient.post(`${pathOf(id)}/reassign`, { recruiter_id: String(employeeId) })),
  markPaid: async (id: number, payment: OfflinePayment) =>
    void (await apiClient.post(`${pathOf(id)}/mark-paid`, payment)),
  kioskToken: async (id: number, extra_amount_cents: number) =>
    (await bodyOf(apiClient.post<{ token?: string } | null>(`${pathOf(id)}/kiosk-token`, { extra_amount_cents })))
      ?.token,
}
