import { UserError } from '@/core/http/errorMessage'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill } from '@/core/i18n/useTexts'
import { toCents } from '@/core/money/cents'
import { ownAmount } from '../common/bookingPayment'
import { aboutVisit, changedBooking, heldFor, type Look, MONEY_MATTERS } from '../shared/changedBooking'
import type { ManagerBooking } from '../shared/managerBooking'

/** For `questionBefore`, before somebody pays for a visit. What another desk has taken for all of it is not taken again. */
export function changedMoney(
  shown: ManagerBooking,
  stored: ManagerBooking | undefined,
  look: Look,
  { paidMeanwhile } = paymentTexts.english.charge.refusals,
) {
  const price = toCents(ownAmount(stored ?? {}))
  if (stored && price && heldFor(shown) < price && heldFor(stored) >= price)
    throw new UserError(fill(paidMeanwhile, { visit: aboutVisit(stored) }))
  return changedBooking(shown, stored, { ...look, matters: MONEY_MATTERS })
}
