/*
 * Loads a client's orders for one site, and fetches them again when `useBookingChanged` calls
 * back.
 */
import { useQuery } from '@tanstack/react-query'
import { useBookingChanged } from '../bookings/useClientBookings'
import { clientOrdersApi } from './clientOrdersApi'

export function useClientOrders(slug: string) {
  const load = useQuery({ queryKey: ['client-orders', slug], queryFn: () => clientOrdersApi.list(slug) })
  useBookingChanged(() => void load.refetch())
  return load
}
