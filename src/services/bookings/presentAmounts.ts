// Amounts are built on what a visit owed when it was shown; its client may pay a part of that while they are typed.
import { useState } from 'react'
import { useNavigate } from 'react-router'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { collectTexts } from '@/core/i18n/resources/en/manager.collectPayment'
import { useTexts } from '@/core/i18n/useTexts'
import { amountLeft, amountOverpaid } from '../common/bookingPayment'
import type { ManagerBooking } from '../shared/managerBooking'
import { readIntoList } from '../shared/managerBookingsApi'
import { type AmountInput, startingAmounts } from './amountBuilder'

/** What is typed, which starts anew once something else is left to pay. */
export function useAmountInput(booking: ManagerBooking) {
  const left = amountLeft(booking)
  const [typed, setTyped] = useState({ left, input: startingAmounts(booking) })
  const input = typed.left === left ? typed.input : startingAmounts(booking)
  return [input, (input: AmountInput) => setTyped({ left, input })] as const
}

/** Before typed amounts are used. With other money, the screen shows that, and nothing is sent. */
export function requireSameMoney(
  shown: ManagerBooking,
  latest: ManagerBooking | undefined,
  { moneyChanged }: typeof collectTexts.english,
) {
  if (latest && (amountLeft(latest) !== amountLeft(shown) || amountOverpaid(latest) !== amountOverpaid(shown)))
    throw new UserError(moneyChanged)
}

/** Takes amounts to the payments page, whose dialogs propose them. */
export function useAmountsHandover(booking: ManagerBooking) {
  const texts = useTexts(collectTexts)
  const navigate = useNavigate()
  const action = useAction({
    read: (_: string, client) => readIntoList(client, booking.id),
    async mutationFn(address, latest) {
      requireSameMoney(booking, latest, texts)
      return address
    },
    isRepeatable: true,
  })
  return { ...action, goTo: (address: string) => action.run(address, { onSuccess: (to) => void navigate(to) }) }
}
