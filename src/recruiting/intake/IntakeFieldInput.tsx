/*
 * Draws one template question with the input that `controlOf` picks for it. `IntakeFieldInput`
 * looks the component up in `INPUTS` and hands its props on unchanged. That component turns the
 * unknown `value` into something its input can show, and reports the next one through `onChange`
 * under the field's key. The answer itself stays with the caller, and its shape depends on the
 * control: a text, one option's value, an array of them or a boolean.
 */
import Checkbox from '@mui/material/Checkbox'
import FormControl from '@mui/material/FormControl'
import FormControlLabel from '@mui/material/FormControlLabel'
import FormHelperText from '@mui/material/FormHelperText'
import FormLabel from '@mui/material/FormLabel'
import MenuItem from '@mui/material/MenuItem'
import Radio from '@mui/material/Radio'
import TextField from '@mui/material/TextField'
import { memo, type ReactNode, useId } from 'react'
import { CodeField } from '@/core/ui/form/CodeField'
import { SelectField } from '@/core/ui/form/SelectField'
import { controlOf, type IntakeControl, type IntakeOption, type NormalizedIntakeField } from './intakeFields'

interface Props {
  field: NormalizedIntakeField
  /**
   * Each input reads it in its own way: text inputs make a string of it, multiple choices accept
   * only an array, and the lone checkbox goes by whether it is truthy.
   */
  value: unknown
  /** The back end's message from the last submit. */
  error?: string
  disabled: boolean
  /**
   * Takes the key so that one function can serve every question. A new closure for each question
   * would change the props on each render and defeat the `memo` below.
   */
  onChange: (key: string, value: unknown) => void
}

type OptionValue = IntakeOption['value']

/**
 * A value that is no array counts as nothing chosen: a saved `'a'` shows no tick, and the next
 * tick reports a new array without it.
 */
const chosenValues = (value: unknown): OptionValue[] => (Array.isArray(value) ? value : [])

const textFieldProps = ({ field, error, disabled }: Props) => ({
  label: field.label,
  required: field.isRequired,
  disabled,
  error: Boolean(error),
  helperText: error ?? field.helperText,
})

/** The keyboard that a phone offers; the answer is text all the same, and the back end judges it. */
const INPUT_MODES: Record<string, 'email' | 'tel' | 'decimal' | undefined> = {
  email: 'email',
  phone: 'tel',
  number: 'decimal',
}

/** An input's own label has one line, which on a phone would cut a longer question off. */
const LABEL_ROOM = 30

/**
 * The label leaves its floating position and may wrap. MUI uses the legend to cut a gap into the
 * outline for the label, so it is squeezed to nothing; otherwise the border would stay open with
 * no label in it.
 */
const questionAbove = {
  '& .MuiInputLabel-root': { position: 'static', transform: 'none', maxWidth: 'none', whiteSpace: 'normal', mb: 0.75 },
  '& legend': { maxWidth: 0 },
}

/**
 * A label of 30 characters stays in the input, one of 31 moves above it.
 */
const labelSx = ({ label }: NormalizedIntakeField) => (label.length > LABEL_ROOM ? questionAbove : undefined)

function TextAnswer(props: Props) {
  const { field, value, onChange } = props
  const shared = {
    ...textFieldProps(props),
    value: String(value ?? ''),
    slotProps: { htmlInput: { inputMode: INPUT_MODES[field.type] } },
    sx: labelSx(field),
  }
  // Neither type is in `CONTROLS`, so both come here as `line` and have no use for the multiline
  // case below.
  if (['number', 'phone'].includes(field.type))
    return <CodeField {...shared} onChange={(typed) => onChange(field.key, typed)} />
  return (
    <TextField
      {...shared}
      {...(controlOf(field) === 'lines' && { multiline: true, minRows: 3 })}
      onChange={({ target }) => onChange(field.key, target.value)}
    />
  )
}

function Dropdown(props: Props) {
  const { field, value, onChange } = props
  return (
    <SelectField
      {...textFieldProps(props)}
      options={field.options}
      value={(value ?? '') as OptionValue}
      onChange={(chosen) => onChange(field.key, chosen)}
      sx={labelSx(field)}
    />
  )
}

/**
 * With `multiple`, MUI reports an array, but a browser's autofill can deliver a plain string.
 * Wrapping and flattening gives an array either way: `['a', 'b']` stays as it is and `'a'` becomes
 * `['a']`.
 */
function MultiDropdown(props: Props) {
  const { field, value, onChange } = props
  return (
    <TextField
      {...textFieldProps(props)}
      select
      value={chosenValues(value)}
      onChange={(event) => onChange(field.key, [event.target.value].flat())}
      slotProps={{ select: { multiple: true } }}
      sx={labelSx(field)}
    >
      {field.options.map((option) => (
        <MenuItem key={option.value} value={option.value}>
          {option.label}
        </MenuItem>
      ))}
    </TextField>
  )
}

/** Radio buttons or checkboxes, with the question above and the hint or error below; a lone checkbox is its own question. */
function Choices({ field, value, error, disabled, onChange }: Props) {
  // The first id groups the radios of this question, so that a choice here does not clear one
  // elsewhere; the second ties the hint or error to the fieldset.
  const [name, noteId] = [useId(), useId()]
  const note = error ?? field.helperText
  const control = controlOf(field)
  const chosen = chosenValues(value)
  // Both kinds compare without converting: a saved `'1'` does not tick an option whose value is
  // the number 1.
  const choiceOf = ({ value: one, label }: IntakeOption) =>
    control === 'radios'
      ? { label, control: <Radio name={name} />, checked: one === value, onChange: () => onChange(field.key, one) }
      : {
          label,
          control: <Checkbox />,
          checked: chosen.includes(one),
          // A ticked option goes to the end, so the array follows the order of ticking: `['b']`
          // becomes `['b', 'a']`, and unticking `b` leaves `['a']`.
          onChange: (_event: unknown, isChecked: boolean) =>
            onChange(field.key, isChecked ? [...chosen, one] : chosen.filter((other) => other !== one)),
        }
  return (
    <FormControl
      component="fieldset"
      disabled={disabled}
      error={Boolean(error)}
      aria-describedby={note ? noteId : undefined}
    >
      {control === 'checkbox' ? (
        <FormControlLabel
          label={field.label}
          required={field.isRequired}
          control={<Checkbox />}
          checked={Boolean(value)}
          onChange={(_event, isChecked) => onChange(field.key, isChecked)}
        />
      ) : (
        <>
          <FormLabel component="legend" required={field.isRequired} focused={false}>
            {field.label}
          </FormLabel>
          {field.options.map((option) => (
            <FormControlLabel key={option.value} {...choiceOf(option)} />
          ))}
        </>
      )}
      {note && (
        <FormHelperText id={noteId} sx={{ mx: 0, mt: 0 }}>
          {note}
        </FormHelperText>
      )}
    </FormControl>
  )
}

/**
 * `checkboxes` is reached by a field of type `checkbox` that has options; a field whose type is
 * spelled `checkboxes` becomes a `multiDropdown`.
 */
const INPUTS: Record<IntakeControl, (props: Props) => ReactNode> = {
  line: TextAnswer,
  lines: TextAnswer,
  dropdown: Dropdown,
  multiDropdown: MultiDropdown,
  radios: Choices,
  checkboxes: Choices,
  checkbox: Choices,
}

/** One question of the template. Memoized: a form may have a hundred, and a keystroke changes one. */
export const IntakeFieldInput = memo((props: Props) => {
  // The components in `INPUTS` are made once, so the input keeps its identity, and with it the
  // focus, from one keystroke to the next.
  const Input = INPUTS[controlOf(props.field)]
  return <Input {...props} />
})
