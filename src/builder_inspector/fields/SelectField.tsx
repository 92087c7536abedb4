import { SelectField as KitSelectField, type Option } from '@/core/ui/form/SelectField'

interface Props {
  label: string
  value: string
  /** A text is its own label. */
  options: readonly (string | Option)[]
  onChange: (value: string) => void
  helperText?: string
}

/** The kit's drop-down in the inspector's size. */
export const SelectField = ({ options, ...select }: Props) => (
  <KitSelectField
    {...select}
    fullWidth
    size="small"
    options={options.map((option) => (typeof option === 'string' ? { value: option, label: option } : option))}
  />
)
