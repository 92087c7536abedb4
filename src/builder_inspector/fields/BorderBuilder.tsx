/*
 * Edits one CSS border string through several controls at once. The string is the only state: it
 * is parsed on every render, and each control reports a complete new string through `onChange`.
 * Preset and free text pass their CSS on as it is, while width, style and color go through the
 * parsed parts.
 */
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { optionsOf } from '@/core/ui/form/SelectField'
import { ColorField } from './ColorField'
import { type BorderParts, borderPresets, buildBorderCss, parseBorderCss } from './css/borderCss'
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

/** Edits a border: by preset, part by part, or as CSS. */
export function BorderBuilder({ label, value, onChange }: Props) {
  const words = useTexts(inspectorTexts).css
  const parts = parseBorderCss(value)
  // Binds a control to one part and rebuilds the whole border from the others. With parts of width
  // 1, solid and black, typing 2 as the width calls `onChange` with the CSS for 2, solid and
  // black.
  const part = <Name extends keyof BorderParts>(name: Name) => ({
    value: parts[name],
    onChange: (changed: BorderParts[Name]) => onChange(buildBorderCss({ ...parts, [name]: changed })),
  })

  // The preset list has the fixed value '', so it works as a menu of starting points and does not
  // show which preset is in use. An emptied width counts as 1.
  return (
    <FieldGroup isFramed label={label}>
      <SelectField
        label={words.borderPreset}
        value=""
        options={[{ value: '', label: <em>{words.choosePreset}</em> }, ...borderPresets]}
        onChange={onChange}
        helperText={words.borderHint}
      />
      <FieldRow columns="90px minmax(0, 1fr)">
        <NumberBox label={words.width} min={0} emptyAs={1} {...part('width')} />
        <SelectField label={words.style} options={optionsOf<string>(words.lineStyles)} {...part('style')} />
      </FieldRow>
      <ColorField label={words.color} {...part('color')} />
      <TextBox
        label={`${label} (CSS)`}
        value={value}
        onChange={onChange}
        helperText={fill(words.example, { css: '1px solid rgba(255,255,255,0.35)' })}
      />
    </FieldGroup>
  )
}
