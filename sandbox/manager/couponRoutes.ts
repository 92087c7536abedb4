/*
 * Creates, changes and deletes coupons for managers. Creating and changing go through the same
 * check, which also fills in defaults and yields the fields to store, so both follow the same
 * rules.
 */
import type { CouponBody } from '@/services/coupons/couponForm'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { refuse } from '../core/session'

function checkedCoupon({ body, params, rows, find }: StaffRequest<CouponBody>) {
  const { discount_percent = 0, discount_fixed = 0, min_order_value = 0, max_uses = 0 } = body
  // Codes are trimmed and put in capitals before the comparison, so " spring" and "SPRING" are the
  // same coupon.
  const code = body.code?.trim().toUpperCase() || refuse(400, 'A coupon needs a code.')
  // A new coupon has no id in its path, which gives NaN and excludes nothing. A change excludes
  // the coupon itself, so it can keep its code.
  if (rows('coupons', (other) => other.code === code && other.id !== Number(params.id)).length)
    refuse(409, 'A coupon with this code already exists.')
  if (discount_percent > 100) refuse(400, 'A discount cannot exceed 100%.')
  if (Math.min(discount_percent, discount_fixed, min_order_value, max_uses) < 0)
    refuse(400, 'Amounts cannot be negative.')
  return {
    code,
    discount_percent,
    discount_fixed,
    min_order_value,
    max_uses,
    is_active: body.is_active ?? true,
    valid_to: body.valid_to ?? null,
    description: body.description ?? '',
    applicable_service_ids: (body.applies_to_services ?? []).map((id) => find('services', id).id),
  }
}

/** Writing coupons; they are read with the rest of the catalog. */
export function couponRoutes(manager: StaffRoutes) {
  // The use count is set only here; a change does not send it.
  manager.post<CouponBody>('/booking/coupons', (request) =>
    Response.json(request.add('coupons', { ...checkedCoupon(request), used_count: 0 }), { status: 201 }),
  )
  manager.put<CouponBody>('/booking/coupons/:id', (request) =>
    request.change('coupons', request.params.id, checkedCoupon(request)),
  )
  manager.delete('/booking/coupons/:id', ({ remove, params }) => void remove('coupons', params.id))
}
