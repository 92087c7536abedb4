/*
 * Describes how a header can behave over the hero and on scrolling, as settings that are laid over
 * the theme's header colors when the chrome is themed.
 */
import type { HeaderModePreset } from './presetRecords'

/**
 * Only 'compact-cta' sets `scroll_cta_after`; under the others the header keeps its own value. The
 * rest of the fields are set by every mode, so that nothing of a former mode lingers.
 */
export const headerModePresets: readonly HeaderModePreset[] = [
  {
    key: 'classic-solid',
    label: 'Classic Solid',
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
