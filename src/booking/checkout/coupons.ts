import { useEffect, useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { sessionStore } from '@/core/storage'
import { type CartLine, isServiceLine, type LineCoupon, type ServiceLine } from '../basket/cartLine'
import { recomputePercentTip, withoutCoupon } from './pricing'

interface CouponAnswer {
  valid?: boolean
  coupon?: LineCoupon | null
}

/** What the check said for each line, by its id: the coupon, null where it does not apply, nothing where it failed. */
export type CouponChecks = Map<string, LineCoupon | null | undefined>

async function checkLine(code: string, { service_id }: ServiceLine): Promise<LineCoupon | null | undefined> {
  try {
    const { data } = await apiClient.post<CouponAnswer>('/booking/coupons/validate', { code, service_id })
    return (data.valid && data.coupon) || null
  } catch {
    return undefined
  }
}

/** Asks for every service line that the client pays for. */
export async function checkCoupon(code: string, lines: CartLine[]): Promise<CouponChecks> {
  const paid = lines.filter(isServiceLine).filter((line) => !line.client_package_id)
  return new Map(await Promise.all(paid.map(async (line) => [line.id, await checkLine(code, line)] as const)))
}

/** Merges the answers into the lines as they are now. A code takes the place of the one before, unless its check failed. */
export function withCouponChecks(lines: CartLine[], checks: CouponChecks): { lines: CartLine[]; error: string } {
  const hasFailed = [...checks.values()].includes(undefined)
  const checked = lines.map((line) => {
    const coupon = checks.get(line.id)
    if (!isServiceLine(line) || line.client_package_id || coupon === undefined) return line
    return coupon ? recomputePercentTip({ ...line, couponApplied: true, coupon }) : withoutCoupon(line)
  })
  if (hasFailed) return { lines: checked, error: 'Failed to validate coupon' }
  const applies = checked.some((line) => isServiceLine(line) && line.couponApplied)
  return { lines: checked, error: applies ? '' : 'Coupon does not apply to any services' }
}

const PRESELECTED = 'preselected_coupon'

/** The text of the coupon field; the code of a campaign's link fills it once. */
export function useCouponCode() {
  const field = useState(() => sessionStore.get(PRESELECTED)?.trim() ?? '')
  useEffect(() => sessionStore.remove(PRESELECTED), [])
  return field
}
