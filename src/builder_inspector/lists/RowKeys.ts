type List = readonly unknown[]

/**
 * Tells the rows of one stored list apart, which have no ids, through all versions of that list. A text or upload that
 * arrives late finds its own row by the key, wherever that row is by then, and finds none when the row is gone.
 */
export class RowKeys {
  private readonly known = new WeakMap<List, number[]>()
  private latest: List = []
  private count = 0

  of(list: List): number[] {
    const keys = this.known.get(list) ?? this.recognize(list)
    this.remember(list, keys)
    return keys
  }

  /** The same list when the row is gone or stays as it is. */
  change(list: List, key: number, change: (entry: unknown) => unknown): List {
    const keys = this.of(list)
    const index = keys.indexOf(key)
    if (index < 0) return list
    const entry = change(list[index])
    return entry === list[index] ? list : this.remember(list.with(index, entry), keys)
  }

  remove(list: List, key: number): List {
    const keys = this.of(list)
    const index = keys.indexOf(key)
    return index < 0 ? list : this.remember(list.toSpliced(index, 1), keys.toSpliced(index, 1))
  }

  append(list: List, entry: unknown): List {
    return this.remember([...list, entry], [...this.of(list), this.newKey()])
  }

  private newKey(): number {
    this.count += 1
    return this.count
  }

  private remember(list: List, keys: number[]): List {
    this.known.set(list, keys)
    this.latest = list
    return list
  }

  /**
   * The keys of a version that was made elsewhere, such as a copy or a save's answer. A row is known by its content, and
   * a changed one by its place, as long as no row has come or gone.
   */
  private recognize(list: List): number[] {
    const keys = this.known.get(this.latest) ?? []
    const contents = this.latest.map((entry) => JSON.stringify(entry))
    const unclaimed = new Set(keys.keys())
    const claim = (place: number | undefined) =>
      place !== undefined && unclaimed.delete(place) ? keys[place] : undefined

    const byContent = list.map((entry, index) => {
      const content = JSON.stringify(entry)
      return claim([index, ...unclaimed].find((place) => unclaimed.has(place) && contents[place] === content))
    })
    const keepsPlaces = list.length === keys.length
    return byContent.map((key, index) => key ?? claim(keepsPlaces ? index : undefined) ?? this.newKey())
  }
}
