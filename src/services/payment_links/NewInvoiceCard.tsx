/*
 * Collects the details of a payment link, sends them and shows the new link with a copy button.
 * Each change goes through `edit`, which also clears the result of an earlier success. On sending,
 * `invoiceRequest` turns the form into a request or throws, and `visitOfAnother` may raise a
 * question when the booking belongs to another client. The list of manual payments is named for
 * invalidation, so that the table can pick up the new link.
 */
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { fill, useTexts } from '@/core/i18n/useTexts'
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
import { blankInvoice, clientLabel, type InvoiceForm, invoiceRequest } from './invoiceForm'
import { announceLink, createPaymentLink, invoiceClientsQuery, manualPaymentsQuery } from './paymentLinksApi'
import { visitOfAnother } from './visitOfAnother'

export function NewInvoiceCard() {
  // Kept whole beside its parts, since `clientLabel`, `invoiceRequest` and `visitOfAnother` take
  // the full texts. Its `form` becomes `texts` because `form` names the state below.
  const words = useTexts(paymentLinkTexts)
  const { form: texts, link, reasons } = words
  const clients = useQuery(invoiceClientsQuery)
  const clientOptions = useMemo(
    () => (clients.data ?? []).map((client) => ({ value: client.id, label: clientLabel(client, words) })),
    [clients.data, words],
  )
  // The initializer runs on mount only, so a later change of the display currency leaves the
  // chosen one alone.
  const [form, setForm] = useState(() => blankInvoice(getDisplayCurrency()))
  // The set drops a repeated code: a display currency of CAD gives CAD and USD, one of EUR gives
  // CAD, USD and EUR. The display currency must be among them, as the blank form starts with it.
  const currencies = [...new Set(['CAD', 'USD', getDisplayCurrency()])].map((code) => ({ value: code, label: code }))

  const creation = useMoneyAction({
    subject: 'invoice',
    evidence: manualPaymentsQuery,
    mutationFn: async () => createPaymentLink(invoiceRequest(form, words)),
    // `invoiceRequest` can throw at once; the `async` wrapper turns that into a rejected promise,
    // as it does in `mutationFn`.
    questionBefore: async () => visitOfAnother(invoiceRequest(form, words), words),
    invalidates: [manualPaymentsQuery],
    onSuccess: (created) => announceLink(created, texts.created, link.missing),
  })
  // Both are undefined before a success and after `reset`, which takes the chip and the link away.
  // An empty `url` hides only the link, and the invoice number still shows.
  const { url, invoiceId } = creation.data ?? {}
  /** Marks what a refused press has found missing, until it is there. */
  const missing = (isMissing: boolean) => ({ error: creation.isError && isMissing })

  function edit(changes: Partial<InvoiceForm>) {
    // Builds on the form of the current render, so fields that change together belong in one call.
    setForm({ ...form, ...changes })
    // The link beside the button is that of the invoice before.
    if (creation.isSuccess) creation.reset()
  }
  // For controls that hand over the value itself. `Name` ties the value's type to the field, so
  // `amount` takes a number or null and `clientType` only its two words.
  const field = <Name extends keyof InvoiceForm>(name: Name) => ({
    value: form[name],
    onChange: (value: InvoiceForm[Name]) => edit({ [name]: value }),
  })
  // For text fields, which hand over an event instead of a value.
  const text = (name: 'email' | 'name' | 'booking' | 'description') => ({
    value: form[name],
    onChange: ({ target }: { target: { value: string } }) => edit({ [name]: target.value }),
  })

  return (
    <SectionCard title={texts.title} actions={<HelpTip about={texts.helpAbout}>{texts.help}</HelpTip>}>
      <AutoGrid>
        <SelectField label={texts.clientType} options={optionsOf(texts.clientTypes)} {...field('clientType')} />
        {form.clientType === 'existing' ? (
          <SearchSelect
            label={texts.client}
            options={clientOptions}
            disabled={!clients.isSuccess}
            helperText={clients.isError && texts.clientsFailed}
            {...field('clientId')}
            {...missing(!form.clientId)}
          />
        ) : (
          <>
            <TextField label={texts.email} type="email" {...text('email')} {...missing(!form.email.trim())} />
            <TextField label={texts.name} {...text('name')} />
          </>
        )}
      </AutoGrid>
      <AutoGrid>
        <MoneyField
          label={texts.amount}
          currency={form.currency}
          {...field('amount')}
          {...missing(form.amount === null || form.amount <= 0)}
        />
        <SelectField label={texts.currency} options={currencies} {...field('currency')} />
        <SelectField label={texts.reason} options={optionsOf(reasons)} {...field('reason')} />
        <TextField label={texts.booking} helperText={texts.bookingHint} {...text('booking')} />
      </AutoGrid>
      <TextField label={texts.description} multiline minRows={2} {...text('description')} />
      <SendFailure action={creation} fallback={texts.failed} unknownText={link.unknown} />
      <Row>
        <SendButton action={creation} onSend={() => creation.run()}>
          {texts.send}
        </SendButton>
        {invoiceId && <StatusChip color="primary" label={fill(words.invoice, { id: invoiceId })} />}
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
