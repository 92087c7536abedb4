import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import type { ClientPortalBooking } from './clientBooking'
import { clientBookingsApi } from './clientBookingsApi'

/** Calls back whenever something was booked, moved or cancelled anywhere on the page. */
export function useBookingChanged(onChange: () => void) {
  const change = useEffectEvent(onChange)
  useEffect(() => {
    const listener = () => change()
    window.addEventListener('booking:changed', listener)
    return () => window.removeEventListener('booking:changed', listener)
  }, [])
}

/** The client's bookings with one tenant, in the order of the back end. */
export function useClientBookings(slug: string) {
  const queries = useQueryClient()
  const queryKey = ['client-bookings', slug]
  const load = useQuery({ queryKey, queryFn: () => clientBookingsApi.list(slug) })
  useBookingChanged(() => void load.refetch())

  return {
    load,
    /** Shows a booking as cancelled; an older list that is still on its way must not bring it back. */
    async markCancelled(id: number) {
      await queries.cancelQueries({ queryKey })
      queries.setQueryData<ClientPortalBooking[]>(queryKey, (bookings) =>
        bookings?.map((booking) => (booking.id === id ? { ...booking, status: 'cancelled' } : booking)),
      )
    },
  }
}
