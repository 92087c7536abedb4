/*
 * Lets a manager type any category, or pick a known one from the list or from the chips below it.
 * The parent holds the text: every way of entering it ends in `onChange`, and the field shows
 * whatever comes back as `value`.
 */
import Autocomplete from '@mui/material/Autocomplete'
import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useMemo } from 'react'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { useTexts } from '@/core/i18n/useTexts'
import { matchesSearch } from '@/core/search'
import { useChoiceWords } from '@/core/ui/form/useChoiceWords'
import { Row } from '@/core/ui/layout/Row'
import { type CategoryEntry, categorySuggestions, quickCategories } from './categories'

interface Props {
  /**
   * Shown as it was typed, outer blanks included; these are trimmed on blur or when an option is
   * taken.
   */
  value: string
  /**
   * Runs for each typed change, for a choice, a chip and every blur, even one that changed
   * nothing. Clearing the field gives an empty string, not null.
   */
  onChange: (category: string) => void
  categories: readonly CategoryEntry[]
}

/** A category as free text, with the known ones as suggestions and chips. */
export function CategoryCombobox({ value, onChange, categories }: Props) {
  const { category: texts } = useTexts(catalogTexts)
  // Kept while `categories` is the same array, so typing does not build the list again.
  const suggestions = useMemo(() => categorySuggestions(categories), [categories])
  // Worked out anew with each letter, because the choice of chips also depends on the current
  // text.
  const chips = quickCategories(suggestions, value)
  return (
    <Stack spacing={1} sx={{ minWidth: 0, width: '100%' }}>
      <Autocomplete
        {...useChoiceWords()}
        freeSolo
        options={suggestions.map(({ name }) => name)}
        filterOptions={(names, { inputValue }) => names.filter((name) => matchesSearch(inputValue, name))}
        value={value || null}
        inputValue={value}
        onChange={(_event, chosen) => onChange(chosen?.trim() ?? '')}
        onInputChange={(_event, typed, reason) => (reason === 'input' || reason === 'clear') && onChange(typed)}
        onBlur={() => onChange(value.trim())}
        renderInput={(input) => (
          <TextField {...input} label={texts.label} helperText={texts.hint} placeholder={texts.placeholder} />
        )}
      />
      {chips.length > 0 && (
        <Row sx={{ gap: 0.75 }}>
          {chips.map(({ name, count }) => (
            <Chip
              key={name}
              size="small"
              variant="outlined"
              label={typeof count === 'number' ? `${name} (${count})` : name}
              onClick={() => onChange(name)}
            />
          ))}
        </Row>
      )}
    </Stack>
  )
}
