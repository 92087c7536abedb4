import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import type { Coupon } from '../shared/catalog'
import { catalogApi } from '../shared/catalogApi'
import type { CouponBody } from './couponForm'

export interface ListedCoupon extends Coupon {
  /** Its empty list of services must not be taken for "all services". */
  hasUnknownServices?: boolean
}

/** The list may leave a coupon's services out; only the single coupon tells whether it really has none. */
async function withServices(coupon: Coupon): Promise<ListedCoupon> {
  if (coupon.applicable_service_ids.length) return coupon
  return catalogApi.coupon(Number(coupon.id)).catch(() => ({ ...coupon, hasUnknownServices: true }))
}

export const couponsQuery = queryOptions({
  queryKey: ['catalog', 'coupons'],
  queryFn: async () => Promise.all((await catalogApi.coupons()).map(withServices)),
})

export const couponsApi = {
  save: ({ id }: Coupon, body: CouponBody) =>
    id === undefined
      ? apiClient.post('/booking/coupons', body)
      : apiClient.put(`/booking/coupons/${pathSegment(id)}`, body),
  remove: ({ id }: Coupon) => apiClient.delete(`/booking/coupons/${pathSegment(id)}`),
}
