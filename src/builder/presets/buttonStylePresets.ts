import type { ButtonStylePreset } from './presetRecords'

export const buttonStylePresets: readonly ButtonStylePreset[] = [
  {
    key: 'soft-rounded',
    label: 'Soft Rounded',
    description: 'Friendly rounded buttons for beauty, wellness, and lifestyle sites.',
    values: { btnRadius: 10 },
  },
  {
    key: 'luxury-rectangle',
    label: 'Luxury Rectangle',
    description: 'Sharper premium button treatment with restrained corners.',
    values: { btnRadius: 4 },
  },
  {
    key: 'pill',
    label: 'Pill',
    description: 'Full pill buttons for softer consumer-facing brands.',
    values: { btnRadius: 999 },
  },
  {
    key: 'sharp-minimal',
    label: 'Sharp Minimal',
    description: 'Low-radius buttons for corporate, legal, and product-led sites.',
    values: { btnRadius: 2 },
  },
]
