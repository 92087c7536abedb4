import { useEffect, useEffectEvent, useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { useAction } from '@/core/http/useAction'
import { latinDigits } from '@/core/latinDigits'
import { formatMoney } from '@/core/money/formatMoney'
import { sessionStore } from '@/core/storage'
import { type CartLine, isServiceLine, type LineCoupon, type ServiceLine } from '../basket/cartLine'
import { persistCart, readCart } from '../basket/cartStore'
import { checkoutLineTotal, recomputePercentTip, withoutCoupon } from './pricing'

interface CouponAnswer {
  valid?: boolean
  coupon?: LineCoupon | null
}

/** What the check said for each line, by its id: the coupon, null where it does not apply, nothing where it failed. */
type CouponChecks = Map<string, LineCoupon | null | undefined>

async function checkLine(code: string, { service_id }: ServiceLine): Promise<LineCoupon | null | undefined> {
  try {
    const { data } = await apiClient.post<CouponAnswer>('/booking/coupons/validate', { code, service_id })
    return (data.valid && data.coupon) || null
  } catch {
    return undefined
  }
}

/** Whether it is a service that the client pays for. */
const takesCoupon = (line: CartLine): line is ServiceLine => isServiceLine(line) && !line.client_package_id

/** A coupon counts once the services that the client pays for come to its minimum. */
export function withCountedCoupons(lines: CartLine[]): CartLine[] {
  const order = lines.filter(takesCoupon).reduce((total, line) => total + checkoutLineTotal(line), 0)
  return lines.map((line) =>
    isServiceLine(line) && line.coupon
      ? { ...line, couponApplied: order >= Number(line.coupon.min_order_value ?? 0) }
      : line,
  )
}

export async function checkCoupon(code: string, lines: CartLine[]): Promise<CouponChecks> {
  const paid = lines.filter(takesCoupon)
  return new Map(await Promise.all(paid.map(async (line) => [line.id, await checkLine(code, line)] as const)))
}

/** What the client is told while the order is too small for its coupon. */
function tooSmallFor(lines: CartLine[], currency: string): string {
  const left = withCountedCoupons(lines).filter(isServiceLine)
  const coupon = left.find((line) => line.coupon && !line.couponApplied)?.coupon
  return coupon ? `${coupon.code} is for services of ${formatMoney(coupon.min_order_value, currency)} or more` : ''
}

/** Merges the answers into the lines as they are now. A code takes the place of the one before, unless its check failed. */
export function withCouponChecks(lines: CartLine[], checks: CouponChecks): { lines: CartLine[]; error: string } {
  const hasFailed = [...checks.values()].includes(undefined)
  const checked = lines.map((line) => {
    const coupon = checks.get(line.id)
    if (!takesCoupon(line) || coupon === undefined) return line
    return coupon ? recomputePercentTip({ ...line, couponApplied: true, coupon }) : withoutCoupon(line)
  })
  if (hasFailed) return { lines: checked, error: 'Failed to validate coupon' }
  const applies = checked.some((line) => isServiceLine(line) && line.couponApplied)
  return { lines: checked, error: applies ? '' : 'This code cannot be used' }
}

const NO_CODE = 'Please enter a coupon code'
const PRESELECTED = 'preselected_coupon'

/** The code that counts for other services of the basket, when one has joined them that it was not yet tried for. */
function codeToExtend(lines: CartLine[]): string {
  const isNew = lines.some((line) => takesCoupon(line) && !line.coupon)
  return (isNew && lines.filter(isServiceLine).find(({ coupon }) => coupon)?.coupon?.code) || ''
}

/** The coupon field of the checkout. The code of a campaign's link fills it once, and is applied as soon as the price is known. */
export function useCoupon(slug: string, lines: CartLine[], isPriceOpen: boolean, currency: string) {
  const [linked] = useState(() => sessionStore.get(PRESELECTED)?.trim() ?? '')
  const [code, setCode] = useState(linked)

  const check = useAction({
    async mutationFn(tried: string) {
      if (!tried.trim()) return { error: NO_CODE, refusal: NO_CODE }
      let checks = await checkCoupon(tried.trim(), readCart(slug))
      // Older codes may hold the digits of a Persian keyboard; in all others only the client has typed them.
      const code = latinDigits(tried).trim()
      if (code !== tried.trim() && [...checks.values()].every((coupon) => coupon === null))
        checks = await checkCoupon(code, readCart(slug))
      const checked = withCouponChecks(readCart(slug), checks)
      persistCart(slug, checked.lines)
      const refusal = checked.error || tooSmallFor(checked.lines, currency)
      if (!refusal) setCode('')
      return { error: checked.error, refusal }
    },
    isRepeatable: true,
  })
  const isOffered = lines.some(takesCoupon)
  // A purchase of products leaves the code for the services that come later.
  useEffect(() => {
    if (isOffered) sessionStore.remove(PRESELECTED)
  }, [isOffered])
  const applyKnown = useEffectEvent(() => {
    const isTyped = code && code !== linked
    const known = code || codeToExtend(lines)
    if (isTyped || !known) return
    setCode(known)
    check.run(known)
  })
  const lineIds = lines.map(({ id }) => id).join()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the wizard's line joins the others after the first render
  useEffect(() => {
    if (isOffered && !isPriceOpen) applyKnown()
  }, [isOffered, isPriceOpen, lineIds])

  return {
    code,
    setCode,
    /** Coupons are for services that the client pays for. */
    isOffered,
    /** A code stands in the field that no price counts yet. */
    isUnapplied: isOffered && Boolean(code.trim()),
    isChecking: check.isPending,
    error: check.data?.error || tooSmallFor(lines, currency),
    applied: lines.filter(isServiceLine).find((line) => line.couponApplied)?.coupon?.code,
    apply: (done?: Parameters<typeof check.run>[1]) => check.run(code, done),
  }
}

export type CouponEntry = ReturnType<typeof useCoupon>
