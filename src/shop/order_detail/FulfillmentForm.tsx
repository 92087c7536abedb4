/*
 * Moves an order through its fulfillment steps and edits its tracking and notes. The form's
 * default values are the state last `shown`, and they serve as the base for telling edits made
 * here from changes made elsewhere. Applying an action may ask first, then reads the latest order,
 * joins the three sides and sends the step. A successful answer is shown and becomes the new base;
 * a failure refreshes the orders, as somebody else may have moved this one on.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQueryClient } from '@tanstack/react-query'
import { use, useEffect } from 'react'
import { useForm } from 'react-hook-form'
import { errorBody, UserError } from '@/core/http/errorMessage'
import { joinEdits } from '@/core/merge/joinEdits'
import { ask } from '@/core/ui/ask'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { FormCode, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import {
  type FulfillmentDraft,
  fulfillmentActionOptions,
  fulfillmentDraftOf,
  isDigitalOrder,
  isOtherParcel,
  isSentOrder,
  NUMBER_MISSING,
  nextFulfillmentAction,
} from '../orders/fulfillment'
import { lowerCode, orderLabels } from '../orders/orderCodes'
import { allOrders, orderLists, ordersApi } from '../orders/ordersApi'
import type { ProductOrder } from '../orders/productOrder'
import { OpenOrderContext } from './openOrder'
import { refundQuestion, useOrderStep } from './useOrderStep'

const SENT_FLOW = {
  steps: 'Shipping/local delivery flow: 1) Mark packed, 2) Mark shipped (tracking number required), 3) Mark delivered.',
  help: 'Use sequence: packed -> shipped -> delivered. Trying to ship before packed will fail.',
}
const PICKUP_FLOW = {
  steps: 'Pickup flow: 1) Mark ready for pickup, 2) Mark picked up (delivered).',
  help: 'Use sequence: ready for pickup -> picked up.',
}

const DIGITAL_FLOW = {
  steps: 'Digital order: its download is released with the payment.',
  help: 'Mark it delivered when you have sent the download yourself.',
}

/**
 * Replaces the server's refusal of an invalid transition. An action without an entry here keeps
 * its original error.
 */
const TOO_EARLY: Partial<Record<FulfillmentDraft['action'], string>> = {
  ship: 'Cannot mark shipped yet. Shipping flow is: 1) Mark packed, 2) Mark shipped (with tracking number), 3) Mark delivered.',
  deliver: 'Cannot mark delivered from the current status. Complete the prior fulfillment step first.',
}

/** Notes and tracking that others have written since they were `shown` stay, unless they were edited here. */
async function applyFulfillmentAction(
  order: ProductOrder,
  shown: Partial<FulfillmentDraft>,
  draft: FulfillmentDraft,
  latest: ProductOrder,
) {
  // A number of blanks counts as missing. Pickup and digital orders are not held to this.
  if (draft.action === 'ship' && isSentOrder(order) && !draft.tracking_number.trim())
    throw new UserError(NUMBER_MISSING)
  const { action, note } = draft
  // The action and the note belong to this step alone, so the latest side gets the draft's own
  // values for them and the join finds no difference there.
  const details = await joinEdits<Partial<FulfillmentDraft>>(shown, draft, {
    ...fulfillmentDraftOf(latest),
    action,
    note,
  })
  try {
    // The `await` is needed: a bare returned promise would reject outside this `try`, and the
    // advice below would never be given.
    return await ordersApi.takeStep(order.id, { ...draft, ...details, action, note })
  } catch (error) {
    const advice = lowerCode(String(errorBody(error).error)) === 'invalid_transition' && TOO_EARLY[draft.action]
    throw advice ? new UserError(advice, { cause: error }) : error
  }
}

/** The form's values. Its tracking follows the order's, which a label changes: a step must not send the older one back. */
function useFulfillmentDraft(order: ProductOrder) {
  const form = useForm({ defaultValues: fulfillmentDraftOf(order) })
  const { resetField } = form
  const { tracking_company, tracking_number, tracking_url } = order
  // `resetField` changes the value and its default together, so the new tracking counts as shown
  // and not as an edit. Only filled values are taken over.
  useEffect(() => {
    if (tracking_company) resetField('tracking_company', { defaultValue: tracking_company })
    if (tracking_number) resetField('tracking_number', { defaultValue: tracking_number })
    if (tracking_url) resetField('tracking_url', { defaultValue: tracking_url })
  }, [tracking_company, tracking_number, tracking_url, resetField])
  const action = nextFulfillmentAction(order)
  // Once the order has moved on, the select proposes the step that follows; a choice made before
  // that is replaced.
  useEffect(() => resetField('action', { defaultValue: action }), [action, resetField])
  return form
}

export function FulfillmentForm({ order }: { order: ProductOrder }) {
  const { control, getValues, setValue, reset, formState, handleSubmit } = useFulfillmentDraft(order)
  const { defaultValues: shown = {} } = formState
  const { show, reload } = use(OpenOrderContext)
  const queryClient = useQueryClient()
  const options = fulfillmentActionOptions(order)
  // Digital is tested first, then sent; whatever is left gets the pickup text.
  const flow = isDigitalOrder(order) ? DIGITAL_FLOW : isSentOrder(order) ? SENT_FLOW : PICKUP_FLOW
  const step = useOrderStep({
    // Falls back to the order on screen when the detail request yields nothing, so the join always
    // has a latest side.
    read: async () => (await ordersApi.detail(order.id)) ?? order,
    mutationFn: (draft: FulfillmentDraft, latest) => applyFulfillmentAction(order, shown, draft, latest),
    // Resetting has its own question in `apply`; null here keeps the user from being asked twice.
    questionBefore: ({ action }, latest) =>
      action === 'reset_to_pending' ? null : refundQuestion(order, latest, 'Apply action'),
    successText: 'Fulfillment updated',
    invalidates: [orderLists],
    // It is refused where somebody else has taken the order further.
    onError: () => void queryClient.invalidateQueries(allOrders),
    // Without an order in the answer there is nothing to show, so it is loaded again. Otherwise
    // `reset` makes the updated order the base for the next edits.
    onSuccess(updated) {
      if (!updated) return reload()
      show(updated)
      reset(fulfillmentDraftOf(updated))
    },
  })

  async function apply(draft: FulfillmentDraft) {
    const text = `It is “${orderLabels(order).fulfillment}” now. Its buyer will see it as not yet prepared.`
    const back = { title: 'Set this order back to pending?', text, confirmLabel: 'Reset to pending' }
    // Only a reset opens the dialog, and declining it sends nothing. Other actions run directly.
    if (draft.action !== 'reset_to_pending' || (await ask(back))) step.run(draft)
  }

  // Runs when the number field is left. If the number now belongs to another parcel while the link
  // is still the one shown, the link is cleared, as it would lead to the former parcel. A link
  // that was edited here stays.
  function dropLastLink() {
    const { tracking_number, tracking_url } = getValues()
    if (isOtherParcel(shown.tracking_number, tracking_number) && tracking_url === shown.tracking_url)
      setValue('tracking_url', '')
  }

  return (
    <Section title="Update fulfillment">
      <Alert severity="info">{flow.steps}</Alert>
      <AutoGrid min={280}>
        <WithHelp about="Next action" help={flow.help}>
          <FormSelect control={control} name="action" label="Next action" required options={options} />
        </WithHelp>
        <FormText control={control} name="tracking_company" label="Tracking company" />
        <FormCode control={control} name="tracking_number" label="Tracking number" onBlur={dropLastLink} />
      </AutoGrid>
      <AutoGrid min={380}>
        <FormText control={control} name="tracking_url" label="Tracking URL" helperText="Use a full http/https URL" />
        <FormText control={control} name="shipping_instructions" label="Shipping instructions" />
        <FormText control={control} name="fulfillment_notes" label="Fulfillment notes" multiline minRows={2} />
        <FormText
          control={control}
          name="note"
          label="Internal note"
          helperText="Optional note that appears in the timeline"
          multiline
          minRows={2}
        />
      </AutoGrid>
      <FailureAlert of={step} fallback="Unable to update fulfillment" />
      <Row>
        <Button
          variant="contained"
          disabled={step.isOrderBusy}
          loading={step.isPending}
          onClick={firstClickOnly(handleSubmit(apply))}
        >
          Apply action
        </Button>
      </Row>
    </Section>
  )
}
