/*
 * Records a refund on an order, either through Stripe or by hand, with optional restocking of the
 * items. The form keeps one draft object that all its fields edit; sending passes that draft to
 * useRefund, which validates it, turns it into a request body and reports the outcome. An empty
 * amount on a Stripe refund means the whole remaining balance, so send() asks first. After success
 * the order is reloaded through the context.
 */
import Payment from '@mui/icons-material/PaymentOutlined'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { type ChangeEvent, use, useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { formatCents, formatMoney } from '@/core/money/formatMoney'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { SendButton } from '@/core/money/SendButton'
import { ask } from '@/core/ui/ask'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CodeField } from '@/core/ui/form/CodeField'
import { MoneyField } from '@/core/ui/form/NumberField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { isStripeOnboardingIncomplete } from '@/services/shared/stripeConnectApi'
import { useStripeConnectStatus } from '@/services/shared/stripeConnectStatus'
import { hasStripeCapture, remainingRefundable } from '../orders/orderPayment'
import { orderLists, ordersApi } from '../orders/ordersApi'
import { OpenOrderContext, type OrderProps } from './openOrder'
import { RestockLines } from './RestockLines'
import { type RefundDraft, refundBody, refundDraftOf, refundProblem, viaStripe } from './refundDraft'
import { refundedMeanwhile, useMoneyStep } from './useOrderStep'

/**
 * Builds the money step behind the form. The order in this closure is the one on screen, and it
 * serves as the baseline for validation, for the request body and for the comparison with a fresh
 * copy.
 */
function useRefund({ order, currency }: OrderProps) {
  const { refresh } = useStripeConnectStatus()
  const { reload } = use(OpenOrderContext)
  return useMoneyStep({
    subject: `order-refund:${order.id}`,
    // Fetches the order afresh, so that a refund made elsewhere since this form was drawn can be
    // noticed before more money goes out.
    read: () => ordersApi.detail(order.id),
    async mutationFn(draft: RefundDraft) {
      const problem = refundProblem(draft, order)
      // Thrown before any request is made, so an invalid draft never reaches the refund endpoint
      // and the message appears in the form's failure alert.
      if (problem) throw new UserError(problem)
      return ordersApi.refund(order.id, refundBody(draft, order, currency)).catch((error: unknown) => {
        // Other failures are passed on unchanged, so the money step still sees the original error.
        if (!isStripeOnboardingIncomplete(error)) throw error
        // Not awaited: the user gets the message at once, while the Stripe status is brought up to
        // date alongside.
        void refresh()
        throw new UserError('Stripe onboarding incomplete - finish setup before issuing Stripe refunds.')
      })
    },
    // The draft is not needed here; what matters is the order on screen against the one just read.
    questionBefore: (_, latest) => refundedMeanwhile(order, latest, 'Refund more'),
    successText: (answer) => answer?.message || 'Refund recorded',
    invalidates: [orderLists],
    onSuccess: reload,
  })
}

export function RefundForm({ order, currency }: OrderProps) {
  const { chargesReady } = useStripeConnectStatus()
  const refund = useRefund({ order, currency })
  // The draft is taken from the order once, at mount. A later order prop does not overwrite what
  // was typed; a fresh draft needs a remount, as happens when the key in OrderDialog changes.
  const [draft, setDraft] = useState(() => refundDraftOf(order, currency))
  const [showsAdvanced, setShowsAdvanced] = useState(false)
  // Merges into the draft of the current render. Two calls in one handler would lose the first
  // change, so changes that belong together go in one object, as viaStripe supplies them.
  const edit = (changes: Partial<RefundDraft>) => setDraft({ ...draft, ...changes })
  // Gives a text field its value and change handler by name. It suits only the draft's plain
  // string fields; amount, currency and items have their own handlers.
  const text = (name: 'provider' | 'provider_ref' | 'reason' | 'note') => ({
    value: draft[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => edit({ [name]: target.value }),
  })
  // An unknown balance counts as 0, which hides 'Use balance' and means send() asks no question.
  // The button rounds to cents, so a balance of 0.30000000000000004 fills in 0.3.
  const remaining = remainingRefundable(order) ?? 0
  // Without a captured Stripe payment the Stripe switch is locked, and its helper text says the
  // refund will be recorded manually.
  const isCaptured = hasStripeCapture(order)
  async function send() {
    // The test is for null, not for falsy: a typed 0 is an amount, not a request for everything.
    // With Stripe on, no amount and 25 remaining, the question names 25. A manual refund without
    // an amount skips the question and is left to refundProblem.
    const isEverything = draft.auto && draft.amount === null && remaining > 0
    // Hides the outer text() helper inside this function.
    const text = `No amount is given, so all that is left goes back: ${formatMoney(remaining, currency)}.`
    if (!isEverything || (await ask({ title: 'Refund all of it?', text, confirmLabel: 'Refund all' })))
      refund.run(draft)
  }

  return (
    <Section
      title="Record refund"
      description="Refund amount records payment reversal. Restock is optional and only available for orders with committed inventory."
    >
      <AutoGrid min={280}>
        <div>
          <MoneyField
            fullWidth
            label="Amount"
            currency={currency}
            digits={2}
            value={draft.amount}
            onChange={(amount) => edit({ amount })}
          />
          <Row sx={{ mt: 0.5 }}>
            <Muted>Remaining balance: {formatMoney(remaining, currency)}</Muted>
            {remaining > 0 && (
              <Button size="small" onClick={() => edit({ amount: Number(remaining.toFixed(2)) })}>
                Use balance
              </Button>
            )}
          </Row>
        </div>
        <CodeField
          label="Currency"
          value={draft.currency}
          format={(typed) => typed.toUpperCase()}
          onChange={(currency) => edit({ currency })}
        />
      </AutoGrid>
      <div>
        <SwitchField
          label="Refund via Stripe"
          disabled={!isCaptured}
          helperText={!isCaptured && 'No Stripe payment captured for this order. The refund will be recorded manually.'}
          value={draft.auto}
          onChange={(auto) => edit(viaStripe(draft, auto))}
        />
        <SwitchField label="Show advanced refund options" value={showsAdvanced} onChange={setShowsAdvanced} />
      </div>
      {showsAdvanced && (
        <>
          {draft.auto ? (
            <StripeOptions draft={draft} isReady={chargesReady} onChange={edit} />
          ) : (
            <AutoGrid min={280}>
              <TextField label="Provider" {...text('provider')} />
              <TextField label="Provider reference" {...text('provider_ref')} />
            </AutoGrid>
          )}
          <RestockLines
            lines={draft.items}
            disabled={!order.inventory_committed}
            onChange={(items) => edit({ items })}
          />
        </>
      )}
      <TextField label="Reason" placeholder="Optional reason for reporting" {...text('reason')} />
      <TextField label="Internal note" multiline minRows={2} {...text('note')} />
      {refund.isUnknown ? (
        <NoAnswerAlert action={refund}>
          The refund may have gone through: check the Payments tab (refunded so far:{' '}
          {formatCents(order.refunded_cents, currency)}) before sending it again.
        </NoAnswerAlert>
      ) : (
        <FailureAlert of={refund} fallback="Unable to record refund" />
      )}
      <Row>
        <SendButton
          variant="outlined"
          color="error"
          startIcon={<Payment />}
          action={refund}
          disabled={refund.isOrderBusy || (draft.auto && !chargesReady)}
          onSend={send}
        >
          Record refund
        </SendButton>
      </Row>
    </Section>
  )
}

interface OptionsProps {
  draft: RefundDraft
  isReady: boolean
  onChange: (changes: Partial<RefundDraft>) => void
}

/**
 * The two Stripe-only choices, shown under the advanced options while the draft goes through
 * Stripe. They hold no state: each change goes back to the form's draft through onChange.
 */
const StripeOptions = ({ draft, isReady, onChange }: OptionsProps) => (
  <AutoGrid min={280}>
    <SwitchField
      checkbox
      label="Refund platform fee"
      helperText="Returns the platform fee on this charge when issuing the refund."
      disabled={!isReady}
      value={draft.refundPlatformFee}
      onChange={(refundPlatformFee) => onChange({ refundPlatformFee })}
    />
    <SwitchField
      checkbox
      label="Reverse transfer to connected account"
      helperText="Requests Stripe to pull funds back from the connected account with this refund."
      value={draft.reverseTransfer}
      onChange={(reverseTransfer) => onChange({ reverseTransfer })}
    />
  </AutoGrid>
)
