/*
 * A search input that hands its caller the text instead of the event; the caller keeps the value,
 * which comes in with the remaining props.
 */
import Search from '@mui/icons-material/Search'
import InputAdornment from '@mui/material/InputAdornment'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { useReadyTexts } from '../../i18n/readyTexts'
import { fieldTexts } from '../../i18n/resources/en/kit.fields'

interface Props extends Omit<TextFieldProps, 'value' | 'onChange'> {
  value: string
  onChange: (text: string) => void
}

const startAdornment = (
  <InputAdornment position="start">
    <Search fontSize="small" />
  </InputAdornment>
)

/**
 * `field` is spread last, so a caller's `slotProps` takes the place of the icon's object and is
 * not merged with it.
 */
export function SearchField({ onChange, label, ...field }: Props) {
  const { search } = useReadyTexts(fieldTexts)
  return (
    <TextField
      type="search"
      label={label ?? search}
      onChange={({ target }) => onChange(target.value)}
      slotProps={{ input: { startAdornment } }}
      {...field}
    />
  )
}
