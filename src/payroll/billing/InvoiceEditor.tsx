/*
 * Opens an invoice for editing, or a new one, and saves it. The outer component waits for the
 * queries and works out the initial values; the inner one then owns the form, so its defaults are
 * complete from its first render. On saving, a stored invoice is read again and joined with the
 * user's edits, so that changes made elsewhere in the meantime are taken into account. For a new
 * invoice, choosing another recipient rebuilds the defaults around what the user has typed.
 */
import Divider from '@mui/material/Divider'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { changedFields } from '@/core/ui/form/changedFields'
import { FormText } from '@/core/ui/form/FormFields'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { type CompanyProfile, companyProfileQuery } from '@/settings/shared/companyProfile'
import { BilledEmployees } from './BilledEmployees'
import {
  invoiceDetailsQuery,
  invoicesQuery,
  readInvoice,
  recipientsQuery,
  savePayrollBillingInvoice,
} from './billingApi'
import { type InvoiceKind, KIND_NAMES, kindOf, type PayrollBillingInvoice } from './billingRecords'
import { BusinessInfo, InvoiceDates, LeftOutOfInvoice, OutsourcingFields, TaxFields } from './InvoiceFields'
import { InvoiceLines } from './InvoiceLines'
import {
  type InvoiceForm,
  invoiceBody,
  invoiceFormOf,
  newInvoiceForm,
  withDueByTerms,
  withoutDueByTerms,
  withoutSums,
  withRatedTax,
} from './invoiceForm'
import { RecipientChoice } from './RecipientChoice'

const titleOf = (kind: InvoiceKind, id?: number) => `${id ? 'Edit' : 'New'} ${KIND_NAMES[kind]} invoice`

interface Props {
  kind: InvoiceKind
  /** Null for a new invoice. */
  listed: PayrollBillingInvoice | null
  /** With the kind that the invoice turned out to have, which a stale list may not know. */
  onClose: (kind: InvoiceKind) => void
}

/** The form exists only once its invoice has loaded. The profile and the recipients only prefill it, and may fail. */
export function InvoiceEditor({ kind, listed, onClose }: Props) {
  const details = useQuery(invoiceDetailsQuery(listed))
  const recipients = useQuery(recipientsQuery)
  const company = useQuery(companyProfileQuery)
  // A list already in the cache is used as it is, without a new request on opening. It serves only
  // to prefill a new invoice.
  const invoices = useQuery({ ...invoicesQuery, refetchOnMount: false })
  const invoice = details.data

  // Undefined means not loaded, whereas null is a loaded answer and stands for a new invoice.
  // isFetched also turns true after a failure, so a failed profile or list does not hold up the
  // form; failed details do, and show a retry.
  if (invoice === undefined || ![recipients, company, invoices].every(({ isFetched }) => isFetched)) {
    return (
      <DetailDialog title={titleOf(kind, listed?.id)} maxWidth="md" onClose={() => onClose(kind)}>
        {details.error ? (
          <FailureAlert of={details} fallback="Failed to load invoice details." onRetry={details.refetch} />
        ) : (
          <LoadingRows label="Loading invoice" rows={8} />
        )}
      </DetailDialog>
    )
  }

  const profile = company.data ?? {}
  // What the loaded invoice says wins over the kind passed in, both for the fields shown and for
  // the kind reported on closing.
  const ownKind = invoice ? kindOf(invoice) : kind
  // Serves the first prefill, with the first recipient in the list if there is one, and later each
  // change of recipient.
  const newFor = (recipientId?: number) => newInvoiceForm(kind, profile, recipientId, invoices.data)
  return (
    <InvoiceFormDialog
      stored={invoice}
      kind={ownKind}
      initial={invoice ? invoiceFormOf(invoice, profile) : newFor(recipients.data?.[0]?.id)}
      newFor={newFor}
      profile={profile}
      onClose={() => onClose(ownKind)}
    />
  )
}

interface FormProps {
  stored: PayrollBillingInvoice | null
  kind: InvoiceKind
  initial: InvoiceForm
  newFor: (recipientId: number) => InvoiceForm
  profile: CompanyProfile
  onClose: () => void
}

function InvoiceFormDialog({ stored, kind, initial, newFor, profile, onClose }: FormProps) {
  // The defaults are taken once. A later render with another initial value, after a background
  // refetch for example, does not overwrite what was typed.
  const form = useForm({ defaultValues: initial })
  const { control } = form
  // The values against which edits are measured, both when saving and when the recipient changes.
  // It has to move along whenever the form is given new defaults.
  const [loaded, setLoaded] = useState(initial)
  const saving = useAction({
    async mutationFn(values: InvoiceForm) {
      // Read at the moment of saving, since the copy the form started from may be old by now. A
      // new invoice has nothing to read, and null is passed on.
      const latest = stored && (await readInvoice(stored))
      const others = latest && withoutSums(invoiceFormOf(latest, profile))
      // The join gets three versions: as loaded, as typed and as stored now. All three go in
      // without their sums, and the tax by rate is applied last, so that it is worked out from the
      // joined values. A new invoice skips the join.
      const form = withRatedTax(others ? await joinEdits(withoutSums(loaded), withoutSums(values), others) : values)
      const body = invoiceBody(form, kind, profile)
      await savePayrollBillingInvoice(body, latest)
    },
    invalidates: [invoicesQuery],
    once: true,
  })

  /** A new invoice takes over what was agreed with the recipient, where nothing was typed. */
  function chooseRecipient(billing_recipient_id: number) {
    // On a stored invoice just the recipient changes; its terms, currency and texts stay as they
    // were saved.
    if (stored) return form.setValue('billing_recipient_id', billing_recipient_id)
    const next = newFor(billing_recipient_id)
    // A due date that merely followed from the old terms is taken out first, or it would count as
    // typed and outlive them.
    const typed = withoutDueByTerms(form.getValues())
    // Later parts win: the new recipient's defaults, then the fields that differ from the loaded
    // ones, then the typed due date. If the currency was loaded as USD and not touched, the new
    // default applies; if the user made it CAD, CAD stays. The due date is filled from the
    // resulting terms at the end, so it fits the new recipient.
    form.reset(withDueByTerms({ ...next, ...changedFields(loaded, typed), due_date: typed.due_date }), {
      keepFieldsRef: true,
    })
    // Without this, the next change of recipient would compare with the first one's defaults and
    // take the second one's for typed text.
    setLoaded(next)
  }

  // onClose is handed to the run as its success callback, so a failed save keeps the form open
  // with its input. The fee and recruiter sections exist for payroll invoices alone.
  return (
    <FormDialog
      title={titleOf(kind, stored?.id)}
      maxWidth="md"
      submitLabel={stored ? 'Update' : 'Create'}
      busyLabel="Saving..."
      action={saving}
      failureText="Failed to create invoice."
      onSubmit={form.handleSubmit((values) => saving.run(values, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <RecipientChoice control={control} onChoose={chooseRecipient} />
      <InvoiceDates form={form} kind={kind} />
      <LeftOutOfInvoice control={control} />
      <Divider />
      <BusinessInfo control={control} />
      <Divider />
      {kind === 'payroll' && <OutsourcingFields control={control} />}
      <TaxFields form={form} kind={kind} />
      <Divider />
      {kind === 'payroll' && <BilledEmployees control={control} />}
      <InvoiceLines control={control} kind={kind} />
      <FormText control={control} name="notes" label="Notes" multiline minRows={2} />
      <FormText control={control} name="terms" label="Terms" multiline minRows={2} />
    </FormDialog>
  )
}
