/*
 * Offers a button that opens a form for a new billing recipient, saves it and hands the saved
 * record to the parent. The form state lives in the button's component and not in the dialog,
 * which exists only while open. A successful save refreshes the recipients, tells the parent,
 * closes the dialog and empties the form, in that order.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormCode, FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { recipientsQuery, saveBillingRecipient } from './billingApi'
import { type BillingRecipient, EMPTY_RECIPIENT } from './billingRecords'

/** Holds the form itself, so that "Cancel" keeps what was typed. */
export function AddRecipientButton({ onAdded }: { onAdded: (recipient: BillingRecipient) => void }) {
  const [isOpen, setIsOpen] = useState(false)
  // The inputs unmount with the dialog, but react-hook-form keeps the values of unmounted fields
  // by default, so they are there again at the next opening.
  const { control, handleSubmit, reset } = useForm({ defaultValues: EMPTY_RECIPIENT })
  const saving = useAction({
    mutationFn: saveBillingRecipient,
    invalidates: [recipientsQuery],
    // Runs after a successful save only. A failed one leaves the dialog open, with the text still
    // in it and the failure shown.
    onSuccess(recipient) {
      // The save may yield no record. The parent is then not told, and the new recipient appears
      // through the refreshed list alone.
      if (recipient) onAdded(recipient)
      setIsOpen(false)
      // Back to the empty recipient. Without this, the next opening would offer the one just
      // saved, as it does after "Cancel".
      reset()
    },
  })

  return (
    <>
      <Button sx={{ flex: 'none', minHeight: 40 }} onClick={() => setIsOpen(true)}>
        Add recipient
      </Button>
      {isOpen && (
        <FormDialog
          title="New billing recipient"
          submitLabel="Save recipient"
          busyLabel="Saving..."
          action={saving}
          failureText="Failed to save recipient."
          onSubmit={handleSubmit((fields) => saving.run(fields))}
          onClose={() => setIsOpen(false)}
        >
          <Alert severity="info">This is who you will invoice (client/partner). Not your own company.</Alert>
          <AutoGrid>
            <FormText control={control} name="company_name" label="Company / Recipient name" />
            <FormText control={control} name="contact_name" label="Contact name" />
            <FormText control={control} name="email" label="Email" type="email" />
            <FormCode control={control} name="phone" label="Phone" type="tel" />
            <Divider data-wide />
            <FormText control={control} name="address_street" label="Address street" data-wide />
            <FormText control={control} name="address_city" label="City" />
            <FormText control={control} name="address_state" label="State/Province" />
            <FormCode control={control} name="address_zip" label="Postal / ZIP" />
            <FormText control={control} name="address_country" label="Country" />
            <FormCode control={control} name="tax_id" label="Tax ID" data-wide />
            <FormText control={control} name="notes" label="Notes (internal)" multiline minRows={2} data-wide />
          </AutoGrid>
        </FormDialog>
      )}
    </>
  )
}
