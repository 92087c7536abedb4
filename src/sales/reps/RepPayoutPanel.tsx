/*
 * Generates a payout batch for one rep, for a chosen year, month and currency. The three choices
 * are held in one `form` object, which is sent together with `repId` when the button is clicked.
 * `useGenerateBatch` carries out the request, and its failure is shown under the fields.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CodeField } from '@/core/ui/form/CodeField'
import { SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { lastFullMonth } from '../payouts/batchRequest'
import { GENERATE_FAILED, useGenerateBatch } from '../payouts/useGenerateBatch'

/**
 * Values are strings and labels are numbers: index 0 gives "1" and 1, index 11 gives "12" and 12.
 */
const MONTHS = Array.from({ length: 12 }, (_, index) => ({ value: String(index + 1), label: index + 1 }))

/**
 * Wording for two refusals, handed to `useGenerateBatch`, with `GENERATE_FAILED` as the alert's
 * fallback.
 */
const REFUSALS = {
  no_payable_entries: 'No payable entries for that period.',
  batch_exists: 'Batch already exists for that period. Check payouts list.',
}

export function RepPayoutPanel({ repId }: { repId: number }) {
  // Passed as a function, so the starting period is worked out once on mount and later renders do
  // not overwrite what was chosen.
  const [form, setForm] = useState(() => ({ ...lastFullMonth(), currency: 'usd' }))
  // Merges into the form as it was at this render. Each field's handler calls it once; two calls
  // in the same handler would lose the first change.
  const change = (changes: Partial<typeof form>) => setForm({ ...form, ...changes })
  const generation = useGenerateBatch(REFUSALS)

  return (
    <SectionCard title="Generate payout batch">
      <FilterBar
        actions={
          <Button variant="contained" loading={generation.isPending} onClick={() => generation.run({ ...form, repId })}>
            Generate batch
          </Button>
        }
      >
        <CodeField
          slotProps={{ htmlInput: { inputMode: 'numeric' } }}
          onFocus={({ target }) => target.select()}
          label="Year"
          value={form.year}
          onChange={(year) => change({ year })}
        />
        <SelectField label="Month" options={MONTHS} value={form.month} onChange={(month) => change({ month })} />
        <TextField
          label="Currency"
          value={form.currency}
          onChange={({ target }) => change({ currency: target.value })}
        />
      </FilterBar>
      <FailureAlert of={generation} fallback={GENERATE_FAILED} />
    </SectionCard>
  )
}
