/*
 * Edits a year and a month as plain text, selecting a field's content on focus so that typing
 * replaces it. Nothing is checked here: the text may be empty or half typed, and `periodProblem`
 * judges it before a batch is generated.
 */
import { CodeField } from '@/core/ui/form/CodeField'
import type { Period } from './batchRequest'

interface Props {
  value: Period
  onChange: (changes: Partial<Period>) => void
  required?: boolean
}

export const PeriodFields = ({ value, onChange, required }: Props) => (
  <>
    <CodeField
      slotProps={{ htmlInput: { inputMode: 'numeric' } }}
      onFocus={({ target }) => target.select()}
      label="Year"
      required={required}
      value={value.year}
      onChange={(year) => onChange({ year })}
    />
    <CodeField
      label="Month"
      required={required}
      value={value.month}
      onChange={(month) => onChange({ month })}
      slotProps={{ htmlInput: { inputMode: 'numeric' } }}
      onFocus={({ target }) => target.select()}
    />
  </>
)
