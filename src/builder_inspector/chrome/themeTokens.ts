/*
 * Defines the theme fields that the panel edits, the presets that fill them, and how two sets of
 * them are combined. `mergeTokens` is the base of it all: the editor uses it to lay stored
 * overrides over defaults, and `matchingTokenPreset` uses it to find out which preset is in
 * effect.
 */
import type { ThemeOverrides } from '@/public_site/shared/siteRecords'

/** The fields of a site's theme overrides that the header and footer panel edits. All others pass through. */
export interface ThemeTokens extends ThemeOverrides {
  brandColor?: string
  surface?: string
  radius?: number
  shadow?: string
}

/**
 * `satisfies` checks each preset against `ThemeTokens`, while `as const` keeps the exact literals
 * and makes the list read-only.
 */
export const themeTokenPresets = [
  {
    key: 'classic',
    label: 'Classic',
    tokens: {
      brandColor: '#6366F1',
      surface: 'light',
      header: { background: '#0f172a', text: '#ffffff' },
      footer: { background: '#0b1120', text: '#e2e8f0' },
      radius: 20,
      shadow: 'md',
    },
  },
  {
    key: 'noir',
    label: 'Noir',
    tokens: {
      brandColor: '#F472B6',
      surface: 'dark',
      header: { background: '#050505', text: '#fefefe' },
      footer: { background: '#111111', text: '#e5e7eb' },
      radius: 12,
      shadow: 'lg',
    },
  },
  {
    key: 'sunset',
    label: 'Sunset',
    tokens: {
      brandColor: '#F97316',
      surface: 'light',
      header: { background: 'linear-gradient(120deg,#F97316,#FDE68A)', text: '#111827' },
      footer: { background: '#1f2937', text: '#fef3c7' },
      radius: 28,
      shadow: 'md',
    },
  },
  {
    key: 'minimal',
    label: 'Minimal',
    tokens: {
      brandColor: '#0ea5e9',
      surface: 'light',
      header: { background: '#ffffff', text: '#111827' },
      footer: { background: '#f1f5f9', text: '#0f172a' },
      radius: 8,
      shadow: 'sm',
    },
  },
] as const satisfies readonly { key: string; label: string; tokens: ThemeTokens }[]

/**
 * Taken by position, so the 'classic' preset has to stay first in the list.
 */
export const classicTokens: ThemeTokens = themeTokenPresets[0].tokens

/** `over` laid over `base`; a color of header or footer that only `base` has survives. */
export const mergeTokens = (base: ThemeTokens, over: ThemeOverrides | null | undefined): ThemeTokens => ({
  ...base,
  ...over,
  header: { ...base.header, ...over?.header },
  footer: { ...base.footer, ...over?.footer },
})

/** The preset that would change nothing. */
export function matchingTokenPreset(tokens: ThemeTokens) {
  // Both sides start from the same `tokens`, so their fields stand in the same order and the texts
  // can be compared. With a radius of 12, 'classic' would write 20 and the texts differ. Fields
  // that no preset knows appear on both sides and do not prevent a match.
  const textWith = (over: ThemeTokens) => JSON.stringify(mergeTokens(tokens, over))
  // Merging `{}` gives the current tokens the same shape as the other side, with `header` and
  // `footer` present even if they were missing. Without a match the result is undefined.
  return themeTokenPresets.find((preset) => textWith(preset.tokens) === textWith({}))
}
