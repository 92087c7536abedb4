import Autocomplete from '@mui/material/Autocomplete'
import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { useMemo } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { type CategorySource, categorySuggestions, quickCategories } from './categories'

interface Props extends Pick<TextFieldProps, 'helperText' | 'placeholder' | 'disabled' | 'fullWidth' | 'margin'> {
  label?: string
  value: string | null | undefined
  onChange: (category: string) => void
  categories?: readonly CategorySource[]
  quickChips?: boolean
}

const NO_CATEGORIES: CategorySource[] = []

/** A category as free text, with the known ones as suggestions and chips. */
export function CategoryCombobox({
  label = 'Category',
  value,
  onChange,
  categories = NO_CATEGORIES,
  helperText = 'Select an existing category or type a new one.',
  placeholder = 'Choose or type a category',
  quickChips = true,
  disabled,
  fullWidth = true,
  margin,
}: Props) {
  const text = value ?? ''
  const suggestions = useMemo(() => categorySuggestions(categories), [categories])
  const chips = quickChips ? quickCategories(suggestions, text) : []
  return (
    <Stack spacing={1} sx={{ minWidth: 0, width: fullWidth ? '100%' : undefined }}>
      <Autocomplete
        freeSolo
        disabled={disabled}
        options={suggestions.map(({ name }) => name)}
        value={text || null}
        inputValue={text}
        onChange={(_event, chosen) => onChange(chosen?.trim() ?? '')}
        onInputChange={(_event, typed, reason) => (reason === 'input' || reason === 'clear') && onChange(typed)}
        onBlur={() => onChange(text.trim())}
        renderInput={(input) => <TextField {...input} {...{ label, helperText, placeholder, margin }} />}
      />
      {chips.length > 0 && (
        <Row sx={{ gap: 0.75 }}>
          {chips.map(({ name, count }) => (
            <Chip
              key={name}
              size="small"
              variant="outlined"
              disabled={disabled}
              label={typeof count === 'number' ? `${name} (${count})` : name}
              onClick={() => onChange(name)}
            />
          ))}
        </Row>
      )}
    </Stack>
  )
}
