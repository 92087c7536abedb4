import { useState } from 'react'

/**
 * The latest data that arrived: it stays on screen while another filter's loads, and when that fails. `edition` counts
 * the arrivals; as a table's key it opens each list on its first page.
 */
export function useLastLoaded<Data>(loaded: Data | undefined) {
  const [last, setLast] = useState({ data: loaded, edition: 0 })
  if (loaded === undefined || loaded === last.data) return last
  const next = { data: loaded, edition: last.edition + 1 }
  setLast(next)
  return next
}
