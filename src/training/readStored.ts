interface Listed {
  id?: number
  title?: string
  is_archived?: boolean
}

/**
 * A record as it is stored by now, for a save that sends it whole. Its title and state find it quickest, but a colleague may have
 * changed them. `list` reads every page; without a status it leaves out what is archived.
 */
export async function readStored<Row extends Listed>(
  shown: Row,
  list: (filters: { search?: string; status?: string }) => Promise<Row[]>,
): Promise<Row> {
  const archived = { status: 'archived' }
  const asShown = { search: shown.title, ...(shown.is_archived && archived) }
  for (const filters of [asShown, {}, archived]) {
    const found = (await list(filters)).find(({ id }) => id === shown.id)
    if (found) return found
  }
  return shown
}
