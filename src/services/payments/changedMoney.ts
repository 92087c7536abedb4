import { UserError } from '@/core/http/errorMessage'
import { toCents } from '@/core/money/cents'
import type { StepQuestion } from '@/core/ui/ask'
import { ownAmount } from '../common/bookingPayment'
import { aboutVisit, changedBooking, heldFor, MONEY_MATTERS } from '../shared/changedBooking'
import type { ManagerBooking } from '../shared/managerBooking'

/** For `questionBefore`, before somebody pays for a visit. What another desk has taken for all of it is not taken again. */
export function changedMoney(shown: ManagerBooking, stored: ManagerBooking | undefined, question: StepQuestion) {
  const price = toCents(ownAmount(stored ?? {}))
  if (stored && price && heldFor(shown) < price && heldFor(stored) >= price)
    throw new UserError(`${aboutVisit(stored)}: this has been paid meanwhile.`)
  return changedBooking(shown, stored, { question, matters: MONEY_MATTERS })
}
