/** Of items in the order of their starts, those that find room when only so many may stand side by side. */
export function inLanes<Item>(items: Item[], lanes: number, runsInto: (earlier: Item, next: Item) => boolean): Item[] {
  let running: Item[] = []
  return items.filter((item) => {
    running = running.filter((earlier) => runsInto(earlier, item))
    if (running.length >= lanes) return false
    running.push(item)
    return true
  })
}
