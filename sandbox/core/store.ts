/** The kinds of record that the back end keeps. Each area adds its own by declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the areas' data files
export interface Tables {}

export interface Row {
  id: number
}

/** One kind of record: kept in memory, numbered from 1, handed out as copies so that only `update` changes them. */
export class Table<R extends Row> {
  private readonly rows = new Map<number, R>()
  private lastId = 0

  insert(row: Omit<R, 'id'> & { id?: number }): R {
    const id = row.id ?? this.lastId + 1
    this.lastId = Math.max(this.lastId, id)
    this.rows.set(id, structuredClone({ ...row, id }) as R)
    return this.get(id) as R
  }

  get(id: number | string): R | undefined {
    const row = this.rows.get(Number(id))
    return row && structuredClone(row)
  }

  find(test: (row: R) => boolean): R | undefined {
    for (const row of this.rows.values()) if (test(row)) return structuredClone(row)
    return undefined
  }

  list(test: (row: R) => boolean = () => true): R[] {
    return [...this.rows.values()].filter(test).map((row) => structuredClone(row))
  }

  update(id: number | string, changes: Partial<R>): R | undefined {
    const row = this.rows.get(Number(id))
    if (!row) return undefined
    this.rows.set(row.id, structuredClone({ ...row, ...changes, id: row.id }))
    return this.get(id)
  }

  remove(id: number | string): boolean {
    return this.rows.delete(Number(id))
  }
}

export class Store {
  private readonly tables = new Map<string, Table<Row>>()

  table<K extends keyof Tables & string>(name: K): Table<Tables[K] & Row> {
    if (!this.tables.has(name)) this.tables.set(name, new Table<Row>())
    return this.tables.get(name) as unknown as Table<Tables[K] & Row>
  }
}
