import { queryOptions } from '@tanstack/react-query'
import { todayIn } from '@/core/dates/formatDate'
import type { Coupon } from '@/services/shared/catalog'
import { catalogApi } from '@/services/shared/catalogApi'
import type { CampaignParameters } from './campaignsApi'

/** It counts until the end of the day that it names. */
const isUsable = ({ is_active, valid_to, max_uses, used_count }: Coupon) =>
  is_active && !(valid_to && valid_to.slice(0, 10) < todayIn()) && !(max_uses && used_count >= max_uses)

/** The coupons that a checkout would take, by their codes. */
export const usableCouponsQuery = queryOptions({
  queryKey: ['campaign-coupons'],
  queryFn: async () =>
    new Map((await catalogApi.coupons()).filter(isUsable).map((coupon) => [coupon.code.toUpperCase(), coupon])),
})

/** An e-mail promises what its coupon gives: these parameters are the coupon's, whatever the form says. */
export function couponTerms(parameters: CampaignParameters, coupons?: Map<string, Coupon>): CampaignParameters {
  const coupon = coupons?.get(String(parameters.coupon_code).trim().toUpperCase())
  if (!coupon) return {}
  return {
    ...('discount_percent' in parameters && { discount_percent: coupon.discount_percent }),
    ...(coupon.valid_to && { expires: coupon.valid_to.slice(0, 10) }),
  }
}
