/*
 * Binds single inputs to single fields of the open page: each reads its value from the draft and
 * writes back through updatePageFields or, for the loosely typed extras, updatePageMeta.
 * CountField is the exception, as it knows nothing of the builder and leaves reading and writing
 * to its caller.
 */
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { useState } from 'react'
import { useDebouncedField } from '@/builder_inspector/shared/fields'
import { latinDigits } from '@/core/latinDigits'
import { NumberField } from '@/core/ui/form/NumberField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { type EditedPage, labPageMeta } from '@/public_site/shared/sitePages'
import { updatePageFields, updatePageMeta } from '../operations/editing'
import { draftOf } from '../state/selectors'
import { useBuilder, useBuilderState } from '../state/useBuilder'

// Controls for one field of the open page. Each watches its own field, so that a keystroke draws only itself anew.

type FieldOf<Value> = { [Name in keyof EditedPage]-?: EditedPage[Name] extends Value ? Name : never }[keyof EditedPage]
type BoxProps = Omit<TextFieldProps, 'name' | 'value' | 'onChange'>

export function PageText({ name, isCode, ...box }: BoxProps & { name: FieldOf<string>; isCode?: boolean }) {
  const builder = useBuilder()
  const value = useBuilderState((state) => draftOf(state)[name])
  const write = (text: string) => updatePageFields(builder, { [name]: isCode ? latinDigits(text) : text })
  // The box shows the text held by this hook and not the draft's value directly, so the blank
  // after "our " survives until the next word is typed.
  const typing = useDebouncedField(value, write, 0)
  return <TextField fullWidth {...box} {...typing} />
}

export function PageMetaText({ name, ...box }: BoxProps & { name: string }) {
  const builder = useBuilder()
  // A missing entry becomes an empty text and a number becomes its digits, so the input stays
  // controlled from the first draw.
  const value = useBuilderState((state) => String(labPageMeta(draftOf(state))[name] ?? ''))
  const write = (text: string) => updatePageMeta(builder, { [name]: text })
  return <TextField fullWidth {...box} value={value} onChange={({ target }) => write(target.value)} />
}

export function PageSwitch({ name, label }: { name: FieldOf<boolean>; label: string }) {
  const builder = useBuilder()
  const value = useBuilderState((state) => draftOf(state)[name])
  return <SwitchField label={label} value={value} onChange={(isOn) => updatePageFields(builder, { [name]: isOn })} />
}

/** A number that is never missing: an emptied box stands for 0, and stays empty until it is left. */
export function CountField({
  value,
  onChange,
  ...box
}: BoxProps & { value: number; onChange: (value: number) => void }) {
  // Emptying a box that holds 6 reports 0 to the caller and sets this flag, so the box shows
  // nothing instead of a 0 that the next digit would be typed beside. Leaving the box clears the
  // flag and the 0 appears. If the value turns to another number meanwhile, that number is shown
  // despite the flag.
  const [isEmptied, setIsEmptied] = useState(false)
  return (
    <NumberField
      {...box}
      value={isEmptied && value === 0 ? null : value}
      onBlur={() => setIsEmptied(false)}
      onChange={(typed) => {
        setIsEmptied(typed === null)
        onChange(typed || 0)
      }}
    />
  )
}
