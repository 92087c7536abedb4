import { ColorField } from './ColorField'
import { type BorderParts, borderPresets, borderStyles, buildBorderCss, parseBorderCss } from './css/borderCss'
import { FieldGroup } from './FieldGroup'
import { FieldRow } from './FieldRow'
import { NumberBox } from './NumberBox'
import { SelectField } from './SelectField'
import { TextBox } from './TextBox'

interface Props {
  label: string
  value: string
  onChange: (css: string) => void
}

const presetOptions = [{ value: '', label: <em>Choose preset…</em> }, ...borderPresets]

/** Edits a border: by preset, part by part, or as CSS. */
export function BorderBuilder({ label, value, onChange }: Props) {
  const parts = parseBorderCss(value)
  const part = <Name extends keyof BorderParts>(name: Name) => ({
    value: parts[name],
    onChange: (changed: BorderParts[Name]) => onChange(buildBorderCss({ ...parts, [name]: changed })),
  })

  return (
    <FieldGroup isFramed label={label}>
      <SelectField
        label="Border preset"
        value=""
        options={presetOptions}
        onChange={onChange}
        helperText="Presets write the same CSS string."
      />
      <FieldRow columns="90px minmax(0, 1fr)">
        <NumberBox label="Width" min={0} emptyAs={1} {...part('width')} />
        <SelectField label="Style" options={borderStyles} {...part('style')} />
      </FieldRow>
      <ColorField label="Color" {...part('color')} />
      <TextBox
        label={`${label} (CSS)`}
        value={value}
        onChange={onChange}
        helperText="Example: 1px solid rgba(255,255,255,0.35)"
      />
    </FieldGroup>
  )
}
