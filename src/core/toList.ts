/** A list of an answer; anything else, a missing one included, reads as an empty list. */
export const toList = <Item>(value: Item[] | null | undefined): Item[] => (Array.isArray(value) ? value : [])
