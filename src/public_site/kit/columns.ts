interface ColumnSettings {
  columnsXs?: unknown
  columnsSm?: unknown
  columnsMd?: unknown
}

/** How many columns a section has from each screen width up: what is missing or 0 is as on the next smaller screens. */
export function columnCounts({ columnsXs = 1, columnsSm = 2, columnsMd = 3 }: ColumnSettings) {
  const xs = Number(columnsXs) || 1
  const sm = Number(columnsSm) || xs
  return { xs, sm, md: Number(columnsMd) || sm }
}
