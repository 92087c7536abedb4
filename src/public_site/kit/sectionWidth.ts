const WIDTHS = ['xs', 'sm', 'md', 'lg', 'xl'] as const

/** The width of a section's content; false for no limit. */
export function normalizeSectionMaxWidth(value: unknown): (typeof WIDTHS)[number] | false {
  if (value === 'full' || value === false) return false
  return WIDTHS.find((width) => width === value) ?? 'lg'
}
