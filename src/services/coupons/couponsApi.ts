import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import type { Coupon } from '../shared/catalog'
import { catalogApi } from '../shared/catalogApi'
import type { CouponBody } from './couponForm'

/** The list may leave a coupon's services out; only the single coupon tells whether it really has none. */
const withServices = async (coupon: Coupon) =>
  coupon.applicable_service_ids.length ? coupon : catalogApi.coupon(Number(coupon.id)).catch(() => coupon)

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
