import { useState } from 'react'

/** A query's data, else the last that it had: for a screen that keeps its figures while other filters load or fail. */
export function useLastLoaded<Data>(data: Data | undefined): Data | undefined {
  const [last, setLast] = useState(data)
  if (data !== undefined && data !== last) setLast(data)
  return data ?? last
}
