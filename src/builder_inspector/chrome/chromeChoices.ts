export const MAX_LABEL_LENGTH = 32
export const MAX_LINKS = 6
export const MAX_COLUMNS = 4

/** Narrower than what the settings may hold; a stored value beyond them stays until its control is moved. */
export const headerRanges = {
  logo_width: { min: 48, max: 320 },
  padding_y: { min: 8, max: 160 },
  scroll_threshold: { min: 0, max: 240 },
  scroll_cta_after: { min: 0, max: 400 },
} as const

export const colorTokenChips = [
  { value: 'var(--brand-color)', name: 'brand' },
  { value: 'var(--page-secondary-bg, #0f172a)', name: 'surface' },
  { value: '#ffffff', name: 'white' },
  { value: '#000000', name: 'black' },
] as const
