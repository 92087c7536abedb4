import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { getDisplayCurrency } from '@/core/money/currency'
import { SendButton } from '@/core/money/SendButton'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { MoneyField } from '@/core/ui/form/NumberField'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { SendFailure } from '../payments/SendFailure'
import { CopyLinkButton } from './CopyLinkButton'
import { blankInvoice, clientLabel, type InvoiceForm, invoiceRequest, REASONS } from './invoiceForm'
import { LINK_UNKNOWN } from './manualPayment'
import { announceLink, createPaymentLink, invoiceClientsQuery, manualPaymentsQuery } from './paymentLinksApi'
import { visitOfAnother } from './visitOfAnother'

const CLIENT_TYPES = optionsOf({ existing: 'Existing client', new: 'New client (email only)' })

const help = (
  <HelpTip about="manual invoices">Send a hosted Stripe invoice for deposits, balances, or no-show fees.</HelpTip>
)

export function NewInvoiceCard() {
  const clients = useQuery(invoiceClientsQuery)
  const clientOptions = useMemo(
    () => (clients.data ?? []).map((client) => ({ value: client.id, label: clientLabel(client) })),
    [clients.data],
  )
  const [form, setForm] = useState(() => blankInvoice(getDisplayCurrency()))
  const currencies = [...new Set(['CAD', 'USD', getDisplayCurrency()])].map((code) => ({ value: code, label: code }))

  const creation = useMoneyAction({
    subject: 'invoice',
    evidence: manualPaymentsQuery,
    mutationFn: async () => createPaymentLink(invoiceRequest(form)),
    questionBefore: async () => visitOfAnother(invoiceRequest(form)),
    invalidates: [manualPaymentsQuery],
    onSuccess: (created) => announceLink(created, 'Manual invoice created. Copy the link to send it.'),
  })
  const { url, invoiceId } = creation.data ?? {}
  /** Marks what a refused press has found missing, until it is there. */
  const missing = (isMissing: boolean) => ({ error: creation.isError && isMissing })

  function edit(changes: Partial<InvoiceForm>) {
    setForm({ ...form, ...changes })
    // The link beside the button is that of the invoice before.
    if (creation.isSuccess) creation.reset()
  }
  const field = <Name extends keyof InvoiceForm>(name: Name) => ({
    value: form[name],
    onChange: (value: InvoiceForm[Name]) => edit({ [name]: value }),
  })
  const text = (name: 'email' | 'name' | 'booking' | 'description') => ({
    value: form[name],
    onChange: ({ target }: { target: { value: string } }) => edit({ [name]: target.value }),
  })

  return (
    <SectionCard title="Create new manual invoice" actions={help}>
      <AutoGrid>
        <SelectField label="Client type" options={CLIENT_TYPES} {...field('clientType')} />
        {form.clientType === 'existing' ? (
          <SearchSelect
            label="Client"
            options={clientOptions}
            disabled={!clients.isSuccess}
            helperText={clients.isError && 'Client list unavailable; use email instead.'}
            {...field('clientId')}
            {...missing(!form.clientId)}
          />
        ) : (
          <>
            <TextField label="Client email" type="email" {...text('email')} {...missing(!form.email.trim())} />
            <TextField label="Client name (optional)" {...text('name')} />
          </>
        )}
      </AutoGrid>
      <AutoGrid>
        <MoneyField
          label="Amount"
          currency={form.currency}
          {...field('amount')}
          {...missing(form.amount === null || form.amount <= 0)}
        />
        <SelectField label="Currency" options={currencies} {...field('currency')} />
        <SelectField label="Reason" options={optionsOf(REASONS)} {...field('reason')} />
        <TextField
          label="Attach to booking (optional #id)"
          helperText="If set, ties invoice to that appointment."
          {...text('booking')}
        />
      </AutoGrid>
      <TextField label="Description (on invoice/receipt)" multiline minRows={2} {...text('description')} />
      <SendFailure action={creation} fallback="Failed to create manual payment." unknownText={LINK_UNKNOWN} />
      <Row>
        <SendButton action={creation} onSend={() => creation.run()}>
          Create & Get Payment Link
        </SendButton>
        {invoiceId && <StatusChip color="primary" label={`Invoice #${invoiceId}`} />}
        {url && (
          <Row sx={{ flexWrap: 'nowrap', minWidth: 0 }}>
            <ExternalLink href={url} variant="body2" noWrap />
            <CopyLinkButton url={url} />
          </Row>
        )}
      </Row>
    </SectionCard>
  )
}
