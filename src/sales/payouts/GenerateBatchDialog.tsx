/*
 * Asks for a rep, a period and a currency and generates one payout batch from them. The request
 * lives with the caller: each field reports just its own change, and the changed request comes
 * back as a prop. Submitting hands it over as it stands to the generation hook, which does the
 * checking and opens the new batch.
 */
import TextField from '@mui/material/TextField'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import type { BatchRequest } from './batchRequest'
import { PeriodFields } from './PeriodFields'
import { type RepChoice, RepSelect } from './RepSelect'
import { GENERATE_FAILED, useGenerateBatch } from './useGenerateBatch'

interface Props extends RepChoice {
  /** The page holds it: the rep stays for the next opening, and the currency also serves the run for all reps. */
  request: BatchRequest
  onChange: (changes: Partial<BatchRequest>) => void
  onClose: () => void
}

/**
 * Keyed by the back end's error codes. A code that is not listed ends as the general failure text.
 */
const REFUSALS = {
  no_payable_entries: 'No payable entries for that period.',
  batch_exists: 'A batch already exists for that rep and period.',
  net_total_non_positive: 'You currently have more adjustments than earnings; payout will carry forward.',
}

/**
 * What is left in `choice`, the reps and the active-only flag, goes on to the rep selector
 * unchanged.
 */
export function GenerateBatchDialog({ request, onChange, onClose, ...choice }: Props) {
  const generation = useGenerateBatch(REFUSALS)
  return (
    <FormDialog
      title="Generate payout batch"
      action={generation}
      failureText={GENERATE_FAILED}
      submitLabel="Generate"
      onSubmit={() => generation.run(request)}
      onClose={onClose}
    >
      <RepSelect {...choice} required value={request.repId} onChange={(repId) => onChange({ repId })} />
      <AutoGrid min={140}>
        <PeriodFields required value={request} onChange={onChange} />
        <TextField
          label="Currency"
          value={request.currency}
          onChange={({ target }) => onChange({ currency: target.value })}
        />
      </AutoGrid>
    </FormDialog>
  )
}
