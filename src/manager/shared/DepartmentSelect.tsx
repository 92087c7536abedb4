/*
 * Offers the departments in a select field, led by a choice of none, and puts a retry under the
 * field when the list fails to load. Outside, no department is `null`; inside the field it is an
 * empty string, turned one way by `value ?? ''` and back by `id || null`. `failureOf` takes any
 * `Load`, so the employee fields of `StaffFilter` report a failure in the same way.
 */
import Link from '@mui/material/Link'
import type { TextFieldProps } from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { fieldTexts } from '@/core/i18n/resources/en/kit.fields'
import type { SearchSelectBase } from '@/core/ui/form/SearchSelect'
import { SelectField } from '@/core/ui/form/SelectField'
import type { Load } from '@/core/ui/Loaded'
import { departmentsQuery } from './departmentsQuery'

/**
 * `type="button"` matters inside a form, where a button submits by default and a retry would send
 * the form.
 */
function ListFailure({ text, onRetry }: { text: string; onRetry: () => void }) {
  const { tryAgain } = useReadyTexts(kitTexts)
  return (
    <>
      {text}{' '}
      <Link component="button" type="button" color="inherit" onClick={onRetry}>
        {tryAgain}
      </Link>
    </>
  )
}

/** A list that failed to load says so under its field. */
export const failureOf = ({ error, refetch }: Load, text: string) =>
  Boolean(error) && { error: true, helperText: <ListFailure text={text} onRetry={() => refetch()} /> }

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

/**
 * The order of the spreads decides which message shows: a failed load overrides the caller's
 * `error` and `helperText`, and otherwise `failureOf` gives `false`, which spreads to nothing and
 * leaves them alone.
 */
export function DepartmentSelect({
  value,
  onChange,
  label = 'Department',
  emptyLabel = 'All departments',
  failureText,
  ...field
}: DepartmentProps) {
  const { departmentsFailed } = useReadyTexts(fieldTexts).staff
  const departments = useQuery(departmentsQuery)
  // Until the data arrives, or if it never does, the empty choice is the sole option.
  const options = [
    { value: '' as const, label: emptyLabel },
    ...(departments.data ?? []).map(({ id, name }) => ({ value: id, label: name })),
  ]
  return (
    <SelectField<number | ''>
      {...field}
      {...failureOf(departments, failureText ?? departmentsFailed)}
      label={label}
      options={options}
      value={value ?? ''}
      onChange={(id) => onChange(id || null)}
    />
  )
}
