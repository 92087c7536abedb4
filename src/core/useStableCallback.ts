import { useCallback, useLayoutEffect, useRef } from 'react'

/** An event handler that stays the same function and always runs the latest code, so that memoized rows stay as they are. */
export function useStableCallback<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const latest = useRef(handler)
  useLayoutEffect(() => {
    latest.current = handler
  })
  return useCallback((...args: Args) => latest.current(...args), [])
}
