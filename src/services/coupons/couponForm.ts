import { localizedDollars, localizedNumber } from '@/core/i18n/localizedMoney'
import { joinEdits } from '@/core/merge/joinEdits'
import type { Coupon } from '../shared/catalog'

export interface CouponValues {
  code: string
  discount_type: 'percent' | 'fixed'
  discount: number | null
  min_order_value: number | null
  max_uses: number | null
  /** A calendar date; empty for a coupon that never expires. */
  expires: string
  active: 'yes' | 'no'
  applies_to_services: number[]
  description: string
}

/** The same day in every zone: the one that is written in the timestamp. */
export const expiryDate = ({ valid_to }: Coupon) => valid_to?.slice(0, 10) ?? ''

export function describeDiscount({ discount_percent, discount_fixed }: Coupon): string {
  if (discount_percent > 0) return `${localizedNumber(discount_percent)}%`
  return discount_fixed > 0 ? localizedDollars(discount_fixed) : '-'
}

export function couponValues(coupon: Coupon): CouponValues {
  const isPercent = coupon.discount_percent > 0 || coupon.id === undefined
  return {
    code: coupon.code,
    discount_type: isPercent ? 'percent' : 'fixed',
    discount: isPercent ? coupon.discount_percent : coupon.discount_fixed,
    min_order_value: coupon.min_order_value,
    max_uses: coupon.max_uses,
    expires: expiryDate(coupon),
    active: coupon.is_active ? 'yes' : 'no',
    applies_to_services: coupon.applicable_service_ids.map(Number),
    description: coupon.description,
  }
}

export function couponBody(values: CouponValues, loaded: Coupon) {
  const discount = values.discount ?? 0
  const chosenExpiry = values.expires ? `${values.expires}T00:00:00.000Z` : null
  return {
    code: values.code.trim().toUpperCase(),
    discount_percent: values.discount_type === 'percent' ? discount : 0,
    discount_fixed: values.discount_type === 'fixed' ? discount : 0,
    min_order_value: values.min_order_value ?? 0,
    max_uses: values.max_uses ?? 0,
    is_active: values.active === 'yes',
    // An expiry that was left alone keeps its time of day.
    valid_to: values.expires && values.expires === expiryDate(loaded) ? loaded.valid_to : chosenExpiry,
    applies_to_services: values.applies_to_services,
    description: values.description,
  }
}

export type CouponBody = ReturnType<typeof couponBody>

/** The body of a save, which changes of a stored coupon only what was edited. */
export async function editedCoupon(shown: Coupon, typed: CouponValues, stored: Coupon): Promise<CouponBody> {
  const together = [['discount', 'discount_type']] as const
  return couponBody(await joinEdits(couponValues(shown), typed, couponValues(stored), { together }), stored)
}
