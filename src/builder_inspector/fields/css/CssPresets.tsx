import Box from '@mui/material/Box'
import { useHeldWhileFocused } from '../editing/useHeldWhileFocused'
import { SelectField } from '../SelectField'
import { TextBox } from '../TextBox'

interface Preset {
  key: string
  label: string
  value: string
}

interface Props {
  label: string
  presets: readonly Preset[]
  value: string
  onChange: (css: string) => void
  helperText: string
}

const CUSTOM = { value: 'custom', label: 'Custom' }

export const findPreset = (presets: readonly Preset[], css: string) => presets.find(({ value }) => value === css.trim())

/** Names the preset that a CSS value is. "Custom" stands for any other value, and picking it changes nothing. */
export function PresetSelect({ label, presets, value, onChange, helperText }: Props) {
  function pick(key: string) {
    const picked = presets.find((preset) => preset.key === key)
    if (picked) onChange(picked.value)
  }

  return (
    <SelectField
      label={label}
      value={findPreset(presets, value)?.key ?? CUSTOM.value}
      options={[...presets.map(({ key, label }) => ({ value: key, label })), CUSTOM]}
      onChange={pick}
      helperText={helperText}
    />
  )
}

/** The CSS of a value that is none of the presets, as text. */
export function CustomCssBox({ presets, ...box }: Props & { error: boolean; placeholder?: string }) {
  const [isCustom, focusHandlers] = useHeldWhileFocused(!findPreset(presets, box.value))
  if (!isCustom) return null
  return (
    <Box {...focusHandlers}>
      <TextBox {...box} />
    </Box>
  )
}
