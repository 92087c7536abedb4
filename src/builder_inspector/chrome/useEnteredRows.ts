import { useState } from 'react'

const textOf = (rows: unknown) => JSON.stringify(rows)

/**
 * A list as its owner enters it, with the blank rows and spaces that the stored list drops. `clean` gives the stored
 * form of entered rows. A stored list that is not the echo of the entered one came from elsewhere and replaces it.
 */
export function useEnteredRows<Row>(stored: Row[], clean: (rows: Row[]) => Row[], store: (rows: Row[]) => void) {
  const storedText = textOf(stored)
  const [rows, setRows] = useState(stored)
  const [seenText, setSeenText] = useState(storedText)
  if (storedText !== seenText) {
    setSeenText(storedText)
    if (storedText !== textOf(clean(rows))) setRows(stored)
  }

  return {
    items: rows,
    onChange(entered: Row[]) {
      setRows(entered)
      // A blank row or a space at the end is no change of the site.
      if (textOf(clean(entered)) !== storedText) store(entered)
    },
  }
}

export type EnteredRows<Row> = ReturnType<typeof useEnteredRows<Row>>
