import { useState } from 'react'

/**
 * The latest list that arrived: it stays on screen while another filter's loads, and when that fails. `edition` counts
 * the lists; as a table's key it opens each of them on its first page.
 */
export function useLastLoaded<Data>(loaded: Data | undefined) {
  const [last, setLast] = useState({ data: loaded, edition: 0 })
  if (loaded !== undefined && loaded !== last.data) setLast({ data: loaded, edition: last.edition + 1 })
  return last
}
