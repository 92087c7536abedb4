/*
 * Builds a single and a multiple choice with a search on MUI's Autocomplete. Callers deal in bare
 * values, Autocomplete in option objects: `useSearch` finds the objects for the chosen values and
 * prepares the props that both controls share. Each control's `onChange` then turns the picked
 * objects back into values. The parent owns the choice, so a pick shows only once it comes back as
 * `value`.
 */
import Autocomplete from '@mui/material/Autocomplete'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { useMemo, useState } from 'react'
import { matchesSearch } from '../../search'
import { OptionList } from './OptionList'
import { useChoiceWords } from './useChoiceWords'

export interface SearchOption<Value> {
  value: Value
  label: string
  /** Searched too, and shown under the label: an e-mail address, a department. */
  detail?: string
  disabled?: boolean
}

export interface SearchSelectBase<Value>
  extends Pick<
    TextFieldProps,
    'label' | 'placeholder' | 'helperText' | 'error' | 'required' | 'disabled' | 'sx' | 'inputRef' | 'fullWidth'
  > {
  options: readonly SearchOption<Value>[]
  /**
   * While true, a chosen value that has no option shows as "…"; afterwards 17 would show as "#17",
   * so it stays visible and chosen.
   */
  loading?: boolean
  noOptionsText?: string
}

/** Typing narrows the list, so the first hundred matches are all that anybody reads. */
const filterOptions = <Value,>(options: SearchOption<Value>[], { inputValue }: { inputValue: string }) =>
  options.filter(({ label, detail }) => matchesSearch(inputValue, label, detail)).slice(0, 100)

const slotProps = { listbox: { component: OptionList } }

function useSearch<Value extends string | number>(
  { options, loading, noOptionsText, disabled, sx, fullWidth, ...field }: SearchSelectBase<Value>,
  chosen: readonly Value[],
) {
  const words = useChoiceWords()
  // Two separate arrays holding 3 and 7 both give "[3,7]", so a parent may pass a new array on
  // each render and the memo below still holds.
  const key = JSON.stringify(chosen)
  const byValue = useMemo(() => new Map(options.map((option) => [option.value, option])), [options])
  // biome-ignore lint/correctness/useExhaustiveDependencies: `key` stands for `chosen`; a new list would wipe what is being typed
  const selected = useMemo(
    () => chosen.map((value) => byValue.get(value) ?? { value, label: loading ? '…' : `#${value}` }),
    [byValue, key, loading],
  )
  // The caller's `noOptionsText` comes after `words` and wins over it; a missing or empty one
  // leaves the default standing.
  const shared = {
    ...words,
    options,
    loading,
    ...(noOptionsText && { noOptionsText }),
    disabled,
    sx,
    fullWidth,
    slotProps,
    autoHighlight: true,
    filterOptions: filterOptions<Value>,
    // Values must be unique among the options; labels may repeat, as two people can share a name.
    getOptionKey: (option: SearchOption<Value>) => option.value,
    getOptionDisabled: (option: SearchOption<Value>) => Boolean(option.disabled),
    // Compared by value, since a chosen value without an option gets an object of its own that is
    // never in the list.
    isOptionEqualToValue: (option: SearchOption<Value>, other: SearchOption<Value>) => option.value === other.value,
    // `key` is taken out because React wants it given directly, not within a spread.
    renderOption: ({ key, ...item }: { key: React.Key }, { label, detail }: SearchOption<Value>) => (
      <li key={key} {...item}>
        <span>
          {label}
          {detail && <small style={{ display: 'block' }}>{detail}</small>}
        </span>
      </li>
    ),
    // Autocomplete's own `slotProps` are kept and only the label's are extended. MUI hides a
    // placeholder while the label rests in its place, so the label is held up when there is one.
    renderInput: (input: Omit<TextFieldProps, 'variant'>) => (
      <TextField
        {...input}
        {...field}
        slotProps={{
          ...input.slotProps,
          inputLabel: { ...input.slotProps?.inputLabel, ...(field.placeholder && { shrink: true }) },
        }}
      />
    ),
  }
  return { selected, shared }
}

export interface SearchSelectProps<Value> extends SearchSelectBase<Value> {
  value: Value | null
  onChange: (value: Value | null) => void
}

/** One choice out of many, found by typing. */
export function SearchSelect<Value extends string | number>({ value, onChange, ...props }: SearchSelectProps<Value>) {
  // Null and "" both mean no choice, whereas 0 is a value like any other and becomes [0].
  const { selected, shared } = useSearch(props, value === null || value === '' ? [] : [value])
  return (
    <Autocomplete
      {...shared}
      value={selected[0] ?? null}
      onChange={(_event, option) => onChange(option?.value ?? null)}
    />
  )
}

interface MultiSelectProps<Value> extends SearchSelectBase<Value> {
  value: readonly Value[]
  onChange: (values: Value[]) => void
}

/** Any number of choices, as chips. */
export function MultiSelect<Value extends string | number>({ value, onChange, ...props }: MultiSelectProps<Value>) {
  const { selected, shared } = useSearch(props, value)
  // Stays true after the blur until the next click, which keeps the limit off for that long; then,
  // of seven chips, four remain and three are folded away.
  const [isUnfolded, setIsUnfolded] = useState(false)
  // Were the chips folded at once, the button whose press ends the choice would move away under it.
  const foldAfterClick = () =>
    window.addEventListener('click', () => setIsUnfolded(false), { once: true, capture: true })
  return (
    <Autocomplete
      {...shared}
      multiple
      disableCloseOnSelect
      limitTags={isUnfolded ? -1 : 4}
      onFocus={() => setIsUnfolded(true)}
      onBlur={foldAfterClick}
      value={selected}
      onChange={(_event, chosen) => onChange(chosen.map((option) => option.value))}
    />
  )
}
