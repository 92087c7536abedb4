import { isOutcomeUnknown } from './errorMessage'

/**
 * Creates a record. When the answer is lost, it is looked for among what the list did not hold before: a namesake that was
 * there already was not made by us.
 */
export async function createOrFind<Row extends { id?: unknown }, Result>(
  create: () => Promise<Result>,
  list: () => Promise<readonly Row[]>,
  isIt: (row: Row) => boolean,
): Promise<Result | Row> {
  const before = await list().catch(() => null)
  try {
    return await create()
  } catch (error) {
    if (!before || !isOutcomeUnknown(error)) throw error
    const known = new Set(before.map(({ id }) => id))
    const made = (await list().catch(() => [])).find((row) => !known.has(row.id) && isIt(row))
    if (!made) throw error
    return made
  }
}
