// The one reader of the manager's bookings, for the table, the checkout calendar and the payments page.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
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

export const managerBookingsQuery = queryOptions({ queryKey: ['manager-bookings'], queryFn: listManagerBookings })
