/*
 * Offers the button shapes that a page or a starter pack can take, each just a corner radius that
 * is merged into the page's look.
 */
import type { ButtonStylePreset } from './presetRecords'

export const buttonStylePresets: readonly ButtonStylePreset[] = [
  {
    key: 'soft-rounded',
    label: 'Soft Rounded',
    values: { btnRadius: 10 },
  },
  {
    key: 'luxury-rectangle',
    label: 'Luxury Rectangle',
    values: { btnRadius: 4 },
  },
  {
    key: 'pill',
    label: 'Pill',
    values: { btnRadius: 999 },
  },
  {
    key: 'sharp-minimal',
    label: 'Sharp Minimal',
    values: { btnRadius: 2 },
  },
]
