/*
 * Shared gate for the desk's routes: it decides who may open a booking, whether the company can
 * take cards and whether an amount is usable. A check that fails ends the request through refuse,
 * so the lines after a call may rely on what it has established.
 */
import type { Hono } from 'hono'
import type { Booking } from '../../business/bookings'
import type { StaffMember } from '../../business/staff'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { canChargeCards } from '../connect/accounts'

export const DESK_RIGHTS = ['can_manage_shifts', 'can_collect_payments_self'] as const

/** Routes for those who work at the desk. */
export const deskRoutes = (app: Hono, backend: Backend) => staffRoutes(app, backend, ...DESK_RIGHTS)

/** Somebody who may only collect their own payments knows of no other booking. */
export const handles = (me: StaffMember, booking: Booking) =>
  me.company_id === booking.company_id && (me.is_manager || me.can_manage_shifts || booking.provider_id === me.id)

export function deskBooking(request: Pick<StaffRequest, 'me' | 'find' | 'params'>, id: unknown = request.params.id) {
  const booking = request.find('bookings', id)
  // A booking of another employee gets the same plain 404 as one that does not exist, so the
  // answer does not reveal it.
  return handles(request.me, booking) ? booking : refuse(404, 'Not found.')
}

export function requireCardPayments(backend: Backend, companyId: number) {
  if (!canChargeCards(backend, companyId))
    refuse(412, {
      code: 'STRIPE_ONBOARDING_INCOMPLETE',
      error: 'Finish the Stripe onboarding first.',
      onboarding_url: `${backend.appOrigin}/manager/advanced-management`,
    })
}

/**
 * Takes the raw body value: "500", 12.5, NaN and a missing amount are refused like 0.
 */
export const positiveCents = (value: unknown) =>
  Number.isInteger(value) && Number(value) > 0 ? Number(value) : refuse(400, 'The amount must be above zero.')
