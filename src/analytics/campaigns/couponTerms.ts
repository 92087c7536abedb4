import { queryOptions } from '@tanstack/react-query'
import { todayIn } from '@/core/dates/formatDate'
import { latinDigits } from '@/core/latinDigits'
import { type Coupon, couponServiceNames } from '@/services/shared/catalog'
import { catalogApi, servicesQuery } from '@/services/shared/catalogApi'
import type { CampaignParameters } from './campaignsApi'

/** It counts until the end of the day that it names. */
const isUsable = ({ is_active, valid_to, max_uses, used_count }: Coupon) =>
  is_active && !(valid_to && valid_to.slice(0, 10) < todayIn()) && !(max_uses && used_count >= max_uses)

export interface CouponInUse extends Coupon {
  /** Their names; none where it is for all. */
  services: string[]
}

/** The coupon of a code, with the names of its services where it is not for all; null when no checkout would take it. */
export const couponQuery = (code: string) =>
  queryOptions({
    queryKey: ['campaign-coupon', code],
    enabled: Boolean(code),
    async queryFn({ client }): Promise<CouponInUse | null> {
      const listed = (await catalogApi.coupons()).find((one) => latinDigits(one.code).toUpperCase() === code)
      if (!listed || !isUsable(listed)) return null
      // The list may leave out the services.
      const coupon = await catalogApi.coupon(Number(listed.id))
      const ids = coupon.applicable_service_ids
      return { ...coupon, services: ids.length ? couponServiceNames(ids, await client.fetchQuery(servicesQuery)) : [] }
    },
  })

/** An e-mail promises what its coupon gives: these parameters are the coupon's, whatever the form says. */
export const couponTerms = (parameters: CampaignParameters, coupon?: Coupon | null): CampaignParameters => ({
  ...(coupon && 'discount_percent' in parameters && { discount_percent: coupon.discount_percent }),
  ...(coupon?.valid_to && { expires: coupon.valid_to.slice(0, 10) }),
})
