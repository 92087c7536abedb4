/*
 * Lets a manager give back money held for a booking, through the card or by hand. The loaded
 * transactions yield the totals, what is left to refund and the share of it that the card can
 * take. These and the prefilled amount decide the starting form, and the user's choices are laid
 * over it. Sending goes through one money action, which checks the form, compares the booking on
 * screen with the stored one and builds the request from the stored payments. Form amounts are in
 * major units, while limits are compared in cents.
 */
import Alert from '@mui/material/Alert'
import Backdrop from '@mui/material/Backdrop'
import CircularProgress from '@mui/material/CircularProgress'
import TextField from '@mui/material/TextField'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage, errorStatus } from '@/core/http/errorMessage'
import { localizedCents, localizedMoney } from '@/core/i18n/localizedMoney'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { toCents } from '@/core/money/cents'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { toList } from '@/core/toList'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { MoneyField } from '@/core/ui/form/NumberField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Loaded } from '@/core/ui/Loaded'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { changedBooking, MONEY_MATTERS, useChangedTexts } from '../shared/changedBooking'
import { moneyMovedText } from '../shared/paymentTransaction'
import { BookingSubtitle, type PaymentDialogProps } from './BookingSubtitle'
import type { ChargePrefill } from './charge'
import { MoneyDialog } from './MoneyDialog'
import { moneyCurrency } from './paymentRows'
import { bookingWithPayments, paymentsApi, transactionsQuery } from './paymentsApi'
import { blankRefund, FULL_BALANCE, partOf, type RefundForm, refundRequest } from './refundForm'
import { StripeRefundFields } from './StripeRefundFields'
import { cardRefundable, collectedTotals, refundableCents } from './transactions'
import { useLedgerReload } from './useLedgerReload'

interface Props extends PaymentDialogProps {
  /**
   * Of a prepared charge only the amount carries over; its extra, tip and note play no part in a
   * refund.
   */
  prefill?: Pick<ChargePrefill, 'amount'>
  /**
   * False makes the form start on manual, but the list of providers stays the same, so the card
   * can still be picked.
   */
  chargesReady: boolean
}

/**
 * A successful refund calls `onClose` itself; after a failure the choices stay in state, so the
 * user can try again without entering them anew.
 */
export function RefundDialog({ row, prefill, fallbackCurrency, chargesReady, onClose }: Props) {
  const { refund: texts, history, finishSetup } = useTexts(paymentTexts)
  const { totals: heads, refusals } = texts
  const changed = useChangedTexts()
  const queryClient = useQueryClient()
  // One query definition serves both the list on screen and the evidence of the money action, so
  // both refer to the same ledger.
  const ledger = transactionsQuery(row.booking.id)
  const transactions = useQuery(ledger)
  // Until the transactions arrive this works on an empty list, so the sums below mean nothing yet;
  // sending stays disabled until the query has succeeded.
  const totals = collectedTotals(transactions.data ?? [])
  const left = refundableCents(totals)
  const currency = moneyCurrency(row, transactions.data, fallbackCurrency)
  const byCard = cardRefundable(transactions.data ?? [])
  const cardCents = byCard.service + byCard.tips
  // What is left but cannot go back to the card. With 8000 and 2000 cents left and 6000 refundable
  // by card, this is 4000, and the provider field then explains both sums.
  const offlineCents = left.service + left.tips - cardCents
  const asked = partOf(prefill?.amount)
  const [chosen, setChosen] = useState<Partial<RefundForm>>(asked)
  // A prefilled service amount must fit the card's service part: 50.00 asked is 5000 cents, which
  // against 3000 starts the form on manual. Without one, the card is fine if it holds anything, or
  // if nothing is left offline either.
  const fitsCard = asked.service ? toCents(asked.service) <= byCard.service : cardCents > 0 || !offlineCents
  // Derived on each render instead of stored, so the starting provider can still follow the
  // transactions once they load. `chosen` is spread last, so whatever the user has picked wins
  // over the defaults.
  const form = { ...blankRefund(chargesReady && fitsCard ? 'auto' : 'manual'), ...chosen }
  // Merges into the earlier choices, so a field can pass just its own value without losing the
  // others.
  const change = (changes: Partial<RefundForm>) => setChosen({ ...chosen, ...changes })

  const refund = useMoneyAction({
    subject: `refund:${row.booking.id}`,
    evidence: ledger,
    // Supplies the booking with its payments as `stored` below, because the row and the list on
    // screen may be out of date by the time of sending.
    read: () => bookingWithPayments(queryClient, row.booking.id),
    // Where another desk has refunded a part, "all" is the rest.
    mutationFn: async (_, stored) =>
      paymentsApi.refund(
        row.booking.id,
        refundRequest(form, cardRefundable(toList(stored?.payments)), currency, refusals),
        refusals.bounced,
      ),
    // Runs the checks that need no answer from the server before looking for changes made
    // elsewhere.
    questionBefore(_, stored) {
      // Called only for the error it throws; the result is dropped. It checks against the card
      // amounts on screen, whereas the real request is built later from the stored payments.
      refundRequest(form, byCard, currency, refusals)
      const question = { confirmLabel: texts.anyway }
      // The loaded transactions replace the row's own payments, so the comparison starts from the
      // figures this dialog displays.
      const shown = { ...row.booking, payments: transactions.data }
      return changedBooking(shown, stored, { ...changed, question, matters: MONEY_MATTERS })
    },
    successText: (answer) => moneyMovedText(answer, texts.done),
    onSettled: useLedgerReload(row.booking.id),
    once: true,
  })

  // These two statuses appear as an information notice about there being nothing to refund.
  // Without an error the status falls back to 0, which matches neither.
  const isNothingToRefund = [404, 409].includes(errorStatus(refund.error) ?? 0)
  // The first call, with an empty fallback, tests whether the error has a text of its own. If not,
  // `refusal` stays empty and the notice uses `nothingLeft` instead of the general failure text.
  const refusal = errorMessage(refund.error, '') && errorMessage(refund.error, texts.failed)
  const totalsHelp = <HelpTip about={heads.title}>{heads.help}</HelpTip>

  return (
    <MoneyDialog
      title={texts.title}
      subtitle={<BookingSubtitle {...{ row, fallbackCurrency }} />}
      action={refund}
      sendLabel={texts.title}
      disabled={!transactions.isSuccess}
      onSend={() => refund.run(undefined, { onSuccess: onClose })}
      notice={isNothingToRefund && <Alert severity="info">{refusal || texts.nothingLeft}</Alert>}
      fallback={texts.failed}
      unknownText={texts.unknown}
      onboarding={{ text: texts.onboarding, finish: finishSetup }}
      onClose={onClose}
    >
      <Loaded query={transactions} what={history.what} failureText={history.loadFailed}>
        {() => (
          <>
            <Section title={heads.title} actions={totalsHelp}>
              <StatGrid min={200}>
                <StatCard label={heads.service} value={localizedMoney(totals.capturedBalance, currency)} />
                <StatCard label={heads.tips} value={localizedMoney(totals.capturedTip, currency)} />
                <StatCard label={heads.refunded} value={localizedMoney(totals.refundedAny, currency)} />
                <StatCard label={heads.remaining} value={localizedCents(left.service + left.tips, currency)} />
              </StatGrid>
            </Section>
            <SelectField
              label={texts.provider}
              options={optionsOf(texts.providers)}
              helperText={
                offlineCents > 0 &&
                fill(texts.ways, {
                  card: localizedCents(cardCents, currency),
                  offline: localizedCents(offlineCents, currency),
                })
              }
              value={form.provider}
              onChange={(provider) => change({ ...FULL_BALANCE, ...asked, provider })}
            />
            {form.provider === 'auto' ? (
              <StripeRefundFields {...{ form, currency }} left={byCard} lastTip={totals.lastTip} onChange={change} />
            ) : (
              <MoneyField
                label={fill(texts.manualAmount, { currency })}
                placeholder="0.00"
                helperText={texts.manualHint}
                currency={currency}
                digits={2}
                value={form.manual}
                onChange={(manual) => change({ manual })}
              />
            )}
            <SwitchField
              checkbox
              label={texts.platformFee}
              value={form.refundPlatformFee}
              onChange={(refundPlatformFee) => change({ refundPlatformFee })}
            />
            <TextField
              label={texts.reason}
              multiline
              minRows={2}
              value={form.reason}
              onChange={({ target }) => change({ reason: target.value })}
            />
            <Muted>{texts.feesNote}</Muted>
          </>
        )}
      </Loaded>
      {refund.isPending && (
        <Backdrop open aria-hidden={false} role="status" sx={{ zIndex: 'tooltip', color: 'common.white', gap: 2 }}>
          <CircularProgress color="inherit" aria-hidden />
          {texts.running}
        </Backdrop>
      )}
    </MoneyDialog>
  )
}
