import type { SetFields } from '../style_parts/change'

/** Gives the `value` and `onChange` of the control that edits one field of a record. */
export const bindFields =
  <Settings extends object>(settings: Settings, set: SetFields<Settings>) =>
  <Field extends keyof Settings>(field: Field) => ({
    value: settings[field],
    onChange(value: Settings[Field]) {
      const fields: Partial<Settings> = {}
      fields[field] = value
      set(fields)
    },
  })
