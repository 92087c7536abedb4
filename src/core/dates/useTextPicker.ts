import type { PickersTextFieldProps } from '@mui/x-date-pickers/PickersTextField'
import { DateTime } from 'luxon'
import { type FocusEvent, type InputEvent, useMemo, useState } from 'react'
import { latinDigits } from '../latinDigits'
import { typedProblem } from './parseDateText'

interface FieldChange {
  name: string
  value: string
}

/** What a screen's change handler reads of a native input's event. */
export interface FieldChangeEvent {
  target: FieldChange
  currentTarget: FieldChange
}

type InputProps = Partial<Omit<PickersTextFieldProps<'outlined'>, 'value' | 'onChange' | 'name' | 'label'>>

/** Everything but the props named here goes to the text input that the picker draws. */
export interface TextPickerProps<Value = string> extends InputProps {
  value?: Value | null
  onChange?(event: FieldChangeEvent): void
  name?: string
  label?: React.ReactNode
}

/** A picker's own input is hidden. Whoever focuses it, as a refused form does, means the first part of the text. */
const focusFirstPart = ({ currentTarget }: FocusEvent<HTMLElement>) =>
  currentTarget.parentElement?.querySelector<HTMLElement>('[contenteditable="true"]')?.focus()

/** A Persian or Arabic keyboard has digits of its own, which a picker does not know. */
function typeLatinDigits(event: InputEvent<HTMLElement>) {
  const typed = latinDigits(event.data)
  if (typed === event.data) return
  event.preventDefault()
  document.execCommand('insertText', false, typed)
}

/** What stands for the parts that are still to be typed. */
const localeText = {
  fieldYearPlaceholder: () => 'yyyy',
  fieldMonthPlaceholder: ({ contentType }: { contentType: string }) => (contentType === 'letter' ? 'Month' : 'mm'),
  fieldDayPlaceholder: () => 'dd',
  fieldMeridiemPlaceholder: () => 'AM',
}

/** Puts a picker in front of form state that is text; text that is no date yet counts as empty. */
export function useTextPicker<Value>(
  {
    value,
    onChange,
    name = '',
    label,
    disabled,
    readOnly,
    fullWidth = true,
    slotProps,
    onBlur,
    ...input
  }: TextPickerProps<Value>,
  parse: (value: Value | null | undefined) => Date | null,
  textFormat: string,
) {
  // A year being typed passes through the first centuries.
  const textOf = (date: DateTime | null) => (date?.isValid && date.year > 999 ? date.toFormat(textFormat) : '')
  const given = useMemo(() => {
    const date = parse(value)
    return date && DateTime.fromJSDate(date)
  }, [value, parse])
  // Kept beside the text, which cannot hold what is typed only in part.
  const [picked, setPicked] = useState<DateTime | null>(null)
  const [problem, setProblem] = useState('')
  if (problem && given) setProblem('')

  function leave(event: FocusEvent<HTMLDivElement>) {
    const typed = event.currentTarget.parentElement?.querySelector('input')?.value
    setProblem(!given && typed ? typedProblem(typed) : '')
    onBlur?.(event)
  }

  return {
    value: picked && textOf(picked) === textOf(given) ? picked : given,
    onChange(date: DateTime | null) {
      setPicked(date)
      const change = { name, value: textOf(date) }
      onChange?.({ target: change, currentTarget: change })
    },
    name,
    label,
    disabled,
    readOnly,
    localeText,
    slotProps: {
      textField: {
        ...input,
        // A form in a dialog waits for it.
        ...(problem && { error: true, helperText: problem, 'data-half-typed': true }),
        onBlur: leave,
        fullWidth,
        onBeforeInput: typeLatinDigits,
        slotProps: {
          ...slotProps,
          inputLabel: { ...slotProps?.inputLabel, shrink: true },
          htmlInput: { ...slotProps?.htmlInput, onFocus: focusFirstPart },
        },
      },
    },
  }
}
