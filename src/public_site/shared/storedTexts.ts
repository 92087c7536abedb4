/**
 * A copy of a stored record in which the named fields are texts or absent, whatever was stored there: a number is written
 * out, anything else is left out.
 */
export function withTexts<T extends object>(record: T, isText: (field: string) => boolean): T {
  const fields = Object.entries(record).flatMap(([field, value]) => {
    if (!isText(field) || value === null || typeof value === 'string') return [[field, value]]
    return typeof value === 'number' ? [[field, String(value)]] : []
  })
  return Object.fromEntries(fields) as T
}
