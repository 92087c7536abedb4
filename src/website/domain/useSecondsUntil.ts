import { useEffect, useReducer } from 'react'

/** Counts down by the clock, not by its ticks, which a browser holds back while the registrar's tab is in front. */
export function useSecondsUntil(moment?: number | null): number {
  const [, tick] = useReducer((ticks: number) => ticks + 1, 0)
  const left = Math.max(0, (moment ?? 0) - Date.now())

  useEffect(() => {
    if (!left) return
    const timer = setTimeout(tick, left % 1000 || 1000)
    return () => clearTimeout(timer)
  })

  return Math.ceil(left / 1000)
}
