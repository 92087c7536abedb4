import { useEffect, useState } from 'react'
import { localStore } from '@/core/storage'

const KEY = 'korvanta.showTimeOffOnShiftCalendar'

/** Whether the calendar draws time off as such; the browser remembers it. */
export function useShowTimeOff() {
  const [isShown, setIsShown] = useState(() => localStore.get(KEY) === 'true')
  useEffect(() => {
    localStore.set(KEY, String(isShown))
  }, [isShown])
  return [isShown, setIsShown] as const
}
