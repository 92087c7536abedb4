import { buttonStylePresets } from './buttonStylePresets'
import { headerModePresets } from './headerModePresets'
import { findPreset, type StarterPack } from './presetRecords'
import { themePresets } from './themePresets'

/** The presets that a pack names; each is undefined when its key is unknown. */
export const starterPackParts = (pack: StarterPack) => ({
  theme: findPreset(themePresets, pack.themePresetKey),
  headerMode: findPreset(headerModePresets, pack.headerModeKey),
  buttonStyle: findPreset(buttonStylePresets, pack.buttonStyleKey),
})
