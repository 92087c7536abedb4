import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import type { ClientPortalBooking } from './clientBooking'
import { clientBookingsApi } from './clientBookingsApi'

const CHANGES = ['booking:changed', 'focus']

/**
 * Calls back whenever something was booked, moved or cancelled on the page, and when the client comes back to it: the links
 * of a booking, and the payment provider's page, open in other tabs.
 */
export function useBookingChanged(onChange: () => void) {
  const change = useEffectEvent(onChange)
  useEffect(() => {
    const listener = () => change()
    for (const event of CHANGES) window.addEventListener(event, listener)
    return () => {
      for (const event of CHANGES) window.removeEventListener(event, listener)
    }
  }, [])
}

export const clientBookingsQuery = (slug: string) =>
  queryOptions({ queryKey: ['client-bookings', slug], queryFn: () => clientBookingsApi.list(slug) })

/** The client's bookings with one tenant, in the order of the back end. */
export function useClientBookings(slug: string) {
  const queries = useQueryClient()
  const { queryKey } = clientBookingsQuery(slug)
  const load = useQuery(clientBookingsQuery(slug))
  useBookingChanged(() => void load.refetch())

  return {
    load,
    /** Shows a booking as cancelled; an older list that is still on its way must not bring it back. */
    async markCancelled(id: number) {
      await queries.cancelQueries({ queryKey })
      queries.setQueryData(queryKey, (bookings) =>
        bookings?.map((booking) => (booking.id === id ? { ...booking, status: 'cancelled' } : booking)),
      )
    },
  }
}

/** Everything about one booking, laid over what its row in the list tells. */
export function useBookingDetails(slug: string, row: ClientPortalBooking) {
  const details = useQuery({
    queryKey: ['client-booking', slug, row.id],
    queryFn: () => clientBookingsApi.read(slug, row.id),
  })
  useBookingChanged(() => void details.refetch())
  // The row learns first when the booking is cancelled here.
  const ended = row.status === 'cancelled' && { status: row.status, reschedule_link: null, cancel_link: null }
  return { details, booking: { ...row, ...details.data, ...ended } }
}
