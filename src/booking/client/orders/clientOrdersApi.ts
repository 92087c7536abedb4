/*
 * Requests a client's product orders and their digital goods from the back end. Both the list and
 * a single order pass through `withRefund`, so callers get the same shape from either. Order
 * requests carry the site's slug parameters, while a link is refreshed by the good's id alone.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import { withRefund } from '../../shared/parcel'
import { siteSlugParams } from '../clientSite'
import type { ClientPortalOrder, DigitalAccessAnswer } from './clientOrder'

const ORDERS = '/api/client/product-orders'

interface FreshLink {
  public_access_url?: string | null
  access_url_expires_at?: string | null
}

/** The goods to download that were released with an order. */
export const digitalAccessQuery = (slug: string, orderId: number) =>
  queryOptions({
    queryKey: ['digital-access', slug, orderId],
    // `clientOrdersApi` is declared further down; that works because this runs only when the query
    // does, after the module has loaded.
    queryFn: () => clientOrdersApi.digitalAccess(slug, orderId),
  })

export const clientOrdersApi = {
  async list(slug: string): Promise<ClientPortalOrder[]> {
    // Asks for the first page alone; no further page is requested.
    const params = { page: 1, per_page: 50, ...siteSlugParams(slug) }
    const body = await bodyOf(apiClient.get<{ orders?: ClientPortalOrder[] } | null>(ORDERS, { params }))
    return toList(body?.orders).map(withRefund)
  },
  // An empty answer skips `withRefund` and reaches the caller as it is, so null has to be handled
  // there.
  read: (slug: string, id: number) =>
    bodyOf(
      apiClient.get<ClientPortalOrder | null>(`${ORDERS}/${pathSegment(id)}`, { params: siteSlugParams(slug) }),
    ).then((order) => order && withRefund(order)),
  digitalAccess: (slug: string, id: number) =>
    bodyOf(
      apiClient.get<DigitalAccessAnswer | null>(`${ORDERS}/${pathSegment(id)}/digital-access`, {
        params: siteSlugParams(slug),
      }),
    ),
  async refreshLink(goodId: number): Promise<{ url: string; expires: string }> {
    const path = `/api/client/digital-access/${pathSegment(goodId)}/refresh`
    const body = await bodyOf(apiClient.post<FreshLink | null>(path, {}))
    const url = body?.public_access_url?.trim() ?? ''
    // A link that does not start with http or https in either case becomes an empty text, the same
    // as no link: "/files/7" gives "".
    return { url: /^https?:/i.test(url) ? url : '', expires: body?.access_url_expires_at?.trim() ?? '' }
  },
}
