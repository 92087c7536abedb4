/*
 * Lets the user pick the client of an invoice, by search or by adding a new one. The chosen id
 * lives in the form and is read from there, while a choice goes out through the callback, so the
 * parent decides what else changes with it. The search text stays local and merely narrows the
 * options.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { type Control, useWatch } from 'react-hook-form'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SearchField } from '@/core/ui/form/SearchField'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { AddRecipientButton } from './AddRecipientButton'
import { recipientsQuery } from './billingApi'
import { offeredRecipients, recipientName } from './billingRecords'
import type { InvoiceForm } from './invoiceForm'

interface Props {
  control: Control<InvoiceForm>
  /**
   * The select's blank value is dropped before this call. A recipient just added is passed on at
   * once, without a second pick.
   */
  onChoose: (id: number) => void
}

export function RecipientChoice({ control, onChoose }: Props) {
  // Uses the list that is already cached instead of asking again on mount. With nothing cached,
  // the query still loads.
  const { data: recipients, error, refetch } = useQuery({ ...recipientsQuery, refetchOnMount: false })
  const chosenId = useWatch({ control, name: 'billing_recipient_id' })
  const [search, setSearch] = useState('')
  // False while the list is loading, so the request to add a recipient first does not flash up
  // before the answer is in.
  const hasNone = recipients?.length === 0
  const options = offeredRecipients(recipients ?? [], search, chosenId).map((recipient) => ({
    value: recipient.id,
    label: recipientName(recipient) || recipient.id,
  }))

  return (
    <>
      <FailureAlert error={error} fallback="Failed to load recipients." onRetry={refetch} />
      {hasNone && (
        <Alert severity="info">
          Add a billing recipient first. This is the company/person you will invoice (not your own company).
        </Alert>
      )}
      <AutoGrid min={300}>
        <SearchField
          label="Search recipients"
          placeholder="Search by name, company, or email"
          value={search}
          onChange={setSearch}
        />
        <Row sx={{ flexWrap: 'nowrap' }}>
          <SelectField<number | ''>
            label="Recipient"
            sx={{ flex: 1 }}
            options={hasNone ? [{ value: '', label: 'No recipients yet' }] : options}
            value={chosenId}
            onChange={(id) => id && onChoose(id)}
          />
          <AddRecipientButton onAdded={({ id }) => onChoose(id)} />
        </Row>
      </AutoGrid>
    </>
  )
}
