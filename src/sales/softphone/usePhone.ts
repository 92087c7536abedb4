/*
 * Creates one phone for a mounted component, tears it down when the component or the page goes
 * away, and renders again when the phone's state changes.
 */
import { useEffect, useState, useSyncExternalStore } from 'react'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import type { BrowserPhone } from './BrowserPhone'

const HANG_UP = {
  title: 'Hang up and leave?',
  text: 'You are in a call, and leaving this page ends it. To look something up meanwhile, open the other page in a new tab.',
  confirmLabel: 'Hang up and leave',
  cancelLabel: 'Stay in the call',
  isDangerous: true,
}

/** A phone for as long as the screen is open, and its state. */
export function usePhone<Phone extends BrowserPhone>(create: () => Phone) {
  // React calls create on the first render only, so a different function passed later is ignored.
  const [phone] = useState(create)
  useEffect(() => {
    const tearDown = () => phone.tearDown()
    // Closing the tab does not unmount the component, so the cleanup below would not run then.
    window.addEventListener('pagehide', tearDown)
    return () => {
      window.removeEventListener('pagehide', tearDown)
      tearDown()
    }
  }, [phone])
  useUnsavedGuard(() => phone.state.isCalling, HANG_UP)
  // The phone must return the same state object until something changes, or React would keep
  // rendering.
  return [phone, useSyncExternalStore(phone.subscribe, () => phone.state)] as const
}
