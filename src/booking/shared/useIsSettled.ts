import { useEffect, useState } from 'react'

const SETTLE_MS = 300

/** Whether the value has stayed the same for a moment; a first one needs no wait. */
export function useIsSettled(value: string | null): boolean {
  const [settled, setSettled] = useState(value)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), SETTLE_MS)
    return () => clearTimeout(timer)
  }, [value])
  return settled === null || settled === value
}
