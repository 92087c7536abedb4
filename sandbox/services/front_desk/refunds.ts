import { type Booking, heldCents, type Payment, paymentsOf, recordPayment } from '../../business/bookings'
import type { Backend } from '../../core/backend'
import { groupBy } from '../../core/lists'

export type Bucket = NonNullable<Payment['bucket']>

/** What each charge of a booking still holds, the latest first. */
export const chargesOf = (backend: Backend, booking: Booking) =>
  [...groupBy(paymentsOf(backend, booking), ({ provider_ref }) => provider_ref).values()]
    .map((movements) => ({ ...(movements[0] as Payment), held: heldCents(movements) }))
    .reverse()

export type Charge = ReturnType<typeof chargesOf>[number]

/** Takes an amount back from these charges, one movement for each that it touches. */
export function refundFrom(
  backend: Backend,
  booking: Booking,
  charges: Charge[],
  refund: { bucket: Bucket; cents: number } & Partial<Pick<Payment, 'provider' | 'note'>>,
): Payment[] {
  const { bucket, cents, ...fields } = refund
  let rest = cents
  return charges.flatMap(({ held, provider, provider_ref, method }) => {
    const amount_cents = Math.min(rest, held[bucket])
    rest -= amount_cents
    const movement = { type: 'refund', bucket, amount_cents, provider, provider_ref, method, ...fields } as const
    return recordPayment(backend, booking, movement) ?? []
  })
}
