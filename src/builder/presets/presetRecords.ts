import type { NavStyle } from '@/public_site/shared/navStyle'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import type { FooterSettings, HeaderSettings } from '@/public_site/shared/siteChrome'

export interface Preset {
  /** Sites store it: a key is never renamed. */
  key: string
  label: string
}

/** A look for a whole site. */
export interface ThemePreset extends Preset {
  /** Becomes the site's brand color. */
  accent: string
  pageStyle: Required<
    Pick<
      PageStyle,
      | 'backgroundColor'
      | 'secondaryBackground'
      | 'overlayColor'
      | 'overlayOpacity'
      | 'headingColor'
      | 'bodyColor'
      | 'linkColor'
      | 'cardColor'
      | 'cardOpacity'
      | 'cardBg'
      | 'cardRadius'
      | 'cardBlur'
      | 'cardShadow'
      | 'btnBg'
      | 'btnColor'
      | 'btnRadius'
      | 'heroHeadingShadow'
    >
  >
  header: Pick<HeaderSettings, 'bg' | 'text_color' | 'transparent_bg' | 'scrolled_bg' | 'scrolled_text_color'>
  footer: FooterColors
  navStyle: Pick<NavStyle, 'bg' | 'bg_hover' | 'text' | 'text_hover' | 'active_bg' | 'active_text' | 'shadow'>
}

export type FooterColors = Pick<FooterSettings, 'bg' | 'text_color' | 'link_color'>

export interface ButtonStylePreset extends Preset {
  values: { btnRadius: number }
}

/** How the header behaves over the hero and while the page scrolls. */
export interface HeaderModePreset extends Preset {
  values: Partial<HeaderSettings>
}

/** A theme, a header mode and a button style that suit one kind of business. */
export interface StarterPack extends Preset {
  themePresetKey: string
  headerModeKey: string
  buttonStyleKey: string
}

/** A page's look, with the keys of the presets that were last applied to it. */
export interface PresetPageStyle extends PageStyle {
  themePresetKey?: string
  buttonStylePresetKey?: string
  industryStarterPackKey?: string
}

export const findPreset = <P extends Preset>(presets: readonly P[], key: string | null | undefined) =>
  presets.find((preset) => preset.key === key)
