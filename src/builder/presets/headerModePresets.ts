import type { HeaderModePreset } from './presetRecords'

export const headerModePresets: readonly HeaderModePreset[] = [
  {
    key: 'classic-solid',
    label: 'Classic Solid',
    description: 'Traditional solid header with no hero overlap.',
    values: {
      sticky: false,
      overlay_hero: false,
      transparent_on_top: false,
      scrolled_shadow: false,
      scroll_threshold: 64,
      scroll_cta_enabled: false,
    },
  },
  {
    key: 'transparent-hero',
    label: 'Transparent Hero',
    description: 'Header overlays the hero and becomes solid on scroll.',
    values: {
      sticky: true,
      overlay_hero: true,
      transparent_on_top: true,
      scrolled_shadow: true,
      scroll_threshold: 56,
      scroll_cta_enabled: false,
    },
  },
  {
    key: 'compact-cta',
    label: 'Compact CTA',
    description: 'Hero overlay that collapses to a compact CTA header on scroll.',
    values: {
      sticky: true,
      overlay_hero: true,
      transparent_on_top: true,
      scrolled_shadow: true,
      scroll_threshold: 48,
      scroll_cta_enabled: true,
      scroll_cta_after: 96,
    },
  },
  {
    key: 'minimal-solid',
    label: 'Minimal Solid',
    description: 'Always-solid sticky header with restrained scrolled shadow.',
    values: {
      sticky: true,
      overlay_hero: false,
      transparent_on_top: false,
      scrolled_shadow: true,
      scroll_threshold: 40,
      scroll_cta_enabled: false,
    },
  },
]
