/*
 * Lists the ready-made footer looks, each a background, a text and a link color.
 */
import type { FooterColors, Preset } from '@/builder/shared/presets'

export interface FooterStylePreset extends Preset {
  values: FooterColors
}

/**
 * `FooterStyleCards` uses `key` both as the React key and to look up the translated description,
 * so a key must be unique, and renaming one means renaming its text too.
 */
export const footerStylePresets: readonly FooterStylePreset[] = [
  {
    key: 'soft-medspa',
    label: 'Soft Medspa',
    values: { bg: '#fff4f7', text_color: '#4a2331', link_color: '#c85d7c' },
  },
  {
    key: 'minimal-light',
    label: 'Minimal Light',
    values: { bg: '#f8fafc', text_color: '#1f2937', link_color: '#475569' },
  },
  {
    key: 'editorial-dark',
    label: 'Editorial Dark',
    values: { bg: '#17141b', text_color: '#f7eff4', link_color: '#d88ba5' },
  },
  {
    key: 'corporate-dense',
    label: 'Corporate Dense',
    values: { bg: '#1f2b37', text_color: '#f8fafc', link_color: '#93c5fd' },
  },
]
