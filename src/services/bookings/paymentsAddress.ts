// The addresses by which the bookings table hands a booking to the payments page.
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import type { ManagerBooking } from '../shared/managerBooking'
import type { Amounts } from './amountBuilder'

function paymentsAddress({ id, client }: ManagerBooking, more: Record<string, string>) {
  const query = new URLSearchParams({ appointmentId: String(id), clientId: String(client?.id ?? ''), ...more })
  return `/manager/payments?${query}`
}

export const chargeAddress = (booking: ManagerBooking, more: Record<string, string> = {}) =>
  paymentsAddress(booking, { email: booking.client?.email ?? '', company: '', ...more })

/** Without an amount, in major units, all that is held is proposed. */
export const refundAddress = (booking: ManagerBooking, amount?: number) =>
  chargeAddress(booking, { intent: 'refund', ...(amount && { amount: String(amount) }) })

/**
 * The company's fee holds, even when it has none; the booking's stands in only while the profile is not known. The client reads
 * the note, in English as on the company's site.
 */
export function noShowFeeAddress(booking: ManagerBooking, profile: CompanyProfile | undefined) {
  const fee = Number(profile ? profile.cancellation_fee : booking.no_show_fee)
  return chargeAddress(booking, { ...(fee > 0 && { amount: String(fee) }), note: 'No-Show Fee' })
}

export const collectAddress = (booking: ManagerBooking, { total, tip, extra }: Amounts, note: string) =>
  paymentsAddress(booking, {
    amount: String(total / 100),
    tip: String(tip / 100),
    extra: String(extra / 100),
    note,
    intent: 'collect',
  })
