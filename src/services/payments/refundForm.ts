// The refund dialog's choices, and the request that they make.
import { UserError } from '@/core/http/errorMessage'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { toCents } from '@/core/money/cents'
import type { StaffAccessFlags } from '@/core/session/useCurrentUser'
import type { Refundable } from './transactions'

/** Whoever only collects payments for their own bookings gives none back. */
export const mayRefund = ({ is_manager, can_manage_shifts }: StaffAccessFlags) => is_manager || can_manage_shifts

export interface RefundRequest {
  /** Through the payment provider; false records a refund that was made offline. */
  auto: boolean
  /**
   * Goes out exactly as the caller of `refundRequest` gave it; nothing here checks it.
   */
  currency: string
  reason?: string
  note?: string
  refund_platform_fee?: true
  /**
   * The whole refund in cents. For a custom one it is the sum of the two parts below: 3000 of
   * service and 500 of tip make 3500.
   */
  amount_cents: number
  include_tips?: boolean
  service_refund_cents?: number
  tip_refund_cents?: number
}

/** Amounts are in major units. */
export interface RefundForm {
  provider: 'auto' | 'manual'
  scope: 'full' | 'custom'
  includeTips: boolean
  service: number | null
  tip: number | null
  manual: number | null
  refundPlatformFee: boolean
  reason: string
}

/**
 * Made to be spread into a form: it resets the scope and both parts, and leaves the provider, the
 * manual amount and the reason as they were.
 */
export const FULL_BALANCE = { scope: 'full', includeTips: true, service: null, tip: null } as const

export const blankRefund = (provider: RefundForm['provider']): RefundForm => ({
  ...FULL_BALANCE,
  provider,
  manual: null,
  refundPlatformFee: false,
  reason: '',
})

/** A part of the price that a link names, by whichever way it goes back; without one all is given back. */
export const partOf = (amount?: number | null): Partial<RefundForm> =>
  amount ? { scope: 'custom', includeTips: false, service: amount, manual: amount } : {}

/**
 * Turns what is left into a form value, 2550 cents into 25.5. With no service money left, `||
 * null` gives an empty field, not a 0.
 */
export const serviceOnly = (left: Refundable) =>
  ({ scope: 'custom', includeTips: false, service: left.service / 100 || null, tip: null }) as const

/**
 * `includeTips` has to be true here, or `customAmounts` would count the tip as 0.
 */
export const tipsOnly = (left: Refundable) =>
  ({ scope: 'custom', includeTips: true, service: null, tip: left.tips / 100 }) as const

/**
 * The choice counts only while there are tips left, so a form that still has it set asks for none
 * once they are gone.
 */
export const includesTips = (form: RefundForm, left: Refundable) => form.includeTips && left.tips > 0

/**
 * With 4000 of service and 500 of tips left this is 4500, or 4000 when tips are left out.
 */
export const fullRefundCents = (form: RefundForm, left: Refundable) =>
  left.service + (includesTips(form, left) ? left.tips : 0)

const ENGLISH = paymentTexts.english.refund.refusals

type Amounts = Pick<RefundRequest, 'amount_cents' | 'include_tips' | 'service_refund_cents' | 'tip_refund_cents'>

/**
 * Checks each part against its own remainder, so that service cannot be refunded out of tips or
 * the other way round. With 4000 and 500 left, 30 of service and 6 of tip is refused for the tip,
 * although the sum would fit.
 */
function customAmounts(form: RefundForm, left: Refundable, texts: typeof ENGLISH): Amounts {
  const service = Math.max(0, toCents(form.service))
  const tip = includesTips(form, left) ? Math.max(0, toCents(form.tip)) : 0
  // An empty field is null and passes this check; NaN in either field refuses the form, even where
  // the other part is valid.
  const isMistyped = [form.service, form.tip].some(Number.isNaN)
  if (isMistyped || (!service && !tip)) throw new UserError(texts.noPart)
  if (service > left.service) throw new UserError(texts.service)
  if (tip > left.tips) throw new UserError(texts.tip)
  return {
    amount_cents: service + tip,
    include_tips: tip > 0,
    ...(service > 0 && { service_refund_cents: service }),
    ...(tip > 0 && { tip_refund_cents: tip }),
  }
}

/**
 * The provider is looked at before the scope: a manual refund uses its one amount, without a
 * split, whatever the scope and the parts say.
 */
function amountsOf(form: RefundForm, left: Refundable, texts: typeof ENGLISH): Amounts {
  if (form.provider === 'manual') {
    if (toCents(form.manual) <= 0) throw new UserError(texts.noAmount)
    return { amount_cents: toCents(form.manual) }
  }
  if (form.scope === 'custom') return customAmounts(form, left, texts)
  if (fullRefundCents(form, left) <= 0) throw new UserError(texts.nothing)
  return { amount_cents: fullRefundCents(form, left), include_tips: includesTips(form, left) }
}

/** Throws a `UserError` for amounts that cannot be refunded. */
export function refundRequest(form: RefundForm, left: Refundable, currency: string, texts = ENGLISH): RefundRequest {
  // A reason of blanks alone sends neither `reason` nor `note`, since spreading an empty string
  // adds no keys.
  const reason = form.reason.trim()
  return {
    auto: form.provider === 'auto',
    currency,
    ...(reason && { reason, note: reason }),
    ...(form.refundPlatformFee && { refund_platform_fee: true }),
    ...amountsOf(form, left, texts),
  }
}
