import { type Dispatch, type SetStateAction, useEffect, useState } from 'react'

type AutoAdvance = [
  index: number,
  setIndex: Dispatch<SetStateAction<number>>,
  setHovered: Dispatch<SetStateAction<boolean>>,
]

/** The current slide, which moves on by itself. Any step, by hand or not, is followed by a full interval of rest. */
export function useAutoAdvance(count: number, intervalMs = 4500, isPaused = false): AutoAdvance {
  const [index, setIndex] = useState(0)
  const [isHovered, setHovered] = useState(false)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a slide chosen by hand starts the interval anew
  useEffect(() => {
    if (isPaused || isHovered || count <= 1) return
    const timer = setInterval(() => setIndex((current) => (current + 1) % count), intervalMs)
    return () => clearInterval(timer)
  }, [index, count, intervalMs, isPaused, isHovered])

  return [index, setIndex, setHovered]
}
