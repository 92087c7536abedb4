import Search from '@mui/icons-material/Search'
import InputAdornment from '@mui/material/InputAdornment'
import TextField, { type TextFieldProps } from '@mui/material/TextField'

interface Props extends Omit<TextFieldProps, 'value' | 'onChange'> {
  value: string
  onChange: (text: string) => void
}

const startAdornment = (
  <InputAdornment position="start">
    <Search fontSize="small" />
  </InputAdornment>
)

export const SearchField = ({ onChange, label = 'Search', ...field }: Props) => (
  <TextField
    type="search"
    label={label}
    onChange={({ target }) => onChange(target.value)}
    slotProps={{ input: { startAdornment } }}
    {...field}
  />
)
