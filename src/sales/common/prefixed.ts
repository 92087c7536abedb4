/** "QA: resolved"; nothing without a value. */
export const prefixed = (prefix: string, value: string | number | null | undefined) =>
  value ? `${prefix}${value}` : ''
