export type Step = -1 | 1

/** Swaps an entry with its neighbor; past either end nothing moves. */
export function withMoved<Entry>(list: Entry[], index: number, step: Step): Entry[] {
  const [entry, neighbor] = [list[index], list[index + step]]
  return entry && neighbor ? list.with(index, neighbor).with(index + step, entry) : list
}
