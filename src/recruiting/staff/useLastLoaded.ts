import { useState } from 'react'

/** Keeps the rows on screen while other ones load, and when they fail to. */
export function useLastLoaded<Data>(data: Data | undefined) {
  const [last, setLast] = useState(data)
  if (data !== undefined && data !== last) setLast(data)
  return data ?? last
}
