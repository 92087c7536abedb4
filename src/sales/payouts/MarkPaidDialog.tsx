/*
 * Takes down how a batch was paid and marks it as paid after a further question. The form's values
 * are read once that question is confirmed and then go to the payment action. Success closes the
 * dialog; after a failure it stays open with the text still in its fields, so that the payment can
 * be sent again.
 */
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormText } from '@/core/ui/form/FormFields'
import { useRepNames } from '../reps/salesRepsApi'
import { type PayoutBatch, periodOf } from './payoutBatch'
import { type PaymentRecord, payoutsApi } from './payoutsApi'

/** Stays mounted while closed, and so keeps what was typed. */
export function MarkPaidDialog({ batch, open, onClose }: { batch: PayoutBatch; open: boolean; onClose: () => void }) {
  const nameRep = useRepNames()
  const { control, getValues } = useForm<PaymentRecord>({
    defaultValues: { paid_method: '', reference: '', notes: '' },
  })
  const paying = useAction({ ...payoutsApi.payment(batch.id), once: true, onSuccess: onClose })

  async function pay() {
    const text = `Mark paid for ${nameRep(batch.sales_rep_id)}, ${periodOf(batch)}?`
    if (await ask({ title: 'Confirm payment', text, confirmLabel: 'Mark paid' })) paying.run(getValues())
  }

  return (
    <FormDialog
      open={open}
      title="Mark batch paid"
      action={paying}
      failureText="Failed to mark paid"
      onSubmit={pay}
      onClose={() => {
        // The dialog stays mounted, so the result of a failed attempt would otherwise still be
        // there at the next opening.
        paying.reset()
        onClose()
      }}
    >
      <FormText autoFocus control={control} name="paid_method" label="Paid method" />
      <FormText control={control} name="reference" label="Reference" />
      <FormText control={control} name="notes" label="Notes" multiline minRows={2} />
    </FormDialog>
  )
}
