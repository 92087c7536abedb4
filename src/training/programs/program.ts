import type { TrainingItem } from '../content/item'

export type ProgramKind = 'sets' | 'collections'

/** An ordered list of items: a training set, which is assigned, or a collection, which is copied into sets. */
export interface TrainingProgram {
  id: number
  name?: string
  description?: string
  /** Only collections have one. */
  category?: string
  is_active?: boolean
  item_count?: number
  items?: TrainingItem[]
}

export const itemCountOf = ({ item_count, items }: TrainingProgram) => item_count || items?.length || 0

export const itemCountLabel = (program: TrainingProgram) => `${itemCountOf(program)} item(s)`

/** Only such a set can be assigned, and only such a collection copied. */
export const isUsable = (program: TrainingProgram) => Boolean(program.is_active) && itemCountOf(program) > 0

type Placed = Pick<TrainingItem, 'id' | 'sort_order'>

export const inItemOrder = <Item extends Placed>(items: readonly Item[]) =>
  [...items].sort((a, b) => (a.sort_order ?? 0) - (b.sort_order ?? 0) || a.id - b.id)

/** The new `sort_order` of each item that has to change for one of them to move by exactly one place. */
export function reorderSteps(items: readonly Placed[], id: number, direction: -1 | 1): Placed[] {
  const order = inItemOrder(items)
  const from = order.findIndex((item) => item.id === id)
  const [moved, neighbor] = [order[from], order[from + direction]]
  if (!moved || !neighbor) return []
  const wanted = order.map((item) => (item === moved ? neighbor : item === neighbor ? moved : item))

  const swap = [
    { id: moved.id, sort_order: neighbor.sort_order ?? from + direction },
    { id: neighbor.id, sort_order: moved.sort_order ?? from },
  ]
  const afterSwap = inItemOrder(order.map((item) => swap.find((step) => step.id === item.id) ?? item))
  if (afterSwap.every((item, place) => item.id === wanted[place]?.id)) return swap
  // Equal or missing numbers: swapping them would move nothing, or too much.
  return wanted.flatMap((item, place) => (item.sort_order === place ? [] : { id: item.id, sort_order: place }))
}
