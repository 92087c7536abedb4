/** The kinds of record that the back end keeps. Each area adds its own by declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the areas' data files
export interface Tables {}

export type TableName = keyof Tables & string

export interface Row {
  id: number
}

export interface OfTenant extends Row {
  company_id: number
}

/** A deep copy of JSON-like data, many times quicker than `structuredClone`. A file's bytes are shared. */
function copy<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null || ArrayBuffer.isView(value)) return value
  if (Array.isArray(value)) return value.map(copy) as Value
  const copied = { ...value }
  for (const key in copied) if (typeof copied[key] === 'object') copied[key] = copy(copied[key])
  return copied
}

/** One kind of record: kept in memory, numbered from 1, handed out as copies so that only `update` changes them. */
export class Table<R extends Row> {
  private readonly stored = new Map<number, R>()
  private lastId = 0
  /** Demo data that is made when the table is first used. */
  readonly pendingSeeds: (() => void)[] = []

  private get rows() {
    while (this.pendingSeeds.length) this.pendingSeeds.shift()?.()
    return this.stored
  }

  insert(row: Omit<R, 'id'> & { id?: number }): R {
    const { rows } = this
    const id = row.id ?? this.lastId + 1
    this.lastId = Math.max(this.lastId, id)
    const inserted = { ...row, id } as R
    rows.set(id, copy(inserted))
    return inserted
  }

  /** For a table whose ids must never be taken for another's. */
  numberFrom(firstId: number) {
    this.lastId = Math.max(this.lastId, firstId - 1)
  }

  get(id: number | string | null | undefined): R | undefined {
    return copy(this.rows.get(Number(id)))
  }

  find(test: (row: R) => unknown): R | undefined {
    for (const row of this.rows.values()) if (test(row)) return copy(row)
    return undefined
  }

  list(test: (row: R) => unknown = () => true): R[] {
    return [...this.rows.values()].filter(test).map(copy)
  }

  update(id: number | string, changes: Partial<R>): R | undefined {
    const row = this.rows.get(Number(id))
    if (!row) return undefined
    this.rows.set(row.id, copy({ ...row, ...changes, id: row.id }))
    return this.get(id)
  }

  remove(id: number | string): boolean {
    return this.rows.delete(Number(id))
  }
}

export class Store {
  private readonly tables = new Map<string, Table<Row>>()

  table<K extends TableName>(name: K): Table<Tables[K] & Row> {
    if (!this.tables.has(name)) this.tables.set(name, new Table<Row>())
    return this.tables.get(name) as unknown as Table<Tables[K] & Row>
  }

  /** Runs `seed` once, when one of these tables is first used: every test starts a sandbox, and most need few tables. */
  seedOnUse(names: readonly TableName[], seed: () => void) {
    let isDone = false
    const once = () => {
      if (isDone) return
      isDone = true
      seed()
    }
    for (const name of names) this.table(name).pendingSeeds.push(once)
  }
}
