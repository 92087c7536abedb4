import Link from '@mui/material/Link'
import type { TextFieldProps } from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import type { SearchSelectBase } from '@/core/ui/form/SearchSelect'
import { SelectField } from '@/core/ui/form/SelectField'
import type { Load } from '@/core/ui/Loaded'
import { departmentsQuery } from './departmentsQuery'

/** A list that failed to load says so under its field. */
export const failureOf = ({ error, refetch }: Load, text: string) =>
  Boolean(error) && {
    error: true,
    helperText: (
      <>
        {text}{' '}
        <Link component="button" type="button" color="inherit" onClick={() => refetch()}>
          Try again
        </Link>
      </>
    ),
  }

interface DepartmentProps extends Pick<SearchSelectBase<number>, 'helperText' | 'error' | 'inputRef'> {
  slotProps?: TextFieldProps['slotProps']
  value: number | null
  onChange: (id: number | null) => void
  label?: string
  /** The choice of no department. */
  emptyLabel?: string
  failureText?: string
  disabled?: boolean
  fullWidth?: boolean
}

export function DepartmentSelect({
  value,
  onChange,
  label = 'Department',
  emptyLabel = 'All departments',
  failureText = 'Failed to load departments.',
  ...field
}: DepartmentProps) {
  const departments = useQuery(departmentsQuery)
  const options = [
    { value: '' as const, label: emptyLabel },
    ...(departments.data ?? []).map(({ id, name }) => ({ value: id, label: name })),
  ]
  return (
    <SelectField<number | ''>
      {...field}
      {...failureOf(departments, failureText)}
      label={label}
      options={options}
      value={value ?? ''}
      onChange={(id) => onChange(id || null)}
    />
  )
}
