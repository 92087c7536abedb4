/*
 * Lets a CSS value be chosen by preset name or typed freely. Both controls compare the value with
 * the same list: the drop-down names the match, and the text box shows when there is none.
 */
import Box from '@mui/material/Box'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { useHeldWhileFocused } from '../editing/useHeldWhileFocused'
import { SelectField } from '../SelectField'
import { TextBox } from '../TextBox'

type PresetName = keyof typeof inspectorTexts.english.css.presets

export interface CssPreset {
  /**
   * `custom` is kept out so that no preset can clash with the extra entry of the drop-down.
   */
  key: Exclude<PresetName, 'custom'>
  value: string
}

interface Props {
  label: string
  presets: readonly CssPreset[]
  value: string
  onChange: (css: string) => void
  helperText: string
}

const CUSTOM: PresetName = 'custom'

/**
 * Only outer spaces are ignored; a different spacing inside the CSS makes the value custom.
 */
export const findPreset = (presets: readonly CssPreset[], css: string) =>
  presets.find(({ value }) => value === css.trim())

/** Names the preset that a CSS value is. "Custom" stands for any other value, and picking it changes nothing. */
export function PresetSelect({ label, presets, value, onChange, helperText }: Props) {
  const names = useTexts(inspectorTexts).css.presets

  function pick(key: string) {
    const picked = presets.find((preset) => preset.key === key)
    // The custom entry is not in `presets`, so picking it finds nothing and the value stays.
    if (picked) onChange(picked.value)
  }

  return (
    <SelectField
      label={label}
      value={findPreset(presets, value)?.key ?? CUSTOM}
      options={[...presets, { key: CUSTOM }].map(({ key }) => ({ value: key, label: names[key] }))}
      onChange={pick}
      helperText={helperText}
    />
  )
}

/** The CSS of a value that is none of the presets, as text. */
export function CustomCssBox({ presets, ...box }: Props & { error: boolean; placeholder?: string }) {
  // Held during focus, so the box does not vanish mid-typing when the text happens to equal a
  // preset.
  const [isCustom, focusHandlers] = useHeldWhileFocused(!findPreset(presets, box.value))
  if (!isCustom) return null
  return (
    <Box {...focusHandlers}>
      <TextBox {...box} />
    </Box>
  )
}
