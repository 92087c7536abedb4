/*
 * Turns stored header or footer colors into inline styles, choosing background and text
 * independently of each other.
 */
import type { CSSProperties } from 'react'
import { cssValue } from '@/core/safety/css'
import type { ChromePart } from './siteBranding'
import type { ThemeTokens } from './themeTokens'

/**
 * The last resort, when `cssValue` gives nothing for either stored color. The values equal those
 * of the 'classic' preset.
 */
const fallbacks = {
  header: { background: '#0f172a', text: '#ffffff' },
  footer: { background: '#0b1120', text: '#e2e8f0' },
}

/** The colors of a header or footer: its own, else the theme's. */
export const previewColors = (
  part: ChromePart,
  own: { bg: string; text_color: string },
  theme: ThemeTokens,
): CSSProperties => ({
  background: cssValue(own.bg) ?? cssValue(theme[part]?.background) ?? fallbacks[part].background,
  color: cssValue(own.text_color) ?? cssValue(theme[part]?.text) ?? fallbacks[part].text,
})
