/*
 * Sends the requests about a client's bookings with one tenant. Each call names the tenant through
 * `siteSlugParams`, which leaves the parameter out when the slug cannot be a tenant's.
 */
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { CancelAnswer } from '../../common/cancelAnswer'
import { siteSlugParams } from '../clientSite'
import type { ClientPortalBooking } from './clientBooking'

/**
 * The steps follow the number: `path(7, 'cancel')` gives `/api/client/bookings/7/cancel`, and
 * without steps the address of the booking itself.
 */
const path = (id: number, ...steps: string[]) => ['/api/client/bookings', pathSegment(id), ...steps].join('/')

export const clientBookingsApi = {
  async list(slug: string): Promise<ClientPortalBooking[]> {
    return listIn(await bodyOf(apiClient.get('/api/client/bookings', { params: siteSlugParams(slug) })), 'bookings')
  },
  read: (slug: string, id: number) =>
    bodyOf(apiClient.get<ClientPortalBooking | null>(path(id), { params: siteSlugParams(slug) })),
  cancel: (slug: string, id: number) =>
    bodyOf(apiClient.post<CancelAnswer>(path(id, 'cancel'), undefined, { params: siteSlugParams(slug) })),
  async sendNote(slug: string, id: number, note: string) {
    await apiClient.post(path(id, 'note'), { note }, { params: siteSlugParams(slug) })
  },
}
