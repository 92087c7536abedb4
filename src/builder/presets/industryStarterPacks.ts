/*
 * Bundles a theme, a header mode and a button style under one key for each kind of business. The
 * parts are named by key only and looked up in their own tables by `starterPackParts`.
 */
import type { StarterPack } from './presetRecords'

/**
 * Sites store the key of their pack, and a reapply reads theme and header mode from here again.
 * Giving 'premium-noir' another theme would therefore also change what its existing sites get at
 * their next reapply.
 */
export const industryStarterPacks: readonly StarterPack[] = [
  {
    key: 'medspa-beauty',
    label: 'Medspa / Beauty',
    themePresetKey: 'blush-spa',
    headerModeKey: 'transparent-hero',
    buttonStyleKey: 'soft-rounded',
  },
  {
    key: 'luxury-boutique',
    label: 'Luxury Boutique',
    themePresetKey: 'champagne-luxe',
    headerModeKey: 'transparent-hero',
    buttonStyleKey: 'luxury-rectangle',
  },
  {
    key: 'wellness-spa',
    label: 'Wellness / Spa',
    themePresetKey: 'forest-calm',
    headerModeKey: 'transparent-hero',
    buttonStyleKey: 'soft-rounded',
  },
  {
    key: 'medical-aesthetic',
    label: 'Medical Aesthetic',
    themePresetKey: 'ocean-clean',
    headerModeKey: 'classic-solid',
    buttonStyleKey: 'sharp-minimal',
  },
  {
    key: 'premium-noir',
    label: 'Premium Noir',
    themePresetKey: 'modern-noir',
    headerModeKey: 'compact-cta',
    buttonStyleKey: 'luxury-rectangle',
  },
  {
    key: 'minimal-corporate',
    label: 'Minimal Corporate',
    themePresetKey: 'soft-minimal',
    headerModeKey: 'minimal-solid',
    buttonStyleKey: 'sharp-minimal',
  },
  {
    key: 'editorial-beauty',
    label: 'Editorial Beauty',
    themePresetKey: 'berry-editorial',
    headerModeKey: 'transparent-hero',
    buttonStyleKey: 'soft-rounded',
  },
  {
    key: 'lifestyle-service',
    label: 'Lifestyle Service',
    themePresetKey: 'sunset-glow',
    headerModeKey: 'transparent-hero',
    buttonStyleKey: 'pill',
  },
]
