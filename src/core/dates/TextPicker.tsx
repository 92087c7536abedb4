import CalendarIcon from '@mui/icons-material/CalendarMonthOutlined'
import ClockIcon from '@mui/icons-material/Schedule'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { type MouseEvent, type SyntheticEvent, useState } from 'react'
import { fill } from '../i18n/section'
import { IconAction } from '../ui/IconAction'
import { optionalPart } from '../ui/optionalPart'
import { typedProblem } from './parseDateText'
import { type DateTexts, useDateTexts } from './readTyped'

const Choices = optionalPart(async () => (await import('./PickerChoices')).PickerChoices)

/** What a screen's change handler reads of a native input's event. */
export type FieldChangeEvent = Record<'target' | 'currentTarget', { name: string; value: string }>

/** Everything but the props named here goes to the text input. */
export interface TextPickerProps<Value = string> extends Omit<TextFieldProps, 'value' | 'onChange' | 'name'> {
  value?: Value | null
  onChange?(event: FieldChangeEvent): void
  name?: string
}

interface Props extends TextPickerProps {
  kind: 'date' | 'time' | 'month'
  /** The value as people read it; empty when there is none. */
  shown: string
  /** The value of what was typed; empty while it is not complete. */
  read: (typed: string, isLeft: boolean, texts: DateTexts) => string
}

/**
 * A text input that takes a date or time as people write it, and shows it in its own form once it is left. Until then the
 * value stays as it was while the text is not complete; what cannot be read by then counts as none, and stands with its reason.
 */
export function TextPicker({ kind, value, shown, read, onChange, name = '', onBlur, onKeyDown, ...field }: Props) {
  const { disabled, slotProps } = field
  const texts = useDateTexts()
  /** Without a text, the field was only clicked into. */
  const [typed, setTyped] = useState<{ text?: string; isLeft?: boolean }>()
  const [anchor, setAnchor] = useState<Element | null>(null)
  // Another value has come from elsewhere.
  if (typed?.isLeft && shown) setTyped(undefined)
  const isHalfDay = kind === 'time' && typed?.text && read(`${typed.text}p`, true, texts)
  const reason = kind === 'month' ? texts.noMonth : typedProblem(typed?.text)
  const problem = typed?.isLeft && (isHalfDay ? texts.whichHalf : reason)

  function report(text: string) {
    const change = { name, value: text }
    if (text !== (value ?? '') || !text) onChange?.({ target: change, currentTarget: change })
  }

  function type(text: string) {
    setTyped({ text })
    const complete = read(text, false, texts)
    if (complete || !text.trim()) report(complete)
  }

  function leave() {
    if (typed?.text === undefined || typed.text === shown) return setTyped(undefined)
    const text = read(typed.text, true, texts)
    report(text)
    setTyped(text || !typed.text.trim() ? undefined : { ...typed, isLeft: true })
  }

  /**
   * What is typed after the first press takes the place of what stands there; the next press puts the caret. Not only once the
   * button is up: by then the reason under the field before may have moved this one away.
   */
  function selectAll(event: MouseEvent<HTMLInputElement>) {
    if (typed) return
    event.preventDefault()
    event.currentTarget.focus()
    event.currentTarget.select()
    setTyped({})
  }

  function open({ target }: SyntheticEvent) {
    const place = (target as Element).closest('.MuiInputBase-root')
    // Without its code there is still the text.
    Choices.preload().then(
      () => setAnchor(place),
      () => undefined,
    )
  }

  return (
    <>
      <TextField
        fullWidth
        placeholder={texts.placeholders[kind]}
        {...field}
        // A form in a dialog waits for it.
        {...(problem && { error: true, helperText: problem, 'data-half-typed': true })}
        name={name}
        value={typed?.text ?? shown}
        onChange={({ target }) => type(target.value)}
        onBlur={(event) => {
          leave()
          onBlur?.(event)
        }}
        onKeyDown={(event) => {
          if (event.key === 'Enter') leave()
          if (event.key === 'ArrowDown') open(event)
          onKeyDown?.(event)
        }}
        slotProps={{
          ...slotProps,
          inputLabel: { ...slotProps?.inputLabel, shrink: true },
          htmlInput: {
            autoComplete: 'off',
            dir: 'ltr',
            // The stylesheet for languages written from the right turns it round.
            sx: { textAlign: 'left' },
            // Its keyboard has a sign that can stand between the numbers, but neither "AM" nor months.
            ...(kind === 'date' && { inputMode: 'decimal' }),
            onMouseDown: selectAll,
            // A press on the label.
            onClick: selectAll,
            ...slotProps?.htmlInput,
          },
          input: {
            endAdornment: (
              <IconAction
                label={shown ? fill(texts.now, { choose: texts.choose[kind], value: shown }) : texts.choose[kind]}
                hint={texts.choose[kind]}
                edge="end"
                disabled={disabled}
                // By keyboard, the arrow down opens it from the text.
                tabIndex={-1}
                onClick={open}
              >
                {kind === 'time' ? <ClockIcon fontSize="small" /> : <CalendarIcon fontSize="small" />}
              </IconAction>
            ),
            ...slotProps?.input,
          },
        }}
      />
      {anchor && (
        <Choices
          {...{ kind, value, anchor }}
          onClose={() => setAnchor(null)}
          onChoose={(chosen) => {
            setTyped(undefined)
            report(chosen)
          }}
        />
      )}
    </>
  )
}
