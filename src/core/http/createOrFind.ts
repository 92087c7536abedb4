import { isOutcomeUnknown } from './errorMessage'

interface Identified {
  id?: unknown
}

/** A list that remembers the ids of all that it has given, so that `createOrFind` knows what was there before. */
export function remembered<Asked extends unknown[], Row extends Identified>(list: (...asked: Asked) => Promise<Row[]>) {
  const ids = new Set<unknown>()
  async function read(...asked: Asked) {
    const rows = await list(...asked)
    for (const { id } of rows) ids.add(id)
    return rows
  }
  return Object.assign(read, { ids })
}

/**
 * Creates a record. When the answer is lost, it is looked for in the list. Where others may look the same, that list is
 * `remembered`: what a screen has shown before was not made by us.
 */
export async function createOrFind<Row extends Identified, Result>(
  create: () => Promise<Result>,
  list: (() => Promise<readonly Row[]>) & { ids?: ReadonlySet<unknown> },
  isIt: (row: Row) => boolean,
  known = list.ids,
): Promise<Result | Row> {
  const before = new Set(known)
  try {
    return await create()
  } catch (error) {
    const rows = isOutcomeUnknown(error) ? await list().catch(() => []) : []
    const made = rows.find((row) => !before.has(row.id) && isIt(row))
    if (!made) throw error
    return made
  }
}
