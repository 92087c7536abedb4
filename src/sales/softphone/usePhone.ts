import { useEffect, useState, useSyncExternalStore } from 'react'
import type { BrowserPhone } from './BrowserPhone'

/** A phone for as long as the screen is open, and its state. */
export function usePhone<Phone extends BrowserPhone>(create: () => Phone) {
  const [phone] = useState(create)
  useEffect(() => {
    const tearDown = () => phone.tearDown()
    window.addEventListener('pagehide', tearDown)
    return () => {
      window.removeEventListener('pagehide', tearDown)
      tearDown()
    }
  }, [phone])
  return [phone, useSyncExternalStore(phone.subscribe, () => phone.state)] as const
}
