/** A status code such as "in_transit" as a label. */
export function titleCaseSnake(code: unknown): string {
  const words = String(code || '')
    .trim()
    .split('_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
  return words.join(' ') || '-'
}
