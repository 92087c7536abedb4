/*
 * Holds the category and description inputs for the training forms, each tied to one field of
 * whatever form values the caller has.
 */
import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import type { FieldValues } from 'react-hook-form'
import { FormText } from '@/core/ui/form/FormFields'
import { type Bound, useField } from '@/core/ui/form/useField'
import { ChipRow } from '../content/ChipRow'

/**
 * The input's list attribute and the datalist meet through this id; if the two differ, the browser
 * offers no suggestions.
 */
const SUGGESTIONS_ID = 'training-category-options'
/**
 * With eight categories the first six become chips, while the datalist still offers all eight.
 */
const QUICK_PICKS = 6

/** Any text, with the known categories as suggestions and the first few as quick picks. */
export function CategoryField<Values extends FieldValues>({
  categories,
  ...bound
}: Bound<Values> & { categories: readonly string[] }) {
  // One onChange serves both ways in: the input passes its event, and a chip passes the bare name,
  // which replaces what was typed.
  const field = useField(bound)
  return (
    <Stack spacing={1}>
      <TextField
        {...field}
        label="Category"
        placeholder="Example: New Hire, Safety, Reception"
        helperText="Choose an existing category or type a new one."
        slotProps={{ htmlInput: { list: SUGGESTIONS_ID, autoComplete: 'off' } }}
      />
      <ChipRow>
        {categories.slice(0, QUICK_PICKS).map((name) => (
          <Chip key={name} size="small" variant="outlined" label={name} onClick={() => field.onChange(name)} />
        ))}
      </ChipRow>
      <datalist id={SUGGESTIONS_ID}>
        {categories.map((name) => (
          <option key={name} value={name} />
        ))}
      </datalist>
    </Stack>
  )
}

/**
 * The props are spread after the label, so a caller's own label replaces "Description".
 */
export const DescriptionField = <Values extends FieldValues>(props: Bound<Values> & { label?: string }) => (
  <FormText label="Description" multiline minRows={2} {...props} />
)
