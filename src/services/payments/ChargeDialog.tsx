/*
 * Charges a saved card for a booking, after showing what its transactions have already brought in.
 * The cards and the transactions load separately; together with the prefill they give the proposed
 * values, over which the user's edits are laid. On sending, the booking is read again and
 * `changedMoney` compares it with the one on the screen, which may raise a question before the
 * charge. A successful charge closes the dialog.
 */
import Alert from '@mui/material/Alert'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { localizedCents, localizedMoney } from '@/core/i18n/localizedMoney'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { toCents } from '@/core/money/cents'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { Fact, Facts } from '@/core/ui/Facts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { amountMissing, derivePaymentStatus } from '../common/bookingPayment'
import { useChangedTexts } from '../shared/changedBooking'
import { moneyMovedText } from '../shared/paymentTransaction'
import { BookingSubtitle, type PaymentDialogProps } from './BookingSubtitle'
import { ChargeFields, type ChargeValues } from './ChargeFields'
import { changedMoney } from './changedMoney'
import { type ChargePrefill, chargeRequest, proposedAmount, withAmount } from './charge'
import { MoneyDialog } from './MoneyDialog'
import { moneyCurrency } from './paymentRows'
import { bookingWithPayments, paymentsApi, savedCardsQuery, transactionsQuery } from './paymentsApi'
import { useLedgerReload } from './useLedgerReload'

interface Props extends PaymentDialogProps {
  prefill?: ChargePrefill
  /**
   * While false, the send button stays disabled, though the fields can still be filled in.
   */
  chargesReady: boolean
  /**
   * The full fee; the fields are given only what `amountMissing` leaves of it.
   */
  noShowFee: number
}

export function ChargeDialog({ row, prefill, fallbackCurrency, chargesReady, noShowFee, onClose }: Props) {
  const words = useTexts(paymentTexts)
  const { charge: texts, finishSetup } = words
  const changed = useChangedTexts()
  const { booking } = row
  const queryClient = useQueryClient()
  // A booking without a client passes undefined here; the dialog then shows its own error for
  // that.
  const cards = useQuery(savedCardsQuery(booking.client?.id))
  const transactions = useQuery(transactionsQuery(booking.id))
  // True only during a first load. A later refetch in the background leaves the fields on the
  // screen with what was typed.
  const isLoading = cards.isLoading || transactions.isLoading
  // Takes the payments from the transactions query, not from the row, so the totals, the fee left
  // and the proposed amount rest on the same ledger.
  const visit = { ...booking, payments: transactions.data }
  const summary = derivePaymentStatus(visit).money
  const feeLeft = amountMissing(visit, noShowFee)
  const currency = moneyCurrency(row, transactions.data, fallbackCurrency)
  // Holds only what the user has changed. After typing a note alone, the card and amount still
  // come from the queries and the prefill, and follow them when they load.
  const [typed, setTyped] = useState<Partial<ChargeValues>>({})
  // The order matters: `typed` is spread last so that an edit wins over the default. The first
  // saved card is preselected, and undefined stands for none until the cards have loaded.
  const values: ChargeValues = {
    cardId: cards.data?.[0]?.id,
    amount: proposedAmount(visit, feeLeft, prefill),
    note: prefill?.note ?? '',
    ...typed,
  }

  // What was on the screen when the button was pressed, whatever the dialog reads while a question stands.
  const request = (chosen: ChargeValues) =>
    chargeRequest(booking, { ...withAmount(prefill, chosen.amount), ...chosen, currency }, words)
  // Words both the send button and the confirmation, so the two name the sum in the same way. Zero
  // or less gives the plain label without a sum.
  const labelOf = (cents: number) =>
    cents > 0 ? fill(texts.sendAmount, { amount: localizedCents(cents, currency) }) : texts.send
  const charge = useMoneyAction({
    subject: `charge:${booking.id}`,
    evidence: transactionsQuery(booking.id),
    // Supplies the `stored` booking that `questionBefore` compares with `visit`.
    read: () => bookingWithPayments(queryClient, booking.id),
    // The values arrive as an argument instead of being read from state, so an edit made meanwhile
    // does not change the sum. `async` turns a throw from `chargeRequest` into a rejection.
    mutationFn: async (chosen: ChargeValues) => paymentsApi.charge(request(chosen)),
    questionBefore(chosen, stored) {
      // The sum is taken from the finished request, so the confirmation names the cents that would
      // be sent. A form that `chargeRequest` refuses throws here, before any question is put
      // together.
      const question = { confirmLabel: labelOf(request(chosen).amount_cents) }
      return changedMoney(visit, stored, { ...changed, question }, texts.refusals)
    },
    successText: (answer) => moneyMovedText(answer, texts.done),
    onSettled: useLedgerReload(booking.id),
    once: true,
  })

  // An empty ledger is normally hidden. After a charge whose outcome is unknown it is shown even
  // so, since totals of zero tell the user that no transaction is listed yet.
  const showsPrevious = transactions.data && (transactions.data.length > 0 || charge.isUnknown)

  // Sending needs loaded data, at least one card and `chargesReady`. When both queries have
  // failed, the alert shows and retries the cards first, and the transactions get their turn once
  // the cards have no error.
  return (
    <MoneyDialog
      title={texts.title}
      subtitle={<BookingSubtitle {...{ row, fallbackCurrency }} />}
      action={charge}
      sendLabel={labelOf(toCents(values.amount))}
      disabled={isLoading || !cards.data?.length || !chargesReady}
      onSend={() => charge.run(values, { onSuccess: onClose })}
      fallback={texts.failed}
      unknownText={texts.unknown}
      onboarding={{ text: texts.onboarding, finish: finishSetup }}
      onClose={onClose}
    >
      {!booking.client?.id && <Alert severity="error">{texts.noClient}</Alert>}
      <FailureAlert
        error={cards.error ?? transactions.error}
        fallback={texts.loadFailed}
        onRetry={cards.error ? cards.refetch : transactions.refetch}
      />
      {isLoading && <LoadingRows label={texts.loading} />}
      {cards.data?.length === 0 && <Alert severity="warning">{texts.noCards}</Alert>}
      {!isLoading && cards.data?.[0] && (
        <>
          {showsPrevious && (
            <SectionCard title={texts.previous.title}>
              <Facts>
                <Fact label={texts.previous.balance}>{localizedMoney(summary.capturedBalance, currency)}</Fact>
                <Fact label={texts.previous.pendingBalance}>{localizedMoney(summary.pendingBalance, currency)}</Fact>
                <Fact label={texts.previous.tip}>{localizedMoney(summary.capturedTip, currency)}</Fact>
                <Fact label={texts.previous.pendingTip}>{localizedMoney(summary.pendingTip, currency)}</Fact>
                <Fact label={texts.previous.refunded}>{localizedMoney(summary.refundedAny, currency)}</Fact>
              </Facts>
            </SectionCard>
          )}
          <ChargeFields
            {...{ values, currency, noShowFee: feeLeft }}
            prefill={withAmount(prefill, values.amount)}
            cards={cards.data}
            onChange={(changes) => setTyped({ ...typed, ...changes })}
          />
        </>
      )}
    </MoneyDialog>
  )
}
