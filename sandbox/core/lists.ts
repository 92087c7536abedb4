export const sum = <T>(rows: readonly T[], of: (row: T) => number) => rows.reduce((total, row) => total + of(row), 0)

export const round = (value: number, digits = 2) => Math.round(value * 10 ** digits) / 10 ** digits

export const toCents = (amount: number) => Math.round(amount * 100)

export function groupBy<T, Key>(rows: readonly T[], keyOf: (row: T) => Key): Map<Key, T[]> {
  const groups = new Map<Key, T[]>()
  for (const row of rows) {
    const group = groups.get(keyOf(row))
    if (group) group.push(row)
    else groups.set(keyOf(row), [row])
  }
  return groups
}

export const byId = <T extends { id: number }>(rows: readonly T[]) => new Map(rows.map((row) => [row.id, row]))

/** The named fields that a request's body holds: what it may change. */
export const only = <T extends object, Key extends keyof T>(body: T, names: readonly Key[]) =>
  Object.fromEntries(names.filter((name) => body[name] !== undefined).map((name) => [name, body[name]])) as Pick<T, Key>

/** Whether a search text, if there is one, stands in one of the texts. */
export const mentions = (search: string | undefined, ...texts: unknown[]) =>
  texts
    .join(' ')
    .toLowerCase()
    .includes(search?.trim().toLowerCase() ?? '')

/** Whether a date lies in a range whose ends may be missing. */
export const within = (date: string, from?: string, to?: string) => (!from || date >= from) && (!to || date <= to)

/** A query's switch: "1" or "true". */
export const isOn = (value: unknown) => ['1', 'true'].includes(String(value).toLowerCase())

/** The page of a list that a query asks for (`page`, and `page_size`, `per_page` or `limit`). */
export function pageOf<T>(rows: readonly T[], query: Record<string, string | undefined>, defaultSize = 25) {
  const page_size = Math.max(1, Number(query.page_size ?? query.per_page ?? query.limit) || defaultSize)
  const page = Math.max(1, Number(query.page) || 1)
  const total = rows.length
  const items = rows.slice((page - 1) * page_size, page * page_size)
  return { items, pagination: { page, page_size, total, total_pages: Math.max(1, Math.ceil(total / page_size)) } }
}
